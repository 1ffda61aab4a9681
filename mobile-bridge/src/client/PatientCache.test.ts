import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { of } from 'rxjs';
import { errorsToCacheLink, PatientCache } from './PatientCache';

const VISIT = gql`{ patient { appointment(id: 1) { appointmentId note department { name phone } } } }`;
const MEDICATIONS = gql`{ patient { medications { medicationId dose } } }`;
const ALLERGIES = gql`{ patient { allergies { name reaction } } }`;
const VACCINES = gql`{ patient { vaccines { id lotNumber } } }`;
const ENCOUNTERS = gql`query ($offset: Int) { patient { encounters(offset: $offset) { totalCount items { id } } } }`;

const patient = (fields: object) => ({ patient: { __typename: 'Patient', ...fields } });
const department = (phone: string | null) => ({ __typename: 'Department', name: 'Tempe', phone });
const visit = (fields?: object) =>
  patient({
    appointment: {
      __typename: 'Appointment',
      appointmentId: 1,
      note: 'old',
      department: department('555'),
      ...fields,
    },
  });
const medication = (medicationId: number, dose: string | null) => ({
  __typename: 'Medication',
  medicationId,
  dose,
});
const allergy = (name: string, reaction: string | null) => ({ __typename: 'Allergy', name, reaction });

/** An error at a path below `patient`. */
const at = (path: (string | number)[], status_code = 500) => ({
  message: 'down',
  path: ['patient', ...path],
  extensions: { status_code },
});
const pathless = { message: 'down' };

/** What the cache has for the query after these responses; null if it is incomplete. */
const cachedAfter = async (query: typeof VISIT, ...responses: object[]) => {
  const cache = new PatientCache();
  for (const { variables, ...response } of responses as { variables?: object }[]) {
    const link = ApolloLink.from([errorsToCacheLink, new ApolloLink(() => of(response))]);
    const client = new ApolloClient({ cache, link, devtools: { enabled: false } });
    await client.query({ query, variables, fetchPolicy: 'network-only', errorPolicy: 'all' } as never);
  }
  return cache.readQuery({ query });
};

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

const noVisit = patient({ appointment: null });
const DEPARTMENT = ['appointment', 'department'];

test.each([
  ['at an error', visit({ note: 'new', department: null }), [at(DEPARTMENT)], visit({ note: 'new' })],
  ['above an error', noVisit, [at([...DEPARTMENT, 'name'])], visit()],
  ['deep down', visit({ department: department(null) }), [at([...DEPARTMENT, 'phone'])], visit()],
  ['beside an error without a path', visit({ note: null, department: null }), [pathless], visit()],
  ['above a 404', noVisit, [at(DEPARTMENT, 404)], visit()],
  ['for the patient, even with a 404', { patient: null }, [at([], 404)], visit()],
  ['without an error', visit({ department: null }), undefined, visit({ department: null })],
  [
    'beside another field’s error',
    visit({ note: null, department: null }),
    [at(DEPARTMENT)],
    visit({ note: null }),
  ],
  ['with its own 404', noVisit, [at(['appointment'], 404)], noVisit],
])('a cached visit after a null %s', async (_, data, errors, cached) => {
  expect(await cachedAfter(VISIT, { data: visit() }, { data, errors })).toEqual(cached);
});

test('a list without its own cache policy survives a failure, and is unknown if it never loaded', async () => {
  const data = patient({ allergies: [allergy('Latex', 'Rash')] });
  const failed = { data: patient({ allergies: null }), errors: [at(['allergies'])] };
  expect(await cachedAfter(ALLERGIES, { data }, failed)).toEqual(data);
  expect(await cachedAfter(ALLERGIES, failed)).toBeNull();
});

test.each([
  ['a failed field', medication(1, null), at(['medications', 1, 'dose'])],
  ['a failed entry', null, at(['medications', 1])],
])('in a list that has changed, %s keeps its own value', async (_, failed, error) => {
  const before = { data: patient({ medications: [medication(1, '5 mg'), medication(2, '80 mg')] }) };
  const after = { data: patient({ medications: [medication(2, '40 mg'), failed] }), errors: [error] };
  expect(await cachedAfter(MEDICATIONS, before, after)).toEqual(
    patient({ medications: [medication(2, '40 mg'), medication(1, '5 mg')] }),
  );
});

