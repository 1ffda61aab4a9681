import { getSpaceFromToken, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ListEmpty } from '../../../../panels';
import { SvgAssets } from '../../../../pictures';
import { MessagingStackRoutes, useMessagingNavigation } from '../../routes';
import { KestrelSupportLink } from '../page/infoCards';

export const ProviderUnavailableScreen = () => {
  const { t } = useTranslation('messaging');
  const { spacing } = useTheme().theme;
  const { navigate } = useMessagingNavigation();
  return (
    <ListEmpty
      title={t('selectProviderEmptyStateTitle')}
      iconWren={<SvgAssets.NoDocumentsWren />}
      content={
        <View style={{ alignSelf: 'stretch', gap: getSpaceFromToken(spacing['space-120']) }}>
          <WuiText style={{ textAlign: 'center' }}>
            {t('selectProviderEmptyStateDescription')}{' '}
            <KestrelSupportLink initiatedSource="providerUnavailable" />
          </WuiText>
          <WuiButton
            text={t('scheduleVisit')}
            onPress={() => navigate(MessagingStackRoutes.SchedulingAndAppointmentsScreen)}
          />
        </View>
      }
    />
  );
};
