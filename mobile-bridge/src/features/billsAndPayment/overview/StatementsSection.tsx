import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { HeaderControl } from '../../../chrome/HeaderControl';
import { Modal } from '../../../panels/Modal';
import { SvgAssets } from '../../../pictures';
import type { PatientStatement } from '../records/types';
import { Section } from '../Section';
import { StatementListItem } from '../statements/StatementListItem';

const SHOWN_STATEMENTS = 3;

interface StatementsSectionProps {
  /** Newest first. */
  statements: PatientStatement[];
  hasFailed: boolean;
  onViewAll: () => void;
}

/** The latest statements, and on request what a statement is. */
export const StatementsSection = ({ statements, hasFailed, onViewAll }: StatementsSectionProps) => {
  const { t } = useTranslation('billsAndPayment');
  const { t: tError } = useTranslation('errorScreen');
  const [isExplaining, setIsExplaining] = useState(false);
  const noteIfEmpty = hasFailed ? tError('somethingWentWrong') : t('billsAndPayment.noStatements');

  return (
    <>
      <Section
        isLarge
        heading={t('header.statements')}
        besideHeading={
          <HeaderControl
            name={t('statementInfoModal.open')}
            icon={SvgAssets.Info}
            size={20}
            onPress={() => setIsExplaining(true)}
          />
        }
        note={!statements.length && noteIfEmpty}
        button={
          statements.length > 0 && {
            text: t('billsAndPayment.button.viewAllStatements'),
            onPress: onViewAll,
          }
        }
      >
        {statements.slice(0, SHOWN_STATEMENTS).map(statement => (
          <StatementListItem key={statement.statementId} {...statement} />
        ))}
      </Section>
      <Modal
        visible={isExplaining}
        title={t('statementInfoModal.header')}
        description={t('statementInfoModal.description')}
        onClose={() => setIsExplaining(false)}
      />
    </>
  );
};