test('an entry without an id is found by its other fields, not by its position', async () => {
  const [latex, peanuts] = [allergy('Latex', 'Rash'), allergy('Peanuts', 'Anaphylaxis')];
  const before = { data: patient({ allergies: [peanuts] }) };
  const withFailed = (...allergies: object[]) => ({ data: patient({ allergies }), errors: [pathless] });

  expect(await cachedAfter(ALLERGIES, before, withFailed(latex, allergy('Peanuts', null)))).toEqual(
    patient({ allergies: [latex, peanuts] }),
  );
  expect(await cachedAfter(ALLERGIES, before, withFailed(allergy('Latex', null), peanuts))).toBeNull();
});

test('in the thread list a provider keeps a picture that failed, even in a new thread', async () => {
  const query = gql`
    query MESSAGES {
      patient { messages { items { subject messageThreads { sender { provider { providerId imageUrl } } } } } }
    }
  `;
  const thread = (subject: string, imageUrl: string | null) => ({
    __typename: 'Message',
    subject,
    messageThreads: [
      {
        __typename: 'MessageThread',
        sender: { __typename: 'Messenger', provider: { __typename: 'Provider', providerId: 11, imageUrl } },
      },
    ],
  });
  const listOf = (...items: object[]) =>
    patient({ messages: { __typename: 'MessagePaginationWindow', items } });
  const path = ['messages', 'items', 0, 'messageThreads', 0, 'sender', 'provider', 'imageUrl'];
  const withNew = { data: listOf(thread('New', null), thread('Old', 'face.png')), errors: [at(path)] };
  const noItems = patient({ messages: { __typename: 'MessagePaginationWindow', items: null } });
  const failed = { data: noItems, errors: [at(['messages', 'items'])] };

  expect(await cachedAfter(query, { data: listOf(thread('Old', 'face.png')) }, withNew, failed)).toEqual(
    listOf(thread('New', 'face.png'), thread('Old', 'face.png')),
  );
  expect(await cachedAfter(query, failed)).toBeNull();
});

test('a null that is part of a record’s id stays', async () => {
  const query = gql`{ patient { pharmacy { clinicalProviderId } } }`;
  const data = patient({ pharmacy: { __typename: 'PreferredPharmacy', clinicalProviderId: null } });
  expect(await cachedAfter(query, { data, errors: [pathless] })).toEqual(data);
});

test('providers without an id keep their own names', async () => {
  const query = gql`{ patient { claims { provider { providerId displayName } } } }`;
  const claims = ['Dr. Raman', 'Dr. Lindqvist'].map(displayName => ({
    __typename: 'OpenClaim',
    provider: { __typename: 'Provider', providerId: null, displayName },
  }));
  expect(await cachedAfter(query, { data: patient({ claims }) })).toEqual(patient({ claims }));
});

test('insurance policies without an id don’t become one', async () => {
  const query = gql`{ patient { insurances { insuranceId planName } } }`;
  const insurances = ['Gold', 'Dental'].map(planName => ({
    __typename: 'Insurance',
    insuranceId: null,
    planName,
  }));
  expect(await cachedAfter(query, { data: patient({ insurances }) })).toEqual(patient({ insurances }));
});

const vaccine = (lotNumber: string) => ({ __typename: 'Vaccine', id: 1, lotNumber });

test.each([
  [
    'a drug that was prescribed twice',
    MEDICATIONS,
    { medications: [medication(1, '5 mg'), medication(1, '15 mg')] },
  ],
  ['a vaccine that was given twice', VACCINES, { vaccines: [vaccine('A1'), vaccine('B2')] }],
])('%s keeps the details of each time', async (_, query, fields) => {
  const data = patient(fields);
  expect(await cachedAfter(query, { data })).toEqual(data);
});

test('a page of encounters that failed neither empties nor repeats the earlier ones', async () => {
  const page = (ids: number[] | null) =>
    patient({
      encounters: {
        __typename: 'EncounterPaginationWindow',
        totalCount: 2,
        items: ids?.map(id => ({ __typename: 'Encounter', id })) ?? null,
      },
    });
  const failed = { data: page(null), errors: [at(['encounters', 'items'])] };
  const variables = { offset: 1 };

  expect(await cachedAfter(ENCOUNTERS, failed)).toBeNull();
  expect(
    await cachedAfter(
      ENCOUNTERS,
      { data: page([1]) },
      { ...failed, variables },
      { data: page([2]), variables },
    ),
  ).toEqual(page([1, 2]));
});
