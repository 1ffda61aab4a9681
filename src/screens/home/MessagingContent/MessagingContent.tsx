import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { ComingLater } from '../../ComingLater/ComingLater';
import { MessagesNotificationModal } from './MessagesNotificationModal';
import { useMessagesNotification } from './useMessagesNotification';

/** The patient's messages. Whoever gets no notifications is asked once more here. */
export const MessagingContent = memo(() => {
  const { isModalVisible, handleAllow, handleSkip } = useMessagesNotification();
  const isInFront = useIsFocused();

  return (
    <>
      <MessagesNotificationModal
        visible={isModalVisible && isInFront}
        onAllow={handleAllow}
        onSkip={handleSkip}
      />
      <ComingLater />
    </>
  );
});
MessagingContent.displayName = 'MessagingContent';
