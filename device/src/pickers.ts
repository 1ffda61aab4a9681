/*
 * Opens Expo's camera, photo library and document pickers and turns their answers into the app's
 * own shapes. Images go through one function that returns cancelling and launch failures as
 * results, while a document rejects when nothing was chosen. What was picked is registered in
 * knownFiles before its address is returned.
 */
import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { cancelled } from './cancelled';
import { knownFiles } from './knownFiles';
import type { PickedImages, Pickers } from './pickers.types';

const OPTIONS = {
  mediaTypes: 'images',
  quality: 0.8,
  // Otherwise iOS returns HEIC, which few viewers can show.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
} as const;

const pick = async (
  launch: () => Promise<ImagePickerResult>,
  errorCode: PickedImages['errorCode'],
): Promise<PickedImages> => {
  try {
    const { canceled, assets } = await launch();
    if (canceled) return { didCancel: true };
    return {
      assets: assets.map(({ uri, mimeType = 'image/jpeg', fileName, fileSize = 0 }) => {
        const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
        knownFiles.add({ uri, type: mimeType, name });
        return { uri, type: mimeType, fileName: name, fileSize };
      }),
    };
  } catch (error) {
    return { errorCode, errorMessage: error instanceof Error ? error.message : String(error) };
  }
};

export const pickers: Pickers = {
  async camera() {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) return { errorCode: 'permission', errorMessage: 'The camera may not be used.' };
    return pick(() => launchCameraAsync(OPTIONS), 'camera_unavailable');
  },
  library: () => pick(() => launchImageLibraryAsync(OPTIONS), 'others'),
  async document() {
    const { assets } = await getDocumentAsync();
    // Covers both a cancelled picker, whose assets are null, and an empty list, so the
    // destructuring below has an element to take.
    if (!assets?.length) throw cancelled();
    const [{ uri, mimeType = '', name, size = 0 }] = assets;
    knownFiles.add({ uri, type: mimeType, name });
    return { uri, type: mimeType, name, size };
  },
};
