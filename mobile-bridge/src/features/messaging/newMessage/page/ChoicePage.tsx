import type { ErrorLike } from '@apollo/client';
import { WuiRefreshControl } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../../analytics';
import { HeaderCloseButton, HeaderDefault, RootView } from '../../../../chrome';
import { ErrorScreen, LargeTitle, useHeaderTitle } from '../../../../panels';
import { MessagingStackRoutes } from '../../routes';

interface ChoicePageProps {
  /** Rendered under the title instead of the children. */
  loadingView?: ReactNode;
  /** Renders the error panel instead of the children, unless loading. */
  error?: ErrorLike | false;
  onRetry?: () => void;
  children: ReactNode;
}

/** A step of the new-message flow. Its close button returns to the inbox. */
export const ChoicePage = ({ loadingView, error, onRetry, children }: ChoicePageProps) => (
  <RootView>
    <HeaderDefault
      title={useHeaderTitle()}
      right={<HeaderCloseButton goToScreen={MessagingStackRoutes.MessagesScreen} />}
    />
    {loadingView || error ? (
      <ScrollView
        refreshControl={
          onRetry && !loadingView ? <WuiRefreshControl refreshing={false} onRefresh={onRetry} /> : undefined
        }
        tabIndex={0}
      >
        <LargeTitle />
        {loadingView || (
          <ErrorScreen error={error || undefined} source={AnalyticSegmentSource.sharedMessaging} />
        )}
      </ScrollView>
    ) : (
      children
    )}
  </RootView>
);
