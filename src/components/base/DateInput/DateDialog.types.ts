export type DateMode = 'date' | 'time' | 'datetime';

export interface DateDialogProps {
  /** What the date is asked for; it is spoken. */
  title?: string;
  mode: DateMode;
  /** Where the picker starts. */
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
  /** Nothing while what was typed is no date, or none that may be chosen. */
  onChange: (date?: Date) => void;
}
