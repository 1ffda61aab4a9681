import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { Button } from './Button';
import { Expanding } from './Expanding';
import { Flex } from './Flex';

export interface CollapsibleProps extends Omit<ViewProps, 'ref'> {
  /** The label of the button that opens and closes; its owner changes `open`. */
  label: string;
  onPress?: () => void;
  open?: boolean;
  /** How much shows while closed, as a share of the whole. */
  minHeight?: number;
  ref?: Ref<View>;
}

/** A long content of which only the beginning shows until it is opened. */
export const Collapsible = ({
  children,
  label,
  onPress,
  open = false,
  minHeight = 0.5,
  ref,
  ...rest
}: CollapsibleProps) => (
  <View {...rest}>
    <Expanding ref={ref} share={open ? 1 : minHeight} duration={300}>
      {children}
    </Expanding>
    <Flex flexDirection="row" justifyContent="flex-start">
      <Button variant="text" aria-expanded={open} onPress={onPress}>
        {label}
      </Button>
    </Flex>
  </View>
);
