import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { interactionAnalytics } from '@wren/device';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { AnalyticsEvent } from '../../core/analytics/interactionEvents';
import { Button } from '../base';
import { spacing } from '../theme';
import { ContactUs } from './ContactUs';
import { EmptyStateCta } from './EmptyStateCta';

interface SignUpSignInButtonProps {
  ctaText: string;
  analyticsParams?: Record<string, string>;
  /** With an image, the button is rendered below a panel on the benefits of signing in. */
  imageSource?: ImageSourcePropType;
  imageFullWidth?: boolean;
  title?: string;
  subtitle?: string;
}

/** Takes a guest to the start of sign-up or sign-in. */
export const SignUpSignInButton = ({
  ctaText,
  analyticsParams,
  imageSource,
  imageFullWidth = false,
  title,
  subtitle,
}: SignUpSignInButtonProps) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  const signIn = () => {
    interactionAnalytics.logEvent(AnalyticsEvent.BUTTON_CLICK, {
      ...analyticsParams,
      button_name: 'Sign up / Log in',
    });
    navigation.navigate('OnboardingStack', { screen: 'OnboardingSignIn' });
  };

  return (
    <>
      {imageSource && (
        <EmptyStateCta
          imageSource={imageSource}
          fullWidth={imageFullWidth}
          title={title}
          subtitle={subtitle}
        />
      )}
      <Button variant="tertiary" title={ctaText} onPress={signIn} style={styles.button} />
      <ContactUs marginVertical="condensed" />
    </>
  );
};

const styles = StyleSheet.create({ button: { width: '100%', marginTop: spacing.condensed } });
