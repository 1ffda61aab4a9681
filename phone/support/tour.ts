import { screen, waitFor } from '@testing-library/react-native';
import { openScreen } from './actions';
import { currentScreen } from './launch';
import { takeProblems } from './problems';

/** Opens a screen, waits until it has loaded, returns home, and resolves to what went wrong on the way. */
export const problemsOf = async (name: string, open: () => Promise<unknown>) => {
  const problems: string[] = [];
  try {
    await open();
    await waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));
  } catch (error) {
    problems.push(`didn't open or never finished loading: ${String(error).slice(0, 300)}`);
  }
  problems.push(...takeProblems());
  // Screens would pile up otherwise, and every query would take longer.
  openScreen('Dashboard');
  await waitFor(() => expect(currentScreen()).toBe('Dashboard'));
  return problems.map(problem => `${name}: ${problem}`);
};
