import type { ReactNode } from 'react';
import { Text } from '#/components/base';

interface InlineLinkProps {
  onPress: () => void;
  children?: ReactNode;
}

export const InlineLink = ({ onPress, children }: InlineLinkProps) => (
  <Text variant="body1Bold" color="brandPrimary" textDecoration="underline" role="link" onPress={onPress}>
    {children}
  </Text>
);
