import type { Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type Spacing, spacing } from '../../theme';

/** The length of one step of `gap`, `margin` and `padding`. */
const UNIT = 4;

type Steps = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

export interface FlexProps extends ViewProps {
  flex?: number;
  flexDirection?: ViewStyle['flexDirection'];
  alignItems?: 'center' | 'flex-end' | 'flex-start' | 'stretch';
  alignContent?: 'center' | 'flex-end' | 'flex-start' | 'space-around' | 'space-between' | 'stretch';
  alignSelf?: 'center' | 'flex-end' | 'flex-start' | 'stretch';
  justifyContent?: ViewStyle['justifyContent'];
  flexWrap?: ViewStyle['flexWrap'];
  gap?: Steps;
  margin?: Steps;
  padding?: Steps;
  marginVertical?: Spacing;
  marginHorizontal?: Spacing;
  paddingVertical?: Spacing;
  paddingHorizontal?: Spacing;
  ref?: Ref<View>;
}

const steps = (count?: Steps) => (count === undefined ? undefined : count * UNIT);
const length = (key?: Spacing) => key && spacing[key];

/** A box that lays out its children. */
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
