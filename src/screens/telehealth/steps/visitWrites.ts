import { useWrite, whenWritten } from '@wren/mobile-ui';

/*
 * The vendor prepares one visit at a time, and its calls don't name it. So they are sent in turn, and whatever reads
 * or builds the visit waits for them.
 */
const VISIT = 'visit';

export const useVisitWrite = () => useWrite(VISIT);

export const whenVisitWritten = () => whenWritten(VISIT);
