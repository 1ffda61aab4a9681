import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import type { SimpleIconProps } from '../WuiIcon';
import { Tab } from './Tab';

interface WuiTabsProps {
  leftTabTitle?: string;
  rightTabTitle?: string;
  leftTabContent?: ReactNode;
  rightTabContent?: ReactNode;
  leftTabIconProps?: SimpleIconProps;
  rightTabIconProps?: SimpleIconProps;
  leftTabOnClickCallback?: () => void;
  rightTabOnClickCallback?: () => void;
  initialTab?: 'left' | 'right';
}

export const WuiTabs = ({
  leftTabTitle,
  rightTabTitle,
  leftTabContent,
  rightTabContent,
  leftTabIconProps,
  rightTabIconProps,
  leftTabOnClickCallback,
  rightTabOnClickCallback,
  initialTab = 'left',
}: WuiTabsProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const [selected, setSelected] = useState(initialTab);

  return (
    <View style={styles.fill}>
      <View role="tablist" style={styles.bar}>
        <Tab
          label={leftTabTitle}
          selected={selected === 'left'}
          iconProps={leftTabIconProps}
          onPress={() => {
            leftTabOnClickCallback?.();
            setSelected('left');
          }}
        />
        <Tab
          label={rightTabTitle}
          selected={selected === 'right'}
          iconProps={rightTabIconProps}
          onPress={() => {
            rightTabOnClickCallback?.();
            setSelected('right');
          }}
        />
      </View>
      <View style={styles.fill}>{selected === 'left' ? leftTabContent : rightTabContent}</View>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    fill: { flex: 1 },
    bar: {
      flexDirection: 'row',
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      gap: getSpaceFromToken(spacing['space-120']),
    },
  }),
);
