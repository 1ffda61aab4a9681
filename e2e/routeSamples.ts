/** Parameters for the routes that require some. Every other route is opened without a line here. */
export const routeSamples: Record<string, object> = {
  PdfViewer: { title: 'Letter', source: { uri: 'data:application/pdf;base64,JVBERi0xLjQK' } },
  TelehealthPaymentInfo: { title: 'Payment' },
  TelehealthPharmacyAddressConfirmation: { pharmacy: { name: 'Doorstep Rx', type: 'MailOrder' } },
  TelehealthRejoinActiveVisit: {
    activeVisit: { numPatientsAhead: 1, provider: { firstName: 'Priya', lastName: 'Raman' } },
  },
  UrgentCareFacility: { id: '403' },
};

/** "BridgeRoot" opens with a feature, and a switch chooses between the two messages tabs. */
export const opensByItself = (path: string[]) =>
  !['BridgeRoot', 'LegacyMessages'].includes(path.at(-1) ?? '');
