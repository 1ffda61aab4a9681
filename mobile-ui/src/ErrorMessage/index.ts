export { ErrorMessage as default } from './ErrorMessage';
