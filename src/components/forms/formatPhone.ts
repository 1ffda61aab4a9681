/** "5551234567" becomes "(555) 123-4567". Anything but 10 or 11 digits is returned unchanged. */
export const formatPhone = <Phone extends string | null | undefined>(phone: Phone) => {
  const digits = phone?.match(/^(\d)?(\d{3})(\d{3})(\d{4})$/);
  if (!digits) return phone;
  const [, country, area, exchange, line] = digits;
  return `${country ? `${country} ` : ''}(${area}) ${exchange}-${line}`;
};
