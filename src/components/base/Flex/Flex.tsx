import type { Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type Spacing, spacing } from '#/components/theme';

const UNIT = 4;

export interface FlexProps extends ViewProps {
  flex?: number;
  flexDirection?: ViewStyle['flexDirection'];
  alignItems?: 'center' | 'flex-end' | 'flex-start' | 'stretch';
  alignContent?: 'center' | 'flex-end' | 'flex-start' | 'space-around' | 'space-between' | 'stretch';
  alignSelf?: 'center' | 'flex-end' | 'flex-start' | 'stretch';
  justifyContent?: ViewStyle['justifyContent'];
  flexWrap?: ViewStyle['flexWrap'];
  /** In steps of 4 points, as are `margin` and `padding`. */
  gap?: number;
  margin?: number;
  padding?: number;
  marginVertical?: Spacing;
  marginHorizontal?: Spacing;
  paddingVertical?: Spacing;
  paddingHorizontal?: Spacing;
  ref?: Ref<View>;
}

const steps = (count?: number) => (count === undefined ? undefined : count * UNIT);
const length = (key?: Spacing) => key && spacing[key];

/** A `View` with flexbox props. */
export const Flex = ({
  flex,
  flexDirection,
  alignItems,
  alignContent,
  alignSelf,
  justifyContent,
  flexWrap,
  gap,
  margin,
  padding,
  marginVertical,
  marginHorizontal,
  paddingVertical,
  paddingHorizontal,
  style,
  ...rest
}: FlexProps) => (
  <View
    {...rest}
    style={[
      {
        flex,
        flexDirection,
        alignItems,
        alignContent,
        alignSelf,
        justifyContent,
        flexWrap,
        gap: steps(gap),
        margin: steps(margin),
        padding: steps(padding),
        marginVertical: length(marginVertical),
        marginHorizontal: length(marginHorizontal),
        paddingVertical: length(paddingVertical),
        paddingHorizontal: length(paddingHorizontal),
      },
      style,
    ]}
  />
);
