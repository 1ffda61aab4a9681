import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/base/Icon';
import { fieldStyles } from './fieldStyles';

export interface FieldFrameProps {
  before?: ReactNode;
  after?: ReactNode;
  hasError?: boolean;
  showErrorIcon?: boolean;
  focused?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The frame shared by text fields and picker fields. */
export const FieldFrame = ({
  before,
  after,
  hasError = false,
  showErrorIcon = true,
  focused,
  style,
  children,
}: FieldFrameProps & { children: ReactNode }) => (
  <View
    style={[fieldStyles.root, focused && fieldStyles.rootFocused, hasError && fieldStyles.rootError, style]}
  >
    {before && <View style={fieldStyles.contentWrapper}>{before}</View>}
    {children}
    {hasError && showErrorIcon && (
      <View style={fieldStyles.contentWrapper}>
        <Icon name="filled-alert-circle" color="brandSecondary" />
      </View>
    )}
    {after && <View style={fieldStyles.contentWrapper}>{after}</View>}
  </View>
);
