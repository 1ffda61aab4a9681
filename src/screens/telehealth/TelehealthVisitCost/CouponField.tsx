import { useKeptInput } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button, Flex, InputWrapper, TextInput } from '#/components/base';
import { usePending } from '#/components/partial/usePending';

/** The name under which a code is kept that was refused after the patient had left. */
export const COUPON = 'coupon';

interface CouponFieldProps {
  appliedCode?: string;
  isRefused: boolean;
  onApply: (code: string) => Promise<void>;
}

export const CouponField = ({ appliedCode, isRefused, onApply }: CouponFieldProps) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const { isPending, track } = usePending();
  const kept = useKeptInput<string>(COUPON);
  const [typed, setTyped] = useState<string>();
  const code = typed ?? kept ?? '';
  const isInvalid = isRefused && !appliedCode;

  return (
    <InputWrapper
      label={t('label.couponCode')}
      customError={isInvalid ? t('error.couponCodeInvalid') : undefined}
    >
      <Flex flexDirection="row" alignItems="center" gap={2}>
        <Flex flex={1}>
          <TextInput
            aria-label={t('label.couponCode')}
            value={appliedCode || code}
            onChangeText={setTyped}
            readOnly={Boolean(appliedCode)}
            hasError={isInvalid}
            autoCapitalize="none"
            autoCorrect={false}
          />
        </Flex>
        {appliedCode ? (
          <Button variant="tertiarySuccess" title={t('btnApplied')} isDisabled />
        ) : (
          <Button
            variant="tertiary"
            title={t('btnApply')}
            isLoading={isPending}
            onPress={() => code && track(onApply(code))}
          />
        )}
      </Flex>
    </InputWrapper>
  );
};
