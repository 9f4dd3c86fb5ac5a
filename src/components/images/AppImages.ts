/*
 * Maps the keys that screens use to their pictures. Most entries are made on load by icon, from a
 * shared glyph, a colour and sometimes options; the others are finished illustrations, logos and
 * one bitmap. A glyph often serves several keys, so a change to a drawing shows in all of them,
 * while a change to an entry stays with its key. The closing satisfies checks each entry but keeps
 * the exact keys, so a misspelt key fails to compile.
 */
import type { ImageSourcePropType } from 'react-native';

import userNamePosition from '../../../assets/qLonUsernamePosition.png';
import { Colors } from '../theme/palette';
import { arrows } from './drawings/arrows';
import { clinical } from './drawings/clinical';
import { practice } from './drawings/practice';
import { signs } from './drawings/signs';
import { wavingHand, wavingLines } from './drawings/hand';
import { icon, type Glyph } from './icon';
import { clearedTray, emptyCabinet, freeDay } from './illustrations/empty_lists';
import { blankTable, lostLens, restingGauge } from './illustrations/empty_results';
import {
  blankPages,
  calmFlower,
  cleanSheet,
  emptyBottle,
  freeChair,
  quietTalk,
  vial,
} from './illustrations/empty_sections';
import { chartPage, helpPage, inboxPage, schedulePage, searchPage } from './illustrations/onboarding';
import { corviaLogo, corviaLogoComplete } from './logos';
import { picture, type Picture } from './picture';
import { box, disc } from './shapes';

/**
 * Names the colours by their role, so that one change here reaches each icon of that role. The
 * disabled colour is for arrows that cannot be pressed and for the empty star. An arrow and its
 * disabled twin share a glyph and differ in colour alone, as with ForwardIcon and
 * ForwardDisabledIcon, so swapping one for the other moves nothing on the screen.
 */
const { corviaCarbon01: ink, corviaCarbon02: muted, corviaCarbon03: disabled } = Colors;
/**
 * The brand purple is used only for two chart sections, Problems and Imaging. The frames below are
 * mostly centred on 12, the middle of the glyphs: [3, 3, 18, 18] runs from 3 to 21 and trims the
 * margin, while the section tile runs from -5 to 29 and adds 5 units around a glyph of 24. A size
 * should keep the proportions of its frame, as 18 by 12 drawn at 9 by 6 does.
 */
const { corviaPurple100: accent, corviaMist04: white, corviaPurpleBrand: brand } = Colors;

/** A coloured tile behind the glyph: the mark of a chart section. */
const section = (glyph: Glyph, color: string, fill: string): Picture =>
  icon(glyph, color, {
    plate: { d: box(-5, -5, 34, 34, 10), fill },
    frame: [-5, -5, 34, 34],
    size: [32, 32],
  });
/**
 * For the tab that is open. It has the same glyph as the closed one, so the two differ only by
 * this tint and by the accent colour in place of the muted one.
 */
const selected = { tint: Colors.corviaPurple20 };
/**
 * Shared by the entries of the home screen that carry a tint, HelpCenter and ReportIssue among
 * them, so they change together. It is one step paler than the tint of a selected tab.
 */
const tile = { tint: Colors.corviaPurple10 };
/**
 * Turns the usual scheme round: the tint is currentColor and the lines are white, where the milder
 * signs have a pale tint and lines in the strong colour. HighAlert and HighSeverity both use it,
 * so that the gravest level looks the same in either list.
 */
const severe = { tint: 'currentColor', lines: white };

