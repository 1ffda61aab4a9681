import { getSpaceFromToken, type Theme } from '@wren/mobile-ui';

/** Pixels per design token unit. */
export const BASE_SIZE = 16;

/** The padding of lists. */
export const getDefaultPaddingList = ({ spacing }: Theme) => getSpaceFromToken(spacing['space-100']);

/** For texts that render only when they are not empty. */
export const convertNullToUndefined = <Value>(value: Value) => (value || undefined) as NonNullable<Value>;
