export { closedText, type Option } from './option';
export { Picker, type PickerProps } from './Picker';
