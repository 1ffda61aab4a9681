/*
 * Renders the fields for a primary subscriber who isn't the patient: name, date of birth and
 * relationship, bound to the caller's react-hook-form control. It holds no state of its own, so
 * the caller supplies the control, the props of the text inputs and the handlers. When the list of
 * relationships is empty, an error message that can reload it takes the place of that picker,
 * while the other fields stay usable.
 */
import type { AmwellRelationship } from '@wren/device';
import type { Control } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { PixelRatio, StyleSheet } from 'react-native';
import { Flex, Text } from '#/components/base';
import { FormPicker, plainOptions } from '#/components/forms/FormPicker';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { MONTHS } from '#/core/dates/DateUtil';
import type { useInputs } from '#/core/useInputs';
import type { InsuranceValues } from './insuranceRules';

interface OtherSubscriberFieldsProps {
  control: Control<InsuranceValues>;
  /** Empty if they failed to load: the plan can't be used without one. */
  relationships: AmwellRelationship[];
  /**
   * Runs when the patient presses the error message shown in place of the relationship picker.
   */
  onReload: () => void;
  /** For first name, last name, day and year. */
  inputs: ReturnType<typeof useInputs>;
  onChangeMonth: () => void;
}

/** The subscriber's fields, when that isn't the patient. */
export const OtherSubscriberFields = ({
  control,
  relationships,
  onReload,
  inputs,
  onChangeMonth,
}: OtherSubscriberFieldsProps) => {
  const { t } = useTranslation('form-InsuranceForm');
  // Shared by day and year. It is spread after the `inputs` entry, so these props win over any of
  // the same name there, and the year's own `style` wins over `single`.
  const datePart = {
    control,
    keyboardType: 'number-pad',
    // Drops everything but the digits 0 to 9, so "1a2" becomes "12". The range isn't checked here.
    transform: (text: string) => text.replace(/\D/g, ''),
    showErrorIcon: PixelRatio.get() >= 3,
    style: styles.single,
  } as const;

  // `inputs` is matched by position: 0 and 1 are the names, 2 the day, 3 the year. The year's
  // `deps` makes react-hook-form validate the day again along with the year, since whether 29
  // February exists depends on the year.
  return (
    <>
      <Text variant="body1Bold">{t('primarySubscriberName')}</Text>
      <Flex flexDirection="row" gap={2}>
        <FormTextInput
          {...inputs[0]}
          control={control}
          name="firstName"
          label={t('label.firstName')}
          style={styles.single}
        />
        <FormTextInput
          {...inputs[1]}
          control={control}
          name="lastName"
          label={t('label.lastName')}
          style={styles.single}
        />
      </Flex>
      <Text variant="body1Bold">{t('primarySubscriberDateOfBirth')}</Text>
      <Flex flexDirection="row" gap={2}>
        <FormPicker
          control={control}
          name="month"
          label={t('label.month')}
          options={plainOptions(MONTHS)}
          onChange={onChangeMonth}
          style={styles.month}
        />
        <FormTextInput {...inputs[2]} {...datePart} name="day" label={t('label.day')} />
        <FormTextInput
          {...inputs[3]}
          {...datePart}
          name="year"
          label={t('label.year')}
          rules={{ deps: 'day' }}
          style={styles.year}
        />
      </Flex>
      {relationships.length > 0 ? (
        <FormPicker
          control={control}
          name="relationship"
          label={t('label.relationship')}
          options={plainOptions(relationships.map(({ displayName }) => displayName))}
        />
      ) : (
        <ErrorMessage onPress={onReload} />
      )}
    </>
  );
};

/**
 * Shares of a row's width. The date row adds up to 2 + 1 + 1.3 = 4.3, which gives the month a
 * little under half.
 */
const styles = StyleSheet.create({ single: { flex: 1 }, month: { flex: 2 }, year: { flex: 1.3 } });
