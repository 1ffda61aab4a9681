import { parseFeatureString } from './requestedFeature';

test.each([
  [
    '{"name":"visitDetails","data":{"appointmentId":5}}',
    { name: 'visitDetails', data: { appointmentId: 5 } },
  ],
  ['{"name":"documents"}', { name: 'documents' }],
  ['visits', { name: 'visits', data: { appointmentsTimeFrame: 'upcoming' } }],
  ['insurance', 'insurance'],
  ['MessageTeam', 'featureList'],
  ['toString', 'featureList'],
  ['"visits"', 'featureList'],
  ['null', 'featureList'],
  ['{"data":{}}', 'featureList'],
])('%s is parsed as %j', (text, feature) => {
  expect(parseFeatureString(text)).toEqual(feature);
});
