import { WuiIcon } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { RootView, withScrollAnimation } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { useHeaderTitle } from '../../../panels';
import { SvgAssets } from '../../../pictures';
import { usePatientAttributionData } from '../../../queries';
import { determinePatientTypeFromBrands } from '../../../queries/patientType';
import { type MessagingScreenProps, MessagingStackRoutes } from '../routes';
import { BottomSheetMessagingUnavailable } from '../support/sheets';
import { useMessagingEvent } from '../useMessagingEvent';
import { useViewEvent } from '../useViewEvent';
import { HeaderSingleLine } from './HeaderSingleLine';
import { MessagesView } from './MessagesView';
import { useMessages } from './useMessages';

const NewMessageButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => {
  const { t } = useTranslation('messaging');
  const kestrelIcon = disabled ? SvgAssets.CreateMessageKestrelDisabled : SvgAssets.CreateMessageKestrel;
  const src = useApp().appContext === AppContextType.wren ? SvgAssets.CreateMessageWren : kestrelIcon;
  return (
    <Pressable
      role="button"
      aria-label={t('newMessage')}
      disabled={disabled}
      onPress={onPress}
      style={styles.newMessage}
    >
      <WuiIcon.Simple src={src} iconSize="size-24" />
    </Pressable>
  );
};

export const MessagesScreen = withScrollAnimation(
  ({ navigation, route }: MessagingScreenProps<'MessagesScreen'>) => {
    const { appContext } = useApp();
    const recordEvent = useMessagingEvent();
    const { messages, error, isIncomplete, isLoading, isReady, refetch } = useMessages();
    const attribution = usePatientAttributionData();
    const [isSheetOpen, setIsSheetOpen] = useState(false);

    const type = determinePatientTypeFromBrands(attribution.data);
    const isEmpty = messages.length === 0;
    const loading = isLoading || (attribution.loading && !attribution.data);
    // Without the attribution data, an empty inbox would wrongly say that the patient has had no visit.
    const isTypeKnown = Boolean(attribution.data?.patient?.attributionData?.brands);
    const failure = error ?? (isEmpty && !isTypeKnown ? attribution.error : undefined);

    useViewEvent(isReady && !attribution.loading, () =>
      recordEvent('viewInbox', { noData: String(isEmpty) }),
    );

    const startMessage = () => {
      recordEvent('clickNewMessage', { initiatedSource: AnalyticSegmentSource.inbox });
      if (type === 'oriole') setIsSheetOpen(true);
      else navigation.navigate(MessagingStackRoutes.SelectCategoryScreen);
    };

    const refetchAll = () => Promise.all([refetch(), attribution.error && attribution.refetch()]);

    const canWrite =
      !isEmpty || !(type === 'oriole' || (type === 'newPatient' && appContext === AppContextType.kestrel));

    return (
      <RootView edges={['top', 'left', 'right']}>
        <HeaderSingleLine
          title={useHeaderTitle()}
          right={<NewMessageButton disabled={!canWrite} onPress={startMessage} />}
        />
        <MessagesView
          messages={messages}
          isIncomplete={isIncomplete}
          patientType={type}
          loading={loading}
          error={failure}
          refetch={refetchAll}
          navigation={navigation}
          route={route}
        />
        <BottomSheetMessagingUnavailable isOpen={isSheetOpen} handleClose={() => setIsSheetOpen(false)} />
      </RootView>
    );
  },
);

const styles = StyleSheet.create({
  newMessage: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
