import { useTranslation } from 'react-i18next';
import { Brand } from '../../schema/enumerations';
import type { Claim } from './records/types';

export const useClaimTitle = ({ department, provider }: Claim) => {
  const { t } = useTranslation('billsAndPayment');
  const brand = department?.brand;
  const practices: Partial<Record<Brand, string>> = {
    KESTREL_HEALTH: t('vozuridEdidav'),
    WREN_MEDICAL: t('wrenMedical'),
  };
  const providerName = provider?.displayName || (brand && practices[brand]) || '';
  return {
    providerName,
    title: brand === Brand.ORIOLE ? t('urgentCareVisit') : t('visitWith', { providerName }),
  };
};
