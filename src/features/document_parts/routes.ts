import {
  CHART_ATTACHMENT_GRID_SCREEN,
  CHART_IMAGE_LIST_SCREEN,
  INBOX_ATTACHMENT_GRID_SCREEN,
  INBOX_IMAGE_LIST_SCREEN,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import type { Scalar } from '../../foundation/session_store';
import { AttachmentGridScreen } from './AttachmentGridScreen/AttachmentGridScreen';
import { ImageListScreen } from './ImageListScreen/ImageListScreen';

export interface AttachmentPage {
  id?: Scalar;
  /** A data URL. */
  image: string;
  /** Its place in the attachment. */
  sequence?: number;
}

export interface AttachmentGridRouteParams {
  /** In the order of their `sequence`. */
  pages: AttachmentPage[];
  title: string;
  /** The patient banner then leads back, and the title stands below it. */
  hideCustomHeader?: boolean;
}

export interface ImageViewerRouteParams extends AttachmentGridRouteParams {
  /** The page shown first, counted from 0. */
  selected: number;
}

export type DocumentPartsRoutes = {
  [CHART_ATTACHMENT_GRID_SCREEN]: AttachmentGridRouteParams;
  [INBOX_ATTACHMENT_GRID_SCREEN]: AttachmentGridRouteParams;
  [CHART_IMAGE_LIST_SCREEN]: ImageViewerRouteParams;
  [INBOX_IMAGE_LIST_SCREEN]: ImageViewerRouteParams;
};

export const documentPartsScreens: ScreensOf<DocumentPartsRoutes> = {
  [CHART_ATTACHMENT_GRID_SCREEN]: () => AttachmentGridScreen,
  [INBOX_ATTACHMENT_GRID_SCREEN]: () => AttachmentGridScreen,
  [CHART_IMAGE_LIST_SCREEN]: () => ImageListScreen,
  [INBOX_IMAGE_LIST_SCREEN]: () => ImageListScreen,
};
