import { ListEmpty } from '../../panels';
import { SvgAssets } from '../../pictures';

export const BillingEmpty = ({ title, description }: { title: string; description: string }) => (
  <ListEmpty
    title={title}
    content={description}
    iconKestrel={<SvgAssets.EmptyListKestrelBilling />}
    iconKestrelWidth={289}
    iconKestrelHeight={262}
    iconWren={<SvgAssets.Bill />}
  />
);
