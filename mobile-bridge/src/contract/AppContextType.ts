/** The brand context that a host runs the package in. */
export const AppContextType = { wren: 'wren', kestrel: 'kestrel' } as const;
export type AppContextType = keyof typeof AppContextType;

/** The lines of business, by their care engine names. */
export const LineOfBusinessType = {
  WREN_MEDICAL: 'wren-medical',
  KESTREL_HEALTH__ORIOLE: 'kestrel-health_oriole',
} as const;
export type LineOfBusinessType = (typeof LineOfBusinessType)[keyof typeof LineOfBusinessType];

export const lineOfBusinessOf = (appContext: AppContextType): LineOfBusinessType =>
  appContext === AppContextType.wren
    ? LineOfBusinessType.WREN_MEDICAL
    : LineOfBusinessType.KESTREL_HEALTH__ORIOLE;
