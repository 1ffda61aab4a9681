import { type PropsWithChildren, useState } from 'react';
import { initI18next } from './initI18next';

/** Renders its children once i18next is ready, which is synchronous. */
export const TranslationProvider = ({ children }: PropsWithChildren) => {
  useState(initI18next);
  return children;
};
