import { useTranslation } from 'react-i18next';
import { type AccessibilityActionEvent, Pressable, StyleSheet, View } from 'react-native';
import { Checkbox, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { isAndroid, isIos } from '#/core/platform';
import { jump } from '#/core/routing';
import { settings } from '#/core/settings';

/**
 * Native screen readers get one element with accessibility actions. Browsers have none, so they get two
 * elements.
 */
const isOneElement = isIos || isAndroid;
const actions = [{ name: 'activate' }, { name: 'magicTap' }, { name: 'longpress' }];

/** The box acknowledges the vendor's privacy notice; the text opens it. */
export const PrivacyConsent = ({ isChecked, onToggle }: { isChecked: boolean; onToggle: () => void }) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthDemographicOverview');

  const openNotice = () =>
    jump('PdfViewer', {
      title: t('nopp'),
      source: { isUrl: true, uri: settings.pages.telehealthPrivacyNotice },
    });

  const onAction = ({ nativeEvent }: AccessibilityActionEvent) =>
    nativeEvent.actionName === 'activate' ? onToggle() : openNotice();

  return (
    <View style={styles.row}>
      <Checkbox
        checked={isChecked}
        onPress={onToggle}
        aria-hidden={isOneElement}
        aria-label={t('checkboxNoppLine1') + t('checkboxNoppLine2')}
      />
      <Pressable
        onPress={openNotice}
        style={styles.text}
        {...(isOneElement
          ? {
              role: 'checkbox',
              'aria-checked': isChecked,
              // On iOS a double tap would press the text otherwise.
              onAccessibilityTap: onToggle,
              accessibilityActions: actions,
              onAccessibilityAction: onAction,
            }
          : { role: 'link' })}
      >
        <Text>
          {t('checkboxNoppLine1')}
          <Text variant="body1Bold" color="brandPrimary" textDecoration="underline">
            {t('checkboxNoppLine2')}
          </Text>
        </Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.standard, marginTop: 'auto' },
  text: { flexShrink: 1 },
});
