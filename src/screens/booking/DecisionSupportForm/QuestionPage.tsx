/*
 * Renders the questions of the page held in the form's context. The answers live in the reducer: a
 * change goes out through setResponse, and the stored value comes back through answerTo on the
 * next render.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/base';
import { Alert, DecisionSupportField } from '#/components/partial';
import { spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/hooks';
import { useDecisionSupport } from './DecisionSupportProvider';
import { answerTo } from './decisionSupportState';

/** The current page's questions, below the validation errors of the last submit. */
export const QuestionPage = ({ disabled }: { disabled: boolean }) => {
  const { t } = useTranslation('screen-DecisionSupportForm');
  const flow = useDecisionSupport();
  const { elementSet, hasValidationErrors, validationMessages, setResponse } = flow;
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  // Runs on mount. The form is remounted for each page received, so focus moves to the heading
  // again, even if the same page returns with errors.
  useEffect(setFocus, [setFocus]);

  // The elementRef is both the field's key and the link to its answer; an undefined value means
  // that the question is still unanswered. Messages can use their index as key because they are
  // replaced as a whole.
  return (
    <>
      {hasValidationErrors && validationMessages?.length ? (
        <Alert variant="warning" icon="alert-circle" style={styles.notice}>
          <Text>{t('validationErrors')}</Text>
          {validationMessages.map((message, index) => (
            <Text key={index}>• {message}</Text>
          ))}
        </Alert>
      ) : null}
      {elementSet && (
        <Text ref={focusRef} variant="title1" role="heading" style={styles.title}>
          {elementSet.title}
        </Text>
      )}
      {elementSet?.elements?.map(({ elementRef, ...element }) => (
        <DecisionSupportField
          key={elementRef}
          {...element}
          value={answerTo(flow, elementRef)}
          disabled={disabled}
          onChange={value => setResponse({ elementRef, value })}
        />
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  notice: { marginBottom: spacing.gutter },
  title: { marginBottom: 2 * spacing.gutter },
});
