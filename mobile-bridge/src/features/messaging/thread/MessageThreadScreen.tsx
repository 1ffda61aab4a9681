import { useEffect } from 'react';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import type { MessagingScreenProps } from '../routes';
import { useMessagingEvent } from '../useMessagingEvent';
import { AmwellMessageView } from './AmwellMessageView';
import { MessageThreadView } from './MessageThreadView';

export const MessageThreadScreen = withScrollAnimation(
  ({ route }: MessagingScreenProps<'MessageThreadScreen'>) => {
    const { message } = route.params;
    const { appContext } = useApp();
    const recordEvent = useMessagingEvent();
    const type = message.source === 'amwell' ? 'amwell' : appContext;

    useEffect(() => {
      recordEvent('viewMessage', { type });
    }, [recordEvent, type]);

    return (
      <RootView edges={['top', 'bottom']}>
        <HeaderDefault title="" />
        {message.source === 'amwell' ? (
          <AmwellMessageView message={message} />
        ) : (
          <MessageThreadView message={message} />
        )}
      </RootView>
    );
  },
);
