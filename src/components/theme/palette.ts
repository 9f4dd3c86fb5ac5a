/*
 * Defines the app's colours as ramps and offers them in three forms: flat in Colors, grouped in
 * FullPalette, and by role in SementicPalette. The ramps are spread into one object, so a key must
 * be unique across them, or the later ramp would silently replace the earlier colour. Roles read
 * from Colors and follow a change to a ramp, except link and selectClick, which have values of
 * their own. The sizes pass through moderateScale once, when the module loads.
 */
import { moderateScale } from './scaling';

/**
 * A number is the share of the 100 colour mixed with white. For 50, red is halfway from 98 to 255,
 * about 176, or B0 in hex. The brand colour is darker than 100 and stands outside these steps.
 */
const purple = {
  corviaPurpleBrand: '#4E2D82',
  corviaPurple100: '#622FB4',
  corviaPurple85: '#7A4EBF',
  corviaPurple70: '#916DCB',
  corviaPurple50: '#B097D9',
  corviaPurple30: '#D0C1E9',
  corviaPurple20: '#E0D5F0',
  corviaPurple15: '#E7E0F4',
  corviaPurple10: '#EFEAF7',
} as const;

/**
 * Here the numbers are mere positions, from darkest to lightest, not shares of a colour.
 */
const carbon = {
  corviaCarbon01: '#222222',
  corviaCarbon02: '#767676',
  corviaCarbon03: '#B3B3B3',
  corviaCarbon04: '#D0D2D6',
} as const;

/**
 * Also runs towards the light and ends in pure white, which thing uses as its default fill.
 */
const mist = {
  corviaMist01: '#E4E7EF',
  corviaMist02: '#F1F3F7',
  corviaMist03: '#F7F7F7',
  corviaMist04: '#FFFFFF',
} as const;

/**
 * Eight digits: the last two are the opacity, 80 in hex or 128 of 255, so this is black at about
 * half strength and what lies beneath shows through.
 */
const gray = { corviaGray01: '#00000080' } as const;

/**
 * Steps mix from 100, not from the darker brand colour.
 */
const orchid = {
  corviaOrchidBrand: '#B4005B',
  corviaOrchid100: '#DE167C',
  corviaOrchid70: '#E85CA3',
  corviaOrchid50: '#EE8ABD',
  corviaOrchid30: '#F5B9D8',
  corviaOrchid15: '#FADCEB',
  corviaOrchid10: '#FCE8F2',
} as const;

/**
 * The brand colour is a little lighter than 100, and the dark one is far deeper than both.
 */
const honey = {
  corviaHoneyBrand: '#F3A61C',
  corviaHoney100: '#EF9816',
  corviaHoney70: '#F4B75C',
  corviaHoney50: '#F7CC8A',
  corviaHoney30: '#FAE0B9',
  corviaHoney15: '#FDF0DC',
  corviaHoney10: '#FEF5E8',
  corviaHoneyDark: '#CE5A00',
} as const;

/**
 * The tints derive from 100, a brighter green than the brand's. Of the two dark ones, the second
 * is the darker.
 */
const lime = {
  corviaLimeBrand: '#589C48',
  corviaLime100: '#1AB250',
  corviaLime70: '#5FC985',
  corviaLime50: '#8CD8A7',
  corviaLime30: '#BAE8CB',
  corviaLime15: '#DDF3E5',
  corviaLime10: '#E8F7EE',
  corviaLimeDark: '#118647',
  corviaLimeDark2: '#0F733D',
} as const;

/**
 * Has no 100: the brand colour is the full strength that the tints are mixed from.
 */
const lite = {
  corviaLiteBrand: '#9C28B1',
  corviaLite70: '#BA69C8',
  corviaLite50: '#CD93D8',
  corviaLite30: '#E1BFE8',
  corviaLite15: '#F0DFF3',
  corviaLite10: '#F5EAF7',
} as const;

/**
 * As with purple, the brand colour is darker than 100 and the tints start from 100.
 */
