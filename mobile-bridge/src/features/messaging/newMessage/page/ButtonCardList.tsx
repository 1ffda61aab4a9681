import {
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButtonCard,
  type WuiButtonCardProps,
} from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScrollAnimationHandler } from '../../../../chrome';
import { MissingPartNotice } from '../../../../panels/MissingPartNotice';
import { LargeTitle } from '../../../../panels/RecordPage';

export type CardItem = WuiButtonCardProps & { id: string };

/** On one line a narrow phone truncates "Mar 26" to "Mar 2…". */
const twoLines = { numberOfLines: 2 };

interface ButtonCardListProps {
  /** Each item has its own `onPress`. */
  items?: CardItem[];
  /** Says what failed to load. */
  problem?: string | false;
  topInfoBox?: ReactNode;
  /** Pinned to the bottom of the screen while the list is short. */
  bottomInfoBox?: ReactNode;
  children?: ReactNode;
}

/** The route's title and its cards, in one scroll view. */
export const ButtonCardList = ({
  items = [],
  problem,
  topInfoBox,
  bottomInfoBox,
  children,
}: ButtonCardListProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onScroll={useScrollAnimationHandler()}
      scrollEventThrottle={5}
    >
      <LargeTitle />
      {problem && <MissingPartNotice text={problem} />}
      <View style={styles.cards}>
        {topInfoBox}
        {items.map(({ id, ...card }) => (
          <WuiButtonCard key={id} subtitleProps={twoLines} bodyProps={twoLines} {...card} />
        ))}
        {children}
        <View style={styles.foot}>{bottomInfoBox}</View>
      </View>
    </ScrollView>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    content: { flexGrow: 1 },
    cards: {
      flexGrow: 1,
      gap: getSpaceFromToken(spacing['space-80']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingBottom: getSpaceFromToken(spacing['space-120']),
    },
    foot: { marginTop: 'auto' },
  }),
);
