/*
 * Shows the sign-up form and turns an accepted submission into a new account. The fields share one
 * react-hook-form instance through FormProvider, while the accepted terms and the picked address
 * suggestion are local state of the screen. Pressing the button validates the form, sends its
 * values through one of two requests, and leads to the account-created screen, or to a dialog or
 * toast on failure. One schema serves both the resolver and the button's state.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { links } from '@wren/device';
import { isUnclear, sendOnce, UnclearError, useKeptInput, useWrite } from '@wren/mobile-ui';
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '#/components/base/Button';
import type { ChosenPlace } from '#/components/forms/addressRules';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useIsFeatureFlagEnabled } from '#/core/flags/useIsFeatureFlagEnabled';
import { isIos } from '#/core/platform';
import { settings } from '#/core/settings';
import { actions } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { errorToast, useToasts } from '#/core/toasts';
import { addressOf, uneditedPlace } from '#/screens/onboarding/homeAddress';
import { SignUpFields } from './SignUpFields';
import { SignUpRefusedError, signUpLegacy, signUpWithServiceLayer } from './signUpRequests';
import { canContinue, EMPTY_SIGN_UP, type SignUpValues, signUpRules } from './signUpRules';
import { TermsCheckbox } from './TermsCheckbox';
import { useSignUpDialogs } from './useSignUpDialogs';

const reportPress = pressReporter(AnalyticsUserFlow.ONBOARDING_NEW, AnalyticsSource.ONBOARDING_SIGN_UP);

/**
 * Names this step both when kept input is read and when it is handed to `write`, so the two must
 * stay equal.
 */
const STEP = 'sign-up';

/**
 * The press is reported before the page opens, and a link that can't be opened is ignored.
 */
const openTerms = () => {
  reportPress('Terms of Service and Privacy Policy');
  links.open(settings.pages.terms).catch(() => {});
};

/** Creates an account, on the back end that a remote flag chooses. */
export const OnboardingSignUp = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSignUp');
  const { t: tAddress } = useTranslation('form-AddressForm');
  const navigation = useNavigation();
  const dispatch = useThunkDispatch();
  const dialogs = useSignUpDialogs();
  const { showToast } = useToasts();
  const { write, isWriting } = useWrite();
  const { bottom } = useSafeAreaInsets();
  const usesServiceLayer = useIsFeatureFlagEnabled(RemoteConfigKeys.SIGN_UP_SLAYER, FeatureStatus.Enabled);
  const [hasAcceptedTerms, setAcceptedTerms] = useState(false);
  // The suggestion stays here even when the address is edited afterwards. `uneditedPlace` compares
  // the two at submission, so nothing has to clear it.
  const [place, setPlace] = useState<ChosenPlace>();
  const kept = useKeptInput<SignUpValues>(STEP);

  const rules = signUpRules(t, tAddress);
  // `values` resets the form when the kept input changes, and `keepDirtyValues` spares the fields
  // already edited. With `onTouched`, a field is first validated when it loses focus, then at each
  // change.
  const form = useForm({
    values: kept ?? EMPTY_SIGN_UP,
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
    resolver: zodResolver(rules),
  });
  const isComplete = canContinue(rules, useWatch({ control: form.control }));

  const signUp = (values: SignUpValues) => {
    if (!usesServiceLayer) return signUpLegacy(values);
    // The address enters the store before the request is sent, so it is there whatever the answer.
    // An edited suggestion falls back to the plain typed fields.
    dispatch(actions.setAddress(uneditedPlace(place, values) ?? addressOf(values)));
    return signUpWithServiceLayer(values);
  };

  const showProblem = (error: unknown) => {
    // A refusal can arrive as the cause of an UnclearError, so it is unwrapped and tested first;
    // otherwise its specific dialog could be lost to the unclear one. `isUnclear` still gets the
    // outer error, which holds the doubt about an earlier try.
    const refusal = error instanceof UnclearError ? error.cause : error;
    if (refusal instanceof SignUpRefusedError) {
      if (refusal.kind === 'emailInUse') dialogs.showEmailInUse(isUnclear(error));
      else dialogs.showRecordMismatch(refusal.reason);
    } else if (isUnclear(error)) dialogs.showUnclear();
    else dialogs.showGenericModal();
  };

  // `handleSubmit` calls this only with values that pass the rules, so a press that merely reveals
  // field errors isn't reported.
  const submit = form.handleSubmit(values => {
    reportPress('Continue');
    // The key contains the e-mail address, so a changed address counts as a different sign-up.
    // Both passwords are blanked in the kept input and have to be typed again after a restore.
    return write(() => sendOnce(`sign-up of ${values.email}`, { send: () => signUp(values) }), {
      input: { step: STEP, values: { ...values, password: '', confirmPassword: '' } },
      onFailure: (error, hasLeft) => {
        if (hasLeft) showToast(errorToast(t(isUnclear(error) ? 'dialog.unclear.text' : 'notCreated')));
        else showProblem(error);
      },
      goOn: () => navigation.navigate('OnboardingAccountCreated'),
    });
  });

  return (
    <FormFrame extraScrollHeight={isIos ? 120 : 240}>
      <FormHeading title={t('heading')} />
      <FormProvider {...form}>
        <SignUpFields onPlace={setPlace} />
      </FormProvider>
      <TermsCheckbox
        isAccepted={hasAcceptedTerms}
        onToggle={() => setAcceptedTerms(!hasAcceptedTerms)}
        onOpenTerms={openTerms}
      />
      <Button
        title={t('continue')}
        isDisabled={!isComplete || !hasAcceptedTerms}
        isLoading={isWriting}
        onPress={submit}
        style={{ marginBottom: bottom }}
      />
    </FormFrame>
  );
};
