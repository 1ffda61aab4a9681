import { lazyChunk } from '@wren/mobile-ui';

/*
 * Each feature is one chunk, loaded through its index. Whatever two chunks import lands in the common script, which
 * home waits for: so one feature imports from another by file, never through its index.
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
