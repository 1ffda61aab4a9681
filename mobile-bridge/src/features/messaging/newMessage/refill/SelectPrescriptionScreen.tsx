/*
 * Shows the medications handed over in the route params as cards and takes the pressed one to the
 * review step, along with the provider and department ids. Nothing is loaded here, so the list is
 * exactly as complete as the previous step made it.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { withScrollAnimation } from '../../../../chrome';
import { SvgAssets } from '../../../../pictures';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { ButtonCardList } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { CustomInfoCard, OrioleQuestionCTA } from '../page/infoCards';
import { quantityText } from './quantityText';

export const SelectPrescriptionScreen = withScrollAnimation(
  ({ navigation, route }: MessagingScreenProps<'SelectPrescriptionScreen'>) => {
    const { medications, providerId, departmentId } = route.params;
    const { t } = useTranslation('messaging');
    const recordEvent = useMessagingEvent();

    // Reports the view once on mount; it would report again if recordEvent changed identity
    // between renders.
    useEffect(() => {
      recordEvent('viewSelectPrescription');
    }, [recordEvent]);

    // A medication without an entry id takes its position as its id, so the second one in the list
    // becomes "1". The whole medication object travels on, not just this id, so the fallback never
    // reaches the review step.
    const items = medications.map((medication, at) => ({
      id: medication.medicationEntryId ?? String(at),
      title: medication.medicationName ?? '',
      // Not truncated: the strength and dosage form are at the end of the name.
      titleProps: { numberOfLines: undefined },
      subtitle: quantityText(medication),
      onPress: () => {
        recordEvent('clickSelectPrescription');
        navigation.navigate(MessagingStackRoutes.ReviewPrescriptionScreen, {
          medication,
          providerId,
          departmentId,
        });
      },
    }));

    return (
      <ChoicePage>
        <ButtonCardList
          items={items}
          topInfoBox={
            <CustomInfoCard leadingIcon={SvgAssets.Info} text={t('prescriptionRefillsRequireConsult')} />
          }
          bottomInfoBox={
            <OrioleQuestionCTA question="questionsAboutMedication" initiatedSource="selectPrescription" />
          }
        />
      </ChoicePage>
    );
  },
);
