import { screen, waitFor } from '@testing-library/react-native';
import { openScreen } from './actions';
import { expectScreen } from './launch';
import { takeProblems } from './problems';

/** Opens a screen, waits until it has loaded, returns home, and resolves to what went wrong on the way. */
export const problemsOf = async (name: string, open: () => Promise<unknown>) => {
  try {
    await open();
    await waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));
  } catch (error) {
    // After a crash every later screen would time out too.
    throw new Error([`${name} didn't open or never finished loading.`, ...takeProblems()].join('\n'), {
      cause: error,
    });
  }
  const problems = takeProblems();
  if (screen.queryByRole('heading', { name: /^Something went wrong/ })) problems.push('It shows an error.');
  // Screens would pile up otherwise, and every query would take longer.
  openScreen('Dashboard');
  await expectScreen('Dashboard');
  return problems.map(problem => `${name}: ${problem}`);
};
