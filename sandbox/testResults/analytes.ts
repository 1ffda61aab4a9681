/**
 * Provides the lab values that the sample test results are put together from. Most panels are
 * written as small text tables, which one helper parses into analytes. The panels are shared
 * constants, and several results can point to the same array, so they should be treated as
 * read-only.
 */
export interface Analyte {
  analyteName: string;
  value: string;
  referenceRange?: string;
  units?: string;
  abnormalFlag?: string;
  note?: string;
}

/** Name, value, normal range, units and flag, one analyte on each line. */
const analytesOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line): Analyte => {
      // Trailing columns may be left out. A row with four columns gets the flag NORMAL, and the
      // swab rows, with three, have undefined units as well. Nothing compares the value with the
      // range, so a flag has to be typed in: glucose is 104 against 70-99 and is HIGH only because
      // its row says so.
      const [analyteName, value, referenceRange, units, abnormalFlag = 'NORMAL'] = line.split('|');
      return { analyteName, value, referenceRange, units, abnormalFlag };
    });

/**
 * LDL is written out as an object because the table has no column for a note. It bypasses the
 * helper, so it has no flag at all instead of NORMAL.
 */
export const lipids: Analyte[] = [
  ...analytesOf(`
Cholesterol, total|228|100-199|mg/dL|HIGH
Triglycerides|121|0-149|mg/dL
HDL cholesterol|58|>39|mg/dL`),
  {
    analyteName: 'LDL cholesterol',
    value: '96',
    referenceRange: '0-99',
    units: 'mg/dL',
    note: 'A level below 100 mg/dL is desirable for primary prevention, and below 70 mg/dL for patients with coronary heart disease or with diabetes and two or more risk factors. LDL cholesterol is calculated, not measured. The calculation is less exact when triglycerides are above 400 mg/dL or when the sample was not taken after fasting. Ask your provider which target applies to you.',
  },
];

export const metabolic = analytesOf(`
Glucose|104|70-99|mg/dL|HIGH
Urea nitrogen (BUN)|17|8-27|mg/dL
Creatinine|0.84|0.57-1.00|mg/dL
eGFR|76|>59|mL/min/1.73
Sodium|140|134-144|mmol/L
Potassium|3.4|3.5-5.2|mmol/L|LOW
Chloride|102|96-106|mmol/L
Carbon dioxide, total|24|20-29|mmol/L
Calcium|9.5|8.7-10.3|mg/dL
Protein, total|6.9|6.0-8.5|g/dL
Albumin|4.4|3.9-4.9|g/dL
Bilirubin, total|0.5|0.0-1.2|mg/dL
Alkaline phosphatase|81|44-121|IU/L
AST (SGOT)|22|0-40|IU/L
ALT (SGPT)|19|0-32|IU/L`);

export const bloodCount = analytesOf(`
White blood cells|6.2|3.4-10.8|x10E3/uL
Red blood cells|4.31|3.77-5.28|x10E6/uL
Hemoglobin|10.9|11.1-15.9|g/dL|LOW
Hematocrit|36.8|34.0-46.6|%
MCV|85|79-97|fL
MCH|27.1|26.6-33.0|pg
MCHC|32.4|31.5-35.7|g/dL
RDW|13.6|11.7-15.4|%
Platelets|264|150-450|x10E3/uL
Neutrophils (absolute)|3.7|1.4-7.0|x10E3/uL
Lymphocytes (absolute)|1.8|0.7-3.1|x10E3/uL
Monocytes (absolute)|0.5|0.1-0.9|x10E3/uL
Eosinophils (absolute)|0.2|0.0-0.4|x10E3/uL`);

export const thyroid = analytesOf(`
TSH|2.14|0.45-4.50|uIU/mL
T4, free|1.22|0.82-1.77|ng/dL`);

export const a1c = analytesOf('Hemoglobin A1c|5.9|4.8-5.6|%|HIGH');

export const vitaminD = analytesOf('Vitamin D, 25-hydroxy|34.7|30.0-100.0|ng/mL');

/**
 * Here the value and the normal range are words, so code that shows analytes can't assume that
 * either is a number.
 */
export const respiratorySwab = analytesOf(`
Influenza A|Negative|Negative
Influenza B|Negative|Negative
SARS-CoV-2 (COVID-19) RNA by nucleic acid amplification|Negative|Negative`);
