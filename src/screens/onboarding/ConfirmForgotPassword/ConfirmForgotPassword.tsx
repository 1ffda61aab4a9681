export { ComingLater as ConfirmForgotPassword } from '../../ComingLater/ComingLater';
