import { AmwellModule, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { AddressForm } from '#/components/forms/AddressForm';
import type { AddressValues } from '#/components/forms/addressRules';
import { spacing } from '#/components/theme';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import { useRouteParams } from '#/core/routing';
import { useHeaderHeight } from '#/core/useHeaderHeight';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { usePharmacyChoice } from '#/screens/telehealth/steps/usePharmacyChoice';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';

const STEP = 'TelehealthPharmacyAddressConfirmation_handleSubmit()';

/** Asks where a mail-order pharmacy ships to: the vendor's shipping address, else the patient's home address. */
export const TelehealthPharmacyAddressConfirmation = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPharmacyAddressConfirmation');
  const { pharmacy } = useRouteParams<'TelehealthPharmacyAddressConfirmation'>();
  const { kept, saveAndGoOn } = useNextStep<AddressValues>('TelehealthCallbackNumber', t('toast.error'));
  const { storePharmacy, undo } = usePharmacyChoice();
  const paddingTop = useHeaderHeight() + spacing.gutter;
  const shipping = useVendorRead(AmwellModule.getShippingAddress);
  const demographics = usePatientDemographics().data?.patient?.demographics;
  const home = shipping.error ? undefined : demographics;
  const startingAddress = kept ??
    shipping.data ?? {
      line1: home?.address1 ?? '',
      city: home?.city ?? '',
      state: home?.state ?? '',
      postalCode: home?.zipCode ?? '',
    };

  const submitPharmacy = async () => {
    const choice = await storePharmacy(pharmacy);
    crashLog.log(`${STEP} - Successfully updated shipping address & pharmacy`);
    return choice;
  };
  const submitAddress = (address: AddressValues) => {
    const { line1, line2, city, state, postalCode } = address;
    crashLog.log(`${STEP} - Attempting to update shipping address & pharmacy`);
    const shippingAddress = { line1, line2: line2 ?? undefined, city, state, postalCode };
    return saveAndGoOn(() => AmwellModule.updateShippingAddress(shippingAddress), {
      input: address,
      goOn: () => saveAndGoOn(submitPharmacy, { input: address, undo }),
    });
  };

  if (shipping.loading) return <ScreenSpinner />;
  return (
    <View style={[styles.screen, { paddingTop }]}>
      <AddressForm
        heading={t(startingAddress.line1 ? 'title' : 'titleNoAddress')}
        headingVariant="title2"
        initialValues={startingAddress}
        handleSubmit={submitAddress}
        submitText={t('continue')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
