import { Modal } from '@wren/device';
import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderControl } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { BillsAndPaymentStackRoutes } from '../routes';

const OPTIONS = [
  ['actionMenu.bills', BillsAndPaymentStackRoutes.BillsListScreen],
  ['actionMenu.statements', BillsAndPaymentStackRoutes.StatementListScreen],
  ['actionMenu.help', BillsAndPaymentStackRoutes.BillsAndPaymentSupportModal],
] as const;

export type MenuChoice = (typeof OPTIONS)[number][1];

const BELOW_TRIGGER = 48;

interface BillingActionMenuProps {
  /** False until the statements have loaded; their list would wrongly show as empty. */
  knowsStatements: boolean;
  onSelect: (choice: MenuChoice) => void;
}

export const BillingActionMenu = ({ knowsStatements, onSelect }: BillingActionMenuProps) => {
  const { t } = useTranslation('billsAndPayment');
  const styles = getStylesWithTheme(useTheme().theme);
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const top = useSafeAreaInsets().top + BELOW_TRIGGER;
  const [isOpen, setIsOpen] = useState(false);
  // iOS can't present a modal while another is still being dismissed.
  const afterDismissal = useRef<MenuChoice>(undefined);

  const choose = (choice: MenuChoice) => {
    setIsOpen(false);
    if (Platform.OS === 'ios' && choice === BillsAndPaymentStackRoutes.BillsAndPaymentSupportModal)
      afterDismissal.current = choice;
    else onSelect(choice);
  };

  const onDismiss = () => {
    if (afterDismissal.current) onSelect(afterDismissal.current);
    afterDismissal.current = undefined;
  };

  return (
    <>
      <View style={styles.trigger}>
        <HeaderControl
          name={t('actionMenu.open')}
          icon={isKestrel ? SvgAssets.EllipsisKestrel : SvgAssets.EllipsisWren}
          size={24}
          onPress={() => setIsOpen(true)}
        />
      </View>
      <Modal
        transparent
        visible={isOpen}
        onRequestClose={() => setIsOpen(false)}
        onDismiss={onDismiss}
        aria-label={t('actionMenu.open')}
      >
        <View role="menu" style={[styles.menu, { top }]}>
          {OPTIONS.map(([text, choice]) => {
            const isDisabled = choice === BillsAndPaymentStackRoutes.StatementListScreen && !knowsStatements;
            return (
              <Pressable
                key={choice}
                role="menuitem"
                disabled={isDisabled}
                onPress={() => choose(choice)}
                style={styles.option}
              >
                <WuiText text={t(text)} style={isDisabled && styles.disabled} />
              </Pressable>
            );
          })}
        </View>
        <Pressable
          role="button"
          aria-label={t('actionMenu.close')}
          onPress={() => setIsOpen(false)}
          style={StyleSheet.absoluteFill}
        />
      </Modal>
    </>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    trigger: { justifyContent: 'center', paddingRight: getSpaceFromToken(spacing['space-40']) },
    menu: {
      position: 'absolute',
      zIndex: 1,
      right: getSpaceFromToken(spacing['space-80']),
      width: 240,
      borderRadius: 8,
      backgroundColor: 'white',
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)',
    },
    option: {
      minHeight: 48,
      justifyContent: 'center',
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
    },
    disabled: { color: colors['color-text-disabled'] },
  }),
);
