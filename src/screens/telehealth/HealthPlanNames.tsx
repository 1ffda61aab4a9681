/*
 * Loads the health plans and shows their names separated by commas. A failed read replaces the
 * names with an error text and a retry button.
 */
import { AmwellModule } from '@wren/device';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button, Flex, Text } from '#/components/base';
import { useVendorRead } from './steps/useVendorRead';

interface HealthPlanNamesProps extends Pick<ComponentProps<typeof Text>, 'variant' | 'numberOfLines'> {
  /** Rendered below the names, once they have loaded. */
  footer?: ReactNode;
}

/** The accepted health plans as one text. */
export const HealthPlanNames = ({ footer, ...textProps }: HealthPlanNamesProps) => {
  const { t } = useTranslation('partial-ErrorMessage');
  const { data: plans, error, loading, refetch } = useVendorRead(AmwellModule.getHealthPlans);

  // The error is tested first, so the footer is hidden on failure. Until plans arrive the text is
  // empty; an empty list also gives an empty text, but with the footer.
  return (
    <Flex gap={1} alignItems="flex-start">
      <Text color="textSecondary" {...textProps}>
        {error ? t('somethingWentWrong') : plans?.map(({ name }) => name).join(', ')}
      </Text>
      {error ? (
        <Button variant="link" title={t('tryAgain')} isLoading={loading} onPress={refetch} />
      ) : (
        plans && footer
      )}
    </Flex>
  );
};
