export { BillingReminder } from '../../placeholders/blocks';
export { ComingLater as BillsAndPaymentStack } from '../../placeholders/ComingLater';
