/** Parameters for the routes that require some. Every other route is opened without a line here. */
export const routeSamples: Record<string, object> = {
  PdfViewer: { title: 'Letter', source: { uri: 'data:application/pdf;base64,JVBERi0xLjQK' } },
  SecureMessagingMessage: { hash: 'unknown', mailbox: 'inbox', isUnread: false },
  TelehealthPaymentInfo: { title: 'Payment' },
  TelehealthPharmacyAddressConfirmation: { pharmacy: { name: 'Doorstep Rx', type: 'MailOrder' } },
  TelehealthRejoinActiveVisit: {
    activeVisit: { numPatientsAhead: 1, provider: { firstName: 'Priya', lastName: 'Raman' } },
  },
  UrgentCareFacility: { id: '403' },
};

/** "BridgeRoot" opens with a feature, and a switch chooses between the two messages tabs. */
export const opensByItself = (path: string[]) =>
  !path.includes('BridgeRoot') && !path.includes('LegacyMessages');

/** Matches the screen in front once that route is open: the mailbox has top tabs of its own. */
export const screenOf = (name: string) =>
  new RegExp(name === 'SecureMessagingMailboxStack' ? `^(${name}|Inbox)$` : `^${name}$`);
