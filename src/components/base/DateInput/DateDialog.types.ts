export type DateMode = 'date' | 'time' | 'datetime';

export interface DateDialogProps {
  /** The accessible name. */
  title?: string;
  mode: DateMode;
  /** The picker's initial value. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  cancelText?: string;
  confirmText?: string;
  onCancel: () => void;
  onConfirm: (date: Date) => void;
}

export interface DateControlProps
  extends Pick<DateDialogProps, 'title' | 'mode' | 'value' | 'minimumDate' | 'maximumDate'> {
  /** Undefined while the typed date is invalid or out of range. */
  onChange: (date?: Date) => void;
}
