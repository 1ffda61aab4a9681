/** The colour of a six-digit or three-digit hex text, at the opacity given. */
export const hexToRgba = (hex: string, opacity: number) => {
  const digits = hex.slice(1);
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : digits.match(/../g)!;
  return `rgba(${pairs.map(pair => Number.parseInt(pair, 16)).join(', ')}, ${opacity})`;
};
