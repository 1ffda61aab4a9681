/**
 * Supplies the fixed choices for a patient's health history: conditions and allergies as plain
 * names, and drugs as records with an id and a display name.
 */
export const conditions = [
  'Anxiety or depression',
  'Asthma',
  'Cancer',
  'Chronic obstructive pulmonary disease (COPD) or emphysema',
  'Diabetes',
  'Heart disease',
  'High blood pressure',
  'High cholesterol',
  'Kidney disease',
  'Migraine',
  'Thyroid disease',
];

export const allergies = [
  'Amoxicillin',
  'Aspirin',
  'Codeine',
  'Ibuprofen',
  'Penicillin',
  'Sulfa drugs',
  'Tetracycline',
];

/**
 * The ids come from the position, so the first drug is `drug-0` and the last of the 17 is
 * `drug-16`. Inserting or sorting entries gives existing ids to other drugs; appending keeps them.
 */
export const drugs = [
  'Acetaminophen 500 mg tablet',
  'Albuterol 90 mcg inhaler',
  'Amlodipine 5 mg tablet',
  'Amoxicillin 250 mg capsule',
  'Amoxicillin 500 mg capsule',
  'Amoxicillin-clavulanate 875 mg-125 mg extended-release tablet',
  'Atorvastatin 20 mg tablet',
  'Cetirizine 10 mg tablet',
  'Ibuprofen 200 mg tablet',
  'Levothyroxine 50 mcg tablet',
  'Lisinopril 10 mg tablet',
  'Lisinopril 20 mg tablet',
  'Losartan 50 mg tablet',
  'Metformin 500 mg tablet',
  'Metoprolol 25 mg tablet',
  'Omeprazole 20 mg capsule',
  'Sertraline 50 mg tablet',
].map((displayName, index) => ({ id: `drug-${index}`, displayName }));
