import { useEffect } from 'react';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import { keyOf } from '../records/UnifiedMessage';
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
        {/* Keyed: a press on another row while this page slides in changes only the parameter. */}
        {message.source === 'amwell' ? (
          <AmwellMessageView key={keyOf(message)} message={message} />
        ) : (
          <MessageThreadView key={keyOf(message)} message={message} />
        )}
      </RootView>
    );
  },
);
