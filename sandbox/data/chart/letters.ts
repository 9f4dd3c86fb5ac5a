import type { LetterAttachmentRecord } from '../../../src/api/types/documents';
import { usDate } from '../dates';
import { escaped, list } from '../html';
import { isMinor } from '../patients';
import type { Patient } from '../patients';
import { correspondence } from './correspondence';
import { ownerOf } from './ids';
import { typedPage } from './scans';
import type { Visit } from './visits';
import { recordsAt } from './written_chart';

const LETTERHEAD = 'letterhead52';

/** How many scans go with a letter, by the last digit of its id. */
const enclosures: Partial<Record<string, number>> = { 2: 3, 3: 2 };

/** Of every ten patients, one has a letter of which the service has lost a page. */
const isLost = (letterId: string, nth: number) => /^....5.*3$/.test(letterId) && nth === 2;

const address = ['Riverbend Family Medicine', '12 Main Street, Fairhaven MA 02719', 'Phone (555) 201-4400'];

const kindOf = (letterId: string) => letterId.slice(-1);

/** The part of the chart that is sent along, as it is made for paper. */
const chartExport = (patient: Patient, visit: Visit) => {
  const chart = recordsAt(patient, visit);
  const sections = [chart.allergies, chart.medications, chart.vitals, chart.results, chart.family];
  return `<div class="clinical_patient_chart_pageheader_sub">Page 1 of 1</div>
<div class="CLINICALSUMMARYTITLE">From the chart</div>
<div class="SUMMARYHEADER">${escaped(visit.reason)}, ${usDate(visit.date, '/')}</div>
${sections
  .filter(({ body }) => body)
  .map(({ title, body }) => `<div class="chartexportsection"><h3>${title}</h3>${body}</div>`)
  .join('\n')}`;
};

/** A letter in the practice's own markup. Each picture stands where an image has the page's id for its source. */
export const letterNamed = (letterId: string): LetterAttachmentRecord | undefined => {
  const patient = ownerOf(letterId);
  const letter = patient && correspondence(patient).find(({ record }) => record?.letterId === letterId);
  if (!patient || !letter?.visit) return undefined;
  const { visit, provider } = letter;
  const scans = Array.from({ length: enclosures[kindOf(letterId)] ?? 0 }, (_, nth) => nth + 1);
  const advice = visit.problems.map(
    ({ condition, note }) =>
      `<b>${escaped(condition.name)}</b>: ${escaped(note?.toLowerCase() ?? 'continue as before')}`,
  );
  return {
    letterText: `<div class="letter" style="width: 7.7in;"><img id="${LETTERHEAD}" src="${letterId}0" alt="Letterhead">
<p>${usDate(visit.date, '/')}</p><p>Dear ${isMinor(patient) ? 'parents of ' : ''}${escaped(`${patient.firstName} ${patient.lastName}`)},</p>
<p>Thank you for coming to your ${escaped(visit.reason.toLowerCase())}. This is what we talked about:</p>
${list(advice) || '<p>Everything was fine.</p>'}
<p>For pain, 500 mg of acetaminophen up to three times a day are safe for you. Dr. Søren Müller-Ibáñez, our new colleague, sees patients in suite 4β, beside the café.</p>
<p>Please call us with any question.</p><p>${escaped(provider.fullName)}</p></div>
${scans.map((nth) => `<img class="entirewidth" src="${letterId}${nth}" alt="Enclosure ${nth}">`).join('\n')}`,
    chartExportBody: kindOf(letterId) === '1' ? chartExport(patient, visit) : '',
    // The service doesn't send the pages in order.
    pages: [0, ...scans]
      .map((nth) => ({ pageId: `${letterId}${nth}`, contentType: 'image/png', sequence: nth + 1 }))
      .reverse(),
  };
};

export const letterPage = (letterId: string, pageId: string | null): Buffer | undefined => {
  const nth = Number(pageId?.slice(letterId.length));
  if (isLost(letterId, nth)) return undefined;
  return nth ? typedPage([`Enclosure ${nth}`, '', ...address]) : typedPage(address, 120);
};
