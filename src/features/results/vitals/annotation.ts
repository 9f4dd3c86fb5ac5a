import { BLOOD_PRESSURE, NOT_PERFORMED } from './readings';

const O2_SATURATION = 'O2 Saturation';
const OXYGEN_QUANTITY = 'O2 Saturation Oxygen Quantity';
const BMI = 'BMI';

/** "Position: Sitting" gives the label and the value; a piece without a colon is all value. */
const readPiece = (piece: string) => {
  const parts = piece.split(':').map((part) => part.trim());
  return { label: parts.at(-2) ?? '', value: parts.at(-1) ?? '' };
};

/** Why a measurement is missing. Behind the reason a blood pressure may tell the arm. */
const getReason = (name: string, attributes: string) => {
  const parts = attributes.split(':').map((part) => part.trim());
  const reasons = [name === BLOOD_PRESSURE && parts.at(-2)?.split(',')[0], parts.at(-1)];
  const reason = reasons.find((text) => text && !text.includes(NOT_PERFORMED));
  return reason ? `${NOT_PERFORMED} (${reason})` : NOT_PERFORMED;
};

/** How a reading was taken, in a few words. */
export const getAnnotation = (name: string | undefined, attributes?: string): string => {
  if (!attributes || !name || name === BMI) return '';
  if (attributes.includes(NOT_PERFORMED)) return getReason(name, attributes);
  const pieces = attributes.split(',').map(readPiece);
  if (name !== BLOOD_PRESSURE && name !== O2_SATURATION) pieces.reverse();
  return pieces
    .map(({ label, value }) => {
      if (name === O2_SATURATION) return label === OXYGEN_QUANTITY ? `${value} L/min` : value;
      return name !== BLOOD_PRESSURE && value.toLowerCase() === 'on' ? 'Out of Range' : value;
    })
    .filter(Boolean)
    .join(' ');
};
