import {
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiBottomSheet,
  WuiButton,
  WuiText,
  WuiToggle,
} from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { HeaderControl } from '../../../../chrome';
import { SvgAssets } from '../../../../pictures';
import { useMessagingEvent } from '../../useMessagingEvent';

interface OutOfMedicationToggleProps {
  isOut: boolean;
  onChange: (isOut: boolean) => void;
}

export const OutOfMedicationToggle = ({ isOut, onChange }: OutOfMedicationToggleProps) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  const recordEvent = useMessagingEvent();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const close = () => setIsSheetOpen(false);

  const toggle = () => {
    recordEvent(isOut ? 'toggleMedicationEmptyOff' : 'toggleMedicationEmptyOn');
    onChange(!isOut);
  };

  return (
    <View style={styles.row}>
      <WuiToggle
        value={isOut}
        actionText={t('reviewPrescription.outOfMedicationToggle')}
        onToggle={toggle}
        containerStyle={styles.toggle}
      />
      <HeaderControl
        name={t('medicationRemaining.header')}
        testID="medication-toggle-icon"
        icon={SvgAssets.Info}
        size={18}
        onPress={() => setIsSheetOpen(true)}
      />
      <WuiBottomSheet isOpen={isSheetOpen} handleClose={close} showCloseIcon={false}>
        <View style={styles.sheet}>
          <WuiText role="heading" text={t('medicationRemaining.header')} textVariant="font-heading-3" />
          <WuiText text={t('medicationRemaining.description')} />
          <WuiButton text={t('medicationRemaining.button')} buttonSize="medium" onPress={close} />
        </View>
      </WuiBottomSheet>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    toggle: { flexShrink: 1 },
    sheet: { gap: getSpaceFromToken(spacing['space-80']), padding: getSpaceFromToken(spacing['space-100']) },
  }),
);
