import type { ReactNode } from 'react';
import { PHONE } from './phonePattern';

/** A browser also breaks a number at its hyphens. As a block it breaks only where it is wider than its line. */
export const unbrokenPhones = (text: string): ReactNode =>
  text.split(PHONE).map((part, index) =>
    index % 2 ? (
      <span key={index} style={{ display: 'inline-block', textDecoration: 'inherit' }}>
        {part}
      </span>
    ) : (
      part
    ),
  );
