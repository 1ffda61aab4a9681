import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiListItem, WuiText } from '@wren/mobile-ui';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../../chrome';
import { toSentenceCase } from '../../../formats';
import type { Encounter } from './encounter.serviceLayer';
import { Section } from './Section';
import { SvgAssets } from './SvgAssets';

const GROUPS = [
  { types: ['Prescription'], icon: SvgAssets.PillIcon, heading: 'pickUpMedication' },
  { types: ['Consult'], icon: SvgAssets.UserIcon, heading: 'seeReferredProvider' },
  { types: ['Lab'], icon: SvgAssets.LabIcon, heading: 'labsOrdered' },
  { types: ['Imaging'], icon: SvgAssets.SquareXrayIcon, heading: 'imaging' },
  {
    types: ['Surgery', 'Procedure'],
    icon: SvgAssets.ScalpelIcon,
    heading: 'proceduresAndSurgeries',
  },
] as const;

type Order = NonNullable<NonNullable<Encounter['orders']>[number]['orders']>[number];

const textsOf = ({ orderType, description, quantityValue, performingFacilityName }: Order) => {
  if (orderType === 'Consult') return { title: toSentenceCase(description ?? '') };
  const subtitle = orderType === 'Prescription' ? quantityValue : performingFacilityName;
  return { title: description ?? '', subtitle: subtitle ?? '' };
};

export const Orders = ({ encounter }: { encounter: Encounter }) => {
  const { t } = useTranslation('careSummaries');
  const styles = getStylesWithTheme(useTheme().theme);
  const all = encounter.orders?.flatMap(group => group.orders ?? []) ?? [];
  const groups = GROUPS.map(group => ({
    ...group,
    orders: all.filter(({ orderType }) => group.types.some(type => type === orderType)),
  })).filter(({ orders }) => orders.length > 0);

  if (groups.length === 0) return null;
  return (
    <Section heading="Your plan">
      {groups.map(({ heading, icon, orders }) => (
        <View key={heading} style={[styles.group, heading !== 'pickUpMedication' && styles.apart]}>
          <WuiIcon.Simple src={icon} size={24} />
          <View style={styles.orders}>
            <WuiText text={t(heading)} textVariant="font-subheading-1" />
            {orders.map(order => (
              <Fragment key={order.orderId}>
                <WuiListItem {...textsOf(order)} containerStyle={styles.order} />
                <Divider style={styles.divider} />
              </Fragment>
            ))}
          </View>
        </View>
      ))}
    </Section>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    group: { flexDirection: 'row', alignItems: 'flex-start', gap: getSpaceFromToken(spacing['space-80']) },
    apart: { marginTop: getSpaceFromToken(spacing['space-160']) },
    orders: { flex: 1 },
    order: { paddingLeft: 0, paddingVertical: getSpaceFromToken(spacing['space-80']) },
    divider: { marginRight: -getSpaceFromToken(spacing['space-80']) },
  }),
);
