import { type DocumentNode, DocumentTransform } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities/internal';
import { visit } from 'graphql';

/**
 * The long lists that the cache keeps as one value, by the query that fetches them. Handling a thousand threads
 * field by field blocks a phone for seconds. Only for a list that no other query selects.
 */
const wholeLists: Record<string, string> = { MESSAGES: 'items', MESSAGE_THREAD_BY_ID: 'messageList' };

const listOf = (query: DocumentNode) => wholeLists[getOperationName(query) ?? ''];

export const hasWholeList = (query: DocumentNode) => Boolean(listOf(query));

/** Without a selection of its own, a field is a single value to the cache. */
const removeSelection = new DocumentTransform(query =>
  visit(query, {
    Field: field => (field.name.value === listOf(query) ? { ...field, selectionSet: undefined } : undefined),
  }),
);

export const withWholeList = <Options extends { query: DocumentNode }>(options: Options) =>
  hasWholeList(options.query)
    ? { ...options, query: removeSelection.transformDocument(options.query) }
    : options;
