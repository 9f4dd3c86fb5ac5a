/*
 * Builds three style sheets as strings, each a complete style element that is put before the HTML
 * it is meant for. Each opens with the shared page rules and adds its own after them, so that a
 * later rule of equal specificity replaces a shared one. The summary and letter sheets also take
 * in the table and chart fragments, which are bare rules and have an effect only inside a style
 * element.
 */
import { Colors } from '../../components/theme/palette';

/*
 * The service writes its HTML for wide windows and paper. These rules make it readable on a phone; each text is put
 * next to HTML of one kind.
 */

const line = `1px solid ${Colors.corviaMist01}`;

/**
 * Links lose their colour and underline and read as plain text. Those whose href starts with # get
 * a colour back, since the attribute selector is more specific than the bare a.
 */
const page = `
body { margin: 0; background: ${Colors.corviaMist04}; color: ${Colors.corviaCarbon01};
  font: 14px/1.43 system-ui, -apple-system, Roboto, 'Segoe UI', sans-serif; overflow-wrap: break-word }
img { width: 100%; height: auto }
a { color: inherit; text-decoration: none }
a[href^='#'] { color: ${Colors.corviaPurple100} }
ul, ol { margin: 4px 0; padding-left: 20px }
::-webkit-scrollbar { width: 4px; height: 4px }
::-webkit-scrollbar-thumb { border-radius: 2px; background: ${Colors.corviaCarbon03} }
`;

/** What is wider than the phone scrolls within itself, so that the text beside it stays in place. */
const wideTables = (tables: string) => `
${tables} { display: block; max-width: 100%; width: auto !important; overflow-x: auto; border-collapse: collapse }
${tables} :is(th, td) { padding: 6px 8px; border: ${line}; text-align: left; vertical-align: top }
${tables} th { background: ${Colors.corviaMist02}; color: ${Colors.corviaCarbon01}; font-weight: 600 }
`;

/** What summaries of encounters and exported charts have in common. */
const chart = `
.clinicalsummary { padding: 12px 16px; border-bottom: 8px solid ${Colors.corviaMist02} }
.medicationtable, .medicationtable tbody { display: block }
.medicationtable tr { display: block; padding: 8px 0; border-bottom: ${line} }
.medicationtable tr:has(th), .medicationtable .hideforprintfax { display: none }
.medicationtable td { display: block; padding: 0; border: 0 }
.medicationtable td:first-child { font-size: 15px; font-weight: 600 }
.activeallergy { color: ${Colors.corviaOrchidBrand}; font-weight: 700 }
.vitalssummarytitle { font-weight: 600 }
.vitalssummaryaudit { color: ${Colors.corviaCarbon02}; min-width: 96px; font-size: 12px; line-height: 1.33 }
.vitalssummaryaudit::before { content: ' \\00a0' }
.vitalssummarydata { min-width: 64px }
.vitalssummarydata, .vitalssummaryaudit { overflow-wrap: anywhere }
.dxheadingsummary { margin-top: 12px; font-weight: 600 }
.dxorderssummary, .encountercareplan_summary { margin: 4px 0 0; padding-left: 12px; border-left: 2px solid ${Colors.corviaPurple20} }
`;

/**
 * wideTables puts its argument in front of each rule, so here the cells are matched by
 * .clinicalsummary table:not(.medicationtable) :is(th, td). Medication tables are excluded because
 * the chart rules turn their rows and cells into stacked blocks. The header sticks to the top, and
 * the 64px scroll margin keeps a section that is jumped to from ending up beneath it.
 */
export const encounterSummaryStyleSheet = `<style>${page}
#SUMMARYHEADER { position: sticky; top: 0; z-index: 1; padding: 10px 16px; border-bottom: ${line}; background: ${Colors.corviaMist04} }
.clinicalsummary h3 { margin: 0 0 6px; font-size: 15px; line-height: 1.33 }
.clinicalsummary h4 { margin: 8px 0 2px; font-size: 14px }
.clinicalsummary p { margin: 4px 0 }
.clinicalsummary[id] { scroll-margin-top: 64px }
${wideTables('.clinicalsummary table:not(.medicationtable)')}${chart}
.emptysummary { color: ${Colors.corviaCarbon02} }
.hpi_template_summary { margin: 4px 0 }
.normalpe, .abnormalpe { padding: 2px 6px }
.abnormalpe { border-radius: 4px; background: ${Colors.corviaOrchid10} }
.returntooffice { margin-top: 12px; font-weight: 600 }
.reviewedmessage { color: ${Colors.corviaCarbon02} }
.reviewedmessage::before { content: '✓ ' }
[sectionname='Patient'] table, [sectionname='Patient'] td { border: 0; padding-left: 0 }
[sectionname='ReviewOfSystems'] b { background: ${Colors.corviaHoney15} }
[sectionname='FamilyHistoryList'] th { display: none }
[sectionname='SocialHistoryList'] td:first-child, :is([sectionname='VaccineList'], [sectionname='GPALHistory']) td { white-space: nowrap }
</style>`;

/**
 * The body rule comes after the shared one, so its padding, colour and 12px size win while the
 * shared background and word wrapping remain. The lists drop their markers, and with them the 20px
 * indent that made room for these.
 */
export const auditHistoryStyleSheet = `<style>${page}
body { padding: 0 16px; color: ${Colors.corviaCarbon02}; font-size: 12px }
ul, ol { margin: 12px 0 0; padding: 0 0 4px; border-bottom: ${line}; list-style: none }
li { margin-bottom: 12px; color: ${Colors.corviaCarbon01}; font-size: 13px }
strong, span { color: ${Colors.corviaCarbon01}; font-size: 13px; font-weight: 700 }
</style>`;

/**
 * The three table classes must be wrapped in :is(), because wideTables appends th and the cell
 * selector to its argument. A bare list such as .a, .b would become .a, .b th, which styles the
 * whole of .a and the header cells of .b alone.
 */
export const LetterAttachmentStyleSheet = `<style>${page}
body { padding: 16px }
.clinical_patient_chart_pageheader_sub { display: none }
.letter { margin-bottom: 16px; padding: 0 }
.entirewidth { width: 100% !important }
.chartexportsection { padding: 12px 0; border-top: ${line} }
.chartexportsection h3 { margin: 0 0 6px; font-size: 15px; font-weight: 600 }
.clinicalsummary { padding-right: 0; padding-left: 0 }
.CLINICALSUMMARYTITLE { font-size: 17px; font-weight: 700 }
.SUMMARYHEADER { position: sticky; top: 0; z-index: 1; padding: 8px 0; background: ${Colors.corviaMist04}; color: ${Colors.corviaCarbon01} }
${wideTables(':is(.chartexporttable, .familyhxtable, .vitalssummary)')}${chart}
.vitalssummary td:empty { border: 0 }
</style>`;
