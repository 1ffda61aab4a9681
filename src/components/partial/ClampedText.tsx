import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Button, Text } from '#/components/base';
import { defaultTheme } from '#/components/theme';

interface ClampedTextProps {
  children: string;
  numberOfLines: number;
  readMore: string;
  close: string;
}

const LINE = defaultTheme.lineHeights.body1;

/** Truncates a text to its first lines, with a button to expand it. A text that fits has no button. */
export const ClampedText = ({ children, numberOfLines, readMore, close }: ClampedTextProps) => {
  const [isWhole, setWhole] = useState(false);
  const [isLong, setLong] = useState(false);

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setWhole(!isWhole);
  };

  return (
    <View>
      <Text numberOfLines={isWhole ? undefined : numberOfLines}>{children}</Text>
      {/* react-native-web has no `onTextLayout`, so measure an invisible copy of the full text. */}
      <View
        aria-hidden
        onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > (numberOfLines + 0.5) * LINE)}
        style={styles.measure}
      >
        <Text>{children}</Text>
      </View>
      {isLong && (
        <Button variant="text" onPress={toggle} style={styles.button}>
          {isWhole ? close : readMore}
        </Button>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  button: { alignSelf: 'flex-start' },
});
