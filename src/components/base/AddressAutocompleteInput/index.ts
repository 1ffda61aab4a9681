export { AddressAutocompleteInput } from './AddressAutocompleteInput';
