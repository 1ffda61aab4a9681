import { Image, Platform, StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { MapPicture } from './MapPicture';
import type { PinMapProps } from './PinMap.types';

/** Android's map crashes in a build without a key. */
const hasNativeMap = () => Platform.OS !== 'android' || Boolean(process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY);

/** A map of a region with one pin. */
export const PinMap = (props: PinMapProps) => {
  const { label, region, pin, isStatic, showsUserLocation, style } = props;
  if (!region || !hasNativeMap()) return <MapPicture {...props} />;

  return (
    <View accessible role="img" aria-label={label} style={[styles.frame, style]}>
      <MapView
        provider={Platform.OS === 'android' ? 'google' : undefined}
        region={region}
        showsUserLocation={showsUserLocation}
        scrollEnabled={!isStatic}
        zoomEnabled={!isStatic}
        rotateEnabled={!isStatic}
        pitchEnabled={!isStatic}
        showsPointsOfInterests={!isStatic}
        showsBuildings={!isStatic}
        style={StyleSheet.absoluteFill}
      >
        {pin && (
          // Apple's map centres a marker on its coordinate; Google's already anchors it at the bottom.
          <Marker coordinate={pin.coordinate} centerOffset={{ x: 0, y: -pin.size / 2 }}>
            <Image
              source={pin.picture}
              resizeMode="contain"
              fadeDuration={0}
              style={{ width: pin.size, height: pin.size }}
            />
          </Marker>
        )}
      </MapView>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
