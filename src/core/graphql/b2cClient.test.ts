/*
 * Checks how the client's cache keeps patient data, by writing and reading queries directly
 * without a request. Both tests use the same client and so the same cache.
 */
import { gql } from '@apollo/client';
import b2cClient from './b2cClient';

test('a query of the patient leaves what another one has loaded', () => {
  const query = gql`
    {
      patient {
        demographics {
          firstName
        }
      }
    }
  `;
  const data = { patient: { demographics: { firstName: 'Ben' } } };
  b2cClient.writeQuery({ query, data });
  // `patient` carries no id. If the cache replaced it instead of merging, the demographics would
  // be gone and the first query couldn't be read.
  b2cClient.writeQuery({
    query: gql`
      {
        patient {
          insurances {
            name
          }
        }
      }
    `,
    data: { patient: { insurances: [] } },
  });
  expect(b2cClient.readQuery({ query })).toEqual(data);
});

test('records that share an id stay apart', () => {
  const query = gql`
    {
      patient {
        immunizations {
          id
          administeredDate
        }
      }
    }
  `;
  // Type name and id are equal for both doses. Stored under those two, they would become one
  // record, and both would show the second date.
  const dose = (administeredDate: string) => ({ __typename: 'Vaccine', id: 3, administeredDate });
  const data = { patient: { immunizations: [dose('2025-11-12'), dose('2025-07-25')] } };
  b2cClient.writeQuery({ query, data });
  expect(b2cClient.readQuery({ query })).toEqual(data);
});
