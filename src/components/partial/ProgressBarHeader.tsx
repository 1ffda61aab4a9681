import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '#/components/base';
import { BackButtonHeader, type BackButtonHeaderProps } from './BackButtonHeader';

interface ProgressBarHeaderProps extends BackButtonHeaderProps {
  screensCompleted: number;
  screenCount: number;
  /** Leaves the whole flow. */
  clearProcess: () => void;
}

export const ProgressBarHeader = ({
  screensCompleted,
  screenCount,
  clearProcess,
  ...rest
}: ProgressBarHeaderProps) => (
  <BackButtonHeader
    icon="x"
    onPress={clearProcess}
    accessoryView={
      <View style={styles.bar}>
        <ProgressBar totalScreens={screenCount} screensCompleted={screensCompleted} />
      </View>
    }
    {...rest}
  />
);

const styles = StyleSheet.create({ bar: { alignSelf: 'stretch', marginLeft: 60 } });
