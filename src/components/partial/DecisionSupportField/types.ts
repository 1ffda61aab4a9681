import type { FlowElement } from '#/core/booking/decisionSupport.host';

export interface FieldProps extends Partial<Omit<FlowElement, 'elementRef'>> {
  /** The recorded answer. */
  value?: string | null;
  /** Called with null for a selection's no-option entry. */
  onChange: (value: string | null) => void;
  disabled?: boolean;
}

export interface InputProps extends FieldProps {
  accessibilityLabel?: string;
}
