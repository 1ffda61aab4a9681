import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { LargeTitle, useHeaderTitle } from '../../../panels';
import { AFTERCARE_SUPPORT_PHONE_NUMBER } from '../constants';
import { AftercareButton } from './CallButton';

export const MessagingUnavailableScreen = withScrollAnimation(() => {
  const { t } = useTranslation('messaging');
  const { spacing } = useTheme().theme;
  return (
    <RootView>
      <HeaderDefault title={useHeaderTitle()} />
      <LargeTitle />
      <View
        style={{
          gap: getSpaceFromToken(spacing['space-120']),
          paddingHorizontal: getSpaceFromToken(spacing['space-100']),
        }}
      >
        <WuiText text={t('messagingUnavailableDesc', { phone: AFTERCARE_SUPPORT_PHONE_NUMBER })} />
        <AftercareButton />
      </View>
    </RootView>
  );
});
