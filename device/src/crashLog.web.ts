import type { CrashLog } from './analytics.types';
import { errorCodeOf } from './errorCodeOf';
import { report } from './report.web';
import { serverUrl } from './world.web';

/** The latest log lines are sent with an error, as the native SDK does. */
const LINES_KEPT = 50;
const lines: string[] = [];
let isOn = false;

const send = async (entry: Record<string, unknown>) => {
  if (isOn) await report(`${serverUrl}/crash-log`, JSON.stringify(entry));
};

export const crashLog: CrashLog = {
  async enable() {
    isOn = true;
  },
  log(line) {
    lines.push(line);
    lines.splice(0, lines.length - LINES_KEPT);
  },
  recordError(error) {
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    void send({ error: { name: errorCodeOf(error) ?? name, message }, lines });
  },
  setUserId: userId => send({ userId }),
  setAttribute: (attribute, value) => send({ attribute, value }),
};
