import { ImagesAssets, SvgAssets } from '@wren/mobile-bridge/src/pictures';
import { useTheme, WuiText } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { kitStory } from './kitStory';

/** A grey background, so that white images are visible too. */
const Picture = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.picture}>
    <View style={styles.ground}>{children}</View>
    <WuiText text={name} textVariant="font-caption" style={styles.name} />
  </View>
);

const Pictures = () => {
  const otherBrand = useTheme().themeName === 'kestrel' ? /wren/i : /kestrel/i;
  const ofBrand = (name: string) => !otherBrand.test(name);
  return (
    <View style={styles.pictures}>
      {Object.entries(SvgAssets)
        .filter(([name]) => ofBrand(name))
        .map(([name, Drawing]) => (
          <Picture key={`drawing ${name}`} name={name}>
            <Drawing />
          </Picture>
        ))}
      {Object.entries(ImagesAssets)
        .filter(([name]) => ofBrand(name))
        .map(([name, image]) => (
          <Picture key={`bitmap ${name}`} name={name}>
            <Image source={image} />
          </Picture>
        ))}
    </View>
  );
};

kitStory('Package pictures', () => <Pictures />);

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picture: { minWidth: 96, alignItems: 'center' },
  ground: { padding: 8, borderRadius: 8, backgroundColor: '#EEF0F2' },
  name: { maxWidth: 140, textAlign: 'center' },
});
