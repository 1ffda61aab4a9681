import { useApp } from '../../../../contract';
import { byBrand, type DrawingComponent } from '../../../../pictures';

/** Picks a card's icon by brand. */
export const useBrandIcon = () => {
  const { appContext } = useApp();
  return (kestrel: DrawingComponent, wren: DrawingComponent) =>
    ({ source: byBrand(kestrel, wren)(appContext), size: 'm' }) as const;
};
