import { NetworkStatus } from '@apollo/client';
import { WuiButtonCard, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { withScrollAnimation } from '../../../../chrome';
import { formatDateAtVisitTimezone, formatWallTime } from '../../../../formats';
import { RowsLoading } from '../../../../panels/RecordPage';
import type { GetBillingAppointmentsQuery } from '../../../../queries/serviceLayer.generated';
import { Brand, MessageType } from '../../../../schema/enumerations';
import { getCurrentTimeWindowAfterStartDate } from '../../../visits/rules/visitTimes';
import { MessageCategory } from '../../MessageCategory';
import { useBillingAppointments } from '../../records/lookUps';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { useViewEvent } from '../../useViewEvent';
import { ButtonCardList } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { OrioleQuestionCTA } from '../page/infoCards';
import { NoBillingVisits } from './NoBillingVisits';

type Visit = NonNullable<NonNullable<GetBillingAppointmentsQuery['patient']>['appointments']>[number];

const isOver = ({ startDateTime }: Visit) =>
  getCurrentTimeWindowAfterStartDate(new Date(startDateTime ?? '')) < new Date();

const dayOf = ({ startDateTime, timezoneIana }: Visit) =>
  formatWallTime(startDateTime, timezoneIana, 'MM/dd/yyyy') ?? '';

export const SelectBillingVisitScreen = withScrollAnimation(
  ({ navigation }: MessagingScreenProps<'SelectBillingVisitScreen'>) => {
    const { t } = useTranslation('messaging');
    const recordEvent = useMessagingEvent();
    const { data, loading, error, networkStatus } = useBillingAppointments();
    const appointments = data?.patient?.appointments;
    const visits = (appointments ?? []).filter(({ department }) => department?.brand !== Brand.ORIOLE);
    const type = MessageCategory.Billing;

    useViewEvent(networkStatus === NetworkStatus.ready, () =>
      recordEvent('viewSelectEncounter', { type, noData: String(!appointments?.length) }),
    );

    const choose = (visit: Visit) => {
      recordEvent('clickSelectEncounter', { type });
      navigation.navigate(MessagingStackRoutes.NewMessageScreen, {
        to: { departmentId: visit.departmentId ?? undefined },
        subject: `${t('billingQuestionSubject')} - ${dayOf(visit)} ${t('visit')}`,
        messageCategory: type,
        messageType: MessageType.PATIENTCASE_BILLING,
      });
    };

    const section = (heading: string, members: Visit[]) =>
      members.length > 0 && (
        <>
          <WuiText role="heading" text={heading} textVariant="font-subheading-1" />
          {members.map(visit => (
            <WuiButtonCard
              key={visit.appointmentId}
              title={
                formatDateAtVisitTimezone(visit.startDateTime, visit.timezoneIana, 'eeee, MMM d, h:mm aaa') ??
                ''
              }
              subtitle={visit.provider?.displayName ?? ''}
              subtitleProps={{ numberOfLines: undefined }}
              avatarIconProps={{ source: visit.provider?.imageUrl ?? '', size: 'm' }}
              onPress={() => choose(visit)}
            />
          ))}
        </>
      );

    return (
      <ChoicePage
        loadingView={
          loading &&
          !appointments && <RowsLoading testID="messaging-select-billing-visit-loading" variant="avatar" />
        }
        error={visits.length === 0 && error}
      >
        <ButtonCardList
          problem={error && t('visitsNotLoaded')}
          bottomInfoBox={<OrioleQuestionCTA question="questionsAboutBilling" initiatedSource={type} />}
        >
          {visits.length === 0 && <NoBillingVisits />}
          {section(
            t('upcomingAppointments'),
            visits.filter(visit => !isOver(visit)),
          )}
          {section(t('pastAppointments'), visits.filter(isOver))}
        </ButtonCardList>
      </ChoicePage>
    );
  },
);
