export { SetAddress } from './SetAddress';
