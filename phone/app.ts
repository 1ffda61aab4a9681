/* Everything that a journey needs. */
export { fireEvent, screen, waitFor } from '@testing-library/react-native';
export { samplePatients } from '../sandbox/patients/data';
export { storedFiles } from './native/fileSystem';
export { phone } from './native/phone';
export * from './support/actions';
export * from './support/launch';
export * from './support/lock';
export { world } from './support/network';
export { expectProblem, takeProblems } from './support/problems';