const forge = {
  corviaForgeBrand: '#0466B4',
  corviaForge100: '#057BD9',
  corviaForge70: '#50A3E4',
  corviaForge50: '#82BDEC',
  corviaForge30: '#B4D7F4',
  corviaForge15: '#DAEBF9',
  corviaForge10: '#E6F2FB',
} as const;

/**
 * The brand key has its words in a different order from the other ramps. Its colour is the base of
 * the tints.
 */
const peacock = {
  corviaBrandPeacock: '#5AB7CE',
  corviaPeacock70: '#8CCDDD',
  corviaPeacock50: '#ACDBE6',
  corviaPeacock30: '#CEE9F0',
  corviaPeacock15: '#E6F4F8',
  corviaPeacock10: '#EFF8FA',
} as const;

/**
 * Has no brand colour; 100 is the base, with two darker shades beside it.
 */
const lemon = {
  corviaLemon100: '#DECB1D',
  corviaLemon70: '#E8DA61',
  corviaLemon50: '#EFE58E',
  corviaLemon30: '#F5EFBB',
  corviaLemon15: '#FAF7DD',
  corviaLemon10: '#FCFAE8',
  corviaLemonDark: '#B8B21E',
  corviaLemonDark2: '#7A7015',
} as const;

/**
 * The base is already pale, so the steps lie close together: at 10 it is nearly white.
 */
const cream = {
  corviaCreamBrand: '#F2ECDE',
  corviaCream70: '#F6F2E8',
  corviaCream50: '#F8F5EE',
  corviaCream30: '#FBF9F5',
  corviaCream15: '#FDFCFA',
  corviaCream10: '#FEFDFC',
} as const;

/** Every colour by its own key: what widgets and screens write. */
export const Colors = {
  ...purple,
  ...carbon,
  ...mist,
  ...gray,
  ...orchid,
  ...honey,
  ...lime,
  ...lite,
  ...forge,
  ...peacock,
  ...lemon,
  ...cream,
} as const;

/** The same colours by ramp, with the two scales of sizes. */
export const FullPalette = {
  colors: {
    primary: { purple, monochrome: { carbon, mist }, gray },
    secondary: { orchid, honey, lime, lite, forge, peacock, lemon, cream },
  },
  spacing: { s: moderateScale(8), m: moderateScale(16), l: moderateScale(24), xl: moderateScale(40) },
  fontSize: {
    S: moderateScale(14),
    M: moderateScale(18),
    L: moderateScale(20),
    XL: moderateScale(26),
    XXL: moderateScale(36),
  },
} as const;

/** Colours by the part they play. */
export const SementicPalette = {
  font: {
    default: Colors.corviaCarbon01,
    muted: Colors.corviaCarbon02,
    disabled: Colors.corviaCarbon03,
    inverted: Colors.corviaMist04,
    alert: Colors.corviaOrchid100,
  },
  background: {
    default: Colors.corviaMist04,
    lightGrey: Colors.corviaMist03,
    grey: Colors.corviaMist02,
  },
  colorBorder: {
    default: Colors.corviaMist01,
    light: Colors.corviaMist02,
    dark: Colors.corviaCarbon04,
  },
  colorInteraction: {
    default: Colors.corviaPurpleBrand,
    hoverTap: Colors.corviaPurple100,
    link: '#6416E0',
    light: Colors.corviaMist02,
    hoverLight: Colors.corviaPurple15,
    hoverGhost: Colors.corviaMist03,
    disabled: Colors.corviaCarbon04,
    selectClick: '#3D2365',
  },
  colorAlert: {
    info: Colors.corviaMist02,
    new: Colors.corviaPurple100,
    neutral: Colors.corviaForgeBrand,
    success: Colors.corviaLimeDark,
    warning: Colors.corviaLemon100,
    attention: Colors.corviaHoney100,
    critical: Colors.corviaOrchid100,
    newLight: Colors.corviaPurple10,
    neutralLight: Colors.corviaForge10,
    successLight: Colors.corviaLime10,
    warningLight: Colors.corviaLemon15,
    attentionLight: Colors.corviaHoney15,
    criticalLight: Colors.corviaOrchid10,
  },
} as const;
