/*
 * Offers two ways to deal with an appointment: scheduling it directly or writing to the staff.
 * Scheduling splits by app context, with Kestrel going to a choice of schedulers inside messaging
 * and other contexts to a scheduler web view that belongs to another feature. Writing goes through
 * the provider selection, which gets its title, source and message type from here.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { withScrollAnimation } from '../../../../chrome';
import { AppContextType, Features, useApp } from '../../../../contract';
import { SvgAssets } from '../../../../pictures';
import { MessageType } from '../../../../schema/enumerations';
import { MessageCategory } from '../../MessageCategory';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { ButtonCardList } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { useBrandIcon } from '../page/useBrandIcon';

export const SchedulingAndAppointmentsScreen = withScrollAnimation(
  ({ navigation }: MessagingScreenProps<'SchedulingAndAppointmentsScreen'>) => {
    const { t } = useTranslation('messaging');
    const recordEvent = useMessagingEvent();
    const isKestrel = useApp().appContext === AppContextType.kestrel;
    // ParamListBase accepts any route name, which the web view needs because it is addressed
    // through Features and not through the messaging routes. The screen's own navigation prop
    // stays in use for steps within messaging.
    const features = useNavigation<NavigationProp<ParamListBase>>();
    const icon = useBrandIcon();

    // The event is recorded before the branch, so it counts presses in both app contexts. The
    // return keeps Kestrel from opening the web view as well.
    const schedule = () => {
      recordEvent('clickScheduleAppointment');
      if (isKestrel) return navigation.navigate(MessagingStackRoutes.SelectSchedulerScreen);
      features.navigate(Features.WrnAuthSchedulerWebview, {
        screen: 'AuthSchedulerWebview',
        params: { hasDefaultHeader: true, showBackButton: false },
      });
    };

    // The message type is fixed here and passed along, so the message that follows is filed as an
    // appointment case whichever provider is picked.
    const write = () =>
      navigation.navigate(MessagingStackRoutes.SelectProviderScreen, {
        headerTitle: t('selectProviderYourMessageIsAbout'),
        source: MessageCategory.Scheduling,
        messageType: MessageType.PATIENTCASE_APPOINTMENT,
      });

    return (
      <ChoicePage>
        <ButtonCardList
          items={[
            {
              id: MessageCategory.Scheduling,
              title: t('scheduleAnAppointment'),
              subtitle: t('selectAndScheduleYourVisit'),
              avatarIconProps: icon(
                SvgAssets.CalendarSchedulingOutlined,
                SvgAssets.CalendarSchedulingOutlinedWren,
              ),
              onPress: schedule,
            },
            {
              id: MessageCategory.MessageProvider,
              title: t('sendAMessageToAdminStaff'),
              subtitle: t('responseTime2BusinessDays'),
              avatarIconProps: icon(SvgAssets.ProfileIcon, SvgAssets.InfoCloudWren),
              onPress: write,
            },
          ]}
        />
      </ChoicePage>
    );
  },
);
