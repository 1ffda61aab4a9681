import { useNavigation } from '@react-navigation/native';
import { pause, untilUserLeaves } from '@wren/device';
import { useWrite } from '@wren/mobile-ui';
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
import { errorToast, useToasts } from '#/core/toasts';
import { useHeaderHeight } from '#/core/useHeaderHeight';
import { homeAddressOf } from '#/screens/onboarding/homeAddress';
import { CREATE_PATIENT } from './createPatient.host';
import { STEP, useDemographicInfoFormProvider } from './DemographicInfoFormProvider';

/** How long to wait for the new record to reach the telehealth service before signing in there again. */
const TELEHEALTH_DELAY = 7500;

/** The last of the three forms: it creates the patient record. */
export const HomeAddress = () => {
  const { t } = useTranslation('screen-DemographicInfo-HomeAddress');
  const stack = useNavigation().getParent();
  const dispatch = useThunkDispatch();
  const headerHeight = useHeaderHeight();
  const { showToast } = useToasts();
  const { write } = useWrite('patient record');
  const { firstName, lastName, gender, address, setAddress, resetState } = useDemographicInfoFormProvider();

  const submitPatient = (address: AddressValues, { setStatus }: FormHelpers) => {
    const details = { firstName, lastName, gender, address: homeAddressOf(address) };
    setAddress(details.address);
    dispatch(addressActions.setAddress(details.address));

    const request = async () => {
      const { data } = await hostClient.mutate({ mutation: CREATE_PATIENT, variables: { data: details } });
      throwIfRefused(data?.createPatient);
    };
    const renewTelehealthSignIn = async () => {
      await untilUserLeaves(pause(TELEHEALTH_DELAY));
      dispatch(telehealthActions.setAuthExpired(true));
    };
    return write(request, {
      input: { step: STEP, values: details },
      onDone: () => void renewTelehealthSignIn(),
      onFailure: (error, hasLeft) => {
        if (hasLeft) showToast(errorToast(t('notCreated')));
        else setStatus({ serverError: (error as Error).message });
      },
      // The answers aren't reset in `onDone`: a patient who went back meanwhile to change one keeps the others.
      goOn: () => {
        stack?.goBack();
        resetState();
      },
    });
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
