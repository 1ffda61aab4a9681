/*
 * Maps the device's biometric kinds to one display name: an empty list gives null, and more than
 * one kind gives 'Multiple'.
 */
import type { BiometricKind } from '@wren/device';
import { isIos } from '#/core/platform';

const names = {
  fingerprint: isIos ? 'TouchId' : 'Fingerprint',
  face: isIos ? 'FaceId' : 'Face',
  iris: 'Iris',
} as const;

export type BioAuthTypeName = 'Multiple' | (typeof names)[BiometricKind];

/** The display name of the device's biometrics. */
export const getBioAuthTypeName = (kinds: BiometricKind[]): BioAuthTypeName | null =>
  kinds.length > 1 ? 'Multiple' : (names[kinds[0]] ?? null);
