import { useTranslation } from 'react-i18next';
import { AppContextType, useApp } from '../../contract';
import { SvgAssets } from '../../pictures';

/** The fallback for a sender without a name. */
export const useStaff = () => {
  const { t } = useTranslation('messaging');
  return useApp().appContext === AppContextType.kestrel
    ? { name: t('vozuridEdidavStaff'), logo: SvgAssets.LogoOriole }
    : { name: t('wrenMedicalStaff'), logo: SvgAssets.LogoWren };
};
