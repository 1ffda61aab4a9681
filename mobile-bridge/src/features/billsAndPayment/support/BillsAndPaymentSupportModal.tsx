import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TallSheet } from '../../../panels/TallSheet';
import { FaqPage, SupportPage } from './supportPages';
import { useFaqQuery } from './useFaqQuery';

export const BillsAndPaymentSupportModal = ({
  visible,
  setVisible,
}: {
  visible: boolean;
  setVisible: (visible: boolean) => void;
}) => {
  const { t } = useTranslation('billsAndPayment');
  const faqQuery = useFaqQuery();
  const [showsFaq, setShowsFaq] = useState(false);

  const close = () => {
    setVisible(false);
    setShowsFaq(false);
  };

  return (
    <TallSheet title={t('supportModal.support')} visible={visible} onRequestClose={close}>
      {showsFaq ? (
        <FaqPage {...faqQuery} onBack={() => setShowsFaq(false)} onClose={close} />
      ) : (
        <SupportPage onOpenFaq={() => setShowsFaq(true)} onClose={close} />
      )}
    </TallSheet>
  );
};
