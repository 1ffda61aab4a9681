/*
 * Shows three navigation headers, each mounted through UnderHeader, which is given a route name
 * and a function that draws the header from the props it is handed. The route can be chosen for
 * AddressHeader and is fixed for the other two.
 */
import { AddressHeader, BiometricsBackButton, ProgressBarHeader } from '#/components/partial';
import { action, choice, number, storiesOf } from '#/storybook/runtime';
import { UnderHeader } from './UnderHeader';

/**
 * Route names offered for AddressHeader, so that its look can be compared from one route to the
 * next.
 */
const routes = [
  'TelehealthProviders',
  'UrgentCareFacilities',
  'TelehealthPharmacySearch',
  'Appointments',
  'UrgentCareFacility',
  'Elsewhere',
];

storiesOf('Partial')
  .add('AddressHeader', () => (
    <UnderHeader
      route={choice('Route', routes, 'TelehealthProviders')}
      header={props => <AddressHeader {...props} />}
    />
  ))
  .add('BiometricsBackButton', () => (
    <UnderHeader
      route="Biometrics"
      header={props => (
        <BiometricsBackButton
          {...props}
          title="Sign in"
          onPressBack={action('onPressBack')}
          onPressClose={action('onPressClose')}
        />
      )}
    />
  ))
  .add('ProgressBarHeader', () => {
    // Read while the story renders; the header function below then closes over the value. The
    // default is 3 of 5 screens.
    const screensCompleted = number('Screens Completed', 3);
    return (
      <UnderHeader
        route="Step"
        header={props => (
          <ProgressBarHeader
            {...props}
            screensCompleted={screensCompleted}
            screenCount={5}
            clearProcess={action('clearProcess')}
          />
        )}
      />
    );
  });
