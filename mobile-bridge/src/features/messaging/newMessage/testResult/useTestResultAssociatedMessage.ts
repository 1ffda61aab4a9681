/*
 * Looks up the message thread that belongs to a test result in two steps: the list of links gives
 * a thread id, and that id gives the thread, which is then shaped like an inbox row.
 */
import { MessageType } from '../../../../schema/enumerations';
import { type TestResultSummary, TestResultType } from '../../../testResults/records/TestResult';
import { useAssociatedMessageQuery, useLazyMessageThreadById } from '../../records/threadQueries';
import { toUnifiedMessage } from '../../records/UnifiedMessage';

/**
 * The id becomes a string so that it can be compared strictly with the ids in the links. Types
 * other than LAB count as imaging.
 */
export const documentOf = ({ id, type }: TestResultSummary) =>
  ({
    documentId: String(id),
    documentType: type === TestResultType.LAB ? 'LAB_RESULT' : 'IMAGING_RESULT',
  }) as const;

/** Finds an existing thread about a result. A failed look-up counts as no thread. */
export const useTestResultAssociatedMessage = () => {
  const [readLinks] = useAssociatedMessageQuery();
  const [readThread] = useLazyMessageThreadById();

  const find = async (result: TestResultSummary) => {
    const { documentId, documentType } = documentOf(result);
    const link = (await readLinks()).data?.patient?.associatedMessageThreads?.find(
      one => one.documentId === documentId && one.documentType === documentType,
    );
    if (!link?.messageThreadId) return undefined;

    const messageThreadId = Number(link.messageThreadId);
    const thread = (await readThread({ variables: { messageThreadId } })).data?.patient?.messageByThreadId;
    // A thread without entries gives undefined here too. The list is copied first because reverse
    // works in place and would alter the query's data.
    return toUnifiedMessage({
      subject: thread?.subject ?? '',
      documentId: messageThreadId,
      documentType: null,
      messageType: MessageType.PATIENTCASE_CLINICALQUESTION,
      messageThreads: [...(thread?.messageList ?? [])].reverse(),
    });
  };

  return (result: TestResultSummary) => find(result).catch(() => undefined);
};
