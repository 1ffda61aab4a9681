import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useMessagingEvent } from '../../useMessagingEvent';

/** Records the time spent on the screen whenever the patient tries to leave it. */
export const useRecordTimespent = (messageCategory: string) => {
  const navigation = useNavigation();
  const recordEvent = useMessagingEvent();
  const [openedAt] = useState(Date.now);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () =>
        recordEvent('newMessageTimespent', {
          messageCategory,
          time: String(Math.floor((Date.now() - openedAt) / 1000)),
        }),
      ),
    [navigation, recordEvent, messageCategory, openedAt],
  );
};
