export { ComingLater as ImmunizationStack } from '../../placeholders/ComingLater';
