import { Button, Flex } from '#/components/base';
import { BottomBar, type BottomBarProps } from './BottomBar';
import type { BottomButton } from './BottomButtons';
import { usePending } from './usePending';

interface BottomButtonsListProps extends BottomBarProps {
  buttons: BottomButton[];
  variant?: 'horizontal' | 'vertical';
}

/** Any number of bottom actions. While one is pending, all show a spinner. */
export const BottomButtonsList = ({ buttons, variant = 'horizontal', ...bar }: BottomButtonsListProps) => {
  const { isPending, track } = usePending();
  const isHorizontal = variant === 'horizontal';

  return (
    <BottomBar {...bar}>
      <Flex
        gap={4}
        flexDirection={isHorizontal ? 'row-reverse' : 'column'}
        alignItems={isHorizontal ? 'center' : 'stretch'}
        justifyContent="space-between"
      >
        {buttons.map(({ onPress, ignoreLoading, isLoading, ...button }, at) => (
          <Button
            key={at}
            {...button}
            isLoading={isLoading || isPending}
            onPress={() => {
              const result = onPress?.();
              if (!ignoreLoading) track(result);
            }}
          />
        ))}
      </Flex>
    </BottomBar>
  );
};
