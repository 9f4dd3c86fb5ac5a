/*
 * Joins the lists of the sibling modules into the one list of the gallery. A module's demos become
 * part of it only when its list is imported and spread here.
 */
import type { ComponentType } from 'react';

import { accordions } from './accordions';
import { badges } from './badges';
import { buttons } from './buttons';
import { carousels } from './carousels';
import { dialogs } from './dialogs';
import { documents } from './documents';
import { forms } from './forms';
import { headers } from './headers';
import { messages } from './messages';
import { pictures } from './pictures';
import { sheets } from './sheets';
import { tables } from './tables';
import { tabs } from './tabs';
import { texts } from './texts';

/** One widget, or a few that belong together, in all their states. */
export interface GallerySection {
  title: string;
  /**
   * A component and not an element, so whoever shows the list decides when it is drawn.
   */
  Demo: ComponentType;
}

/**
 * The order of the spreads is the order of the sections.
 */
export const sections: readonly GallerySection[] = [
  ...texts,
  ...buttons,
  ...dialogs,
  ...messages,
  ...documents,
  ...forms,
  ...badges,
  ...tabs,
  ...accordions,
  ...headers,
  ...tables,
  ...sheets,
  ...carousels,
  ...pictures,
];
