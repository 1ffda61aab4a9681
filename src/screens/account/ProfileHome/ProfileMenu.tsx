/*
 * Lays out the patient's header and the account menu, whose entries come from one array filtered
 * by the remote flags. Each press is reported to analytics and then opens its target, either a
 * feature behind the bridge or a route of the app. On mount it also preloads the bridge's
 * navigation and, if the screen is in front, moves the accessibility focus to the name.
 */
import { useNavigation } from '@react-navigation/native';
import { Features, preloadNavigation } from '@wren/mobile-bridge';
import { Fragment, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Divider } from '#/components/base';
import { ProfileCard } from '#/components/partial/ProfileCard';
import { ProfileHeader } from '#/components/partial/ProfileHeader';
import { useSetAccessibilityFocus } from '#/core/accessibility';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { FeatureStatus } from '#/core/flags/remoteSwitches';
import { GetFeatureAthenaBillingEnabled } from '#/core/flags/serverFlags';
import { jump } from '#/core/routing';
import { openFeature } from '#/hooks/bridge';
import { LogOutCard } from './LogOutCard';

const reportPress = pressReporter(AnalyticsUserFlow.MY_ACCOUNT, AnalyticsSource.MY_ACCOUNT);

/**
 * Returns the press handler rather than running anything, so it can be called while rendering. The
 * report goes first, and so is made even when `open` throws or opens nothing.
 */
const reported = (buttonName: string, open: () => unknown) => () => {
  reportPress(buttonName);
  open();
};

interface ProfileMenuProps {
  name: string;
  /** The remote flags; undefined while loading. */
  billing?: FeatureStatus;
  insurance?: FeatureStatus;
}

/** The patient's name and the account menu. */
export const ProfileMenu = ({ name, billing, insurance }: ProfileMenuProps) => {
  const { t } = useTranslation('screen-Profile-ProfileHome');
  const navigation = useNavigation();
  // The portal needs both flags to agree: with billing at Legacy but the server flag off, this is
  // false and the card is hidden.
  const hasPortalBilling = GetFeatureAthenaBillingEnabled() && billing === FeatureStatus.Legacy;
  const { focusRef, setFocus } = useSetAccessibilityFocus();

  // The name is a button, not a heading, so it doesn't take the focus by itself.
  useEffect(() => {
    // Checked when the effect runs, not on later focus changes, so a menu that finishes loading in
    // the background doesn't pull the focus from the screen in front.
    if (navigation.isFocused()) setFocus();
  }, [navigation, setFocus]);

  // Passed uncalled: React takes whatever it returns as the cleanup, so it must return a function
  // or nothing.
  useEffect(preloadNavigation, []);

  // Array order is display order. Billing is undefined while its flag loads: the card is shown but
  // held, then stays for Enabled or the portal and disappears for Disabled. `as const` keeps each
  // `option` a literal, from which the title's translation key is built.
  const cards = [
    {
      option: 'billsAndPayment',
      icon: 'bills-payment',
      isShown: billing === undefined || billing === FeatureStatus.Enabled || hasPortalBilling,
      onPress: reported('Bills and payment', () =>
        hasPortalBilling ? jump('AthenaBilling') : openFeature(Features.BillsAndPayment),
      ),
    },
    {
      option: 'insurance',
      icon: 'insurance',
      isShown: insurance !== FeatureStatus.Disabled,
      onPress: reported(
        'Insurance',
        () => insurance === FeatureStatus.Enabled && openFeature(Features.Insurance),
      ),
    },
    {
      option: 'accountSettings',
      icon: 'account-setting',
      isShown: true,
      onPress: reported('Account settings', () => navigation.navigate('AccountSettings')),
    },
    {
      option: 'caregiverAccess',
      icon: 'sheild-plus',
      isShown: true,
      onPress: reported('Caregiver access', () => jump('CaregiverAccessDeprecated')),
    },
    {
      option: 'notifications',
      icon: 'notifications',
      isShown: true,
      onPress: reported('Notifications', () => jump('NotificationSettingsStack')),
    },
    {
      option: 'faq',
      icon: 'help-faq',
      isShown: true,
      onPress: reported('Help & FAQ', () => jump('FaqStack')),
    },
    {
      option: 'feedback',
      icon: 'smile',
      isShown: true,
      onPress: reported('Give us feedback', () => jump('FeedbackStack')),
    },
  ] as const;

  return (
    <>
      <ProfileHeader
        ref={focusRef}
        name={name}
        onPress={reported('Personal info', () => openFeature(Features.Profile))}
      />
      {cards
        .filter(card => card.isShown)
        .map(({ option, icon, onPress }) => (
          <Fragment key={option}>
            <ProfileCard
              icon={icon}
              title={t(`option.${option}.title`)}
              isHeld={option === 'billsAndPayment' && billing === undefined}
              onPress={onPress}
            />
            <Divider />
          </Fragment>
        ))}
      <LogOutCard />
      <Divider />
    </>
  );
};
