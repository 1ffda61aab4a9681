/*
 * Keeps device registrations, notification preferences and a queue of push notifications for each
 * device. The control action finds a patient's devices, puts the notification in each queue and
 * wakes the stream that may be waiting there. The stream empties the queue, sends what it held and
 * sleeps again. Queues belong to the device token and not to the connection, so a device can
 * collect what was pushed while it was offline.
 */
import { streamSSE } from 'hono/streaming';
import type { Control, Resolvers, Routes } from '../capability';
import { type Patient, patientWithEmail } from '../patients/data';
import { signedIn } from '../refusals';
import { perWorld } from '../world';

interface Notification {
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
}

interface Registration {
  platform: 'ANDROID' | 'IOS';
  deviceToken: string;
  patientId: string;
}

const registrations = perWorld((): Registration[] => []);

/** Per device: its queued notifications, and its listener while connected. */
const devices = perWorld(() => new Map<string, { waiting: Notification[]; tell?: () => void }>());

/**
 * Creates the queue on first use, from either side: a push may come before the device has ever
 * connected, and the reverse.
 */
const deviceOf = (world: Parameters<typeof devices>[0], token: string) => {
  const device = devices(world).get(token) ?? { waiting: [] };
  devices(world).set(token, device);
  return device;
};

type Channels = Partial<
  Record<'pushNotification' | 'smsNotification' | 'emailNotification' | 'phoneCall', boolean>
>;
type Preferences = Record<string, Channels>;

/**
 * Each category gets its own copy of the channels. With one shared object, switching off e-mail
 * for prescriptions would switch it off for every category.
 */
const preferences = perWorld<Preferences, Patient>(() => {
  const channels = {
    pushNotification: false,
    smsNotification: true,
    emailNotification: true,
    phoneCall: false,
  };
  const categories = ['appointmentReminders', 'patientInformation', 'dealsAndPromotions', 'prescriptions'];
  return Object.fromEntries(categories.map(category => [category, { ...channels }]));
});

/**
 * Empties and refills the same array, because that array is the stored one; a new array would not
 * reach the store. The filter runs before the splice, so it still sees the full list.
 */
const remove = (list: Registration[], deviceToken: string) =>
  list.splice(0, list.length, ...list.filter(registration => registration.deviceToken !== deviceToken));

export const host = {
  User: {
    notificationPreference: (_, __, asked) => preferences(signedIn(asked)),
    billingAccounts: () => [],
  },
  Mutation: {
    registerDevice: (_, { platform, deviceToken }: Registration, asked) => {
      const { id: patientId } = signedIn(asked);
      // Drops any earlier registration of this token first, so a device belongs to the patient who
      // registered it last and gets each notification once.
      remove(registrations(asked.world), deviceToken);
      registrations(asked.world).push({ platform, deviceToken, patientId });
      return { errors: [] };
    },
    deleteRegistrations: (_, { deviceToken }: Registration, asked) => {
      signedIn(asked);
      remove(registrations(asked.world), deviceToken);
      return { errors: [] };
    },
    updateNotificationPreference: (_, { notificationData }: { notificationData: Preferences }, asked) => {
      const notificationPreference = preferences(signedIn(asked));
      // Merges channel by channel, so channels that are not sent keep their value. The category
      // must already exist, since Object.assign throws without a target.
      for (const [category, channels] of Object.entries(notificationData))
        Object.assign(notificationPreference[category], channels);
      return { notificationPreference, errors: [] };
    },
  },
} satisfies Resolvers;

export const routes = {
  /** The push service: streams the notifications for this device token, including missed ones. */
  'GET /push/stream': (world, c) =>
    streamSSE(c, async stream => {
      const device = deviceOf(world, c.req.query('token') ?? '');
      while (!stream.aborted) {
        // Taking the entries out of the queue as they are read keeps the next round from sending
        // them again.
        for (const notification of device.waiting.splice(0))
          await stream.writeSSE({ data: JSON.stringify(notification) });
        // Sleeps until a push calls tell or the client disconnects. Without the second case, the
        // loop would go on waiting for a device that has left.
        await new Promise<void>(resolve => {
          device.tell = resolve;
          stream.onAbort(resolve);
        });
      }
    }),
} satisfies Routes;

export const control = {
  registrations,
  /** Sends a notification to all of a patient's registered devices, and returns how many. */
  push: (world, email: string, notification: Notification) => {
    const patient = patientWithEmail(world, email);
    // An unknown address gives an undefined id, which matches no registration, so the result is 0
    // and nothing is thrown.
    const own = registrations(world).filter(({ patientId }) => patientId === patient?.id);
    for (const { deviceToken } of own) {
      const device = deviceOf(world, deviceToken);
      device.waiting.push(notification);
      device.tell?.();
    }
    // Counts registered devices, whether they are connected or not.
    return own.length;
  },
} satisfies Control;
