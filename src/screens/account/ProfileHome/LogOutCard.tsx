/*
 * Renders the log-out entry of the account screen.
 */
import { useTranslation } from 'react-i18next';
import { ProfileCard } from '#/components/partial/ProfileCard';
import { jump } from '#/core/routing';
import { actions } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';

export const LogOutCard = () => {
  const { t } = useTranslation('screen-Profile-ProfileHome');
  const dispatch = useThunkDispatch();

  const logOut = async () => {
    // Awaited so that the dashboard opens after the sign-in state has been cleared, not while it
    // still holds.
    await dispatch(actions.clearAuth());
    jump('Dashboard');
  };

  return <ProfileCard icon="log-out" title={t('option.logOut.title')} onPress={logOut} />;
};
