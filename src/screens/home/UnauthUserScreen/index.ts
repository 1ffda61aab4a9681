export { UnauthUserScreen } from './UnauthUserScreen';
