import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Card, Flex, ListItem, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import type { ListedFacility } from '#/core/facilities/facilities.host';
import { useMilesAway } from '#/core/places/useMilesAway';
import { EstimatedWait } from './EstimatedWait';
import { HoursOfOperation } from './HoursOfOperation';

export const UrgentCareLocationCard = ({
  address,
  coordinates,
  facilityNameLong,
  hoursOfOperation,
  waitTimeSeconds,
  onPress,
}: ListedFacility & { onPress: () => void }) => {
  const { t } = useTranslation('partial-UrgentCareLocationCard');
  const miles = useMilesAway(coordinates);

  return (
    <ListItem showBorder={false} showChevron={false} onPress={onPress} style={styles.row}>
      <Card flex={1} gap={1}>
        <Flex flexDirection="row" gap={3}>
          <Text variant="body1Bold" style={styles.name}>
            {facilityNameLong}
          </Text>
          {miles !== undefined && <Text color="textSecondary">{t('milesAway', { miles })}</Text>}
        </Flex>
        <Text color="textSecondary">{[address?.line1, address?.city].filter(Boolean).join(', ')}</Text>
        <EstimatedWait
          label={t('estimatedWait')}
          hoursOfOperation={hoursOfOperation}
          waitTimeSeconds={waitTimeSeconds}
        />
        <HoursOfOperation hoursOfOperation={hoursOfOperation} canShowAllHours={false} />
      </Card>
    </ListItem>
  );
};

const styles = StyleSheet.create({ row: { paddingVertical: spacing.condensed }, name: { flex: 1 } });
