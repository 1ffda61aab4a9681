/*
 * Hands fixed sample data to the package's document functions, one call per button, and shows the
 * error that comes back through a shared callback. Two buttons make a PDF, from a lab panel and
 * from an imaging result, each under another brand; the other two open a data address directly.
 */
import { AppContextType } from '@wren/mobile-bridge';
import { createPDF_File, openFileViewer } from '@wren/mobile-bridge/src/documents';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button, Text } from '#/components/base';
import { spacing } from '#/components/theme';

const patient = { firstName: 'Ada', lastName: 'Marsh', dateOfBirth: '1986-04-12' };

const analyte = (analyteName: string, value: string, referenceRange: string, abnormalFlag?: string) => ({
  analyteName,
  value,
  referenceRange,
  units: 'mmol/L',
  abnormalFlag,
});

/**
 * The slash and colon in the description matter where it becomes a file name, and the tag and
 * ampersand in the provider's name where it becomes HTML. The flags are typed in, not derived:
 * sodium 151 is above 135-145 and carbon dioxide 19 is below 20-29.
 */
const panel = {
  description: 'Basic metabolic panel: 1/2',
  providerName: 'Dr. <b>Marsh</b> & Sons',
  labResultDatetime: '2026-03-05',
  analytes: [
    analyte('sodium', '151', '135-145', 'HIGH'),
    analyte('potassium, serum', '4.1', '3.5-5.1'),
    analyte('chloride', '101', '98-107'),
    analyte('carbon dioxide, total', '19', '20-29', 'LOW'),
  ],
};

/**
 * Unlike the panel, it has no analytes but free text with a line break, and its date carries a
 * time.
 */
const image = {
  description: 'Chest X-ray, two views',
  labResultDatetime: '2026-02-11T15:30:00Z',
  documentdata: 'The lungs are clear.\nThe heart is of normal size.',
  performingLab: {
    name: 'Ocotillo Imaging',
    address: '12 Ocotillo Road',
    city: 'Chandler',
    state: 'AZ',
    zip: '85248',
  },
};

/** Opens sample documents the way the package's features do. */
const DocumentsPage = () => {
  const [failure, setFailure] = useState('');
  const onError = (error: unknown) => setFailure(String(error));

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="status">{failure}</Text>
      <Button
        title="Test result"
        onPress={() => createPDF_File(AppContextType.kestrel, patient, panel, onError)}
      />
      <Button
        title="Imaging result"
        onPress={() => createPDF_File(AppContextType.wren, patient, image, onError)}
      />
      <Button
        title="Statement"
        onPress={() => openFileViewer('Statement 03/05/2026', 'data:text/plain;base64,UGFpZA==', onError)}
      />
      <Button
        title="Broken statement"
        onPress={() => openFileViewer('Statement', 'data:application/pdf;base64,!', onError)}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { padding: spacing.gutter, gap: spacing.condensed } });

export default DocumentsPage;
