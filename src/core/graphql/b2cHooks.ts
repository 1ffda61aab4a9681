import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import b2cClient from './b2cClient';

/** The GraphQL client's own hooks, bound to the service-layer endpoint. */
export const useB2CQuery = <Data, Variables extends OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  options?: useQuery.Options<Data, Variables>,
): useQuery.Result<Data, Variables> => useQuery(query, { client: b2cClient, ...options } as useQuery.Options<Data, Variables>);

export const useB2CLazyQuery = <Data, Variables extends OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  options?: useLazyQuery.Options<Data, Variables>,
): useLazyQuery.ResultTuple<Data, Variables> => useLazyQuery(query, { client: b2cClient, ...options });

export const useB2CMutation = <Data, Variables extends OperationVariables>(
  mutation: DocumentNode | TypedDocumentNode<Data, Variables>,
  options?: useMutation.Options<Data, Variables>,
): useMutation.ResultTuple<Data, Variables> => useMutation(mutation, { client: b2cClient, ...options });
