import { type NavigationAction, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { alerts } from '@wren/device';
import { useTranslation } from 'react-i18next';

/** While `shouldConfirm` is true, asks for confirmation before leaving the screen with unsent text. */
export const useGoBackConfirm = (shouldConfirm: boolean) => {
  const { t } = useTranslation('messaging');
  const { t: tCommon } = useTranslation('commons');
  const navigation = useNavigation();
  const { key } = useRoute();

  const discard = (action: NavigationAction) => {
    // A send that succeeds while the alert is open closes the page; the pending action would then close
    // another.
    if (navigation.getState()?.routes.some(route => route.key === key)) navigation.dispatch(action);
  };

  usePreventRemove(shouldConfirm, ({ data }) => {
    alerts.show(t('discardMessage'), t('yourMessageWillNotBeSaved'), [
      // iOS allows one button of the style "cancel".
      { text: tCommon('discard'), style: 'destructive', onPress: () => discard(data.action) },
      { text: tCommon('cancel'), style: 'cancel' },
    ]);
  });
};
