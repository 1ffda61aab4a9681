import { SwitchRow, type SwitchRowProps } from '../SwitchRow';

interface NotificationPreferencesListItemProps extends Omit<SwitchRowProps, 'label'> {
  preferenceName: string;
}

export const NotificationPreferencesListItem = ({
  preferenceName,
  ...rest
}: NotificationPreferencesListItemProps) => <SwitchRow label={preferenceName} {...rest} />;
