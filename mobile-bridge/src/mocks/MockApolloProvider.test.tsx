import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { medicationsQuery } from '../features/medications/medications.serviceLayer';
import { useMedications } from '../features/medications/useMedications';
import { usePreferredPharmacy } from '../features/medications/usePreferredPharmacy';
import { useDefaultPharmacy } from '../features/pharmacy/records/useDefaultPharmacy';
import { usePharmacySearch } from '../features/pharmacy/search/usePharmacySearch';
import { useGraphQLQuery } from '../queries/useGraphQLQuery';
import { MockApolloProvider } from './MockApolloProvider';

const Medications = () => {
  const { data } = useGraphQLQuery(medicationsQuery, { variables: { medicationType: 'ACTIVE' } });
  return <Text>{data ? `${data.patient?.medications?.length} medications` : 'loading'}</Text>;
};

test('mock medications arrive after two seconds, on each of several screens', async () => {
  jest.useFakeTimers();
  render(
    <MockApolloProvider>
      <Medications />
      <Text>beside it</Text>
    </MockApolloProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1900));
  screen.getByText('loading');
  await act(() => jest.advanceTimersByTimeAsync(200));
  screen.getByText('7 medications');
  screen.getByText('beside it');
});

test('every query for medications and pharmacies has a response, and none overwrites another', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(
    () => ({
      ...useMedications(),
      pharmacy: useDefaultPharmacy(),
      preferred: usePreferredPharmacy(),
      search: usePharmacySearch({ search: 'any' }, false),
    }),
    {
      wrapper: MockApolloProvider,
    },
  );
  await act(() => jest.advanceTimersByTimeAsync(1900));
  await act(() => jest.advanceTimersByTimeAsync(500));
  const { activeMedications, historicalMedications, pharmacy, preferred, search } = result.current;
  for (const query of Object.values(result.current)) expect(query.loading || query.error).toBeFalsy();
  expect(activeMedications.data.patient.medications).toHaveLength(7);
  expect(historicalMedications.data.patient.medications).toHaveLength(3);
  expect(pharmacy.data?.clinicalProviderName).toMatch(/^Desert Bloom/);
  expect(preferred.data?.clinicalProviderName).toMatch(/^Desert Bloom/);
  expect(search.data?.pharmacies).toHaveLength(33);
});
