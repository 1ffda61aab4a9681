import { links } from '@wren/device';
import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { dialNumberOf } from '../../../callNumber';
import { AppContextType, useApp } from '../../../contract';
import { formatPhoneNumber } from '../../../formats';
import { ImagesAssets } from '../../../pictures';
import { MapLocation } from '../location/MapLocation';
import type { PharmacyLocation } from '../location/useMapLocation';
import type { PharmacyRecord } from '../records/Pharmacy';
import { formatAddress, getHumanPharmacyType } from '../records/pharmacyTexts';

interface PharmacySummaryProps {
  pharmacy: PharmacyRecord;
  location?: PharmacyLocation;
  addressHeading: string;
  /** The directions button's label and handler. */
  directionsButton: ComponentProps<typeof WuiButton>;
}

/** A pharmacy's map, name and address, with directions and call buttons. */
export const PharmacySummary = ({
  pharmacy,
  location,
  addressHeading,
  directionsButton,
}: PharmacySummaryProps) => {
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const recordEvent = useAnalytics();

  const { name, address, city, state, zip, phoneNumber, pharmacyType } = pharmacy;
  const typeLabel = getHumanPharmacyType(pharmacyType);
  const cityLine = formatAddress({ city, state, zip });
  const phoneLabel = phoneNumber && formatPhoneNumber(phoneNumber);
  const icon = {
    iconSize: 'size-28',
    color: theme.colors[isKestrel ? 'color-text-link-default' : 'color-icon-brand-default'],
  } as const;

  const call = () => {
    recordEvent(AnalyticEventName.pharmacyCall, { source: AnalyticSegmentSource.myHealth });
    links
      .open(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${dialNumberOf(phoneNumber)}`)
      .catch(() => undefined);
  };

  return (
    <>
      <View style={styles.map}>
        <MapLocation coordinate={location?.coordinate} region={location?.region} />
      </View>
      {typeLabel && <WuiText text={typeLabel} textVariant="font-body-2" style={styles.type} />}
      {name ? <WuiText role="heading" text={name} style={styles.name} /> : null}
      <WuiText
        role="heading"
        text={addressHeading}
        textStyleVariant="wrenHeaderHeading"
        style={styles.bold}
      />
      {address ? <WuiText text={address} /> : null}
      {cityLine ? <WuiText text={cityLine} /> : null}
      <View style={styles.buttons}>
        <WuiButton
          buttonVariant="secondary"
          buttonSize="medium"
          leftIconProps={{ ...icon, src: ImagesAssets.directionIcon }}
          {...directionsButton}
        />
        {phoneLabel ? (
          <WuiButton
            buttonVariant="secondary"
            buttonSize="medium"
            leftIconProps={{ ...icon, src: ImagesAssets.callIcon }}
            text={phoneLabel}
            onPress={call}
          />
        ) : null}
      </View>
    </>
  );
};

/** A heading with its paragraphs, below the summary. */
export const PharmacyNote = ({ heading, paragraphs }: { heading: string; paragraphs: string[] }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.note}>
      <WuiText role="heading" text={heading} style={styles.bold} />
      {paragraphs.map(text => (
        <WuiText key={text} text={text} />
      ))}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    map: {
      marginBottom: getSpaceFromToken(spacing['space-100']),
      borderRadius: getSpaceFromToken(spacing['space-80']),
      overflow: 'hidden',
    },
    type: {
      marginBottom: getSpaceFromToken(spacing['space-40']),
      textAlign: 'center',
      fontSize: getSpaceFromToken(spacing['space-70']),
      color: colors['color-text-secondary'],
    },
    name: {
      marginBottom: getSpaceFromToken(spacing['space-100']),
      textAlign: 'center',
      fontSize: getSpaceFromToken(spacing['space-120']),
      lineHeight: getSpaceFromToken(spacing['space-160']),
      fontWeight: '700',
    },
    bold: { fontWeight: '700' },
    buttons: {
      marginVertical: getSpaceFromToken(spacing['space-120']),
      gap: getSpaceFromToken(spacing['space-60']),
    },
    note: {
      marginBottom: getSpaceFromToken(spacing['space-120']),
      gap: getSpaceFromToken(spacing['space-40']),
    },
  }),
);
