import { type MapCoordinate, type MapRegion, PinMap } from '@wren/device';
import { StyleSheet } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { ImagesAssets } from '../../../pictures';
import { settings } from '../../../settings';

interface MapLocationProps {
  coordinate?: MapCoordinate;
  region?: MapRegion;
}

export const MapLocation = ({ coordinate, region }: MapLocationProps) => {
  const { appContext, environmentVariables } = useApp();
  const picture = appContext === AppContextType.wren ? ImagesAssets.mapPinWren : ImagesAssets.mapPinKestrel;
  return (
    <PinMap
      label="Map of the pharmacy"
      region={region}
      pin={coordinate && { coordinate, picture, size: 28 }}
      service={{ address: settings.maps.address, key: environmentVariables.GOOGLE_API_KEY }}
      isStatic
      showsUserLocation
      style={styles.map}
    />
  );
};

const styles = StyleSheet.create({ map: { height: 140 } });
