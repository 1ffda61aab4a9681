import { Radio, Text } from '#/components/base';
import { FilterItem } from './FilterItem';

interface LanguageRowProps {
  name: string;
  checked: boolean;
  onPress: () => void;
}

export const LanguageRow = ({ name, ...rest }: LanguageRowProps) => (
  <FilterItem {...rest} label={<Text variant="body1Bold">{name}</Text>} toggleComponent={Radio} />
);
