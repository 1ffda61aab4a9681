import { useWindowDimensions } from 'react-native';
import { ListEmpty } from '../../panels';
import { SvgAssets } from '../../pictures';

const PICTURE = { width: 289, height: 262 };
const ROOM_AROUND_PICTURE = 400;

/** The picture shrinks on a short phone, so that the texts below it show without scrolling. */
export const BillingEmpty = ({ title, description }: { title: string; description: string }) => {
  const room = useWindowDimensions().height - ROOM_AROUND_PICTURE;
  const height = Math.min(PICTURE.height, Math.max(PICTURE.height / 2, room));
  return (
    <ListEmpty
      title={title}
      content={description}
      iconKestrel={<SvgAssets.EmptyListKestrelBilling width={PICTURE.width} height={height} />}
      iconKestrelWidth={PICTURE.width}
      iconKestrelHeight={height}
      iconWren={<SvgAssets.Bill />}
    />
  );
};
