export const formatToReadablePhone = (value: string | number) => {
  const digits = String(value).replace(/\D/g, '');
  if (digits.length !== 10) throw new Error('Invalid phone number. Must be a 10-digit number.');
  return `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`;
};
