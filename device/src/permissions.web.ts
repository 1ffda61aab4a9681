/*
 * Answers permission questions from the browser's Notification API and gives fixed answers for the
 * rest, where a call never lacks a permission.
 */
import type { PermissionStatus, Permissions } from './permissions.types';

/**
 * "default" means that the user hasn't decided, so the browser can still prompt; after "denied" it
 * can't.
 */
const STATUS_BY_PERMISSION = { granted: 'granted', default: 'denied', denied: 'blocked' } as const;

const notifications = async (): Promise<PermissionStatus> =>
  'Notification' in window ? STATUS_BY_PERMISSION[Notification.permission] : 'unavailable';

export const permissions: Permissions = {
  notifications,
  async requestNotifications() {
    if ('Notification' in window) await Notification.requestPermission();
    return notifications();
  },
  tracking: async () => 'unavailable',
  requestCamera: async () => 'unavailable',
  requestCallPermissions: async () => [],
  missingCallPermissions: async () => [],
};
