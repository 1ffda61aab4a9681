import { StyleSheet, View } from 'react-native';
import { EmptyListKestrel, WrenError } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import WuiButton from '../WuiButton';
import WuiFlexBox from '../WuiFlexBox';
import WuiIcon, { type IconSource } from '../WuiIcon';
import WuiText from '../WuiText';

interface EmptyListProps {
  title?: string;
  subTitle?: string;
  /** Shown in the Wren theme only. */
  icon?: IconSource;
  buttonTitle?: string;
  onPress?: () => void;
}

/** The empty state of a list. */
export const EmptyList = ({ title, subTitle, icon, buttonTitle, onPress }: EmptyListProps) => {
  const { theme, themeName } = useTheme();
  const themed = getStylesWithTheme(theme);
  const isKestrel = themeName === 'kestrel';
  const brand = isKestrel ? kestrelStyles : wrenStyles;

  return (
    <WuiFlexBox
      testID="empty_list_frame_container"
      flexDirection="column"
      alignItems="center"
      justifyContent="center"
      style={brand.frame}
    >
      <WuiIcon.Simple
        testID="empty_list_icon"
        src={isKestrel ? EmptyListKestrel : (icon ?? WrenError)}
        size={brand.picture.height}
        style={brand.picture}
      />
      <WuiText
        testID="empty_list_title"
        text={title}
        role="heading"
        textVariant="font-heading-3"
        style={[styles.text, brand.title]}
      />
      <WuiText testID="empty_list_subtitle" text={subTitle} textVariant="font-body-1" style={styles.text} />
      {buttonTitle ? (
        <View testID="empty_list_button_container" style={themed.button}>
          <WuiButton text={buttonTitle} buttonSize="large" buttonVariant="primary" onPress={onPress} />
        </View>
      ) : null}
    </WuiFlexBox>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });

const kestrelStyles = StyleSheet.create({
  frame: { paddingTop: 80, marginHorizontal: 20 },
  picture: { width: 130, height: 185 },
  title: { marginTop: 56 },
});

const wrenStyles = StyleSheet.create({
  frame: { paddingTop: 128, marginHorizontal: 20 },
  picture: { width: 72, height: 72 },
  title: { marginTop: 8 },
});

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ button: { width: '100%', marginTop: getSpaceFromToken(spacing['space-120']) } }),
);
