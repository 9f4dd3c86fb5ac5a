/*
 * Answers the app's requests for lab and imaging results, for their attached pages and for the
 * tabular flowsheet. Every route calls openChart with the query before it reads chart data, and
 * leaves the choice and shaping of the items to the data modules.
 */
import { flowsheetOf } from '../data/chart/diagnostics';
import { pagesOf } from '../data/chart/documents';
import { resultItems } from '../data/chart/results';
import type { Handler, Routes } from '../service/router';
import { Refusal } from '../service/router';
import { pictureOf } from './documents';
import { openChart, openFile } from './open_chart';

/** The list of a result's pages, or with a page named, its picture. */
const attachments =
  (idName: string): Handler =>
  ({ query }) => {
    openChart(query);
    const result = openFile(query.get(idName));
    const pageId = query.get('pageId');
    // An empty pageId counts as none and yields the list.
    return pageId ? pictureOf(result, pageId) : pagesOf(result);
  };

export const results: Routes = {
  'GET interface/Results': ({ query }) => {
    const type = query.get('resultType');
    // Checked before the chart is opened, so a missing type is a 400 whatever chart the query
    // names.
    if (type !== 'LABRESULT' && type !== 'IMAGINGRESULT')
      throw new Refusal(400, 'The request names no known kind of results.');
    return resultItems(openChart(query), type, query.get('clinicalOrderTypeId'));
  },
  'GET interface/LabResults': attachments('orderId'),
  'GET interface/RadiologyResults': attachments('radiologyId'),
  'GET interface/Flowsheet/ClinicalResultsTabular': ({ query }) =>
    flowsheetOf(openChart(query), query.get('clinicalOrderTypeId') ?? ''),
};
