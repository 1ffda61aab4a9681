import { StatusBar } from 'react-native';
import { useHeaderColor } from '../chrome/headerColor';

export const RootStatusBar = () => (
  <StatusBar barStyle="dark-content" translucent backgroundColor={useHeaderColor()} />
);
