import { useTranslation } from 'react-i18next';
import { Image, Platform, StyleSheet } from 'react-native';
import { applePayButton, googlePayButton } from '#/asset/img/index.generated';
import { Button, type ButtonProps } from './Button';

const isApple = Platform.OS === 'ios';

/** The platform's pay button. */
export const NativePayButton = (props: ButtonProps) => {
  const { t } = useTranslation('base-NativePayButton');

  return (
    <Button
      variant="objectPrimary"
      aria-label={isApple ? t('payWithApplePay') : t('buyWithGooglePay')}
      {...props}
    >
      <Image
        alt=""
        resizeMode="contain"
        source={isApple ? applePayButton : googlePayButton}
        style={[styles.mark, { height: isApple ? 24 : 33 }]}
      />
    </Button>
  );
};

const styles = StyleSheet.create({ mark: { width: 200, top: 3 } });
