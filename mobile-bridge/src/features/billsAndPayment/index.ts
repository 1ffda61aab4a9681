export { BillsAndPaymentStack } from './BillsAndPaymentStack';
