import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AddressForm } from '#/components/forms/AddressForm';
import type { AddressValues } from '#/components/forms/addressRules';
import { formStyles } from '#/components/forms/formStyles';
import type { FormHelpers } from '#/components/forms/useFormSubmit';
import { spacing } from '#/components/theme';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';
import { actions as addressActions } from '#/core/store/address';
import { actions as telehealthActions } from '#/core/store/telehealth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { useHeaderHeight } from '#/core/useHeaderHeight';
import { homeAddressOf } from '#/screens/onboarding/homeAddress';
import { CREATE_PATIENT } from './createPatient.host';
import { useDemographicInfoFormProvider } from './DemographicInfoFormProvider';

/** How long to wait for the new record to reach the telehealth service before signing in there again. */
const TELEHEALTH_DELAY = 7500;

/** The last of the three forms: it creates the patient record. */
export const HomeAddress = () => {
  const { t } = useTranslation('screen-DemographicInfo-HomeAddress');
  const stack = useNavigation().getParent();
  const dispatch = useThunkDispatch();
  const headerHeight = useHeaderHeight();
  const { firstName, lastName, gender, address, setAddress, resetState } = useDemographicInfoFormProvider();

  const submitPatient = async (values: AddressValues, { setStatus }: FormHelpers) => {
    const home = homeAddressOf(values);
    setAddress(home);
    dispatch(addressActions.setAddress(home));
    try {
      const variables = { data: { firstName, lastName, gender, address: home } };
      const { data } = await hostClient.mutate({ mutation: CREATE_PATIENT, variables });
      throwIfRefused(data?.createPatient);
    } catch (error) {
      setStatus({ serverError: (error as Error).message });
      return;
    }
    if (stack?.isFocused()) stack.goBack();
    setTimeout(() => dispatch(telehealthActions.setAuthExpired(true)), TELEHEALTH_DELAY);
    resetState();
  };

  return (
    <View style={[formStyles.wrapper, { paddingTop: headerHeight + spacing.gutter }]}>
      <AddressForm
        heading={t('heading')}
        submitText={t('submitText')}
        initialValues={address}
        handleSubmit={submitPatient}
      />
    </View>
  );
};
