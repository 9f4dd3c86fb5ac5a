import type { Id } from '../../../api/types/common';
import type { EncounterDocument } from '../../../api/types/documents';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../../../foundation/session_store';
import { encounterDocumentPictures, encounterDocuments } from '../../../session/requests/encounters';
import { useRequest, type RequestView } from '../../../session/use_request';
import { useAttachmentPages } from '../../document_parts/attachments/use_attachment_pages';

/** A scanned document of an encounter with all its pages. */
export interface EncounterFile {
  id?: Id;
  createdDate?: string;
  images: string[];
}

type ScannedPage = EncounterDocument & { pageId: Id };

const pagesOfAll = (documents: readonly EncounterDocument[] = []): ScannedPage[] =>
  documents.flatMap((document) =>
    (document.pages ?? []).flatMap(({ pageId }) => (pageId ? { ...document, pageId } : [])),
  );

/** Whole numbers first, ascending; the others stay as they came. */
const byNumber = (one: Id | undefined, other: Id | undefined): number => {
  const [first, second] = [one, other].map((id) => (/^\d+$/.test(String(id)) ? Number(id) : Infinity));
  return first === second ? 0 : first! - second!;
};

/** Documents of which a page is missing are left out: they would read as whole. */
const filesOf = (
  documents: readonly EncounterDocument[] = [],
  scans: readonly (ScannedPage & { image: string })[] = [],
): EncounterFile[] =>
  documents
    .map((document) => {
      const { encounterDocumentId: id, createdDate } = document;
      const own = scans.filter((page) => page.encounterDocumentId === id);
      own.sort((one, other) => byNumber(one.pageId, other.pageId));
      const isWhole = own.length === pagesOfAll([document]).length;
      return { id, createdDate, isWhole, images: own.map(({ image }) => image) };
    })
    .filter(({ isWhole }) => isWhole)
    .sort((one, other) => byNumber(one.id, other.id));

export interface EncounterFiles {
  files: readonly EncounterFile[];
  /** Of the list and of all its pages; when it has failed, there may be files all the same. */
  request: RequestView;
  /** The service knows of some, or can't tell. */
  isExpected: boolean;
}

const manners = { screen: SCREENS.FULL_ENCOUNTER_SUMMARY };

export const useEncounterFiles = (encounterId: Id, personId: Id): EncounterFiles => {
  const departmentId = getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.MLOVID) ?? '';
  const list = useRequest(encounterDocuments(encounterId, departmentId, personId), manners);
  const scans = useAttachmentPages(encounterDocumentPictures, list, pagesOfAll(list.reply), manners);
  return {
    files: filesOf(list.reply, scans.reply),
    request: scans,
    isExpected: list.status === 'failed' || Boolean(list.reply?.length),
  };
};
