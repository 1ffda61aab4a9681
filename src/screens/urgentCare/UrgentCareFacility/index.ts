export { UrgentCareFacility } from './UrgentCareFacility';
