/*
 * Fills the screen with the gallery and lays a small button over its lower right corner. The
 * button returns to the first screen of the stack, however many were opened above it.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StorybookRoot } from './StorybookRoot';

/** The component gallery on top of the app, with a tab that returns to the app from any story. */
export const Storybook = () => {
  // `popToTop` is a stack action that the general navigation type lacks, so it is added by hand;
  // this screen must therefore sit in a stack navigator.
  const navigation = useNavigation<NavigationProp<ParamListBase> & { popToTop: () => void }>();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.base, { paddingTop: top }]}>
      <StorybookRoot />
      <Pressable
        role="button"
        onPress={() => navigation.popToTop()}
        style={[styles.storybookButtonContainer, { bottom }]}
      >
        <Text style={styles.storybookButtonText}>Hide Storybook</Text>
      </Pressable>
    </View>
  );
};

/**
 * The button's `bottom: 0` is only a base value: the safe-area inset comes later in the style
 * array and wins.
 */
const styles = StyleSheet.create({
  base: { position: 'relative', height: '100%' },
  storybookButtonContainer: {
    position: 'absolute',
    right: 30,
    bottom: 0,
    height: 20,
    zIndex: 99999,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: '#ff0000',
  },
  storybookButtonText: { color: '#ffffff', fontSize: 12 },
});
