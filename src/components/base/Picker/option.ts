export interface Option<Value = unknown> {
  label: string;
  value: Value;
  /** A shorter text for the closed field. */
  collapsedLabel?: string;
}

export const closedText = (option?: Option) => option?.collapsedLabel || option?.label;
