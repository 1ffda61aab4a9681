import '@testing-library/react-native/dont-cleanup-after-each';
import 'react-native-gesture-handler/jestSetup';
import './engine';
import './expoModules';
import './reactNative';
import './packages';
import { cleanup, configure } from '@testing-library/react-native';
import { takeProblems } from '../support/problems';

// With a cold cache, Jest compiles a whole chunk during the wait for its first screen.
configure({ asyncUtilTimeout: 90_000 });

afterEach(() => {
  const problems = takeProblems();
  cleanup();
  expect(problems).toEqual([]);
});
