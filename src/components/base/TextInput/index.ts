export { fieldStyles } from './fieldStyles';
export { TextInput, type TextInputProps } from './TextInput';
