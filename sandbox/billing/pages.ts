import { html } from 'hono/html';
import type { Routes } from '../capability';
import { page } from '../page';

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

const portal = (tablespace = 'kestrel') =>
  page(
    'Patient Portal',
    html`<p>This page stands in for the portal of the practice <b>${tablespace}</b>, where patients pay their bills and caregivers sign in.</p>`,
    'athenahealth',
  );

export const routes = {
  'GET /care-engine/v2/faqs': (_, c) => {
    const data = faqs[c.req.query('line_of_business') ?? ''];
    return data && c.req.query('faq_content_type') === 'billing_and_payments'
      ? c.json({ data })
      : c.json({ error: 'Bad request' }, 400);
  },
  'GET /pages/portal': (_, c) => c.html(portal()),
  'GET /pages/portal/:tablespace/': (_, c) => c.html(portal(c.req.param('tablespace'))),
  'GET /pages/payment/statement/': (_, c) =>
    c.html(
      page(
        'Pay with your statement code',
        html`<p>This page stands in for the site where a bill is paid with the code on its statement.</p>`,
        'athenahealth',
      ),
    ),
} satisfies Routes;
