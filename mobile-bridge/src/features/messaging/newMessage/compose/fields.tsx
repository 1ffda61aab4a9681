import { getSpaceFromToken, themedStyles, useTheme, WuiInput } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Divider } from '../../../../chrome';
import { MAX_MESSAGE_LENGTH, MAX_SUBJECT_LENGTH } from '../../constants';
import { CharacterHint } from '../../sending/CharacterHint';

interface FieldProps {
  value: string;
  onChange: (text: string) => void;
}

export const MessageSubject = ({ value, onChange, editable }: FieldProps & { editable: boolean }) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <>
      <CharacterHint text={value} limit={MAX_SUBJECT_LENGTH} isBanner />
      <Divider />
      <WuiInput
        testID="message-subject"
        placeholder={t('typeYourSubject') + t('optional')}
        value={value}
        onChangeText={onChange}
        editable={editable}
        outlineStyle={styles.noOutline}
        style={styles.subject}
      />
      <Divider />
    </>
  );
};

export const MessageBody = ({ value, onChange, placeholder }: FieldProps & { placeholder?: string }) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <>
      <CharacterHint text={value} limit={MAX_MESSAGE_LENGTH} isBanner />
      <WuiInput
        type="textarea"
        autoFocus
        placeholder={placeholder ?? t('typeYourMessage')}
        value={value}
        onChangeText={onChange}
        outlineStyle={styles.noOutline}
        containerStyle={styles.fill}
        style={styles.body}
      />
    </>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) => {
  // In line with the recipient above.
  const paddingHorizontal = getSpaceFromToken(spacing['space-100']);
  return StyleSheet.create({
    noOutline: { borderWidth: 0 },
    subject: { height: 42, fontWeight: '600', paddingHorizontal },
    fill: { flex: 1 },
    body: { flex: 1, paddingHorizontal },
  });
});
