export { BookAppointmentStack } from './BookAppointmentStack/BookAppointmentStack';
export { DecisionFlow } from './DecisionFlow/DecisionFlow';
export { DecisionSupportForm } from './DecisionSupportForm/DecisionSupportForm';
export { LanguageFilter } from './LanguageFilter/LanguageFilter';
export { MoreServicesComing } from './MoreServicesComing/MoreServicesComing';
export { ProviderFilter } from './ProviderFilter/ProviderFilter';
