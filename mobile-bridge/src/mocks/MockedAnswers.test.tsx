import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { medicationsQuery } from '../features/medications/medications.serviceLayer';
import { useGraphQLQuery } from '../queries';
import { MockedAnswers } from './MockedAnswers';

const Medications = () => {
  const { data } = useGraphQLQuery(medicationsQuery, { variables: { medicationType: 'ACTIVE' } });
  return <Text>{data ? `${data.patient?.medications?.length} medications` : 'loading'}</Text>;
};

test('canned medications come after two seconds, to each of several screens', async () => {
  jest.useFakeTimers();
  render(
    <MockedAnswers>
      <Medications />
      <Text>beside it</Text>
    </MockedAnswers>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1900));
  screen.getByText('loading');
  await act(() => jest.advanceTimersByTimeAsync(200));
  screen.getByText('7 medications');
  screen.getByText('beside it');
});
