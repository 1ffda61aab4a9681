/** "5551234567" becomes "(555) 123-4567". What isn't 10 or 11 digits stays as it is. */
export const formatPhone = <Phone extends string | null | undefined>(phone: Phone) => {
  const digits = phone?.match(/^(\d)?(\d{3})(\d{3})(\d{4})$/);
  if (!digits) return phone;
  const [, country, area, exchange, line] = digits;
  return `${country ? `${country} ` : ''}(${area}) ${exchange}-${line}`;
};
