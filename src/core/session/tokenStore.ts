import { encryptedStore } from '@wren/device';
import { dateFromEpoch } from '#/core/dates/moments';
import StorageKeys from '#/core/StorageKeys';

export interface AuthTokenRecord {
  accessToken: string;
  refreshToken: string;
  expiresAt: string;
  userId: string;
}

/** What the app reads from an access token. */
export interface Claims {
  userId: string;
  expiresAt: string;
  /** The policy that issued the token. */
  trustFrameworkPolicy: string;
  email: string;
  linkedPhoneNumber: string;
  /** The registration that the token was issued to. */
  clientId?: string;
}

const EXPIRY_MARGIN = 300_000;

const decode = (part: string) => {
  const bytes = Uint8Array.from(atob(part.replaceAll('-', '+').replaceAll('_', '/')), char =>
    char.charCodeAt(0),
  );
  return JSON.parse(new TextDecoder().decode(bytes));
};

/** The tokens of the signed-in person, in the phone's encrypted storage. */
export class AuthUtil {
  private lastStep: Promise<unknown> = Promise.resolve();

  constructor(private readonly _encryptedStorageKey: string) {}

  /** Serialises storage operations, so that none sees another's half-finished write. */
  private inTurn<Result>(step: () => Promise<Result>) {
    const result = this.lastStep.then(step);
    this.lastStep = result.catch(() => {});
    return result;
  }

  private async read(): Promise<AuthTokenRecord | null> {
    const text = await encryptedStore.get(this._encryptedStorageKey);
    if (!text) return null;
    try {
      const record: AuthTokenRecord = JSON.parse(text);
      AuthUtil.parse(record.accessToken);
      return record;
    } catch {
      await this.remove();
      return null;
    }
  }

  private write(record: AuthTokenRecord) {
    return encryptedStore.set(this._encryptedStorageKey, JSON.stringify(record));
  }

  /** An empty string counts as no record. */
  private remove() {
    return encryptedStore
      .remove(this._encryptedStorageKey)
      .catch(() => encryptedStore.set(this._encryptedStorageKey, ''));
  }

  /** Rejects when storage can't be read, so that a patient isn't mistaken for a guest. */
  getCurrent() {
    return this.inTurn(() => this.read());
  }

  clear() {
    return this.inTurn(() => this.remove());
  }

  replace(record: AuthTokenRecord) {
    return this.inTurn(() => this.write(record));
  }

  /** Stores the renewed record unless the original was replaced or removed; resolves with whether it did. */
  renew(from: AuthTokenRecord, to: AuthTokenRecord) {
    return this.inTurn(async () => {
      if ((await this.read())?.accessToken !== from.accessToken) return false;
      await this.write(to);
      return true;
    });
  }

  async isTokenCloseToExpired() {
    const record = await this.getCurrent();
    return record !== null && AuthUtil.checkAuthExpiration(record.expiresAt);
  }

  async isTokenValid() {
    try {
      const record = await this.getCurrent();
      return Boolean(record?.userId) && !AuthUtil.checkAuthExpiration(record?.expiresAt ?? '');
    } catch {
      return false;
    }
  }

  /** Reads the claims without verifying the signature, which is the servers' job. */
  static parse(accessToken: string): Claims {
    const claims = decode(accessToken.split('.')[1]);
    if (claims.exp === undefined) throw new Error('The access token has no expiry');
    return {
      userId: claims.sub ?? '',
      expiresAt: dateFromEpoch(claims.exp),
      trustFrameworkPolicy: claims.trustFrameworkPolicy,
      email: claims.email ?? '',
      linkedPhoneNumber: claims.linkedPhoneNumber ?? '',
      clientId: claims.azp ?? claims.aud,
    };
  }

  static checkAuthExpiration(expiresAt: string) {
    return Date.parse(expiresAt) <= Date.now() + EXPIRY_MARGIN;
  }

  static checkIsTokenValid(record: AuthTokenRecord | null) {
    return Boolean(record?.userId && record.expiresAt && !AuthUtil.checkAuthExpiration(record.expiresAt));
  }
}

/** Builds the record from a token response. */
export const recordOf = (accessToken: string, refreshToken: string): AuthTokenRecord => {
  const { expiresAt, userId } = AuthUtil.parse(accessToken);
  if (!userId) throw new Error('Authentication required.');
  return { accessToken, refreshToken, expiresAt, userId };
};

export const koloAuth = new AuthUtil(StorageKeys.AUTH_KEY);
