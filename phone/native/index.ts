import '@testing-library/react-native/dont-cleanup-after-each';
import 'react-native-gesture-handler/jestSetup';
import './engine';
import './expoModules';
import './reactNative';
import './packages';
import { cleanup, configure } from '@testing-library/react-native';
import { takeProblems } from '../support/problems';

configure({ asyncUtilTimeout: 30_000 });

afterEach(() => {
  const problems = takeProblems();
  cleanup();
  expect(problems).toEqual([]);
});
