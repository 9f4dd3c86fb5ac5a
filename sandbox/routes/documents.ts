/*
 * Serves the papers of a chart as records, lists or PNG pages. Several routes answer more than one
 * kind of request and pick the answer by which query values are present, so the order of their
 * tests decides what wins. Requests about a whole patient start with openChart, those about a
 * filed document with openFile, and both refuse blocked patients. Letters, drawings and
 * prescriptions have lookups of their own.
 */
import { interpretationsOf } from '../data/chart/diagnostics';
import { actionHistory, associatedCase, caseFiles } from '../data/chart/correspondence';
import type { ChartFile } from '../data/chart/chart_files';
import {
  classContent,
  classDocuments,
  classList,
  documentRecord,
  pagesOf,
  searchDocuments,
} from '../data/chart/documents';
import { ownerOf } from '../data/chart/ids';
import { isLost } from '../data/chart/encounters';
import { letterNamed, letterPage } from '../data/chart/letters';
import { prescriptionReply } from '../data/chart/orders';
import { drawing, scan, typedPage } from '../data/chart/scans';
import { usDate } from '../data/dates';
import { documentGroup } from '../data/inbox';
import { Content, Refusal } from '../service/router';
import type { Routes } from '../service/router';
import { ofPatient, openChart, openFile } from './open_chart';

const picture = (file: Buffer) => new Content('image/png', file);

/** One page of a document: images of imaging results, typed text of all others. */
export const pictureOf = (one: ChartFile, pageId: string) => {
  const page = pagesOf(one).find((known) => known.pageId === pageId);
  // A lost page is still among those pagesOf lists, but its picture is refused just like a page
  // that doesn't exist.
  if (!page || page.sequence === one.lostPage) throw new Refusal(404, 'No such page.');
  if (one.documentClass === 'IMAGINGRESULT') return picture(scan(one.name, pageId));
  const { firstName, lastName, born, patientId } = one.patient;
  // Stays undefined for a document without observations, which is what brings in the fallback line
  // below. An empty list isn't undefined, so it prints no line at all.
  const values = one.record.observations?.map(
    ({ display, value, resultUnits, referenceRange }) =>
      `${display}: ${value} ${resultUnits?.value} (${referenceRange})`,
  );
  // The date printed is the UTC day of creation, as toISOString gives it: a document created at
  // 23:30 in a zone five hours behind UTC shows the next day.
  return picture(
    typedPage([
      one.createdBy,
      `Page ${page.sequence} of ${one.pages}`,
      '',
      `Patient: ${firstName} ${lastName}, born ${usDate(born, '/')}, #${patientId}`,
      `Date: ${usDate(one.created.toISOString().slice(0, 10), '/')}`,
      '',
      one.name,
      '',
      ...(values ?? [one.visit ? `Seen for: ${one.visit.reason}.` : 'Please file in the chart.']),
      '',
      one.provider.fullName,
    ]),
  );
};

export const documents: Routes = {
  // One document, one of its pages, or a group of documents that wait in the inbox together
  'GET interface/Documents': ({ query }) => {
    // Opened before anything else, so the group, the record and the page all need a known patient
    // who isn't blocked.
    const patient = openChart(query);
    if (query.get('getConsolidated') === 'true') {
      return documentGroup(patient, {
        documentClass: query.get('documentClass'),
        status: query.get('status'),
        clinicalOrderTypeGroupName: query.get('clinicalOrderTypeGroupName'),
        assignedTo: query.get('assignedTo'),
        documentSubClass: query.get('documentSubClass'),
        encounterId: query.get('encounterId'),
      });
    }
    const found = openFile(query.get('documentTypeId'));
    // Compares the objects themselves, not their ids, so both lookups must hand out the same
    // Patient object; a copy would be refused here.
    if (found.patient !== patient) throw new Refusal(404, 'The document belongs to another patient.');
    const pageId = query.get('pageId');
    // The record comes as a list of one, while a page comes as a bare image. An empty pageId
    // counts as none.
    return pageId ? pictureOf(found, pageId) : [documentRecord(found)];
  },

  // A letter, one of its pages, or a drawing of an encounter
  'GET interface/Documents/:id': ({ params: { id = '' }, query }) => {
    const isFile = query.get('type') === 'fileStream';
    const pageName = query.get('pageName');
    // A drawing is found by pageName alone and the id in the path is ignored, so this must come
    // before the letter lookup, which would refuse an id that names no letter.
    if (isFile && pageName) {
      if (isLost(pageName)) throw new Refusal(404, 'No such drawing.');
      return picture(drawing(pageName));
    }
    const letter = letterNamed(id);
    if (!letter) throw new Refusal(404, 'No such letter.');
    // Without type=fileStream the answer is the letter's record, even if a page is named.
    if (!isFile) return letter;
    const page = letterPage(id, query.get('pageId'));
    if (!page) throw new Refusal(404, 'No such page.');
    return picture(page);
  },

  'GET interface/Documents/:id/DocumentFindings': ({ params: { id = '' } }) =>
    interpretationsOf(openFile(id).patient, id),
  'GET interface/DocumentActionHistory/:id': ({ params }) => actionHistory(openFile(params.id)),
  'GET interface/PatientCases': ofPatient((patient) => caseFiles(patient).map(associatedCase)),

  'GET interface/Prescriptions/:id': ({ params: { id = '' } }) => {
    const patient = ownerOf(id);
    // An id without an owner skips the lookup and ends in the same 404 as an owner without that
    // prescription.
    const prescription = patient && prescriptionReply(patient, id);
    if (!prescription) throw new Refusal(404, 'No such prescription.');
    return prescription;
  },

  'GET interface/PatientDocuments/search': ({ query }) => {
    const patient = openChart(query);
    const text = query.get('searchQuery');
    // Search text wins over any class sent with it; empty text falls through to the class lists.
    if (text) return searchDocuments(patient, text);
    // The names differ in case on purpose of the lookup: query keys are case-sensitive, and
    // documentclass is read in lower case but documentClassGroup isn't.
    const [documentClass, group] = [query.get('documentclass'), query.get('documentClassGroup')];
    if (!documentClass) return classList(patient);
    // Only the presence of a group counts; its value isn't passed on. The subclass matters only
    // when no group is given.
    return group
      ? classDocuments(patient, documentClass)
      : classContent(patient, documentClass, query.get('documentsubclass'));
  },
};
