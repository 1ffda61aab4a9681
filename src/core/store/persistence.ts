import { keyValueStore } from '@wren/device';

/** What was stored under the key as JSON. A text that can't be read back counts as none. */
export const readStored = async <Value>(key: string): Promise<Value | undefined> => {
  const text = await keyValueStore.get(key);
  try {
    return text ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    return undefined;
  }
};

/** Fire and forget: the state holds the value even if the write fails. */
export const writeStored = (key: string, value: unknown) => {
  void keyValueStore.set(key, JSON.stringify(value));
};
