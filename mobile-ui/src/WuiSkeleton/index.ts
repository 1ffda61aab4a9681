import { Skeleton } from './Skeleton';
import { SkeletonAvatar } from './SkeletonAvatar';
import { SkeletonList } from './SkeletonList';
import { SkeletonListItem } from './SkeletonListItem';
import { SkeletonParagraph } from './SkeletonParagraph';
import { SkeletonText } from './SkeletonText';

export default Object.assign(Skeleton, {
  Text: SkeletonText,
  Avatar: SkeletonAvatar,
  ListItem: SkeletonListItem,
  List: SkeletonList,
  Paragraph: SkeletonParagraph,
});
