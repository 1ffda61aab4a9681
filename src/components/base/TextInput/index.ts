export { FieldFrame, type FieldFrameProps } from './FieldFrame';
export { TextInput, type TextInputProps } from './TextInput';
