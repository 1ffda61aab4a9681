import { PatientCache } from '../../../client/PatientCache';
import { MessageType } from '../../../schema/enumerations';
import { messagesPage, serviceLayerMessagesQuery } from '../messages.serviceLayer';
import { writeNewMessage } from './cacheWriters';
import { readThreads } from './threadList';
import { toUnifiedMessage } from './UnifiedMessage';

test('a question about a test result replaces its row, under the provider known from that row', () => {
  const provider = {
    __typename: 'Provider',
    providerId: 11,
    displayName: 'Priya Raman',
    imageUrl: 'face.png',
  };
  const row = (documentId: number, documentType: 'LAB_RESULT' | null) => ({
    __typename: 'Message',
    subject: 'Cholesterol',
    documentId,
    documentType,
    messageType: 'PATIENTCASE_LABS',
    messageThreads: [
      {
        __typename: 'MessageThread',
        text: 'Your result is ready',
        timestamp: 1,
        unread: false,
        recipient: null,
        sender: { __typename: 'Messenger', displayName: 'Priya Raman', provider },
      },
    ],
  });
  const cache = new PatientCache();
  const list = { cache, includeTestResults: true };
  cache.writeQuery({
    query: serviceLayerMessagesQuery,
    variables: { ...messagesPage, includeTestResults: true },
    data: { patient: { messages: { totalCount: 2, items: [row(7, 'LAB_RESULT'), row(7, null)] } } } as never,
  });

  writeNewMessage(
    list,
    {
      text: 'Is this high?',
      messageType: MessageType.PATIENTCASE_CLINICALQUESTION,
      providerId: 11,
      associatedDocument: { documentId: '7', documentType: 'LAB_RESULT' },
    },
    8,
  );
  const rows = readThreads(list)?.map(toUnifiedMessage);
  expect(rows?.map(shown => [shown?.id, shown?.title, shown?.preview])).toEqual([
    ['8', 'Priya Raman', 'Is this high?'],
    ['7', 'Priya Raman', 'Your result is ready'],
  ]);
});
