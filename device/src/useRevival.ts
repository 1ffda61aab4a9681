import { useState } from 'react';

/** Phones end a web view's process while the app is in the background, which leaves it white. These props mount a new one. */
export const useRevival = () => {
  const [key, setKey] = useState(0);
  const revive = () => setKey(key + 1);
  return { key, onContentProcessDidTerminate: revive, onRenderProcessGone: revive };
};
