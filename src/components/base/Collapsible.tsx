import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { Button } from './Button';
import { Expanding } from './Expanding';
import { Flex } from './Flex';

interface CollapsibleProps extends ViewProps {
  /** The toggle button's label. The parent controls `open`. */
  label: string;
  onPress?: () => void;
  open?: boolean;
  /** The fraction of the content that is visible while collapsed. */
  minHeight?: number;
  ref?: Ref<View>;
}

/** Shows only the top of long content until it is expanded. */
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
