import { Text } from '#/components/base';
import { formStyles } from './formStyles';

interface FormHeadingProps {
  title: string;
  description?: string;
}

export const FormHeading = ({ title, description }: FormHeadingProps) => (
  <>
    <Text variant="title1" role="heading" style={formStyles.heading}>
      {title}
    </Text>
    {Boolean(description) && (
      <Text color="textSecondary" style={formStyles.description}>
        {description}
      </Text>
    )}
  </>
);
