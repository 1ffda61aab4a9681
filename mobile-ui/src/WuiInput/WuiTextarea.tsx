import { useTheme } from '../theme';
import { getSpaceFromToken } from '../tokens';
import { WuiTextInput, type WuiTextInputProps } from './WuiTextInput';

export interface WuiTextareaProps extends WuiTextInputProps {
  /** The fixed number of visible lines. */
  numberOfLines?: number;
  minNumberOfLines?: number;
  maxNumberOfLines?: number;
}

export const WuiTextarea = ({
  numberOfLines,
  minNumberOfLines,
  maxNumberOfLines,
  style,
  ...field
}: WuiTextareaProps) => {
  const { theme } = useTheme();
  const heightOf = (lines?: number) =>
    lines
      ? lines * theme.primitives['--font-line-height-120'] + 2 * getSpaceFromToken(theme.spacing['space-80'])
      : undefined;

  return (
    <WuiTextInput
      {...field}
      multiline
      inputMode="text"
      style={[
        {
          height: heightOf(numberOfLines),
          minHeight: heightOf(minNumberOfLines),
          maxHeight: heightOf(maxNumberOfLines),
        },
        style,
      ]}
    />
  );
};