/** Pictures of the app's own screens. Those of the general widgets are in KitIcons, some under the same keys. */
export const AppImages = {
  // Headers and sheets
  BackButton: icon(arrows.left, ink),
  CrossIcon: icon(signs.cross, ink),
  CrossBackIcon: icon(signs.cross, ink),
  ButtonLeftIcon: icon(arrows.caretLeft, accent),
  ButtonLeftDisabledIcon: icon(arrows.caretLeft, disabled),
  ButtonRightIcon: icon(arrows.caretRight, accent),
  ButtonRightDisabledIcon: icon(arrows.caretRight, disabled),
  FilterIcon: icon(practice.filter, accent, { frame: [3, 3, 18, 18] }),
  HelpIconNew: icon(signs.questionInRing, accent),
  corviaLogo,
  corviaLogoComplete,

  // Tabs
  home: icon(practice.house, muted),
  homeSelected: icon(practice.house, accent, selected),
  Inbox: icon(practice.inbox, muted),
  InboxSelected: icon(practice.inbox, accent, selected),
  Schedule: icon(practice.calendar, muted),
  scheduleSelected: icon(practice.calendar, accent, selected),
  settings: icon(practice.gear, muted),
  settingsSelected: icon(practice.gear, accent, selected),

  // Home
  homeScreenSchedule: icon(practice.calendarDay, accent, tile),
  homeScreenUrgentInbox: icon(practice.inboxUrgent, accent, tile),
  homeScreenInboxCheck: icon(practice.inboxCheck, accent, tile),
  homeScreenEncounterPrep: icon(practice.clipboardCheck, accent, tile),
  homeScreenOrderGroup: icon(practice.sheets, accent, tile),
  homeScreenPatientCase: icon(practice.folder, accent, tile),
  HelpCenter: icon(practice.lifebuoy, accent, tile),
  ReportIssue: icon(practice.speech, accent, tile),
  wavingHand: picture({ layers: [...wavingHand, wavingLines], frame: [1, 0, 48, 48], size: [25, 25] }),
  upperCaret: icon(arrows.caretUp, ink, { frame: [3, 6, 18, 12], size: [9, 6] }),
  lowerCaret: icon(arrows.caretDown, ink, { frame: [3, 6, 18, 12], size: [9, 6] }),
  MagnifyingPurple: icon(practice.magnifier, accent),
  starIconFilled: icon(signs.star, Colors.corviaHoney100, { tint: 'currentColor' }),
  starIconEmpty: icon(signs.star, disabled),

  // Onboarding
  CheckYourSchedule: schedulePage,
  AccessYourInbox: inboxPage,
  SearchForPatients: searchPage,
  ViewPatientChart: chartPage,
  AccessHelpAnywhere: helpPage,

  // Chart sections
  Documents: section(practice.page, Colors.corviaForgeBrand, Colors.corviaForge10),
  Allergies: section(clinical.flower, Colors.corviaHoneyDark, Colors.corviaHoney15),
  Problems: section(clinical.stethoscope, brand, Colors.corviaPurple10),
  Medicines: section(clinical.capsule, Colors.corviaForgeBrand, Colors.corviaForge10),
  Vaccines: section(clinical.syringe, Colors.corviaLimeDark2, Colors.corviaLime10),
  Vitals: section(clinical.heart, Colors.corviaOrchidBrand, Colors.corviaOrchid10),
  Lab: section(clinical.flask, Colors.corviaLiteBrand, Colors.corviaLite10),
  Imaging: section(clinical.bone, brand, Colors.corviaPurple10),
  Visits: section(practice.calendarVisit, Colors.corviaLimeDark2, Colors.corviaLime10),
  TelehealthIcon: icon(practice.camera, accent),

  // Empty states
  NoAppointmentsScheduled: freeDay,
  NoDataView: emptyCabinet,
  NoInboxItem: clearedTray,
  NoResultFound: lostLens,
  NoTableData: blankTable,
  VitalsNoneRecorded: restingGauge,
  NoneAllergies: calmFlower,
  NoneDocuments: blankPages,
  NoneMedications: emptyBottle,
  NoneProblems: cleanSheet,
  NoneVaccines: vial,
  NoneVisits: freeChair,
  EmptyChatList: quietTalk,

  // Rows and fields
  Chevron: icon(arrows.caretRight, muted, { frame: [3, 3, 18, 18] }),
  dotSeperator: icon(signs.dot, muted, { tint: 'currentColor', size: [4, 4] }),
  DotIcon: icon(signs.dot, accent, { tint: 'currentColor', size: [11, 11] }),
  Alert: icon(signs.warningInTriangle, Colors.corviaOrchid100, { tint: Colors.corviaOrchid10 }),
  HighAlert: icon(signs.warningInOctagon, Colors.corviaOrchid100, severe),
  LowAlert: icon(signs.downInRing, Colors.corviaHoneyDark, { tint: Colors.corviaHoney15 }),
  UnableToFindAlert: icon(signs.questionInRing, muted, { tint: Colors.corviaMist02 }),
  HighSeverity: icon(signs.warningInOctagon, Colors.corviaOrchid100, severe),
  ModerateSeverity: icon(signs.warningInTriangle, Colors.corviaHoneyDark, { tint: Colors.corviaHoney15 }),
  MildSeverity: icon(signs.warningInRing, Colors.corviaLemonDark2, { tint: Colors.corviaLemon15 }),
  CircularGreyAlert: icon(signs.infoInRing, muted),
  check: icon(signs.checkInRing, Colors.corviaLimeDark),
  checkWithoutBorder: icon(signs.check, Colors.corviaLimeDark, { frame: [7, 7, 10.5, 10.5] }),
  ExclamationMark: icon(signs.warningInTriangle, Colors.corviaHoneyDark),
  GraphIcon: icon(practice.graph, accent),
  DicomImage: icon(arrows.outward, accent),
  ImagePreview: section(practice.page, accent, Colors.corviaPurple10),
  PhoneWithBackground: icon(practice.phone, accent, {
    plate: { d: disc(12, 12, 21), fill: Colors.corviaPurple10 },
    frame: [-9, -9, 42, 42],
    size: [30, 30],
  }),

  // Schedule, image viewer, sign-in
  CaretDropDown: icon(arrows.caretDown, ink),
  CaretDropDownFilter: icon(arrows.caretDown, accent),
  magnifyingGlass: icon(practice.magnifier, ink),
  ForwardIcon: icon(arrows.caretRight, accent),
  ForwardDisabledIcon: icon(arrows.caretRight, disabled),
  BackwardIcon: icon(arrows.caretLeft, accent),
  BackwardDisabledIcon: icon(arrows.caretLeft, disabled),
  existing_log_in: icon(arrows.enter, white),
  QLonUsernamePosition: userNamePosition,
} as const satisfies Record<string, Picture | ImageSourcePropType>;
