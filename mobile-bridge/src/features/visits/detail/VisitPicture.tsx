import { WuiAvatar, WuiIcon } from '@wren/mobile-ui';
import { Image, StyleSheet } from 'react-native';
import { SvgAssets } from '../../../pictures';
import { Brand } from '../../../schema/enumerations';
import type { Appointment } from '../records/Appointment';

/** The urgent-care centre's image, or else the provider's. */
export const VisitPicture = ({ department, provider }: Pick<Appointment, 'department' | 'provider'>) => {
  if (department?.brand !== Brand.ORIOLE)
    return <WuiAvatar source={provider?.imageUrl ?? undefined} size="xxl" />;
  if (!department.imageUrl) return <WuiIcon.Simple src={SvgAssets.LogoOriole} size={90} />;
  return <Image source={{ uri: department.imageUrl }} resizeMode="cover" aria-hidden style={styles.centre} />;
};

const styles = StyleSheet.create({ centre: { width: '100%', height: 211, borderRadius: 8 } });
