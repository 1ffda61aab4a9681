import type { GraphQLFormattedError } from 'graphql';

type Path = readonly (string | number)[];
type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const startsWith = (path: Path, start: Path) => start.every((step, at) => path[at] === step);

/**
 * A null means a failure when it is at or above an error's path, or when an error has no path. With a 404 at
 * its own path below `patient` it is real: the record is gone.
 */
const isFailure = (nullPath: Path, errors: readonly GraphQLFormattedError[]) => {
  const causes = errors.filter(({ path }) => !path?.length || startsWith(path, nullPath));
  const isBelowPatient = nullPath[0] === 'patient' && nullPath.length > 1;
  const isGone = causes.some(
    ({ path, extensions }) => path?.length === nullPath.length && Number(extensions?.status_code) === 404,
  );
  return causes.length > 0 && !(isBelowPatient && isGone);
};

/** Whether two values are the same, apart from the incoming one's nulls. */
const agrees = (incoming: unknown, cached: unknown): boolean =>
  isObject(incoming) && isObject(cached)
    ? Object.keys(incoming).every(key => agrees(incoming[key], cached[key]))
    : incoming === null || incoming === cached;

/** The fields of each record with an id, from wherever it stands in the data. */
const recordsIn = (data: unknown, idOf: (value: unknown) => string | undefined) => {
  const records = new Map<string | undefined, Fields>();
  const collect = (value: unknown) => {
    if (!isObject(value)) return;
    const id = idOf(value);
    if (id) records.set(id, { ...records.get(id), ...value });
    Object.values(value).forEach(collect);
  };
  collect(data);
  return records;
};

/**
 * Returns what to cache from a response with errors: each null caused by a failure is replaced with the
 * cached value. Without one the field is omitted, so that it stays unknown rather than empty. `cached` is the
 * cached result of the same query, and `identify` returns a record's cache id. `isWhole` is for a response whose
 * list is cached as one value (`wholeLists.ts`).
 */
export const keepCachedValues = (
  data: unknown,
  cachedData: unknown,
  errors: readonly GraphQLFormattedError[],
  identify: (record: Fields) => string | undefined,
  isWhole = false,
) => {
  const idOf = (value: unknown) => (isObject(value) ? identify(value) : undefined);
  const cachedRecords = isWhole ? recordsIn(cachedData, idOf) : undefined;

  /** Never by position: a list may have changed, and one entry must not get another's values. */
  const sameEntry = (entry: unknown, cachedList: unknown[]) => {
    if (entry === null) return undefined;
    const id = idOf(entry);
    const matches = cachedList.filter(cached => (id ? idOf(cached) === id : agrees(entry, cached)));
    return matches.length === 1 ? matches[0] : undefined;
  };

  const keepInList = (list: unknown[], cachedList: unknown[], path: Path) => {
    const matches = list.map(entry => sameEntry(entry, cachedList));
    const unmatched = cachedList.filter(cached => !matches.includes(cached));
    return list.map((entry, at) =>
      entry === null && isFailure([...path, at], errors)
        ? (unmatched.shift() ?? null)
        : keep(entry, matches[at], [...path, at]),
    );
  };

  const keepInRecord = (record: Fields, cached: Fields, path: Path) => {
    const id = idOf(record);
    const isKeyField = (key: string) => identify({ ...record, [key]: undefined }) !== id;
    // The cache merges the root and each record with an id, so their failed fields are just left out. It doesn't merge
    // the records in a whole list.
    const isMerged = Boolean(id) || path.length === 0;
    const known = isMerged ? cachedRecords?.get(id) : cached;
    const fields = Object.entries(record).map(([key, value]) => {
      if (value !== null) return [key, keep(value, cached[key], [...path, key])];
      if (!isFailure([...path, key], errors) || isKeyField(key)) return [key, null];
      return [key, known?.[key]];
    });
    return Object.fromEntries(fields);
  };

  const keep = (value: unknown, cached: unknown, path: Path): unknown => {
    if (!isObject(value)) return value;
    if (Array.isArray(value)) {
      const hasFailures = errors.some(error => !error.path?.length || startsWith(error.path, path));
      return hasFailures ? keepInList(value, Array.isArray(cached) ? cached : [], path) : value;
    }
    return keepInRecord(value, isObject(cached) && idOf(cached) === idOf(value) ? cached : {}, path);
  };

  return keep(data, cachedData, []);
};
