import {
  getBorderRadiusFromToken,
  getSizeFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Encounter } from './encounter.serviceLayer';
import { Section } from './Section';
import { vitalRows } from './vitalRows';

export const Vitals = ({ encounter }: { encounter: Encounter }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  const rows = vitalRows(encounter.vitals);

  if (rows.length === 0) return null;
  return (
    <Section heading="Vitals">
      {rows.map(({ label, icon, measures }) => (
        <View key={label} style={styles.row}>
          <WuiIcon.Boxed src={icon} size={24} containerStyle={styles.icon} />
          <View>
            <WuiText text={label} textVariant="font-subheading-2" />
            <WuiText textVariant="font-heading-2" style={styles.value}>
              {measures.map(([value, unit = '']) => (
                <Fragment key={unit}>
                  {value}
                  <WuiText
                    text={unit && `\u00a0${unit}\u00a0`}
                    textVariant="font-caption"
                    style={styles.unit}
                  />
                </Fragment>
              ))}
            </WuiText>
          </View>
        </View>
      ))}
    </Section>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-60']),
    },
    icon: {
      borderWidth: getSizeFromToken(border.width['border-width-10']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      borderColor: colors['color-border-disabled'],
      backgroundColor: 'transparent',
    },
    value: { color: colors['color-text-brand-default'] },
    unit: { color: colors['color-text-secondary'] },
  }),
);
