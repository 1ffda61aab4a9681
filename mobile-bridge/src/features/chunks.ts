import { lazyChunk } from '@wren/mobile-ui';

/*
 * Each feature is one lazy-loaded chunk, imported through its index. Anything that two chunks import goes
 * into the common chunk, which home waits for, so features import from each other by file, never through an
 * index.
 */
export const billingReminder = lazyChunk(() => import('./billsAndPayment/BillingReminder'));
export const billsAndPayment = lazyChunk(() => import('./billsAndPayment'));
export const careSummaries = lazyChunk(() => import('./careSummaries'));
export const developer = lazyChunk(() => import('./developer'));
export const documents = lazyChunk(() => import('./documents'));
export const immunizations = lazyChunk(() => import('./immunizations'));
export const insurance = lazyChunk(() => import('./insurance'));
export const medications = lazyChunk(() => import('./medications'));
export const messaging = lazyChunk(() => import('./messaging'));
export const orioleAppointments = lazyChunk(() => import('./orioleAppointments'));
export const profile = lazyChunk(() => import('./profile'));
export const schedulers = lazyChunk(() => import('./schedulers'));
export const testResults = lazyChunk(() => import('./testResults'));
export const visits = lazyChunk(() => import('./visits'));
export const webView = lazyChunk(() => import('./webView'));
