export { ComingLater as DecisionFlow } from '../../ComingLater/ComingLater';
