import type { ErrorLike } from '@apollo/client';
import {
  getSpaceFromToken,
  type IconSource,
  type LoadState,
  useTheme,
  WuiList,
  WuiSkeleton,
} from '@wren/mobile-ui';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import type { AnalyticSegmentSource } from '../analytics';
import { HeaderDefault, RootView, Title, TitleContainer, useScrollAnimationHandler } from '../chrome';
import { useApp } from '../contract';
import { getChevronRightIcon } from '../pictures';
import { ConnectAccountErrorScreen, checkAccountError } from './ConnectAccountErrorScreen';
import { ErrorScreen } from './ErrorScreen';
import { useHeaderTitle } from './useHeaderTitle';

/** The route's `headerTitle` as the screen's large title. */
export const LargeTitle = () => (
  <TitleContainer>
    <Title text={useHeaderTitle()} />
  </TitleContainer>
);

export const RowsLoading = ({
  testID,
  variant = 'icon',
  rows,
}: {
  testID: string;
  variant?: 'icon' | 'avatar';
  rows?: number;
}) => {
  const { spacing } = useTheme().theme;
  return (
    <View
      testID={testID}
      role="progressbar"
      aria-label="Loading"
      style={{ padding: getSpaceFromToken(spacing['space-100']) }}
    >
      <WuiSkeleton.List variant={variant} numberOfItems={rows} />
    </View>
  );
};

interface RecordPageProps {
  state: LoadState;
  error?: ErrorLike;
  /** Names the screen in the error panel's event. */
  source: AnalyticSegmentSource;
  loadingView: ReactNode;
  /** Replaces the default error panel. */
  errorView?: ReactNode;
  headerRight?: ReactNode;
  /** The loaded content, empty or not. It should start with `LargeTitle`, which scrolls with it. */
  children: ReactNode;
}

/** A health record screen: the header, then the account error, the error panel, a skeleton or the content. */
export const RecordPage = ({
  state,
  error,
  source,
  loadingView,
  errorView,
  headerRight,
  children,
}: RecordPageProps) => {
  const { appContext } = useApp();

  const panel = () => {
    if (checkAccountError(appContext, error)) return <ConnectAccountErrorScreen />;
    if (state === 'failed') return errorView ?? <ErrorScreen error={error} source={source} />;
    if (state === 'loading') return loadingView;
  };
  const shown = panel();

  return (
    <RootView>
      <HeaderDefault title={useHeaderTitle()} right={headerRight} />
      {shown && <LargeTitle />}
      {shown ?? children}
    </RootView>
  );
};

/** The list of a `RecordPage`. */
export const RecordList = <Item,>(props: ComponentProps<typeof WuiList<Item>>) => (
  <WuiList
    dividerStyle="dividerOnlyleftMargin"
    ListHeaderComponent={<LargeTitle />}
    onScroll={useScrollAnimationHandler()}
    scrollEventThrottle={5}
    {...props}
  />
);

/** The icons of a navigation row. */
export const rowIcons = (src: IconSource) =>
  ({
    leftIconProps: { src, iconSize: 'size-24' },
    rightIconProps: { src: getChevronRightIcon(), iconSize: 'size-16' },
  }) as const;
