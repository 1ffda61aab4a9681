import { useIsFocused } from '@react-navigation/native';
import { Messaging } from '@wren/mobile-bridge';
import { memo } from 'react';
import { MessagesNotificationModal } from './MessagesNotificationModal';
import { useMessagesNotification } from './useMessagesNotification';

/** The patient's messages, with a second notifications prompt for those who haven't allowed them. */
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
      <Messaging />
    </>
  );
});
MessagingContent.displayName = 'MessagingContent';
