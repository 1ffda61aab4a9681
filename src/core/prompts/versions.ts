/**
 * Compares dotted versions part by part as numbers and tells whether a required version is newer
 * than the installed one. Equal or unknown versions need no update.
 */
const FIRST_IS_NEWER = 1;
const FIRST_IS_NOT_NEWER = 2;

type Version = string | null | undefined;

/**
 * A part that isn't a number counts as 0: "2.x.1" becomes 2, 0, 1.
 */
const partsOf = (version: string) => version.split('.').map(part => Number(part) || 0);

export const compareVersions = (first: Version, second: Version) => {
  if (first == null || second == null) return FIRST_IS_NOT_NEWER;
  const [ours, theirs] = [partsOf(first), partsOf(second)];
  for (let at = 0; at < Math.max(ours.length, theirs.length); at++) {
    // Missing parts count as 0, so "2.0.0" equals "2.0".
    const difference = (ours[at] ?? 0) - (theirs[at] ?? 0);
    if (difference) return difference > 0 ? FIRST_IS_NEWER : FIRST_IS_NOT_NEWER;
  }
  return FIRST_IS_NOT_NEWER;
};

export const isUpdateNeeded = (required: Version, installed: Version) =>
  compareVersions(required, installed) === FIRST_IS_NEWER;
export const isMandatoryUpdate = isUpdateNeeded;
export const isSuggestedUpdate = isUpdateNeeded;
