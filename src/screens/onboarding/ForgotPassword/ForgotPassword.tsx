export { ComingLater as ForgotPassword } from '../../ComingLater/ComingLater';
