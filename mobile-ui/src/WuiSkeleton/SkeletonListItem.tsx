import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';
import { Skeleton, type SkeletonProps } from './Skeleton';
import { SkeletonText } from './SkeletonText';
import { getStylesWithTheme } from './styles';

export type SkeletonVariant = 'avatar' | 'icon' | 'labelValue' | 'infoValue' | 'smallIconInfo';

interface SkeletonListItemProps extends SkeletonProps {
  variant?: SkeletonVariant;
  containerProps?: ViewProps;
}

/** The skeleton of a list row, in the variant's shape. */
export const SkeletonListItem = ({ variant, containerProps, ...block }: SkeletonListItemProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);

  const shapes = {
    labelValue: (
      <>
        <SkeletonText width="50%" style={styles.label} {...block} />
        <SkeletonText width="20%" {...block} />
      </>
    ),
    infoValue: (
      <>
        <View style={styles.columnBeforeValue}>
          <SkeletonText width="30%" style={styles.belowLine} {...block} />
          <SkeletonText width="15%" style={styles.belowLine} {...block} />
          <SkeletonText width="70%" {...block} />
        </View>
        <SkeletonText width="12%" {...block} />
      </>
    ),
    smallIconInfo: (
      <>
        <Skeleton style={styles.smallBlock} {...block} />
        <View style={styles.column}>
          <SkeletonText width="80%" style={styles.belowLine} {...block} />
          <SkeletonText width="50%" style={styles.belowLine} {...block} />
          <SkeletonText width="50%" {...block} />
        </View>
      </>
    ),
  };
  const withPicture = (
    <>
      <Skeleton borderRadius={variant === 'avatar' ? 'full' : 'md'} style={styles.block} {...block} />
      <View style={styles.column}>
        <SkeletonText width="90%" style={styles.belowLine} {...block} />
        <SkeletonText width="45%" {...block} />
      </View>
    </>
  );

  return (
    <View {...containerProps} style={[styles.row, containerProps?.style]}>
      {shapes[variant as keyof typeof shapes] ?? withPicture}
    </View>
  );
};
