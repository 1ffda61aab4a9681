import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isTimeToAsk, recordSkip } from '#/core/push/askingTime';
import { selectors as authSelectors } from '#/core/store/auth';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';

/** Decides when the messages tab prompts for notifications: only after a "not now" on the home tab. */
export const useMessagesNotification = () => {
  const dispatch = useThunkDispatch();
  const isSignedIn = useSelector(authSelectors.isAuthenticatedSelector);
  const permission = useSelector(selectors.permissionSelector);
  const [isModalVisible, setIsModalVisible] = useState(false);

  useEffect(() => {
    void dispatch(actions.checkPermission());
  }, [dispatch]);

  useEffect(() => {
    // The permission is "unavailable" until it has been checked.
    if (!isSignedIn || permission === 'unavailable') return;
    if (permission !== 'denied') return setIsModalVisible(false);

    let isCurrent = true;
    isTimeToAsk(skips => skips === 1).then(
      isTime => isTime && isCurrent && setIsModalVisible(true),
      error => console.log('Error fetching notification permission data:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [isSignedIn, permission]);

  const handleAllow = async () => {
    await dispatch(actions.requestPermission());
    setIsModalVisible(false);
  };

  const handleSkip = () => {
    setIsModalVisible(false);
    recordSkip().catch(() => {});
  };

  return { isModalVisible, handleAllow, handleSkip };
};
