export { ComingLater as UnauthUserScreen } from '../../ComingLater/ComingLater';
