export { FieldFrame, type FieldFrameProps } from './FieldFrame';
export { FocusField, TextInput, type TextInputProps } from './TextInput';
