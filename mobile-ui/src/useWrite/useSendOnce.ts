import { useRef } from 'react';

interface Sending<Before> {
  /** What `find` compares with; undefined if it can't be read. */
  readBefore: () => Before | Promise<Before>;
  /** Resolves with whether the service accepted the message; rejects if it may have done so without a response. */
  send: (before: Before) => Promise<boolean>;
  /** Whether the message has arrived since then. */
  find: (before: Before) => Promise<boolean>;
}

/**
 * For a message that the service may have although its response was lost. It is looked for before it counts as failed,
 * and again before the patient sends the same one another time: the connection may have been missing.
 */
export const useSendOnce = <Before>() => {
  const lost = useRef<{ message: string; before: Before }>(undefined);

  return async (content: unknown, { readBefore, send, find }: Sending<Before>) => {
    const message = JSON.stringify(content);
    const earlier = lost.current?.message === message ? lost.current : undefined;
    lost.current = undefined;
    if (earlier && (await find(earlier.before))) return true;
    const before = earlier?.before ?? (await readBefore());
    try {
      return await send(before);
    } catch (error) {
      if (await find(before)) return true;
      lost.current = { message, before };
      throw error;
    }
  };
};
