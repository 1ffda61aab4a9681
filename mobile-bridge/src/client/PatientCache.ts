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
import { hasWholeList, withWholeList } from './wholeLists';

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

  read<Data, Variables extends OperationVariables>(options: Cache.ReadOptions<Data, Variables>) {
    return super.read(withWholeList(options));
  }

  /** Typed as `never`, which fits each of the overridden method's signatures. */
  diff(options: Cache.DiffOptions): never {
    return super.diff(withWholeList(options)) as never;
  }

  write<Data, Variables extends OperationVariables>(given: Cache.WriteOptions<Data, Variables>) {
    const options = withWholeList(given);
    const { query, variables, result } = options;
    const errors = errorsByData.get(result as object);
    if (!errors) return super.write(options);

    const cached = super.diff({ query, variables, optimistic: false, returnPartialData: true }).result;
    const identify = (record: object) => this.identify(record as StoreObject);
    // A development build would log each field that is left out on purpose.
    const verbosity = setLogVerbosity('silent');
    try {
      const kept = keepCachedValues(result, cached, errors, identify, hasWholeList(query));
      return super.write({ ...options, result: kept as typeof result });
    } finally {
      setLogVerbosity(verbosity);
    }
  }
}
