export { ChunkFallbackContext, type ChunkFallbackProps, lazyChunk } from './lazyChunk';
