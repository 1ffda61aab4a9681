import { keyValueStore } from '@wren/device';

/** Reads a stored JSON value. Invalid JSON counts as no value. */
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
