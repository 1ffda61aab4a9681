/**
 * Holds the help content as plain constants: four categories, and the questions that refer to
 * them. Entries contain the category objects themselves rather than ids, so a change to a category
 * shows in the category list and in each question that uses it. Category ids are written by hand,
 * while question ids come from their position.
 */
const billing = {
  id: 1,
  title: 'Billing',
  description: 'Statements, payments and insurance',
  icon: 'bills-payment',
  ctaTile: true,
  ctaHeader: 'Still have a billing question?',
  ctaSubHeader: 'Our billing teams answer Monday to Friday, 8 am to 5 pm.',
  ctaName: 'Call Kestrel billing',
  ctaContact: '4805550160',
  ctaSecondaryName: 'Call Oriole billing',
  ctaSecondaryContact: '6025550135',
};

/**
 * Unlike billing, it has no ctaSecondaryContact, so code that reads the second contact must expect
 * it to be absent.
 */
const visits = {
  id: 2,
  title: 'Visits',
  description: 'Booking, cancelling and video visits',
  icon: 'calendar',
  ctaTile: true,
  ctaHeader: 'Need help with a visit?',
  ctaSubHeader: 'Our care team can book or change it for you.',
  ctaName: 'Call us',
  ctaContact: '4805550150',
  ctaSecondaryName: '',
};

/**
 * With ctaTile false the other cta fields are left out altogether, so a reader has to check the
 * flag before using them.
 */
const records = {
  id: 3,
  title: 'Health records',
  description: 'Test results, medications and letters',
  icon: 'file-text',
  ctaTile: false,
};

const account = {
  id: 4,
  title: 'Account and caregivers',
  description: 'Signing in, and access for your family',
  icon: 'account-setting',
  ctaTile: false,
};

/**
 * A new category must be added here as well as to its entries; otherwise questions would refer to
 * a category that the list lacks.
 */
export const categories = [billing, visits, records, account];

/**
 * An entry may belong to several categories, as the video visit price does with billing and
 * visits. Ids are the position plus one, so inserting a question in the middle renumbers those
 * after it; append to keep existing ids stable.
 */
export const entries = [
  {
    question: 'How do I pay my bill?',
    body: 'Open “Billing and payments” under My account. It leads you to the page where you can pay online.',
    isTopQuestion: true,
    categories: [billing],
  },
  {
    question: 'Why did I get a bill after my insurance paid?',
    body: 'Your plan may leave part of the cost to you: a deductible, a copay, or a service that it doesn’t cover. Your insurer’s explanation of benefits lists each amount.',
    isTopQuestion: false,
    categories: [billing],
  },
  {
    question: 'What does a video visit cost?',
    body: 'That depends on your insurance. You see the price before the visit begins, and nothing is charged until you agree to it.',
    isTopQuestion: false,
    categories: [billing, visits],
  },
  {
    question: 'How do I cancel a visit?',
    body: 'Open the visit from the home screen and choose to cancel it. If the app doesn’t offer that, please call the office.',
    isTopQuestion: true,
    categories: [visits],
  },
  {
    question: 'When will I see my test results?',
    body: 'Most results appear under My health within a few days. Your provider contacts you if one needs attention.',
    isTopQuestion: true,
    categories: [records],
  },
  {
    question: 'How do I change my email address or phone number?',
    body: 'Open “Account settings” under My account and choose what you want to change. We send a code to the new address or number to confirm it.',
    isTopQuestion: false,
    categories: [account],
  },
  {
    question: 'Can I see the records of a child or a parent I care for?',
    body: 'Not in this app. Ask the practice for caregiver access, and then sign in to the Athena Patient Portal, which has an account of its own.',
    isTopQuestion: true,
    categories: [records, account],
  },
].map((entry, index) => ({ id: index + 1, ...entry }));
