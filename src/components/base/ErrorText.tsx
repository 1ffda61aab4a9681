import { useAnnouncement } from '@wren/mobile-ui';
import { Children } from 'react';
import { Text, type TextProps } from './Text';

/** An error text, which screen readers read out when it appears. On phones the role alone doesn't do that. */
export const ErrorText = ({ children, ...rest }: TextProps) => {
  const texts = Children.toArray(children).filter(child => typeof child === 'string');
  useAnnouncement(texts.join(''));
  return (
    <Text variant="body2" color="statusNegative" role="alert" {...rest}>
      {children}
    </Text>
  );
};
