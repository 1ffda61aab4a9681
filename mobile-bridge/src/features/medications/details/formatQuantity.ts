/** The unit as it follows a quantity: " tablet", " tablet(s)". */
export const formatQuantityUnits = (unit?: string | null, quantity?: number | null) => {
  if (!unit) return '';
  return unit.endsWith('(s)') || (quantity && quantity < 2) ? ` ${unit}` : ` ${unit}(s)`;
};

export const formatQuantity = (quantity: number, unit?: string | null) =>
  unit ? `${quantity}${formatQuantityUnits(unit, quantity)}` : `Quantity: ${quantity}`;
