import { loadAsync } from 'expo-font';
import type { Fonts } from './small.types';

export const fonts: Fonts = { load: files => loadAsync(files) };
