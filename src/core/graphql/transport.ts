import { ApolloLink } from '@apollo/client';
import { HttpLink } from '@apollo/client/link/http';
import { request } from '@wren/device';
import { defer, mergeMap } from 'rxjs';

/** A strict gateway refuses the media type that Apollo prefers, and its `extensions` in the body. */
const plain = { fetch: request, headers: { accept: 'application/json' }, includeExtensions: false };

export const jsonTransport = (uri?: string) => new HttpLink({ uri, ...plain });

/** A browser `File`, or a phone's file descriptor object. */
const isFile = (value: unknown): value is Blob =>
  value instanceof Blob ||
  (typeof value === 'object' && value !== null && 'uri' in value && 'type' in value && 'name' in value);

const containsFile = (value: unknown): boolean =>
  isFile(value) || (typeof value === 'object' && value !== null && Object.values(value).some(containsFile));

/** Few patients upload a file, so the upload link is loaded on first use. */
const uploadTransport = new ApolloLink(operation =>
  defer(() => import('apollo-upload-client/UploadHttpLink.mjs')).pipe(
    mergeMap(({ default: UploadHttpLink }) =>
      new UploadHttpLink({ ...plain, isExtractableFile: isFile }).request(operation),
    ),
  ),
);

/** JSON, or a multipart form where the variables hold files. */
export const multipartTransport = ApolloLink.split(
  ({ variables }) => containsFile(variables),
  uploadTransport,
  jsonTransport(),
);
