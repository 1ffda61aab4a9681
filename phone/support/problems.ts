import { format } from 'node:util';
import { screen } from '@testing-library/react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

const problems = new Set<string>();

const expected = [
  // Responses arrive at any time.
  /not wrapped in act/,
  // The stack navigator uses it.
  /InteractionManager has been deprecated/,
  // The package's route parameters hold an Apollo link.
  /Non-serializable values/,
];

for (const level of ['error', 'warn'] as const) {
  console[level] = (...parts) => void problems.add(format(...parts));
}

/** Allows the console errors and warnings that the journey causes on purpose. */
export const expectProblem = (pattern: RegExp) => void expected.push(pattern);

/** A browser renders a string anywhere, a phone only inside a `Text`. */
const findBareText = (node: ReactTestRendererNode, parent = 'the root') => {
  if (typeof node !== 'string') for (const child of node.children ?? []) findBareText(child, node.type);
  else if (!/^Text|RNSVGT/.test(parent)) problems.add(`"${node}" is in ${parent}, outside a Text`);
};

/** The problems since the last call: in the console, and on the current screen. */
export const takeProblems = () => {
  for (const node of [screen.toJSON() ?? []].flat()) findBareText(node);
  const found = [...problems].filter(problem => !expected.some(pattern => pattern.test(problem)));
  problems.clear();
  return found;
};
