/** Converts a six- or three-digit hex colour to `rgba()`. */
export const hexToRgba = (hex: string, opacity: number) => {
  const digits = hex.slice(1);
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : digits.match(/../g)!;
  return `rgba(${pairs.map(pair => Number.parseInt(pair, 16)).join(', ')}, ${opacity})`;
};
