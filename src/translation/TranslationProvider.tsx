import { type PropsWithChildren, useState } from 'react';
import { initI18next } from './initI18next';

/** Draws its children once the texts are there, which is at once: no frame is lost to waiting. */
export const TranslationProvider = ({ children }: PropsWithChildren) => {
  useState(initI18next);
  return children;
};
