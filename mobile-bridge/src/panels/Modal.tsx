import { Modal as PlatformModal } from '@wren/device';
import {
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiText,
} from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type DrawingComponent, SVGWithProps } from '../pictures';

interface ModalProps {
  icon?: DrawingComponent;
  title: string;
  description: string;
  visible: boolean;
  onClose: () => void;
}

/** An informational sheet with a close button. */
export const Modal = ({ icon, title, description, visible, onClose }: ModalProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  return (
    <PlatformModal transparent visible={visible} animationType="slide" aria-label={title}>
      <View style={styles.backdrop}>
        <SafeAreaView edges={['bottom']} style={styles.sheet}>
          <View style={[styles.content, icon && styles.centred]}>
            {icon && (
              <View style={styles.icon}>
                <SVGWithProps SVG={icon} props={{ width: 38, height: 38 }} />
              </View>
            )}
            <WuiText role="heading" textVariant="font-heading-4" text={title} style={styles.title} />
            <WuiText
              textVariant="font-body-1"
              text={description}
              style={[styles.description, icon && styles.centredText]}
            />
            <View style={styles.button}>
              <WuiButton buttonVariant="primary" text="Close" onPress={onClose} />
            </View>
          </View>
        </SafeAreaView>
      </View>
    </PlatformModal>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) => {
  const radius = getBorderRadiusFromToken(border.radius['border-radius-80']);
  return StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'flex-end',
      backgroundColor: colors['color-background-surface-transparent-default'],
    },
    sheet: { backgroundColor: 'white', borderTopLeftRadius: radius, borderTopRightRadius: radius },
    content: {
      paddingTop: getSpaceFromToken(spacing['space-120']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingBottom: getSpaceFromToken(spacing['space-200']),
    },
    centred: { alignItems: 'center' },
    centredText: { textAlign: 'center' },
    icon: { marginBottom: getSpaceFromToken(spacing['space-60']) },
    title: { marginBottom: getSpaceFromToken(spacing['space-80']) },
    description: { marginBottom: getSpaceFromToken(spacing['space-160']) },
    button: { alignSelf: 'stretch' },
  });
});
