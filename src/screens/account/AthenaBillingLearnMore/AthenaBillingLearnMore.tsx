export { ComingLater as AthenaBillingLearnMore } from '../../ComingLater/ComingLater';
