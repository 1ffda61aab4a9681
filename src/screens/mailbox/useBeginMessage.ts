import { keepInput } from '@wren/mobile-ui';
import { type Draft, useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { inputOf, isWritten } from './unsentDraft';

/** Returns a function that begins another message. What was written and not sent stays for its own recipient. */
export const useBeginMessage = () => {
  const { begin, ...last } = useAmwellMessaging();
  return (message: Partial<Draft> = {}) => {
    if (isWritten(last)) keepInput(inputOf(last));
    begin(message);
  };
};
