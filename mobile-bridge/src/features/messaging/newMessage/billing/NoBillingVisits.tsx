import { getSpaceFromToken, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AppContextType, NavigationMap, useApp, useAppActions } from '../../../../contract';
import { ListEmpty } from '../../../../panels';
import { SvgAssets } from '../../../../pictures';
import { MessageCategory } from '../../MessageCategory';
import { useMessagingEvent } from '../../useMessagingEvent';

export const NoBillingVisits = () => {
  const { t } = useTranslation('messaging');
  const recordEvent = useMessagingEvent();
  const { spacing } = useTheme().theme;
  const isWren = useApp().appContext === AppContextType.wren;
  const { navigate } = useAppActions();

  const book = () => {
    recordEvent('clickBookVisit', { messageCategory: MessageCategory.Billing });
    navigate(new NavigationMap('scheduler', new Map()).toJson());
  };

  return (
    <ListEmpty
      title={t('emptyAppointments.title')}
      iconWren={<SvgAssets.NoVisits />}
      topMargin={spacing['space-200']}
      content={
        isWren ? (
          <View style={{ alignSelf: 'stretch', gap: getSpaceFromToken(spacing['space-120']) }}>
            <WuiText text={t('emptyAppointments.descriptionWren')} style={{ textAlign: 'center' }} />
            <WuiButton text={t('emptyAppointments.bookAVisit')} onPress={book} />
          </View>
        ) : (
          t('emptyAppointments.descriptionKestrel')
        )
      }
    />
  );
};
