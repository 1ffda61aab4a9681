export { UrgentCareFacilities } from './UrgentCareFacilities/UrgentCareFacilities';
export { UrgentCareFacility } from './UrgentCareFacility/UrgentCareFacility';
