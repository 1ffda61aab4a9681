/**
 * Types the upload link's module as an `ApolloLink`: optional settings, including a type guard
 * that picks out files, and requests that yield results through an rxjs `Observable`.
 */
declare module 'apollo-upload-client/UploadHttpLink.mjs' {
  import type { ApolloLink } from '@apollo/client';
  import type { Observable } from 'rxjs';

  interface Options {
    fetch?: typeof fetch;
    headers?: Record<string, string>;
    includeExtensions?: boolean;
    isExtractableFile?: (value: unknown) => value is Blob;
  }

  export default class UploadHttpLink extends ApolloLink {
    constructor(options?: Options);
    request(operation: ApolloLink.Operation): Observable<ApolloLink.Result>;
  }
}
