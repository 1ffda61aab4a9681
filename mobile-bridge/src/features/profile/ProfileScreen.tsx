/*
 * Loads the patient's demographics and shows them as a page of labelled rows. The screen records
 * the visit, runs the query and leaves the choice between spinner, error and page to RecordPage.
 * The page itself only formats what it is given, so it has to cope with missing fields. Its one
 * action is a link in the description that calls the call centre.
 */
import { loadState, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { callNumber } from '../../callNumber';
import { Title, TitleContainer, useScrollAnimationHandler, withScrollAnimation } from '../../chrome';
import { useApp } from '../../contract';
import { formatDate } from '../../formats';
import { RecordPage, useHeaderTitle } from '../../panels';
import { useDemographics } from '../../queries';
import type { GetDemographicsQuery } from '../../queries/serviceLayer.generated';
import { settings } from '../../settings';
import { ProfileLoading } from './ProfileLoading';

/**
 * Both the patient and the demographics can be null in the query's type, so each is unwrapped in
 * turn.
 */
type Demographics = NonNullable<NonNullable<GetDemographicsQuery['patient']>['demographics']>;

/**
 * Gives two lines: "1 Main St" and "Apt 2" make "1 Main St Apt 2", and below it come ten spaces
 * and "Austin, TX, 78701". Missing parts become empty text.
 */
const addressText = ({ address1, address2, city, state, zipCode }: Partial<Demographics>) =>
  `${address1 ?? ''}${address2 ? ` ${address2}` : ''}\n${' '.repeat(10)}${city ?? ''}, ${state ?? ''}, ${zipCode ?? ''}`;

/**
 * A missing value keeps its row and label, with empty text on the right.
 */
const ProfileItem = ({ title, content }: { title: string; content?: string | null }) => (
  <View style={[styles.row, styles.itemRow]}>
    <WuiText text={title} style={styles.label} />
    <WuiText text={content ?? ''} style={styles.content} />
  </View>
);

const ProfileAddress = ({ addressName, address }: { addressName: string; address: string }) => (
  <View style={[styles.row, styles.addressRow]}>
    <WuiText text={addressName} style={styles.label} />
    <WuiText text={address} style={styles.content} />
  </View>
);

const ProfilePage = ({ profileData }: { profileData: Partial<Demographics> }) => {
  const { t } = useTranslation('profile');
  const { appContext } = useApp();
  const onScroll = useScrollAnimationHandler();
  const title = useHeaderTitle();
  // The number is looked up by app context, so each context needs its own entry in the settings.
  const call = () => callNumber(settings.callCenter[appContext]);

  // The link is a text nested in the description, so it runs on in the same paragraph and still
  // has its own press handler.
  return (
    <ScrollView onScroll={onScroll} scrollEventThrottle={5} contentContainerStyle={styles.page}>
      <TitleContainer horizontalSpacing={false}>
        <Title text={title} />
      </TitleContainer>
      <WuiText testID="desc_text" style={styles.description}>
        {t('description')}
        <WuiText text={t('callCenter')} onPress={call} style={styles.link} />
      </WuiText>
      <ProfileItem title={t('firstName')} content={profileData.firstName} />
      <ProfileItem title={t('lastName')} content={profileData.lastName} />
      <ProfileItem
        title={t('dateOfBirth')}
        content={formatDate(profileData.dateOfBirth ?? '', 'MMMM dd, yyyy')}
      />
      <WuiText role="heading" text={t('address')} style={styles.heading} />
      <ProfileAddress addressName={t('home')} address={addressText(profileData)} />
    </ScrollView>
  );
};

/** The patient's name, birth date and address. Only the call centre can change them. */
export const ProfileScreen = withScrollAnimation(() => {
  const recordEvent = useAnalytics();
  const result = useDemographics();
  const demographics = result.data?.patient?.demographics;

  // Records the view once after mounting, as long as recordEvent keeps its identity. A new
  // function would record it again.
  useEffect(() => {
    recordEvent(AnalyticEventName.viewProfile, { source: AnalyticSegmentSource.N_A });
  }, [recordEvent]);

  // The page element is created in each state, loading and failure included, so it gets an empty
  // object in place of missing demographics.
  return (
    <RecordPage
      state={loadState(result, demographics)}
      error={result.error}
      source={AnalyticSegmentSource.viewProfile}
      loadingView={<ProfileLoading />}
    >
      <ProfilePage profileData={demographics ?? {}} />
    </RecordPage>
  );
});

/**
 * The address has two lines, so its row gets padding, while an item's row gets a minimum height
 * and centres its text.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16 },
  description: { marginBottom: 24 },
  link: { fontWeight: 'bold', textDecorationLine: 'underline' },
  heading: { marginTop: 32, fontWeight: '800' },
  row: { flexDirection: 'row', gap: 16, borderBottomWidth: 1, borderColor: '#EAEBEC' },
  itemRow: { minHeight: 80, alignItems: 'center' },
  addressRow: { paddingTop: 20, paddingBottom: 16 },
  label: { fontWeight: '600' },
  content: { flex: 1, textAlign: 'right' },
});
