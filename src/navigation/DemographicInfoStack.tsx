import { createStackNavigator } from '@react-navigation/stack';
import { BackButtonHeader } from '#/components/partial/BackButtonHeader';
import { onboarding } from '#/screens';
import { backHeader, overScreen } from './headers';
import { screenLayout } from './options';

const FormProvider = onboarding.screen('DemographicInfoFormProvider');

/** The three forms that create the patient record of a signed-in account. */
export const DemographicInfoStack = createStackNavigator({
  initialRouteName: 'Name',
  layout: ({ children }) => <FormProvider>{children}</FormProvider>,
  screenOptions: backHeader,
  screenLayout,
  screens: {
    Name: {
      screen: onboarding.screen('Name'),
      options: overScreen(props => <BackButtonHeader {...props} back={undefined} />),
    },
    Sex: onboarding.screen('Sex'),
    HomeAddress: onboarding.screen('HomeAddress'),
  },
});
