import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors, hexToRgba, spacing } from '#/components/theme';
import { Expanding } from './Expanding';
import { Icon } from './Icon';
import { Text } from './Text';

interface Section {
  title: string;
  content: string;
}

interface SectionProps {
  section: Section;
  isOpen: boolean;
  onPress: () => void;
}

const AccordionSection = ({ section, isOpen, onPress }: SectionProps) => (
  <View style={styles.section}>
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onPress}
      style={styles.header}
    >
      <Text variant="body2" fontSize="body1" lineHeight="body1" style={styles.title}>
        {section.title}
      </Text>
      <Icon name={isOpen ? 'x' : 'plus'} size={16} />
    </TouchableOpacity>
    <Expanding share={Number(isOpen)} duration={100}>
      <Text color="objectSecondary" style={styles.content}>
        {section.content}
      </Text>
    </Expanding>
  </View>
);

interface AccordionViewProps {
  accordionSections: Section[];
  /** Whether several sections may be open at once. */
  multipleSelect?: boolean;
}

/** Section titles that expand to show their content. */
export const AccordionView = ({ accordionSections, multipleSelect = true }: AccordionViewProps) => {
  const [open, setOpen] = useState<number[]>([]);

  const toggle = (at: number) => {
    if (open.includes(at)) setOpen(open.filter(other => other !== at));
    else setOpen(multipleSelect ? [...open, at] : [at]);
  };

  return (
    <View>
      {accordionSections.map((section, at) => (
        <AccordionSection key={at} section={section} isOpen={open.includes(at)} onPress={() => toggle(at)} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: hexToRgba(colors.objectSubtle, 0.3) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.standard,
  },
  title: { flex: 1 },
  content: { paddingBottom: spacing.standard },
});
