/*
 * Lets the user pick a topic and write feedback, then sends both and moves on to the thank-you
 * screen. The topics come from a query with its own retry, while the form starts from input kept
 * under the step's name, or empty. Submitting hands the values to `write`, whose callbacks clear
 * the form, show a toast or navigate. The form stays mounted beneath the thank-you screen, which
 * asks for a reset through the CLEAR_FORM event.
 */
import { useNavigation } from '@react-navigation/native';
import { isUnclear, useKeptInput, useRetry, useWrite } from '@wren/mobile-ui';
import { useCallback, useEffect } from 'react';
import { useController, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { Picker } from '#/components/base/Picker';
import { Text } from '#/components/base/Text';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { isIos } from '#/core/platform';
import { useToasts } from '#/core/toasts';
import { PageTitle } from '#/screens/account/pageParts';
import { CLEAR_FORM } from './clearForm';
import { sendFeedback, useFeedbackTopicsQuery } from './feedback.host';

/**
 * Both the input's hard limit and the total in the counter: after 120 characters the counter gets
 * current 120 and max 500.
 */
const MAX_LENGTH = 500;
const BUG_REPORT = 'bug_report';

const STEP = 'feedback';
const EMPTY = { topic: { label: '', value: '' }, feedback: '' };

export const FeedbackHome = () => {
  const { t } = useTranslation('screen-Feedback-FeedbackHome');
  const navigation = useNavigation();
  const { showToast } = useToasts();
  const { data, loading, error, refetch } = useFeedbackTopicsQuery();
  const { retry, isRetrying } = useRetry(refetch);
  const { write } = useWrite();
  const kept = useKeptInput<typeof EMPTY>(STEP);
  // A change of `values` resets the form; `keepDirtyValues` then spares the fields the user has
  // already edited.
  const { control, handleSubmit, reset } = useForm({
    values: kept ?? EMPTY,
    resetOptions: { keepDirtyValues: true },
  });
  const { field: topicField } = useController({ control, name: 'topic' });
  const text = useWatch({ control, name: 'feedback' });

  // Turns `keepDirtyValues` off, since the fields to empty here are just the ones the user has
  // edited.
  const clear = useCallback(() => reset(EMPTY, { keepDirtyValues: false }), [reset]);
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(CLEAR_FORM, clear);
    return () => subscription.remove();
  }, [clear]);

  // A topic lacking a title or a tag is dropped, as the picker needs both. If none is left after
  // loading, the error panel shows as it does for a failed query.
  const topics = (data?.feedbackTopics ?? []).flatMap(({ title, tag }) =>
    title && tag ? [{ label: title, value: tag }] : [],
  );

  const submit = handleSubmit(values => {
    const { topic, feedback } = values;
    return write(() => sendFeedback(topic.label, feedback), {
      input: { step: STEP, values },
      // If the user is still here, the text stays until the thank-you screen's event.
      onDone: (_, hasLeft) => hasLeft && clear(),
      onFailure: (error, hasLeft) => {
        // An unclear error outranks this choice: it gives 'toast.unclear' whether or not the user
        // has left. Other errors give 'toast.notSent' after leaving and 'toast.error' before.
        const failure = hasLeft ? 'toast.notSent' : 'toast.error';
        showToast({ content: t(isUnclear(error) ? 'toast.unclear' : failure), icon: 'alert-circle' });
      },
      goOn: () => navigation.navigate('FeedbackSubmitted', { isBugReport: topic.value === BUG_REPORT }),
    });
  });

  return (
    <FormFrame
      extraScrollHeight={isIos ? 150 : 25}
      bottomBar={
        <BottomButtons
          isTransparent
          primary={{ title: t('submit'), isDisabled: !topicField.value.value || !text, onPress: submit }}
        />
      }
    >
      <PageTitle>{t('title')}</PageTitle>
      <Text variant="title3" role="heading" aria-level={2} style={styles.heading}>
        {t('topic.title')}
      </Text>
      <Picker
        accessibilityLabel={t('topic.label')}
        placeholder={t('topic.placeholder')}
        options={loading ? undefined : topics}
        defaultValue={topicField.value.value}
        onChange={topicField.onChange}
      />
      {(error || isRetrying || (!loading && topics.length === 0)) && (
        <View style={styles.failure}>
          <ErrorMessage isLoading={isRetrying} onPress={retry} />
        </View>
      )}
      <Text variant="title3" role="heading" aria-level={2} style={[styles.heading, styles.second]}>
        {t('feedback.title')}
      </Text>
      <FormTextInput
        control={control}
        name="feedback"
        label=""
        aria-label={t('feedback.label')}
        placeholder={t('feedback.placeholder')}
        accessoryText={t('feedback.accessoryText', { current: text.length, max: MAX_LENGTH })}
        multiline
        maxLength={MAX_LENGTH}
        inputStyle={styles.input}
      />
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  heading: { marginBottom: spacing.standard },
  second: { marginTop: spacing.expanded },
  // In a row the panel's `flex: 1` takes the width, and its content sets the height.
  failure: { flexDirection: 'row', marginTop: spacing.gutter },
  input: { height: 184 },
});
