import { AppContextType } from '../contract';
import { formatDate, toSentenceCase } from '../formats';
import { settings } from '../settings';
import { logos } from './logos.generated';
import { html, type Markup } from './markup';

type Text = string | null;

interface Analyte {
  abnormalFlag?: Text;
  analyteName?: Text;
  value?: Text;
  referenceRange?: Text;
  units?: Text;
}

interface PerformingLab {
  name?: Text;
  address?: Text;
  city?: Text;
  state?: Text;
  zip?: Text;
}

export interface LabResult {
  analytes?: Analyte[] | null;
  /** The text of a result that has no values, such as an imaging report. */
  documentdata?: Text;
  labResultDatetime?: Date | string | null;
  description?: Text;
  performingLab?: PerformingLab | null;
  /** Who ordered the test. */
  providerName?: Text;
}

export interface ReportPatient {
  firstName?: Text;
  lastName?: Text;
  dateOfBirth?: Text;
}

interface Report extends Omit<LabResult, 'description'> {
  appContext: AppContextType;
  patient?: ReportPatient | null;
  fileName: string;
  /** The font file, as a data URI. */
  font?: string;
}

const isWren = (appContext: AppContextType) => appContext === AppContextType.wren;

const generateHeaderImage = (appContext: AppContextType) => {
  const [logo, name, width, height] = isWren(appContext)
    ? [logos.wren, 'Wren Medical', '303', '78']
    : [logos.kestrel, 'Kestrel Health + Oriole', '329', '64'];
  const address = `data:image/svg+xml,${encodeURIComponent(logo)}`;
  return html`<div class="logo"><img src="${address}" alt="${name}" width="${width}" height="${height}"></div>`;
};

const getPerformedBy = (appContext: AppContextType, lab?: PerformingLab | null) => {
  const { name, address, city, state, zip } = lab ?? {};
  if (name && address && city && state && zip) return `${name}, ${address}, ${city}, ${state} ${zip}`;
  return settings.report.performedBy[isWren(appContext) ? 'wren' : 'kestrel'];
};

const helpText = (appContext: AppContextType) =>
  isWren(appContext)
    ? 'If you have questions about your results, please contact your provider’s office, or send a message through the Wren Medical App.'
    : `If you have questions about your results, please contact your provider's office. If you are unsure of your provider's office number, contact the Kestrel Health call center at ${settings.callCenter.kestrel}. If you were seen at a Oriole, call ${settings.report.urgentCare}.`;

const day = (value?: Date | string | null) => (value ? formatDate(value, 'MM/dd/yyyy') : '');

const row = (label: string, value: Text) => html`<tr><th>${label}</th><td>${value}</td></tr>`;

const generateHeader = ({ appContext, patient, labResultDatetime, performingLab, providerName }: Report) => {
  const { firstName, lastName, dateOfBirth } = patient ?? {};
  return html`<table>
    ${row('Patient Name', [firstName, lastName].filter(Boolean).join(' '))}
    ${row('Patient DOB', day(dateOfBirth))}
    ${row('Date of service', day(labResultDatetime))}
    ${providerName ? row('Ordering Provider', providerName) : ''}
    ${row('Performed by', getPerformedBy(appContext, performingLab))}
    ${row('Questions?', helpText(appContext))}
  </table>`;
};

const buildResults = (value?: Text, abnormalFlag?: Text) => {
  const flag = abnormalFlag && toSentenceCase(abnormalFlag);
  return html`<div class="result"><b>${value}</b>${flag ? html`<span>${flag}</span>` : ''}</div>`;
};

const buildAnalyte = ({ analyteName, value, abnormalFlag, referenceRange, units }: Analyte) => {
  const range = referenceRange && `Normal range: ${referenceRange} ${units ?? ''}`;
  return html`<div class="analyte"><div class="columns">
    <div class="name">${analyteName}</div>${buildResults(value, abnormalFlag)}<div>${range}</div>
  </div></div>`;
};

const buildAnalytes = (analytes: Analyte[]) => html`
  <div class="columns heads"><b>Name</b><b>Value</b><b>Reference range</b></div>
  <div>${analytes.map(buildAnalyte)}</div>`;

const getResultDetails = (documentdata?: Text, analytes?: Analyte[] | null): Markup => {
  if (documentdata) return html`<div class="text">${documentdata}</div>`;
  return analytes?.length ? buildAnalytes(analytes) : html`No data available`;
};

const styles = html`
  * { -webkit-print-color-adjust: exact; print-color-adjust: exact; }
  body { margin: 10px; font: 400 12px CeraPro, sans-serif; }
  .logo { margin: 16px 8px 0 0; }
  h1 { margin: 0; padding: 16px 0; font-size: 18px; text-transform: capitalize; }
  table { border-spacing: 0; font-size: 12px; }
  th, td { padding: 0 0 6px; text-align: left; vertical-align: top; line-height: 16px; }
  th { min-width: 140px; color: #1A1A1A; font-weight: bold; }
  td { color: #6B6B6B; }
  h2 { margin: 36px 0 0; color: #1A1A1A; font-size: 12px; font-weight: bold; }
  .text { white-space: pre-line; }
  .columns { display: grid; grid-template-columns: 4fr 3fr 3fr; gap: 10px; align-items: center; }
  .heads { padding: 16px 0; color: #6B6B6B; }
  .analyte { padding: 4px 0; border-bottom: 1px solid #EAEBEC; break-inside: avoid; }
  .analyte:nth-child(even) { background: rgba(217, 217, 217, 0.1); }
  .analyte .columns { padding: 4px 0; }
  .name { padding-right: 10px; text-transform: capitalize; }
  .result { display: flex; align-items: center; padding: 4px 0; }
  .result b { min-width: 30px; font-weight: 700; }
  .result span { margin-left: 12px; padding: 4px 8px; border: 1px solid #C6CBD1; border-radius: 4px; font-weight: 600; }
`;

/** The HTML for a test result's PDF. */
export const generateResultsHTML = (report: Report) => {
  const { appContext, fileName, font, documentdata, analytes } = report;
  return html`<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${fileName}</title><style>
    ${font ? html`@font-face { font-family: CeraPro; src: url("${font}"); }` : ''}
    ${styles}
  </style></head><body>
    ${generateHeaderImage(appContext)}
    <h1>${fileName}</h1>
    ${generateHeader(report)}
    <h2>Result details</h2>
    ${getResultDetails(documentdata, analytes)}
  </body></html>`.text;
};
