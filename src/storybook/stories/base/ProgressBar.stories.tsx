/*
 * Shows a progress bar with adjustable counts and an optional close handler.
 */
import { alerts } from '@wren/device';
import { Flex, ProgressBar } from '#/components/base';
import { number, storiesOf, toggle } from '#/storybook/runtime';

interface ExampleProps {
  total: number;
  completed?: number;
  hideClose: boolean;
}

const ProgressBarExample = ({ total, completed, hideClose }: ExampleProps) => (
  <Flex alignSelf="stretch">
    <ProgressBar
      totalScreens={total || 1}
      screensCompleted={completed ?? 0}
      close={hideClose ? undefined : () => alerts.show('Hi', 'Just test alert')}
    />
  </Flex>
);

storiesOf('Base').add('ProgressBar', () => {
  // Read first because it bounds the completed count: with 3 completed, lowering the total to 2
  // shows 2, and raising it again brings back 3, since only the result is clamped.
  const total = number('Total Screens', 3, { min: 1, max: 30 });
  return (
    <ProgressBarExample
      total={total}
      completed={number('Screens Completed', 1, { min: 0, max: total })}
      hideClose={toggle('Hide Close Button', false)}
    />
  );
});
