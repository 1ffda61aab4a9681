// Everything that the sandbox can do, one line for each folder.
export * as analytics from './analytics';
export * as attribution from './attribution';
export * as careEngine from './careEngine';
export * as facilities from './facilities';
export * as identity from './identity';
export * as medications from './medications';
export * as messages from './messages';
export * as notifications from './notifications';
export * as patients from './patients';
export * as places from './places';
export * as practiceSite from './practiceSite';
export * as schedulers from './schedulers';
export * as staticMap from './staticMap';
export * as status from './status';
export * as testResults from './testResults';
export * as traffic from './traffic';
export * as visits from './visits';
