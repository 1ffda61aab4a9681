/*
 * Chooses the picture beside a review notice, from the most specific to the most general. The
 * early returns depend on their order: the provider's own photo, then the Wren pictures, then the
 * Kestrel ones.
 */
import { WuiIcon } from '@wren/mobile-ui';
import { Image, StyleSheet } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { Brand } from '../../../schema/enumerations';
import { getDepartmentBrand } from '../records/resultRules';
import type { ResultDetails } from '../records/TestResult';
import { TestResultsImageAssets as pictures } from '../TestResultsImageAssets';

interface ProviderAvatarProps {
  details?: ResultDetails;
  isReviewed: boolean;
}

export const ProviderAvatar = ({ details, isReviewed }: ProviderAvatarProps) => {
  const isWren = useApp().appContext === AppContextType.wren;
  const uri = details?.provider?.imageUrl;

  // A photo is used only for a reviewed result, so an unreviewed one gets an app picture even when
  // imageUrl is present.
  if (isReviewed && uri) return <Image aria-hidden source={{ uri }} style={styles.photo} />;
  if (isWren) return isReviewed ? <pictures.ProviderAvatarPlaceholderWren /> : <pictures.AvatarWren />;
  // Imaging details have no department brand, so a reviewed imaging result gets the placeholder
  // here.
  if (isReviewed && getDepartmentBrand(details) !== Brand.ORIOLE)
    return <pictures.ProviderAvatarPlaceholderKestrel />;
  return <WuiIcon.Simple src={pictures.AvatarKestrel} size={48} />;
};

const styles = StyleSheet.create({ photo: { width: 40, height: 40, borderRadius: 20 } });
