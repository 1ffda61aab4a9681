import {
  ApolloLink,
  type Cache,
  InMemoryCache,
  type OperationVariables,
  type StoreObject,
  setLogVerbosity,
} from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';
import { cacheRules } from './cacheRules';
import { keepCachedValues } from './keepCachedValues';

const errorsByData = new WeakMap<object, readonly GraphQLFormattedError[]>();

/** Apollo gives the cache a response's data but not its errors. This link passes them on. */
export const errorsToCacheLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      if (data && errors?.length) errorsByData.set(data, errors);
    }),
  ),
);

/** The package's cache, in which a field that failed never replaces a cached value, whatever the query. */
export class PatientCache extends InMemoryCache {
  constructor() {
    super(cacheRules);
  }

  write<Data, Variables extends OperationVariables>(options: Cache.WriteOptions<Data, Variables>) {
    const { query, variables, result } = options;
    const errors = errorsByData.get(result as object);
    if (!errors) return super.write(options);

    const cached = this.diff({ query, variables, optimistic: false, returnPartialData: true }).result;
    // A development build would log each field that is left out on purpose.
    const verbosity = setLogVerbosity('silent');
    try {
      const kept = keepCachedValues(result, cached, errors, record => this.identify(record as StoreObject));
      return super.write({ ...options, result: kept as typeof result });
    } finally {
      setLogVerbosity(verbosity);
    }
  }
}
