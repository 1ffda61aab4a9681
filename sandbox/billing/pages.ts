/*
 * Maps the billing paths to their handlers. The questions and answers are constants served as JSON
 * for each line of business, while the portal, statement and payment routes lead to the payment
 * module.
 */
import type { Routes } from '../capability';
import { payBill, showPortal, showStatement } from './payment';

const common = [
  {
    question: 'Why did I get a bill after my insurance paid?',
    answer:
      '<p>Your plan may leave <b>a part of the cost</b> to you:</p><ul><li>your deductible</li><li>a copay or coinsurance</li><li>services that it doesn’t cover</li></ul>',
  },
  {
    question: 'Can I pay in instalments?',
    answer:
      '<p>Yes. Call us to set up a payment plan.</p><p>Read about <a href="https://kestrelhealth.example/assistance">financial assistance</a> too.</p>',
  },
];

/**
 * The `undefined` in the value type makes the compiler demand a check for a key that has no list.
 */
const faqs: Record<string, typeof common | undefined> = {
  'kestrel-health_oriole': [
    ...common,
    {
      question: 'Where do I pay an Oriole urgent care bill?',
      answer: '<p>In the same portal as your Kestrel Health bills.</p>',
    },
  ],
  'wren-medical': [
    ...common,
    { question: 'Does Wren Medical take my HSA card?', answer: '<p>Yes, at the desk and in the portal.</p>' },
  ],
};

export const routes = {
  'GET /care-engine/v2/faqs': (_, c) => {
    // Both parameters have to fit: a line of business without a list gets status 400, and so does
    // a known one with another content type.
    const data = faqs[c.req.query('line_of_business') ?? ''];
    return data && c.req.query('faq_content_type') === 'billing_and_payments'
      ? c.json({ data })
      : c.json({ error: 'Bad request' }, 400);
  },
  'GET /pages/portal': showPortal,
  'GET /pages/portal/:tablespace/': showPortal,
  'GET /pages/payment/statement/': showStatement,
  'POST /pages/payment': payBill,
} satisfies Routes;
