// Written by "npm run pictures" from the drawings in pictures/package/drawings.
import type { DrawingSource } from './Drawing.types';

/**
 * Each entry holds svg attributes plus parts, pairs of an element name and its attributes that
 * Drawing turns into children. The viewBox spans 960 units drawn at 24, so one path unit is 0.025
 * of the width's unit, and y runs from -960 to 0. Back and BackKestrel share one path and differ
 * only in fill, as do Close and CloseKestrel, so a changed shape belongs in both.
 */
export const drawings = {
  Back: {"viewBox":"0 -960 960 960","fill":"#24312F","width":24,"height":24,"parts":[["path",{"d":"m274-450 227 227q9 9 9 21t-9 21q-9 9-21 9t-21-9L181-459q-5-5-7-10t-2-11q0-6 2-11t7-10l278-278q9-9 21-9t21 9q9 9 9 21t-9 21L274-510h496q13 0 21.5 8.5T800-480q0 13-8.5 21.5T770-450H274Z"}]]},
  BackKestrel: {"viewBox":"0 -960 960 960","fill":"#2355EC","width":24,"height":24,"parts":[["path",{"d":"m274-450 227 227q9 9 9 21t-9 21q-9 9-21 9t-21-9L181-459q-5-5-7-10t-2-11q0-6 2-11t7-10l278-278q9-9 21-9t21 9q9 9 9 21t-9 21L274-510h496q13 0 21.5 8.5T800-480q0 13-8.5 21.5T770-450H274Z"}]]},
  Close: {"viewBox":"0 -960 960 960","fill":"#24312F","width":24,"height":24,"parts":[["path",{"d":"M480-438 270-228q-9 9-21 9t-21-9q-9-9-9-21t9-21l210-210-210-210q-9-9-9-21t9-21q9-9 21-9t21 9l210 210 210-210q9-9 21-9t21 9q9 9 9 21t-9 21L522-480l210 210q9 9 9 21t-9 21q-9 9-21 9t-21-9L480-438Z"}]]},
  CloseKestrel: {"viewBox":"0 -960 960 960","fill":"#2355EC","width":24,"height":24,"parts":[["path",{"d":"M480-438 270-228q-9 9-21 9t-21-9q-9-9-9-21t9-21l210-210-210-210q-9-9-9-21t9-21q9-9 21-9t21 9l210 210 210-210q9-9 21-9t21 9q9 9 9 21t-9 21L522-480l210 210q9 9 9 21t-9 21q-9 9-21 9t-21-9L480-438Z"}]]},
} satisfies Record<string, DrawingSource>;
