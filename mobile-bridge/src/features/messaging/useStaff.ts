import { useTranslation } from 'react-i18next';
import { AppContextType, useApp } from '../../contract';
import { SvgAssets } from '../../pictures';

/** How a sender without a name shows. */
export const useStaff = () => {
  const { t } = useTranslation('messaging');
  return useApp().appContext === AppContextType.kestrel
    ? { name: t('vozuridEdidavStaff'), logo: SvgAssets.LogoOriole }
    : { name: t('wrenMedicalStaff'), logo: SvgAssets.LogoWren };
};
