import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { alerts } from '@wren/device';
import { useTranslation } from 'react-i18next';

/** While `shouldConfirm` is true, asks for confirmation before leaving the screen with unsent text. */
export const useGoBackConfirm = (shouldConfirm: boolean) => {
  const { t } = useTranslation('messaging');
  const { t: tCommon } = useTranslation('commons');
  const navigation = useNavigation();

  usePreventRemove(shouldConfirm, ({ data }) =>
    alerts.show(t('discardMessage'), t('yourMessageWillNotBeSaved'), [
      // iOS allows one button of the style "cancel".
      { text: tCommon('discard'), style: 'destructive', onPress: () => navigation.dispatch(data.action) },
      { text: tCommon('cancel'), style: 'cancel' },
    ]),
  );
};
