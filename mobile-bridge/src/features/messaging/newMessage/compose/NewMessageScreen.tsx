import {
  getSpaceFromToken,
  KeyboardAvoider,
  themedStyles,
  useTheme,
  WuiAvatar,
  WuiButton,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { HeaderDefault, handleGoBack, RootView, withScrollAnimation } from '../../../../chrome';
import { useApp } from '../../../../contract';
import { useHeaderTitle } from '../../../../panels';
import { byBrand, SvgAssets } from '../../../../pictures';
import { MessageType } from '../../../../schema/enumerations';
import { MAX_MESSAGE_LENGTH, MAX_SUBJECT_LENGTH } from '../../constants';
import { useSendNewMessage } from '../../records/mutations';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { useDraft } from '../../sending/useDraft';
import { useGoBackConfirm } from '../../sending/useGoBackConfirm';
import { useSendOutcome } from '../../sending/useSendOutcome';
import { useMessagingEvent } from '../../useMessagingEvent';
import { useStaff } from '../../useStaff';
import { MessageBody, MessageSubject } from './fields';
import { useRecordTimespent } from './useRecordTimespent';

export const NewMessageScreen = withScrollAnimation(
  ({ navigation, route: { params } }: MessagingScreenProps<'NewMessageScreen'>) => {
    const { to, messageType, associatedDocument, placeholder, subjectEditable = true } = params;
    const messageCategory = String(params.messageCategory);
    const { t } = useTranslation('messaging');
    const styles = getStylesWithTheme(useTheme().theme);
    const recordEvent = useMessagingEvent();
    const { appContext } = useApp();
    const staff = useStaff();
    const recipient = to.displayName ?? staff.name;
    const sendNewMessage = useSendNewMessage();
    const segments = { isReply: 'false', messageCategory };
    const { send, isSending, onFooterLayout, failureSheet } = useSendOutcome(segments);
    const draft = useDraft(`new message ${JSON.stringify(params)}`, {
      subject: params.subject ?? '',
      text: params.body ?? '',
    });
    const { subject, text } = draft;

    const isSendable =
      text.trim() !== '' && text.length <= MAX_MESSAGE_LENGTH && subject.length <= MAX_SUBJECT_LENGTH;
    const canSend = isSendable && !isSending;
    const staffLogo = byBrand(SvgAssets.LogoOriole, SvgAssets.LogoLightWren)(appContext);
    const sendIcon = byBrand(SvgAssets.SendOutlinedKestrel, SvgAssets.SendOutlinedWren)(appContext);

    useGoBackConfirm(!isSending && (subject + text).trim() !== '', draft.discard);
    useRecordTimespent(messageCategory);

    useEffect(() => {
      recordEvent('viewComposeMessage', { isReply: 'false', messageCategory });
    }, [recordEvent, messageCategory]);

    const onSend = () =>
      send({
        request: () =>
          sendNewMessage({
            subject,
            text,
            messageType,
            providerId: to.providerId || undefined,
            departmentId: to.departmentId || undefined,
            associatedDocument,
          }),
        draft,
        failureText: t('messageToFailedToSend', { name: recipient }),
        goOn: () => {
          const shouldScrollToTop = messageType !== MessageType.PATIENTCASE_REFILL;
          navigation.popTo(MessagingStackRoutes.MessagesScreen, { shouldScrollToTop }, { merge: true });
        },
      });

    const cancel = () => {
      recordEvent('clickCancelMessage', { messageCategory });
      handleGoBack(appContext, navigation);
    };

    return (
      <RootView>
        <HeaderDefault
          title={useHeaderTitle()}
          isTitleFixed
          left={
            <Pressable role="button" onPress={cancel} style={[styles.control, styles.leftControl]}>
              <WuiText text={t('cancel')} textVariant="font-subheading-1" style={styles.cancel} />
            </Pressable>
          }
          right={
            <Pressable
              role="button"
              aria-label={t('send')}
              disabled={!canSend}
              onPress={onSend}
              style={styles.control}
            >
              <WuiIcon.Simple src={canSend ? sendIcon : SvgAssets.SendOutlinedDisabled} iconSize="size-24" />
            </Pressable>
          }
        />
        <KeyboardAvoider hasToolbar>
          <View style={styles.recipient}>
            <WuiText text={t('to')} />
            <WuiAvatar size="s" source={to.providerId ? to.imageUrl : staffLogo} />
            <WuiText text={recipient} style={styles.name} />
          </View>
          <MessageSubject
            value={subject}
            onChange={value => draft.edit({ subject: value })}
            editable={subjectEditable}
          />
          <MessageBody
            value={text}
            onChange={value => draft.edit({ text: value })}
            placeholder={placeholder}
          />
          <View onLayout={onFooterLayout} style={styles.sendArea}>
            {isSendable && (
              <WuiButton
                text={t('sendMessage')}
                isDisabled={isSending}
                isOnPressLoadingEnabled={isSending}
                onPress={onSend}
              />
            )}
          </View>
        </KeyboardAvoider>
        {failureSheet}
      </RootView>
    );
  },
);

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    control: { justifyContent: 'center', paddingHorizontal: getSpaceFromToken(spacing['space-100']) },
    // Leaves room for the whole title on a narrow phone.
    leftControl: { paddingRight: 0 },
    cancel: { fontWeight: '700', color: colors['color-icon-hover'] },
    recipient: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-40']),
      paddingVertical: getSpaceFromToken(spacing['space-60']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
    name: { flex: 1 },
    sendArea: {
      height: 100,
      justifyContent: 'center',
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
  }),
);
