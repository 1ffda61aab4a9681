/*
 * Renders one insurance policy: an optional heading for its rank, an icon, the plan name, the
 * known details and an inactive label. The rank comes from the policy's `sequenceNumber`, and
 * `isInsuranceExpired` decides whether it looks inactive. Details without a value are left out, so
 * the height of an item varies.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiLozenge, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../chrome';
import { useApp } from '../../contract';
import { formatDate } from '../../formats';
import { byBrand, SvgAssets } from '../../pictures';
import type { Insurance } from './insurance.serviceLayer';
import { InsuranceType, isInsuranceExpired } from './insuranceRules';

/**
 * The values double as translation keys in the `insurance` namespace.
 */
const HEADINGS: Record<number, 'primary' | 'secondary' | 'tertiary' | undefined> = {
  [InsuranceType.PRIMARY]: 'primary',
  [InsuranceType.SECONDARY]: 'secondary',
  [InsuranceType.TERTIARY]: 'tertiary',
};

const getInsuranceIcon = byBrand(SvgAssets.InsuranceItemKestrel, SvgAssets.InsuranceItem);

export const InsuranceItem = ({ insurance }: { insurance: Insurance }) => {
  const { t } = useTranslation('insurance');
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  const { insurancePlanName: title, eligibilityStatus, eligibilityLastChecked } = insurance;
  // A `sequenceNumber` of 2 gives "secondary". A missing one is looked up as 0, which has no
  // entry, so the item renders without a heading, as it does for 4.
  const heading = HEADINGS[insurance.sequenceNumber ?? 0];
  // True for an ineligible or cancelled policy as well as for one past its expiration date. It
  // switches the icon, the icon's background and the label together.
  const inactive = isInsuranceExpired(insurance);
  // Pairs of label and value; the filter removes those whose value is null, empty or false. The
  // last value is false unless the status is exactly "Eligible", so a policy found ineligible
  // shows no verification date.
  const details = [
    [t('memberId'), insurance.insuranceIdNumber],
    [t('groupNumber'), insurance.policyNumber],
    [
      t('dateLastVerified'),
      eligibilityStatus === 'Eligible' && formatDate(eligibilityLastChecked ?? '', 'MMM dd, yyyy'),
    ],
  ].filter(([, value]) => value);

  // The plan name "*SELF PAY*" is matched exactly and reworded, while other names show as stored.
  // Labels serve as React keys, so the translated labels have to differ from one another.
  return (
    <>
      {heading && (
        <WuiText role="heading" text={t(heading)} textVariant="font-subheading-1" style={styles.heading} />
      )}
      <View style={styles.row}>
        <WuiIcon.Boxed
          src={inactive ? SvgAssets.InsuranceItemInactive : getInsuranceIcon(appContext)}
          iconSize="size-24"
          containerStyle={inactive && styles.inactiveIcon}
        />
        <View style={styles.texts}>
          {Boolean(title) && (
            <WuiText
              text={title === '*SELF PAY*' ? 'Self Pay' : (title ?? '')}
              textVariant="font-subheading-1"
            />
          )}
          {details.map(([label, value]) => (
            <WuiText key={`${label}`} text={`${label}: ${value}`} textVariant="font-body-2" />
          ))}
          {inactive && <WuiLozenge label={t('inactive')} variant="neutral" />}
        </View>
      </View>
      <Divider style={styles.divider} />
    </>
  );
};

const getStylesWithTheme = themedStyles(({ primitives, spacing }) =>
  StyleSheet.create({
    heading: {
      marginTop: getSpaceFromToken(spacing['space-160']),
      marginLeft: getSpaceFromToken(spacing['space-100']),
      marginBottom: getSpaceFromToken(spacing['space-40']),
    },
    row: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: getSpaceFromToken(spacing['space-80']),
      padding: getSpaceFromToken(spacing['space-100']),
    },
    inactiveIcon: { backgroundColor: primitives['--color-wr-onyx-2,5'] },
    texts: { flex: 1, alignItems: 'flex-start', gap: getSpaceFromToken(spacing['space-20']) },
    divider: { marginLeft: getSpaceFromToken(spacing['space-100']) },
  }),
);
