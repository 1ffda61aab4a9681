import { Flex, Text, Tooltip } from '#/components/base';
import { action, choice, number, storiesOf, text, toggle } from '#/storybook/runtime';

interface ExampleProps {
  actionType: 'press' | 'longPress' | 'none';
  popover: string;
  variant: 'primary' | 'secondary';
  width: number;
  /** The tooltip ignores all of these. */
  withOverlay: boolean;
  withPointer: boolean;
  onOpen: () => void;
  onClose: () => void;
}

const TooltipWithConfig = ({ popover, ...rest }: ExampleProps) => (
  <Tooltip
    {...rest}
    popover={
      <Text variant="body2" color={rest.variant === 'primary' ? 'textInverse' : undefined}>
        {popover}
      </Text>
    }
  >
    <Text>Show Tooltip</Text>
  </Tooltip>
);

const TooltipRow = (props: ExampleProps) => (
  <Flex flexDirection="row" justifyContent="space-between" alignSelf="stretch">
    <TooltipWithConfig {...props} />
    <TooltipWithConfig {...props} />
  </Flex>
);

storiesOf('Base').add('Tooltip', () => {
  const config: ExampleProps = {
    actionType: choice('Action Type', ['press', 'longPress', 'none'], 'press'),
    onClose: action('onClose'),
    onOpen: action('onOpen'),
    variant: choice('Variant', ['primary', 'secondary'], 'primary'),
    width: number('Width', 180),
    withOverlay: toggle('With Overlay', false),
    withPointer: toggle('With Pointer', true),
    popover: text('Popover', 'Example content'),
  };
  return (
    <Flex flex={1} alignSelf="stretch" alignItems="center" justifyContent="space-between">
      <TooltipRow {...config} />
      <TooltipWithConfig {...config} />
      <TooltipRow {...config} />
      <TooltipWithConfig {...config} />
      <TooltipRow {...config} />
    </Flex>
  );
});
