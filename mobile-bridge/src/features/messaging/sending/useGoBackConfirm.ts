import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { alerts } from '@wren/device';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

/** While `shouldConfirm` is true, asks for confirmation before leaving the screen with unsent text. */
export const useGoBackConfirm = (shouldConfirm: boolean, onDiscard: () => void) => {
  const { t } = useTranslation('messaging');
  const { t: tCommon } = useTranslation('commons');
  const navigation = useNavigation();
  const isAsking = useRef(false);

  usePreventRemove(shouldConfirm, ({ data }) => {
    const answer = (onPress?: () => void) => () => {
      isAsking.current = false;
      onPress?.();
    };
    const discard = () => {
      onDiscard();
      navigation.dispatch(data.action);
    };
    isAsking.current = true;
    alerts.show(t('discardMessage'), t('yourMessageWillNotBeSaved'), [
      // iOS allows one button of the style "cancel".
      { text: tCommon('discard'), style: 'destructive', onPress: answer(discard) },
      { text: tCommon('cancel'), style: 'cancel', onPress: answer() },
    ]);
  });

  // A push message or a link can open another screen while the question shows.
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        if (isAsking.current) alerts.dismiss();
      }),
    [navigation],
  );
};
