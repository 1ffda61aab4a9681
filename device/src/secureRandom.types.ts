export interface SecureRandom {
  bytes(length: number): Uint8Array;
  uuid(): string;
  /** The SHA-256 digest of the text's UTF-8 bytes. */
  sha256(text: string): Promise<Uint8Array>;
}
