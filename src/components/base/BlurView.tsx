import { BlurView as Blur } from '@wren/device';
import { StyleSheet } from 'react-native';

/** Blurs what lies beneath and fills the header that holds it. */
export const BlurView = () => <Blur intensity={60} tint="light" style={StyleSheet.absoluteFill} />;
