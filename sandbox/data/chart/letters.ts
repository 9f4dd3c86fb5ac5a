import type { LetterAttachmentRecord } from '../../../src/api/types/documents';
import { usDate } from '../dates';
import { correspondence } from './correspondence';
import { isMinor } from '../patients';
import { ownerOf } from './ids';

/** A letter in the practice's own markup; its picture stands where the page's id does. */
export const letterNamed = (letterId: string): LetterAttachmentRecord | undefined => {
  const patient = ownerOf(letterId);
  const letter = patient && correspondence(patient).find(({ record }) => record.letterId === letterId);
  if (!patient || !letter?.visit) return undefined;
  const { visit, provider } = letter;
  const pageId = `${letterId}p1`;
  const advice = visit.problems.map(
    ({ condition, note }) => `<li><b>${condition.name}</b>: ${note ?? 'continue as before'}</li>`,
  );
  return {
    letterText: `<div class="letter" style="width: 7.7in;"><img class="entirewidth" src="${pageId}">
<p>${usDate(visit.date, '/')}</p><p>Dear ${isMinor(patient) ? 'parents of ' : ''}${patient.firstName} ${patient.lastName},</p>
<p>Thank you for coming to your ${visit.reason.toLowerCase()}. This is what we talked about:</p>
<ul>${advice.join('') || '<li>Everything was fine.</li>'}</ul>
<p>Please call us with any question.</p><p>${provider.fullName}</p></div>`,
    chartExportBody: '',
    pages: [{ pageId, contentType: 'image/png', sequence: 1 }],
  };
};
