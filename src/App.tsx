import { Text } from 'react-native';

export const App = () => <Text>My Kestrel Health + Oriole</Text>;
