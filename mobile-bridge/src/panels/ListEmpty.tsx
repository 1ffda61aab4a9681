import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../contract';
import { SvgAssets } from '../pictures';

interface ListEmptyProps {
  title: string;
  iconWren?: ReactElement;
  iconKestrel?: ReactElement;
  iconKestrelWidth?: number;
  iconKestrelHeight?: number;
  iconWrenWidth?: number;
  iconWrenHeight?: number;
  content?: string | ReactElement | null;
  /** In the theme's units. */
  topMargin?: number;
}

const DEFAULT_CONTENT =
  'Reach out to a member of your care team if you’re missing something that should be here.';

/** The empty state of a list. */
export const ListEmpty = ({
  title,
  iconWren,
  iconKestrel = <SvgAssets.EmptyListKestrel />,
  iconKestrelWidth,
  iconKestrelHeight,
  iconWrenWidth,
  iconWrenHeight,
  content = DEFAULT_CONTENT,
  topMargin,
}: ListEmptyProps) => {
  const isWren = useApp().appContext === AppContextType.wren;
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const [icon, width, height] = isWren
    ? [iconWren, iconWrenWidth, iconWrenHeight]
    : [iconKestrel, iconKestrelWidth, iconKestrelHeight];

  return (
    <View
      style={[
        styles.panel,
        isWren ? styles.panelWren : styles.panelKestrel,
        topMargin !== undefined && { marginTop: getSpaceFromToken(topMargin) },
      ]}
    >
      <View
        style={[
          styles.picture,
          isWren ? styles.pictureWren : styles.pictureKestrel,
          width && height
            ? { width, height, marginBottom: getSpaceFromToken(theme.spacing['space-280']) }
            : null,
        ]}
      >
        {icon}
      </View>
      <WuiText role="heading" textVariant="font-heading-3" text={title} style={[styles.text, styles.title]} />
      {typeof content === 'object' && content ? (
        content
      ) : (
        <WuiText textVariant="font-body-1" text={content ?? ''} style={styles.text} />
      )}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    panel: { flex: 1, alignItems: 'center', padding: getSpaceFromToken(spacing['space-100']) },
    panelWren: { marginTop: getSpaceFromToken(spacing['space-640']) },
    panelKestrel: { marginTop: getSpaceFromToken(spacing['space-400']) },
    picture: { alignItems: 'center', justifyContent: 'center' },
    pictureWren: { width: 72, height: 72, marginBottom: getSpaceFromToken(spacing['space-80']) },
    pictureKestrel: { width: 130, height: 185, marginBottom: getSpaceFromToken(spacing['space-280']) },
    title: { marginBottom: getSpaceFromToken(spacing['space-40']) },
    text: { textAlign: 'center' },
  }),
);
