import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { quietly } from './quietly';
import type { Haptics } from './small.types';

export const haptics: Haptics = { tap: () => void quietly(() => impactAsync(ImpactFeedbackStyle.Light)) };
