export interface NotificationPreferenceOption {
  pushNotification: boolean;
  smsNotification: boolean;
  emailNotification: boolean;
  phoneCall: boolean;
}

type Channel = keyof NotificationPreferenceOption;
type Category = 'appointmentReminders' | 'patientInformation' | 'dealsAndPromotions' | 'prescriptions';
type Preferences = Partial<Record<Category, Partial<Record<Channel, boolean | null>> | null>>;

/** "ALL" means the two categories about the patient's own care. */
export type NotificationCategory = Category | 'ALL';

const categoriesOf = (category: NotificationCategory): Category[] =>
  category === 'ALL' ? ['appointmentReminders', 'patientInformation'] : [category];

/** A channel is on when any of the categories has it on. */
export const readChannels = (
  preferences: Preferences,
  category: NotificationCategory,
): NotificationPreferenceOption => {
  const isOn = (channel: Channel) => categoriesOf(category).some(name => preferences[name]?.[channel]);
  return {
    pushNotification: isOn('pushNotification'),
    smsNotification: isOn('smsNotification'),
    emailNotification: isOn('emailNotification'),
    phoneCall: isOn('phoneCall'),
  };
};

/** The input of `UpdateNotificationPreference` that changes one channel and nothing else. */
export const channelChange = (
  category: NotificationCategory,
  channel: Channel,
  value: boolean,
): Preferences => Object.fromEntries(categoriesOf(category).map(name => [name, { [channel]: value }]));
