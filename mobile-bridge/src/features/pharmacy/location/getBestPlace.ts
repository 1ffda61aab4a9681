import { type AddressParts, formatAddress } from '../records/pharmacyTexts';
import type { Candidate } from './getGooglePlaces';

const calculateAddressScore = (found: string, parts: AddressParts) => {
  const isContained = (text?: string | null) =>
    text && found.toLowerCase().includes(text.trim().toLowerCase());
  if (isContained(formatAddress(parts))) return 1;
  return 0.2 * [parts.address, parts.city, parts.state, parts.zip].filter(isContained).length;
};

const calculateNameScore = (found: string, placeName?: string | null) => {
  const isContained = (text?: string | null) => text && found.toLowerCase().includes(text.toLowerCase());
  if (isContained(placeName)) return 1.5;
  return placeName?.split(/[\s/#]+/).filter(isContained).length ?? 0;
};

const getMatchScore = (
  { formatted_address = '', name = '' }: Candidate,
  parts: AddressParts,
  placeName?: string | null,
) => calculateAddressScore(formatted_address, parts) + calculateNameScore(name, placeName);

/** The best-matching candidate (the first on a tie), or null if none matches. */
export const getBestPlace = (
  candidates: Candidate[],
  parts: AddressParts = {},
  placeName?: string | null,
) => {
  const scores = candidates.map(candidate => getMatchScore(candidate, parts, placeName));
  const bestScore = Math.max(0, ...scores);
  if (bestScore === 0) return null;
  const { geometry, place_id } = candidates[scores.indexOf(bestScore)];
  return { geometry, placeId: place_id };
};
