import type { DeviceId } from './deviceId.types';
import { storage } from './storage.web';
import { scoped } from './world.web';

const KEY = scoped('deviceId');

export const deviceId: DeviceId = {
  async get() {
    const id = storage.get(KEY) ?? crypto.randomUUID();
    storage.set(KEY, id);
    return id;
  },
};
