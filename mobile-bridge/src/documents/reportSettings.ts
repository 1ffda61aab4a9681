/** What a printed test result says of the practices. */
export const reportSettings = {
  performedBy: {
    kestrel:
      process.env.EXPO_PUBLIC_PERFORMED_BY_KESTREL ??
      'Kestrel Health Laboratory, 1500 North 3rd Street, Phoenix, AZ 85004',
    wren:
      process.env.EXPO_PUBLIC_PERFORMED_BY_WREN ??
      'Wren Medical Laboratory, 88 East University Drive, Tempe, AZ 85281',
  },
  callCenter: process.env.EXPO_PUBLIC_CALL_CENTER ?? '480-555-0150',
  urgentCare: process.env.EXPO_PUBLIC_URGENT_CARE ?? '602-555-0130',
};
