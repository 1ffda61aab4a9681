/*
 * Builds a result's stored page as a data URL: a drawn ECG strip for 'png', text that isn't valid
 * Base64 for 'broken', and otherwise a short PDF with the patient's name. The PNG is put together
 * by hand: shadeAt gives the grey value of each pixel, and chunk wraps the header and the
 * compressed rows.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Patient } from '../patients/data';
import { pdfOf } from '../pdf';
import type { TestResult } from './data';

const WIDTH = 800;
const HEIGHT = 240;

/**
 * PNG wants the highest byte first. The typed array uses the machine's own order, so reversing it
 * is right on little-endian hardware: 800 becomes 00 00 03 20.
 */
const uint32 = (value: number) => Buffer.from(Uint32Array.of(value).buffer).reverse();

/**
 * The checksum covers the type and the data but not the length, as PNG requires.
 */
const chunk = (type: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), body, uint32(crc32(body))]);
};

/** The P wave, QRS complex and T wave of a heartbeat, each as position, height and width. */
const waves = [
  [35, 12, 8],
  [64, -12, 3],
  [70, 110, 3],
  [77, -28, 3],
  [118, 26, 13],
];

/**
 * A beat repeats every 160 pixels, so the strip shows five. Since y grows downwards, a positive
 * height is subtracted from the baseline at 160: at x = 70 the trace peaks near y = 50.
 */
const traceAt = (x: number) =>
  waves.reduce((y, [at, height, width]) => y - height * Math.exp(-((((x % 160) - at) / width) ** 2)), 160);

const shadeAt = (x: number, y: number) => {
  const ends = [traceAt(x), traceAt(x + 1)];
  // Fills the whole span between two neighbouring points, so that the steep flanks stay connected.
  if (y > Math.min(...ends) - 1 && y < Math.max(...ends) + 1) return 0;
  return x % 20 && y % 20 ? 255 : 215;
};

/** An ECG strip as a greyscale PNG. */
const ecgStrip = () => {
  // Each row starts with a 0, the PNG filter type for unfiltered data.
  const rows = Array.from({ length: HEIGHT }, (_, y) =>
    Buffer.from([0, ...Array.from({ length: WIDTH }, (_, x) => shadeAt(x, y))]),
  );
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', Buffer.concat([uint32(WIDTH), uint32(HEIGHT), Buffer.from([8, 0, 0, 0, 0])])),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};

export const contentTypeOf = ({ page }: TestResult) => (page === 'png' ? 'image/png' : 'application/pdf');

const base64Of = async ({ firstName, lastName }: Patient, { page, description }: TestResult) => {
  if (page === 'broken') return '%not Base64%';
  if (page === 'png') return ecgStrip().toString('base64');
  const text = `Patient: ${firstName} ${lastName}\n\nFinal report. No abnormality that needs treatment was found.`;
  return (await pdfOf(description ?? 'Report', text)).toString('base64');
};

/** A result's stored page as a data URL. */
export const storedPageOf = async (patient: Patient, result: TestResult) =>
  `data:${contentTypeOf(result)};base64,${await base64Of(patient, result)}`;
