import { Flex, Text, Tooltip } from '../../../components/base';
import { choice, number, storiesOf, text } from '../../runtime';

interface ExampleProps {
  actionType: 'press' | 'longPress' | 'none';
  popover: string;
  variant: 'primary' | 'secondary';
  width: number;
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
    variant: choice('Variant', ['primary', 'secondary'], 'primary'),
    width: number('Width', 180),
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
