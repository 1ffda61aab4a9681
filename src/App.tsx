import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FontsProvider } from './components/theme/FontsProvider';

/** Written out, so that a patient's build leaves the developers' pages out altogether. */
const developerPage =
  process.env.EXPO_PUBLIC_DEV_MODE === 'true' && require('./dev/DeveloperPages').developerPage();

export const App = () => (
  <SafeAreaProvider>
    <FontsProvider>{developerPage || <Text>My Kestrel Health + Oriole</Text>}</FontsProvider>
  </SafeAreaProvider>
);
