import { useState } from 'react';
import { detailsQuestion, type PlaceDetails } from './mapService';
import { useMapService } from './useMapService';

const NO_PLACE: Partial<PlaceDetails> = {};

/** The selected place's address and position. Without a place id it keeps the previous ones. */
export const usePlaceDetails = ({ placeId, sessionToken }: { placeId: string; sessionToken?: string }) => {
  const [lastQuestion, setLastQuestion] = useState('');
  const question = placeId ? detailsQuestion(placeId, { sessiontoken: sessionToken }) : lastQuestion;
  if (question !== lastQuestion) setLastQuestion(question);

  const { answer, ...state } = useMapService<{ result: PlaceDetails }>(question);
  return { data: answer?.result ?? NO_PLACE, ...state };
};
