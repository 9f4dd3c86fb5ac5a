/*
 * Shows text buttons and icon buttons in each combination of colour scheme and variant, with a
 * stage for each combination and the sizes side by side. Both demos draw on the same lists, so a
 * new scheme, variant or size reaches them together.
 */
import { useState } from 'react';

import { CustomButton } from '../CustomButton/CustomButton';
import { IconButton } from '../IconButton/IconButton';
import { KitIcons } from '../images/KitIcons';
import { LONG_TEXT } from './samples';
import { Stage } from './Stage';

const schemes = ['primary', 'secondary'] as const;
/**
 * `undefined` leaves the prop unset, which shows the component's default look; the same goes for
 * `sizes`.
 */
const variants = [undefined, 'emphasis', 'outlined'] as const;
const sizes = ['small', undefined, 'large'] as const;

/**
 * Two schemes by three variants make six looks, the three primary ones first.
 */
const looks = schemes.flatMap((colorScheme) => variants.map((variant) => ({ colorScheme, variant })));
/**
 * `join` writes `undefined` as nothing, so the default look of the first scheme is named 'primary
 * ' with a space at its end. The names stay distinct, as keys must.
 */
const nameOf = ({ colorScheme, variant }: (typeof looks)[number]) => [colorScheme, variant].join(' ');

const PlainButtons = () => {
  // One count for the whole demo, shown in the title of the button with the picture. The disabled
  // buttons have the handler too, so a press that got through would show there.
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      {looks.map((look) => (
        <Stage key={nameOf(look)} caption={nameOf(look)} isRow>
          {sizes.map((size) => (
            <CustomButton key={size ?? ''} {...look} size={size} title="Refresh" onSubmit={press} />
          ))}
          <CustomButton {...look} size="large" title="Disabled" isDisabled onSubmit={press} />
        </Stage>
      ))}
      <Stage caption="With a picture, without a title, with too long a title" isRow>
        <CustomButton
          title={`Pressed ${presses} times`}
          size="large"
          buttonIcon={<KitIcons.Caret width={16} height={16} />}
          onSubmit={press}
        />
        <CustomButton />
        <CustomButton size="large" title={LONG_TEXT} style={{ maxWidth: '100%' }} />
      </Stage>
    </>
  );
};

const IconButtons = () => (
  <>
    {looks.map((look) => (
      <Stage key={nameOf(look)} caption={nameOf(look)} isRow>
        {sizes.map((size) => (
          <IconButton key={size ?? ''} {...look} size={size} title="Add" iconName="Plus" iconSide="left" />
        ))}
        <IconButton {...look} size="large" title="Next" iconName="NEXT_ENABLED" />
        <IconButton {...look} size="large" title="Next" iconName="NEXT_DISABLED" isDisabled />
      </Stage>
    ))}
  </>
);

export const buttons = [
  { title: 'Buttons', Demo: PlainButtons },
  { title: 'Icon buttons', Demo: IconButtons },
];
