import { Children, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { Text, type TextProps } from './Text';

/** An error text, which screen readers read out when it appears or changes. */
export const ErrorText = ({ children, ...rest }: TextProps) => {
  const text = Children.toArray(children)
    .filter(child => typeof child === 'string')
    .join('');

  // In a browser the role does this.
  useEffect(() => {
    if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);

  return (
    <Text variant="body2" color="statusNegative" role="alert" {...rest}>
      {children}
    </Text>
  );
};
