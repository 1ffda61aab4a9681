/**
 * Holds the sample legal texts for virtual care: the terms of use as an HTML fragment, and the
 * privacy notice as plain text.
 */
export const termsOfUse = `<h1>Virtual care terms</h1>
<p>These sample terms apply to video visits. <b>Please read them before your first visit.</b></p>
<h2>What a video visit is for</h2>
<ul>
  <li>A provider licensed in your state sees you by video.</li>
  <li>The provider may find that you need to be seen in person.</li>
  <li>Controlled substances aren’t prescribed.</li>
</ul>
<h2>Emergencies</h2>
<p>Don’t use this service in an emergency. Call <a href="tel:911">911</a>.</p>
<h2>Payment</h2>
<p>You are shown the cost before the visit starts. Your card is charged after the visit.</p>`;

/**
 * Carries no markup because the privacy notice route hands it to `pdfResponse` as the document's
 * text. Line breaks alone set its headings and paragraphs apart.
 */
export const privacyNotice = `This sample notice describes how medical information about you may be used and disclosed, and how you can get access to it.

How we use your information
We use it to treat you, to bill for your visit and to run our service.

Your rights
You may ask for a copy of your record, ask us to correct it, and ask with whom we have shared it.`;
