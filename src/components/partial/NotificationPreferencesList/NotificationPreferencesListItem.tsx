import { SwitchRow, type SwitchRowProps } from '#/components/partial/SwitchRow';

interface NotificationPreferencesListItemProps extends Omit<SwitchRowProps, 'label'> {
  preferenceName: string;
}

export const NotificationPreferencesListItem = ({
  preferenceName,
  ...rest
}: NotificationPreferencesListItemProps) => <SwitchRow label={preferenceName} {...rest} />;
