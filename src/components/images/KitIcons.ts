/*
 * Maps the keys that the general widgets use to their icons, made on load from the same glyphs as
 * the app's own pictures. Some keys exist in both maps with different drawings: ExclamationMark is
 * a ring in the alert colour here and a triangle in dark honey there, and magnifyingGlass is muted
 * here but ink there. Which one a component gets depends on the map it imports.
 */
import { Colors } from '../theme/palette';
import { arrows } from './drawings/arrows';
import { practice } from './drawings/practice';
import { signs } from './drawings/signs';
import { icon } from './icon';
import { unplugged } from './illustrations/unplugged';
import type { Picture } from './picture';
import { box } from './shapes';

/**
 * The three carets that point right differ only in these colours and the accent, so a change of
 * state does not move the arrow.
 */
const { corviaCarbon01: ink, corviaCarbon02: muted, corviaCarbon03: disabled } = Colors;
/**
 * White also fills the banner's tab. Its plate runs from -13 to 37 and the frame from -14 to 38:
 * the spare unit leaves room for the outline, half of which lies outside the shape. The corner
 * radius of 13 is half the height of 26, which makes the ends round.
 */
const { corviaPurple100: accent, corviaMist04: white, corviaOrchid100: alert } = Colors;

/** The pull-tab of a banner: a white pill that hangs below its strip. */
const tab = {
  plate: { d: box(-13, 1, 50, 26, 13), fill: white, stroke: Colors.corviaCarbon04 },
  frame: [-14, 0, 52, 28],
} as const;

/** Pictures of the general widgets. Those of the app's own screens are in AppImages, some under the same keys. */
export const KitIcons = {
  CrossIcon: icon(signs.cross, ink),
  PatientStatus: icon(signs.warningInTriangle, alert, { tint: Colors.corviaOrchid10 }),
  CaretBack: icon(arrows.caretLeft, ink),
  Caret: icon(arrows.caretRight, ink),
  CaretDisabled: icon(arrows.caretRight, disabled),
  CaretEnabled: icon(arrows.caretRight, accent),
  plusIcon: icon(signs.plus, accent),
  successToastIcon: icon(signs.checkInRing, Colors.corviaLime50),
  loaderToastIcon: icon(signs.hourglass, Colors.corviaPurple30),
  alertToastIcon: icon(signs.warningInTriangle, Colors.corviaHoney50),
  infoToastIcon: icon(signs.infoInRing, Colors.corviaForge50),
  ShockedSocket: unplugged,
  ExclamationMark: icon(signs.warningInRing, alert, { size: [16, 16] }),
  magnifyingGlass: icon(practice.magnifier, muted),
  deletesmall: icon(signs.crossInRing, muted),
  TinyCheck: icon(signs.check, white, { frame: [6, 6, 12.5, 12.5] }),
  TinyCheckBlack: icon(signs.check, ink, { frame: [6, 6, 12.5, 12.5], size: [10, 10] }),
  CaretUp: icon(arrows.caretUp, ink, { size: [16, 16] }),
  CaretDown: icon(arrows.caretDown, ink, { size: [16, 16] }),
  BannerIconUp: icon(arrows.caretUp, ink, tab),
  BannerIconDown: icon(arrows.caretDown, ink, tab),
  LeftArrow: icon(arrows.left, accent, { size: [20, 20] }),
  RightArrow: icon(arrows.right, accent, { size: [20, 20] }),
  StepperMinus: icon(signs.minusInRing, accent),
  StepperPlus: icon(signs.plusInRing, accent),
  X: icon(signs.cross, muted),
} as const satisfies Record<string, Picture>;
