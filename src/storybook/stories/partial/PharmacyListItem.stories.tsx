/*
 * Shows PharmacyListItem for a fixed sample pharmacy and logs a press.
 */
import { PharmacyListItem } from '#/components/partial';
import { action, storiesOf } from '#/storybook/runtime';

/**
 * The distance is left unrounded, so any shortening seen on screen is done by the item.
 */
const pharmacy = {
  name: 'Saguaro Family Pharmacy',
  type: 'Retail',
  formattedPhone: '(602) 555-0148',
  distance: 0.82873845,
  address: { city: 'Phoenix', postalCode: '85004', line1: '410 N Central Ave', state: 'AZ', country: 'US' },
};

storiesOf('Partial').add('PharmacyListItem', () => (
  <PharmacyListItem pharmacy={pharmacy} onPressPharmacy={action('onPressPharmacy')} />
));
