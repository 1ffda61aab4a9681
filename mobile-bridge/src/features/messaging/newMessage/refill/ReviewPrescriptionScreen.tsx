import {
  getSpaceFromToken,
  KeyboardAvoider,
  themedStyles,
  useTheme,
  WuiButton,
  WuiInput,
} from '@wren/mobile-ui';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScrollAnimationHandler, withScrollAnimation } from '../../../../chrome';
import { AppContextType, useApp } from '../../../../contract';
import { LargeTitle } from '../../../../panels';
import { MessageType } from '../../../../schema/enumerations';
import { MAX_PROVIDER_NOTE_LENGTH } from '../../constants';
import { MessageCategory } from '../../MessageCategory';
import { useSendNewMessage } from '../../records/mutations';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { useDraft } from '../../sending/useDraft';
import { useSendOutcome } from '../../sending/useSendOutcome';
import { useMessagingEvent } from '../../useMessagingEvent';
import { ChoicePage } from '../page/ChoicePage';
import { CustomInfoCard } from '../page/infoCards';
import { OutOfMedicationToggle } from './OutOfMedicationToggle';
import { PrescriptionSummary } from './PrescriptionSummary';

const segments = { isReply: 'false', messageCategory: MessageCategory.Prescription };

export const ReviewPrescriptionScreen = withScrollAnimation(
  ({ navigation, route }: MessagingScreenProps<'ReviewPrescriptionScreen'>) => {
    const { medication, providerId, departmentId } = route.params;
    const { t } = useTranslation('messaging');
    const styles = getStylesWithTheme(useTheme().theme);
    const recordEvent = useMessagingEvent();
    const isKestrel = useApp().appContext === AppContextType.kestrel;
    const sendNewMessage = useSendNewMessage();
    const { send, isSending, onFooterLayout, failureSheet } = useSendOutcome(segments);
    const scroller = useRef<ScrollView>(null);
    const draft = useDraft(`refill ${medication.medicationEntryId ?? medication.medicationName}`, {
      note: '',
      isOut: false,
    });
    const { note, isOut } = draft;

    const name = medication.medicationName ?? '';
    const subject = name.charAt(0).toUpperCase() + name.slice(1);
    const isTooLong = note.length > MAX_PROVIDER_NOTE_LENGTH;

    useEffect(() => {
      recordEvent('viewPrescriptionRefillForm');
    }, [recordEvent]);

    const submit = () => {
      const text = [note, isOut && t('reviewPrescription.outOfMedicationNote')].filter(Boolean).join('\n\n');
      return send({
        request: () =>
          sendNewMessage({
            subject,
            text,
            messageType: MessageType.PATIENTCASE_REFILL,
            providerId,
            departmentId,
          }),
        draft,
        failureText: t('refillFailedToSend', { name: subject }),
        goOn: () => navigation.popTo(MessagingStackRoutes.MessagesScreen, undefined, { merge: true }),
      });
    };

    return (
      <ChoicePage>
        <KeyboardAvoider hasToolbar>
          <ScrollView
            ref={scroller}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            onLayout={() => scroller.current?.scrollToEnd({ animated: false })}
            onScroll={useScrollAnimationHandler()}
            scrollEventThrottle={5}
          >
            <LargeTitle />
            <View style={styles.body}>
              <CustomInfoCard
                text={t(
                  isKestrel ? 'reviewPrescription.refillNoteKestrel' : 'reviewPrescription.refillNoteWren',
                )}
              />
              <PrescriptionSummary name={subject} medication={medication} />
              <View style={styles.section}>
                <WuiInput
                  type="textarea"
                  testID="provider-note-input"
                  label={t('reviewPrescription.noteToProvider')}
                  value={note}
                  onChangeText={value => draft.edit({ note: value })}
                  error={
                    isTooLong
                      ? t('characterLimitExceeded', { count: note.length, max: MAX_PROVIDER_NOTE_LENGTH })
                      : undefined
                  }
                  style={styles.note}
                />
                <OutOfMedicationToggle isOut={isOut} onChange={value => draft.edit({ isOut: value })} />
              </View>
            </View>
          </ScrollView>
          <View onLayout={onFooterLayout} style={styles.footer}>
            <WuiButton
              text={t('reviewPrescription.submitRequest')}
              buttonSize="medium"
              isDisabled={isTooLong}
              isOnPressLoadingEnabled={isSending}
              onPress={submit}
            />
          </View>
        </KeyboardAvoider>
        {failureSheet}
      </ChoicePage>
    );
  },
);

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    body: {
      gap: getSpaceFromToken(spacing['space-160']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingBottom: getSpaceFromToken(spacing['space-80']),
    },
    section: { gap: getSpaceFromToken(spacing['space-40']) },
    note: { height: 152 },
    footer: {
      paddingTop: getSpaceFromToken(spacing['space-60']),
      paddingBottom: getSpaceFromToken(spacing['space-200']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
  }),
);
