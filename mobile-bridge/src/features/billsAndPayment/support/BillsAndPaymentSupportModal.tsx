import { Modal } from '@wren/device';
import { themedStyles, useTheme } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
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
  const styles = getStylesWithTheme(useTheme().theme);
  const faqQuery = useFaqQuery();
  const [showsFaq, setShowsFaq] = useState(false);

  const close = () => {
    setVisible(false);
    setShowsFaq(false);
  };

  return (
    <Modal
      transparent
      visible={visible}
      animationType="slide"
      onRequestClose={close}
      aria-label={t('supportModal.support')}
    >
      <View style={styles.backdrop}>
        <View style={styles.panel}>
          {showsFaq ? (
            <FaqPage {...faqQuery} onBack={() => setShowsFaq(false)} onClose={close} />
          ) : (
            <SupportPage onOpenFaq={() => setShowsFaq(true)} onClose={close} />
          )}
        </View>
      </View>
    </Modal>
  );
};

const getStylesWithTheme = themedStyles(({ colors }) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'flex-end',
      backgroundColor: colors['color-background-surface-transparent-default'],
    },
    panel: { height: '94%', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: 'white' },
  }),
);
