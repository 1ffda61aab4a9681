import {
  Banner,
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { NavigationMap, useAppActions } from '../contract';
import { SvgAssets } from '../pictures';

/** Asks the host to open its live chat. */
export const LiveChatBannerView = () => {
  const { t } = useTranslation('liveChatBanner');
  const { navigate } = useAppActions();
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const iconSize = getSpaceFromToken(theme.spacing['space-160']);

  return (
    <View testID="live-chat-widget" style={styles.strip}>
      <Banner
        containerStyle={styles.banner}
        onPress={() => navigate(new NavigationMap('liveChat', new Map()).toJson())}
      >
        <View style={styles.setDown}>
          <SvgAssets.LiveChatBannerIcon width={iconSize} height={iconSize} />
        </View>
        <View>
          <WuiText text={t('bannerTitle')} textVariant="font-body-2" style={[styles.text, styles.setDown]} />
          <WuiText
            text={t('bannerDescription')}
            textVariant="font-subheading-2"
            style={[styles.text, styles.link]}
          />
        </View>
      </Banner>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    strip: {
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-100']),
      backgroundColor: 'white',
    },
    banner: {
      alignItems: 'flex-start',
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']),
      backgroundColor: colors['color-background-fill-disabled'],
    },
    setDown: { marginTop: getSpaceFromToken(spacing['space-30']) },
    text: {
      fontSize: getSpaceFromToken(spacing['space-70']),
      lineHeight: getSpaceFromToken(spacing['space-100']),
    },
    link: { color: colors['color-text-link-default'] },
  }),
);
