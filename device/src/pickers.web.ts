/*
 * Picks images and documents in a browser through a file input that is created for each request.
 * The chosen file gets an object URL, registered in knownFiles, which the app then uses as the
 * file's address.
 */
import { cancelled } from './cancelled';
import { knownFiles } from './knownFiles';
import type { PickedImages, Pickers } from './pickers.types';

/** Opens the browser's file picker; on a phone, "capture" opens the camera. */
const choose = (accept: string, capture?: string) =>
  new Promise<File | undefined>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    if (capture) input.setAttribute('capture', capture);
    input.onchange = () => resolve(input.files?.[0]);
    // Without this the promise would never settle when the user closes the picker.
    input.oncancel = () => resolve(undefined);
    input.click();
  });

const addressOf = (file: File) =>
  knownFiles.add({ uri: URL.createObjectURL(file), name: file.name, type: file.type });

const chooseImage = async (capture?: string): Promise<PickedImages> => {
  const file = await choose('image/*', capture);
  if (!file) return { didCancel: true };
  const { name, type, size } = file;
  return { assets: [{ uri: addressOf(file), type, fileName: name, fileSize: size }] };
};

export const pickers: Pickers = {
  async camera() {
    // Browsers leave mediaDevices undefined on pages without a secure context; that counts as
    // having no camera.
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    if (!devices.some(({ kind }) => kind === 'videoinput')) {
      return { errorCode: 'camera_unavailable', errorMessage: 'This device has no camera.' };
    }
    // "environment" asks for the camera that faces away from the user.
    return chooseImage('environment');
  },
  library: () => chooseImage(),
  async document() {
    const file = await choose('');
    if (!file) throw cancelled();
    return { uri: addressOf(file), type: file.type, name: file.name, size: file.size };
  },
};
