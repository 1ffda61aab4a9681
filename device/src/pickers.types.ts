interface PickedAsset {
  uri: string;
  type: string;
  fileName: string;
  fileSize: number;
}

export interface PickedImages {
  didCancel?: boolean;
  errorCode?: 'camera_unavailable' | 'permission' | 'others';
  errorMessage?: string;
  assets?: PickedAsset[];
}

export interface PickedDocument {
  uri: string;
  type: string;
  name: string;
  size: number;
}

/** The `code` of the error that `document` rejects with when nothing was chosen. */
export const PICKER_CANCELLED = 'DOCUMENT_PICKER_CANCELED';

export interface Pickers {
  camera(): Promise<PickedImages>;
  library(): Promise<PickedImages>;
  document(): Promise<PickedDocument>;
}
