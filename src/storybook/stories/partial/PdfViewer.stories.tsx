/*
 * Opens the PDF screen under its own header with a one-page document built in memory and passed as
 * a base64 data URI, so no download is needed.
 */
import { PdfViewerHeader } from '#/components/partial';
import { PdfViewer } from '#/screens/PdfViewer/PdfViewer';
import { storiesOf, text } from '#/storybook/runtime';
import { UnderHeader } from './UnderHeader';

/**
 * The page's drawing commands: 24 point text that starts 72 points from the left and 700 from the
 * bottom.
 */
const page = 'BT /F1 24 Tf 72 700 Td (Your visit on March 5) Tj ET';
/**
 * The stream's Length must be its size in bytes. page.length gives that, here 52, only while the
 * text stays plain ASCII; btoa also rejects characters beyond Latin-1.
 */
const pdf = `%PDF-1.4
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R
/Resources <</Font <</F1 <</Type /Font /Subtype /Type1 /BaseFont /Helvetica>>>>>>>> endobj
4 0 obj <</Length ${page.length}>> stream
${page}
endstream endobj
trailer <</Root 1 0 R>>`;

storiesOf('Partial').add('PdfViewer', () => (
  <UnderHeader
    route="PdfViewer"
    component={PdfViewer}
    params={{
      title: text('title', 'Summary of the visit with Dr. Alexandra Montgomery-Castellanos'),
      source: { uri: `data:application/pdf;base64,${btoa(pdf)}` },
    }}
    header={props => <PdfViewerHeader {...props} />}
  />
));
