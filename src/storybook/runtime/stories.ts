/*
 * Keeps the registered stories in one array, in registration order; `add` returns its own object
 * for chaining.
 */
import type { ReactNode } from 'react';

export interface Story {
  kind: string;
  name: string;
  draw: () => ReactNode;
}

export const stories: Story[] = [];

export const storiesOf = (kind: string) => {
  const ofKind = {
    add: (name: string, draw: () => ReactNode) => {
      stories.push({ kind, name, draw });
      return ofKind;
    },
  };
  return ofKind;
};
