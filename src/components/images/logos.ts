import { Colors } from '../theme/palette';
import { mark, nameplate } from './drawings/logo';
import { picture } from './picture';

// Apart from the other pictures, whose drawings the first screen needn't wait for.

export const corviaLogo = picture({
  layers: mark(Colors.corviaPurpleBrand, Colors.corviaHoneyBrand),
  frame: [0, 0, 48, 48],
  size: [40, 40],
});

export const corviaLogoComplete = picture({ layers: nameplate, frame: [6, 0, 182, 46] });
