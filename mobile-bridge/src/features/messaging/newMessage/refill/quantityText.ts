/*
 * Builds a quantity label: 30 with "tablet" or "tablet(s)" gives "30 tablet(s)".
 */
import type { Medication } from '../../../medications/useMedications';

/**
 * A missing quantity or unit gives undefined.
 */
export const quantityText = ({ quantity, quantityUnit }: Medication) =>
  quantity && quantityUnit ? `${quantity} ${quantityUnit.replace(/\(s\)$/, '')}(s)` : undefined;
