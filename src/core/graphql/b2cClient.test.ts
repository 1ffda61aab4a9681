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
