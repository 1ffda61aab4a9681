import type { TypedDocumentNode } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { files } from '@wren/device';
import { useToast } from '@wren/mobile-ui';
import { useRef, useState } from 'react';
import { openFileViewer } from '../../../documents/openFileViewer';
import { formatDate } from '../../../formats';
import { useGraphQLLazyQuery } from '../../../queries';
import { receiptPdfQuery, statementPdfQuery } from './billing.serviceLayer';

interface DocumentSource<Data> {
  query: TypedDocumentNode<Data, { id: number }>;
  contentOf: (data?: Data) => string | null | undefined;
  /** Rejects when the content can't be made into a file, or the file can't be opened. */
  show: (content: string) => Promise<unknown>;
}

/**
 * Fetches a document on the first press and reuses it, unless it is broken. It is never persisted, and doesn't open for
 * a patient who has gone elsewhere meanwhile.
 */
const useDocument = <Data>(id: number, { query, contentOf, show }: DocumentSource<Data>) => {
  const navigation = useNavigation();
  const toast = useToast();
  const [fetchDocument] = useGraphQLLazyQuery(query, { fetchPolicy: 'no-cache' });
  const kept = useRef<string | null | undefined>(undefined);
  const [loading, setLoading] = useState(false);

  const open = async () => {
    if (loading) return;
    setLoading(true);
    // A failed request is reported to the host by the query, and leaves nothing to show.
    kept.current ||= await fetchDocument({ variables: { id } }).then(
      ({ data }) => contentOf(data as Data),
      () => undefined,
    );
    try {
      if (kept.current && navigation.isFocused()) await show(kept.current);
    } catch {
      kept.current = undefined;
      toast.show('An unknown error occurred.');
    }
    setLoading(false);
  };

  return { open, loading };
};

const fileName = (kind: string, date?: string | null) =>
  `${kind} ${formatDate(date ?? '', 'M-d-yyyy') ?? ''}`;

export const useStatementPdf = (statementId: number, statementDate?: string | null) =>
  useDocument(statementId, {
    query: statementPdfQuery,
    contentOf: data => data?.patient?.statementPdf,
    show: dataUrl =>
      openFileViewer(fileName('Statement', statementDate), dataUrl, error => {
        throw error;
      }),
  });

export const useReceiptPdf = (ePaymentId: number | null, postDate: string) =>
  useDocument(ePaymentId ?? -1, {
    query: receiptPdfQuery,
    contentOf: data => data?.patient?.receipt?.html,
    show: async html => files.view(await files.pdfFromHtml(html, fileName('Receipt', postDate))),
  });
