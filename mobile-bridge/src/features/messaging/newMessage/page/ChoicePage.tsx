import type { ErrorLike } from '@apollo/client';
import { WuiRefreshControl } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../../analytics';
import { HeaderControl, HeaderDefault, RootView } from '../../../../chrome';
import { useApp } from '../../../../contract';
import { ErrorScreen, LargeTitle, useHeaderTitle } from '../../../../panels';
import { getCloseIcon } from '../../../../pictures';
import { MessagingStackRoutes, useMessagingNavigation } from '../../routes';

const HeaderCloseButton = () => {
  const { t } = useTranslation('messaging');
  const navigation = useMessagingNavigation();
  return (
    <HeaderControl
      name={t('close')}
      icon={getCloseIcon(useApp().appContext)}
      size={24}
      onPress={() => navigation.popTo(MessagingStackRoutes.MessagesScreen, undefined, { merge: true })}
    />
  );
};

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
    <HeaderDefault title={useHeaderTitle()} right={<HeaderCloseButton />} />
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
