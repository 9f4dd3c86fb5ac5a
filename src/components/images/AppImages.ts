import userNamePosition from '../../../assets/qLonUsernamePosition.png';
import { Colors } from '../theme/palette';
import { arrows } from './drawings/arrows';
import { clinical } from './drawings/clinical';
import { practice } from './drawings/practice';
import { signs } from './drawings/signs';
import { icon, type Glyph } from './icon';
import type { Picture } from './picture';
import { box, disc } from './shapes';

const { corviaCarbon01: ink, corviaCarbon02: muted, corviaCarbon03: disabled } = Colors;
const { corviaPurple100: accent, corviaMist04: white, corviaPurpleBrand: brand } = Colors;

/** A coloured tile behind the glyph: the mark of a chart section. */
const section = (glyph: Glyph, color: string, fill: string): Picture =>
  icon(glyph, color, {
    plate: { d: box(-5, -5, 34, 34, 10), fill },
    frame: [-5, -5, 34, 34],
    size: [32, 32],
  });
const selected = { tint: Colors.corviaPurple20 };
const tile = { tint: Colors.corviaPurple10 };
const severe = { tint: 'currentColor', lines: white };
const scene = (glyph: Glyph, width: number, height: number): Picture =>
  icon(glyph, accent, { size: [width, height], tint: Colors.corviaPurple10 });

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
  corviaLogo: icon(practice.house, brand, { size: [40, 40] }),
  corviaLogoComplete: icon(practice.house, brand),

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
  wavingHand: icon(practice.hand, Colors.corviaHoneyDark, { tint: Colors.corviaHoney50 }),
  upperCaret: icon(arrows.caretUp, ink, { frame: [3, 6, 18, 12], size: [9, 6] }),
  lowerCaret: icon(arrows.caretDown, ink, { frame: [3, 6, 18, 12], size: [9, 6] }),
  MagnifyingPurple: icon(practice.magnifier, accent),
  starIconFilled: icon(signs.star, Colors.corviaHoney100, { tint: 'currentColor' }),
  starIconEmpty: icon(signs.star, disabled),

  // Onboarding
  CheckYourSchedule: scene(practice.calendarDay, 240, 280),
  AccessYourInbox: scene(practice.inbox, 240, 280),
  SearchForPatients: scene(practice.magnifier, 240, 280),
  ViewPatientChart: scene(practice.clipboardList, 240, 280),
  AccessHelpAnywhere: scene(practice.lifebuoy, 240, 280),

  // Chart sections
  Documents: section(practice.page, Colors.corviaForgeBrand, Colors.corviaForge10),
  Allergies: section(clinical.flower, Colors.corviaOrchidBrand, Colors.corviaOrchid10),
  Problems: section(clinical.stethoscope, brand, Colors.corviaPurple10),
  Medicines: section(clinical.capsule, Colors.corviaHoneyDark, Colors.corviaHoney15),
  Vaccines: section(clinical.syringe, Colors.corviaLimeDark2, Colors.corviaLime10),
  Vitals: section(clinical.heart, Colors.corviaOrchidBrand, Colors.corviaOrchid10),
  Lab: section(clinical.flask, Colors.corviaForgeBrand, Colors.corviaForge10),
  Imaging: section(clinical.ribs, brand, Colors.corviaPurple10),
  Visits: section(practice.calendarVisit, Colors.corviaLimeDark2, Colors.corviaLime10),
  TelehealthIcon: icon(practice.camera, accent),

  // Empty states
  NoAppointmentsScheduled: scene(practice.calendar, 220, 202),
  NoDataView: scene(practice.page, 220, 202),
  NoInboxItem: scene(practice.inbox, 220, 202),
  NoResultFound: scene(practice.magnifier, 138, 151),
  NoTableData: scene(practice.clipboardList, 138, 151),
  VitalsNoneRecorded: scene(clinical.heart, 138, 151),
  NoneAllergies: scene(clinical.flower, 120, 120),
  NoneDocuments: scene(practice.page, 120, 120),
  NoneMedications: scene(clinical.capsule, 120, 120),
  NoneProblems: scene(clinical.stethoscope, 120, 120),
  NoneVaccines: scene(clinical.syringe, 120, 120),
  NoneVisits: scene(practice.calendarVisit, 120, 120),
  EmptyChatList: scene(practice.speech, 120, 120),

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
  checkWithoutBorder: icon(signs.check, Colors.corviaLimeDark, { frame: [4, 4, 16, 16] }),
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
} as const satisfies Record<string, Picture | number>;
