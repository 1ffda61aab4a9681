/*
 * Draws the search input with a magnifier on the left and, when allowed, a clear icon on the
 * right. The text belongs to the parent, and clearing reports an empty string through the same
 * callback as typing.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiInput } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { AppColors } from '../../../legacyTheme';
import { SvgAssets } from '../../../pictures';

interface SearchFieldProps {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * The search screen derives this from the debounced text, so the icon appears and disappears a
   * moment after the text does.
   */
  canClear: boolean;
}

export const SearchField = ({ text, onChangeText, canClear }: SearchFieldProps) => {
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <WuiInput
      testID="search-input"
      rounded
      inputMode="search"
      autoCorrect={false}
      placeholder="Search pharmacies"
      placeholderTextColor={AppColors.textSubtitle}
      value={text}
      onChangeText={onChangeText}
      left={<WuiIcon.Simple src={SvgAssets.Search} size={22} />}
      right={
        canClear && (
          <View style={styles.clear}>
            <WuiIcon.Simple
              aria-label="Clear"
              src={isKestrel ? SvgAssets.Close : SvgAssets.CloseXFilled}
              size={20}
            />
          </View>
        )
      }
      onPressRight={() => onChangeText('')}
      contentStyle={styles.text}
      containerStyle={styles.field}
    />
  );
};

/**
 * Used for both the icon's box and the text's right padding, so the two stay in step. The icon is
 * only 20 wide and sits at the box's right edge.
 */
const CLEAR_WIDTH = 44;

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    field: { margin: getSpaceFromToken(spacing['space-80']), marginBottom: 0 },
    text: { paddingRight: CLEAR_WIDTH },
    clear: { width: CLEAR_WIDTH, alignItems: 'flex-end' },
  }),
);
