import { useState } from 'react';
import { detailsUrl, type PlaceDetails } from './mapService';
import { useMapService } from './useMapService';

const NO_PLACE: Partial<PlaceDetails> = {};

/** The selected place's address and position. Without a place id it keeps the previous ones. */
export const usePlaceDetails = ({ placeId, sessionToken }: { placeId: string; sessionToken?: string }) => {
  const [lastUrl, setLastUrl] = useState('');
  const url = placeId ? detailsUrl(placeId, { sessiontoken: sessionToken }) : lastUrl;
  if (url !== lastUrl) setLastUrl(url);

  const { response, ...state } = useMapService<{ result: PlaceDetails }>(url);
  return { data: response?.result ?? NO_PLACE, ...state };
};
