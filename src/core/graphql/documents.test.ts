/*
 * Checks the GraphQL operations as source text, without running a client. It collects the
 * operation files of two source folders, cuts out their `gql` templates, parses each one and
 * compares the type names with a fixed list. A new type has to join that list before a document
 * may use it.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse, visit } from 'graphql';

/** The types that the services are known to have. A service refuses a document that names any other. */
const KNOWN_TYPES = [
  ...['Boolean', 'DateTime', 'Float', 'ID', 'Int', 'String', 'date'],
  ...['Availability', 'ContactInfo', 'Letter', 'NotificationPreferenceOption', 'Provider'],
  ...['DayOfWeek', 'FacilityOrg', 'Language', 'MedicationType', 'MessageDocumentType', 'MessageType'],
  ...['Platform', 'ProviderGender'],
  ...['AssociatedDocument', 'BookAppointmentInput', 'ContinueDecisionSupportInput', 'CreateFeedbackInput'],
  ...['CreatePatientInput', 'CreateUserInput', 'GeoCircleInput', 'StartDecisionSupportInput'],
  ...['UpdateB2CUserPasswordInput', 'UpdateLinkedPhoneNumberInput', 'UpdateMFAPhoneNumberInput'],
  ...['UpdateNotificationPreferenceInput', 'UpdateTwilioVerificationInput'],
];

const root = join(__dirname, '../../..');
const files = ['src', 'mobile-bridge/src'].flatMap(folder =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter(name => /\.(host|serviceLayer)\.ts$/.test(name))
    .map(name => join(folder, name)),
);

test.each(files)('%s names only types that the services are known to have', file => {
  const documents = readFileSync(join(root, file), 'utf8').matchAll(/gql`([^`]*)`/g);
  const named = new Set<string>();
  // Interpolated fragments are cut out first, because `${...}` isn't GraphQL and `parse` would
  // throw on it.
  for (const [, document] of documents)
    visit(parse(document.replace(/\$\{\w+\}/g, '')), {
      // `void` matters: graphql's visitor takes a returned value as a replacement for the node.
      NamedType: ({ name }) => void named.add(name.value),
    });
  expect([...named].filter(name => !KNOWN_TYPES.includes(name))).toEqual([]);
});
