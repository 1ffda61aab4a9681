export { closedText, type Option } from './option';
export { Picker } from './Picker';
