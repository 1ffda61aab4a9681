/*
 * Defaults Apollo's query, lazy-query and mutation hooks to the service-layer client, while the
 * casts keep Apollo's own generic signatures. The caller's options are spread last, so a `client`
 * among them overrides the default.
 */
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import b2cClient from './b2cClient';

type Document = Parameters<typeof useQuery>[0];

/** Apollo's hooks, bound to the service-layer client. */
export const useB2CQuery = ((query: Document, options?: useQuery.Options) =>
  useQuery(query, { client: b2cClient, ...options } as useQuery.Options)) as typeof useQuery;

export const useB2CLazyQuery = ((query: Document, options?: useLazyQuery.Options) =>
  useLazyQuery(query, { client: b2cClient, ...options })) as typeof useLazyQuery;

export const useB2CMutation = ((mutation: Document, options?: useMutation.Options) =>
  useMutation(mutation, { client: b2cClient, ...options })) as typeof useMutation;
