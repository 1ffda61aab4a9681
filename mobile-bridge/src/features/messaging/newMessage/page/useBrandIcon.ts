import { AppContextType, useApp } from '../../../../contract';
import type { DrawingComponent } from '../../../../pictures';

/** Picks a card's icon by brand. */
export const useBrandIcon = () => {
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  return (kestrel: DrawingComponent, wren: DrawingComponent) =>
    ({ source: isKestrel ? kestrel : wren, size: 'm' }) as const;
};
