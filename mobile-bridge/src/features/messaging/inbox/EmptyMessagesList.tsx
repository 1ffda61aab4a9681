import { getSpaceFromToken, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { ListEmpty } from '../../../panels';
import { SvgAssets } from '../../../pictures';
import type { PatientType } from '../../../queries/patientType';
import { AFTERCARE_SUPPORT_PHONE_NUMBER } from '../constants';
import { MessagingStackRoutes, useMessagingNavigation } from '../routes';
import { AftercareButton } from '../support/CallButton';

export const EmptyMessagesList = ({ type }: { type: PatientType }) => {
  const { t } = useTranslation('messaging');
  const { spacing } = useTheme().theme;
  const { navigate } = useMessagingNavigation();
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const testID = `emptyMessagesList-${type}-button`;
  const button = (text: string, onPress: () => void) => (
    <WuiButton text={text} buttonSize="large" pressableProps={{ testID }} onPress={onPress} />
  );

  const panel = (title: string, description: string, action: ReactNode) => (
    <ListEmpty
      title={title}
      iconWren={<SvgAssets.NoMessagesWren />}
      content={
        <View style={{ alignSelf: 'stretch', gap: getSpaceFromToken(spacing['space-120']) }}>
          <WuiText text={description} style={{ textAlign: type === 'oriole' ? 'left' : 'center' }} />
          {action}
        </View>
      }
    />
  );

  if (type === 'oriole') {
    return panel(
      t('messagingUnavailableForOriole'),
      t('messagingUnavailableDesc', { phone: AFTERCARE_SUPPORT_PHONE_NUMBER }),
      <AftercareButton buttonSize="large" testID={testID} />,
    );
  }
  if (type === 'newPatient' && isKestrel) {
    return panel(
      t('emptyMessages.noMessagesKestrel'),
      t('emptyMessages.noVisitsYet'),
      button(t('scheduleVisit'), () => navigate(MessagingStackRoutes.SelectSchedulerScreen)),
    );
  }
  return panel(
    t(
      type === 'wren' || type === 'newPatient'
        ? 'emptyMessages.noMessagesWren'
        : 'emptyMessages.noMessagesKestrel',
    ),
    t('emptyMessages.noMessagesDesc'),
    button(t('emptyMessages.startNewMessage'), () => navigate(MessagingStackRoutes.SelectCategoryScreen)),
  );
};
