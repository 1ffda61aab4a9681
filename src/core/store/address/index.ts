import { keyValueStore } from '@wren/device';
import { createSelector } from 'reselect';
import type { AddressUse } from '#/core/schema/enumerations';
import type { Thunk } from '#/core/store/global';
import { mergingReducer } from '#/core/store/mergingReducer';
import { readStored, writeStored } from '#/core/store/persistence';

/** The centre of care searches. Latitude 0 means that its position is unknown. */
interface CareSearchAddress {
  city: string;
  lat: number;
  line1: string;
  lng: number;
  state: string;
  postalCode: string;
  line2?: string;
  use?: AddressUse;
}

type State = { address: CareSearchAddress };

const STORAGE_KEY = 'KOLO::ADDRESS';

const addressSelector = (state: State) => state.address;

export const types = { SET_ADDRESS: 'ADDRESS::SET_ADDRESS' } as const;

/** A new place without coordinates must not keep those of the last one. */
const setAddress = (address?: Partial<CareSearchAddress>) => {
  const payload = address && { ...address, lat: address.lat ?? 0, lng: address.lng ?? 0 };
  if (payload) writeStored(STORAGE_KEY, payload);
  return { type: types.SET_ADDRESS, payload };
};

/** A place chosen while the stored one is loading wins. */
const addressLoad = (): Thunk<Promise<void>, State> => async (dispatch, getState) => {
  const before = addressSelector(getState());
  const address = await readStored<Partial<CareSearchAddress>>(STORAGE_KEY);
  if (address && addressSelector(getState()) === before) dispatch(setAddress(address));
};

export const actions = { setAddress, addressLoad };

/** The place stays when a patient leaves, but the next one mustn't read where they live. */
export const forgetStreet = async () => {
  const address = await readStored<CareSearchAddress>(STORAGE_KEY);
  if (!address) return;
  const { line1, line2, ...place } = address;
  await keyValueStore.set(STORAGE_KEY, JSON.stringify(place));
};

const addressStreetCitySelector = ({ address }: State) =>
  [address.line1, address.city].filter(Boolean).join(', ');

export const selectors = {
  addressSelector,
  addressCitySelector: ({ address }: State) => address.city,
  addressFirstLineSelector: ({ address }: State) => address.line1,
  addressStateSelector: ({ address }: State) => address.state,
  addressPostalCodeSelector: ({ address }: State) => address.postalCode,
  addressLatLngSelector: createSelector(addressSelector, ({ lat, lng }) => ({ lat, lng })),
  addressStreetCitySelector,
  addressStreetCityStateSelector: (state: State) =>
    addressStreetCitySelector(state) + (state.address.state && `, ${state.address.state}`),
};

const initialState: CareSearchAddress = { city: '', lat: 0, line1: '', lng: 0, state: '', postalCode: '' };

export default mergingReducer(initialState, types);
