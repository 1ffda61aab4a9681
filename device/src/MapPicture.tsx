import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { mapViewport, type Size } from './mapViewport';
import type { PinMapProps } from './PinMap.types';

/**
 * A static map image from the map service. While it loads, or if it fails, the pin is shown on a plain
 * background.
 */
export const MapPicture = ({ label, region, pin, service, style }: PinMapProps) => {
  const [box, setBox] = useState<Size>();
  const viewport = region && box && mapViewport(region, box);
  const query = viewport && new URLSearchParams({ ...viewport.query, scale: '2', key: service.key });

  return (
    <View
      accessible
      role="img"
      aria-label={label}
      // A covered screen measures 0 in the browser.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && layout.height > 0 && setBox(layout)}
      style={[styles.frame, style]}
    >
      {query && (
        <Image
          source={{ uri: `${service.address}/maps/api/staticmap?${query}` }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {viewport && pin && (
        <Image
          source={pin.picture}
          resizeMode="contain"
          style={[
            styles.pin,
            viewport.positionOf(pin.coordinate),
            { width: pin.size, height: pin.size, marginLeft: -pin.size / 2, marginTop: -pin.size },
          ]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: '#ECEAE4' },
  pin: { position: 'absolute' },
});
