import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { HeaderDefault, RootView, useScrollAnimationHandler, withScrollAnimation } from '../../../chrome';
import { LargeTitle, useHeaderTitle } from '../../../panels';
import { SvgAssets } from '../../../pictures';
import { AFTERCARE_SUPPORT_PHONE_NUMBER } from '../constants';
import { AftercareButton } from './CallButton';

export const MessagingUnavailableScreen = withScrollAnimation(() => {
  const { t } = useTranslation('messaging');
  const { spacing } = useTheme().theme;
  return (
    <RootView>
      <HeaderDefault title={useHeaderTitle()} />
      <ScrollView onScroll={useScrollAnimationHandler()} scrollEventThrottle={5}>
        <LargeTitle />
        <View
          style={{
            gap: getSpaceFromToken(spacing['space-120']),
            paddingBottom: getSpaceFromToken(spacing['space-100']),
            paddingHorizontal: getSpaceFromToken(spacing['space-100']),
          }}
        >
          <WuiText text={t('messagingUnavailableDesc', { phone: AFTERCARE_SUPPORT_PHONE_NUMBER })} />
          <AftercareButton icon={SvgAssets.Phone} />
        </View>
      </ScrollView>
    </RootView>
  );
});
