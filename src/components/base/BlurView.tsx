import { BlurView as Blur } from '@wren/device';
import { StyleSheet } from 'react-native';

/** A blur that fills its parent header. */
export const BlurView = () => <Blur intensity={60} tint="light" style={StyleSheet.absoluteFill} />;
