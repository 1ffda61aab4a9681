/*
 * Starts a prescription refill by letting the patient choose a provider, then decides which step
 * follows. Two independent queries feed it: the suggested providers and the active medications.
 * Their loading flags and errors are merged, because the step after a provider depends on both. A
 * chosen provider leads to the medication list, or straight to a blank refill message if there is
 * nothing to list, with a stop at a location choice when the provider has several departments.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { withScrollAnimation } from '../../../../chrome';
import { RowsLoading } from '../../../../panels/RecordPage';
import { MessageType } from '../../../../schema/enumerations';
import { useMedications } from '../../../medications/useMedications';
import { MessageCategory } from '../../MessageCategory';
import { type SuggestedProvider, useSuggestedProviders } from '../../records/lookUps';
import { type MessagingScreenProps, MessagingStackRoutes, type ProviderStep } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { useViewEvent } from '../../useViewEvent';
import { ButtonCardList } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { OrioleQuestionCTA } from '../page/infoCards';
import { ProviderUnavailableScreen } from '../provider/ProviderUnavailableScreen';
import { providerCard, recipientOf, useOpenStep } from '../provider/providerSteps';

export const SelectProviderForPrescriptionScreen = withScrollAnimation(
  ({ navigation }: MessagingScreenProps<'SelectProviderForPrescriptionScreen'>) => {
    const { t } = useTranslation('messaging');
    const { t: tMedications } = useTranslation('medications');
    const recordEvent = useMessagingEvent();
    const openStep = useOpenStep();
    const suggested = useSuggestedProviders();
    const { activeMedications } = useMedications('ACTIVE');

    // Missing data gives an empty list, so the unavailable view below covers a patient without
    // providers as well as a response without any.
    const providers = suggested.data?.patient?.suggestedProviders ?? [];
    // A request for one without a name wouldn't say what to refill.
    const medications = (activeMedications.data.patient.medications ?? []).filter(
      ({ medicationName }) => medicationName,
    );
    const loading = suggested.loading || activeMedications.loading;
    // A provider error takes precedence over a medication error, and the text of the problem
    // notice follows the same order.
    const error = suggested.error ?? activeMedications.error;
    // A patient whose medications are unknown can't be sent on as one who has none.
    const isComplete = providers.length > 0 && Boolean(activeMedications.data.patient.medications);

    // Waits until both queries have settled without an error, so that the two "no data" flags
    // describe real answers and not lists that are still empty from loading.
    useViewEvent(!loading && !error, () =>
      recordEvent('viewSuggestedProviders', {
        initiatedSource: MessageCategory.Prescription,
        noProviderData: String(providers.length === 0),
        noMedicationsData: String(medications.length === 0),
      }),
    );

    // Works out the next step first and the department second, since the location screen needs the
    // finished step to continue with after its own choice.
    const choose = (provider: SuggestedProvider) => {
      recordEvent('clickSuggestedProvider');
      // Two or more ids open the location screen; a single id is used directly. With none,
      // departmentIds[0] is undefined and the step opens without a department.
      const departmentIds = provider.messagingDepartmentIds ?? [];
      // The count is taken after the nameless medications were filtered out, so a patient whose
      // only medication has no name goes to the message form.
      const next: ProviderStep =
        medications.length === 0
          ? {
              name: 'NewMessageScreen',
              params: { to: recipientOf(provider), messageType: MessageType.PATIENTCASE_REFILL },
            }
          : { name: 'SelectPrescriptionScreen', params: { providerId: provider.providerId, medications } };
      if (departmentIds.length > 1)
        navigation.navigate(MessagingStackRoutes.SelectProviderLocationScreen, { departmentIds, next });
      else openStep(next, departmentIds[0]);
    };

    return (
      <ChoicePage
        loadingView={
          loading && <RowsLoading testID="messaging-select-prescribing-provider-loading" variant="avatar" />
        }
        error={!isComplete && error}
      >
        {providers.length === 0 ? (
          <ScrollView>
            <ProviderUnavailableScreen />
          </ScrollView>
        ) : (
          <ButtonCardList
            items={providers.map(provider => ({
              ...providerCard(provider),
              onPress: () => choose(provider),
            }))}
            problem={
              error && (suggested.error ? t('providersNotLoaded') : tMedications('medicationsNotLoaded'))
            }
            bottomInfoBox={<OrioleQuestionCTA initiatedSource="selectPrescribingProvider" />}
          />
        )}
      </ChoicePage>
    );
  },
);
