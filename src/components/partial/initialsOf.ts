/** "Jamie Rivera, MD" gives "JR". */
export const initialsOf = (name?: string | null, mostWords = 2) =>
  (name ?? '')
    .split(' ')
    .filter(Boolean)
    .slice(0, mostWords)
    .map(word => word.charAt(0))
    .join('');
