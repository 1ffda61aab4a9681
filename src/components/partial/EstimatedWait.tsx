import { Image, StyleSheet } from 'react-native';
import { liveBadge } from '#/asset/img/index.generated';
import { Flex, Text } from '#/components/base';
import type { ListedFacility } from '#/core/facilities/facilities.host';
import { getEstimatedWaitTime, isFacilityOpen } from '#/core/facilities/waitTime';

interface EstimatedWaitProps extends Pick<ListedFacility, 'hoursOfOperation' | 'waitTimeSeconds'> {
  label: string;
}

/** The current wait; nothing while the centre is closed or reports none. */
export const EstimatedWait = ({ label, hoursOfOperation, waitTimeSeconds }: EstimatedWaitProps) => {
  const wait = getEstimatedWaitTime(waitTimeSeconds);
  if (!wait || !isFacilityOpen(hoursOfOperation)) return null;

  return (
    <Flex flexDirection="row" alignItems="center" flexWrap="wrap" gap={2}>
      <Text>
        {label}
        <Text variant="body1Bold">{wait}</Text>
      </Text>
      <Image alt="" source={liveBadge} style={styles.badge} />
    </Flex>
  );
};

const styles = StyleSheet.create({ badge: { width: 46, height: 18 } });
