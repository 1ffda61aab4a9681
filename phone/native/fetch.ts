import type { IncomingMessage } from 'node:http';
import { buffer, text } from 'node:stream/consumers';
import { send } from '../support/network';
import { phone } from './phone';

const { SharedObject } = require('expo-modules-core');

/* Mocks the native side of Expo's `fetch`, whose errors and accepted bodies differ from a browser's. */

export class NativeResponse extends SharedObject {
  message!: IncomingMessage;
  get status() {
    return this.message.statusCode;
  }
  get _rawHeaders() {
    return Object.entries(this.message.headers);
  }
  text() {
    return text(this.message);
  }
  async arrayBuffer() {
    return Uint8Array.from(await buffer(this.message)).buffer;
  }
}

export class NativeRequest {
  private onCancel?: (reason: Error) => void;
  constructor(private response: NativeResponse) {}

  async start(address: string, init: { method: string; headers: string[][] }, body: Uint8Array | null) {
    if (!phone.isOnline) throw new Error('The Internet connection appears to be offline.');
    this.response.message = await new Promise((resolve, reject) => {
      this.onCancel = reject;
      send(address, { method: init.method, headers: Object.fromEntries(init.headers) }, body).then(
        resolve,
        reject,
      );
    });
  }
  cancel() {
    this.onCancel?.(new Error('Fetch request has been canceled'));
  }
}
