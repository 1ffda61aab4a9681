import { useTranslation } from 'react-i18next';
import { SHOW_REMAINING_CHARS_THRESHOLD } from '../constants';
import { HelperText } from './HelperText';

interface CharacterHintProps {
  text: string;
  limit: number;
  isBanner?: boolean;
}

/** Shows the remaining characters near the limit, or the excess over it. */
export const CharacterHint = ({ text, limit, isBanner }: CharacterHintProps) => {
  const { t } = useTranslation('messaging');
  const remaining = limit - text.length;
  const isOver = remaining < 0;

  if (remaining >= SHOW_REMAINING_CHARS_THRESHOLD) return null;
  return (
    <HelperText
      type={isOver ? 'error' : 'info'}
      text={t(isOver ? 'charactersOver' : 'charactersRemaining', { count: Math.abs(remaining) })}
      isBanner={isBanner}
    />
  );
};
