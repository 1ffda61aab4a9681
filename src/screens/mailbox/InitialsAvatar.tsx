import { Avatar, type AvatarProps } from '#/components/base/Avatar';
import { initialsOf } from '#/components/partial/initialsOf';

/** The vendor provides no sender photos, and its names have no titles. */
export const InitialsAvatar = ({ name, size }: { name: string; size?: AvatarProps['size'] }) => (
  <Avatar size={size} fallback={initialsOf(name, Number.POSITIVE_INFINITY)} />
);
