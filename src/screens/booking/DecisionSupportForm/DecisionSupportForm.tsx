export { ComingLater as DecisionSupportForm } from '../../ComingLater/ComingLater';
