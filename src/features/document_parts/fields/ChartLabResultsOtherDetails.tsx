/*
 * Builds up to three rows about a result of the chart, namely its order, its description and the
 * performing lab, and hands them to the shared titled list. Rows are first made for every case and
 * those without a value are filtered out at the end, so the list can come out empty.
 */
import type { ChartResultItem } from '../../../api/types/results';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import type { DetailFieldItem } from './field_parsing';
import { PatientDocumentAdditionalDetails } from './PatientDocumentAdditionalDetails';

const { LABS_AND_IMAGING_DETAILS: LABELS } = LabelConstants;

const getFacilityDetails = (facility: NonNullable<ChartResultItem['facility']>): string => {
  const { name, address1, cityName, stateName, zipcodeName, phoneNumber, faxNumber } = facility;
  // Leaves out missing and empty parts before joining, so no stray separators or blank lines
  // appear.
  const joined = (separator: string, ...parts: (string | undefined)[]) =>
    parts.filter(Boolean).join(separator);
  // State and zip code are joined by a space first and then count as one part: "Fairhaven", "MA"
  // and "02719" give "Fairhaven, MA 02719".
  const address = joined(', ', address1, cityName, joined(' ', stateName, zipcodeName));
  const contact = joined(', ', phoneNumber && `Ph. ${phoneNumber}`, faxNumber && `Fax ${faxNumber}`);
  return joined('\n', name, address, contact);
};

/** What a result of the chart belongs to, and who performed it. */
export const ChartLabResultsOtherDetails = ({ resultData }: { resultData: ChartResultItem }) => {
  const { tieToOrderId, documentClass, documentClassDescription, facility } = resultData;
  // Results of other classes get an empty description below, which the filter then removes
  // together with its label.
  const isInterpretation = isCode(documentClass, DocumentClass.INTERPRETATION);
  const rows: DetailFieldItem[] = [
    { key: LABELS.TIED_TO_ORDER_ID, value: tieToOrderId },
    { key: LABELS.DESCRIPTION, value: isInterpretation ? documentClassDescription : '' },
    { key: LABELS.PERFORMING_LAB, value: facility && getFacilityDetails(facility) },
  ];
  return (
    <PatientDocumentAdditionalDetails
      header={LABELS.DOCUMENT_DETAILS}
      fieldsToBeRendered={rows.filter(({ value }) => value)}
    />
  );
};
