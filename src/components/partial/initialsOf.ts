/** "Jamie Rivera, MD" gives "JR". */
export const initialsOf = (name?: string | null) =>
  (name ?? '')
    .split(' ')
    .slice(0, 2)
    .map(word => word.charAt(0))
    .join('');
