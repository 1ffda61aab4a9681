import {
  getBorderRadiusFromToken,
  getSizeFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { Fragment, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DrawingComponent } from '../../../pictures';
import type { Encounter } from './encounter.serviceLayer';
import { Section } from './Section';
import { vitalRows } from './vitalRows';

const ValueText = ({ children }: PropsWithChildren) => (
  <WuiText textVariant="font-heading-2" style={getStylesWithTheme(useTheme().theme).value}>
    {children}
  </WuiText>
);

const MeasurementText = ({ children }: { children: string }) => (
  <WuiText
    text={`\u00a0${children}\u00a0`}
    textVariant="font-caption"
    style={getStylesWithTheme(useTheme().theme).unit}
  />
);

const VitalsValue = ({
  icon,
  label,
  children,
}: PropsWithChildren<{ icon: DrawingComponent; label: string }>) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.row}>
      <WuiIcon.Boxed src={icon} size={24} containerStyle={styles.icon} />
      <View>
        <WuiText text={label} textVariant="font-subheading-2" />
        {children}
      </View>
    </View>
  );
};

export const Vitals = ({ encounter }: { encounter: Encounter }) => {
  const rows = vitalRows(encounter.vitals);

  if (rows.length === 0) return null;
  return (
    <Section heading="Vitals">
      {rows.map(({ label, icon, measures }) => (
        <VitalsValue key={label} icon={icon} label={label}>
          <ValueText>
            {measures.map(([value, unit = '']) => (
              <Fragment key={unit}>
                {value}
                {unit ? <MeasurementText>{unit}</MeasurementText> : null}
              </Fragment>
            ))}
          </ValueText>
        </VitalsValue>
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
