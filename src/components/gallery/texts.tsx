/*
 * Shows the small parts that carry text or stand beside it. The labels are drawn from the values
 * of LabelTypes, so a new type appears without a change here; the separators, avatars and notes
 * are chosen cases, such as missing props and text that is too long.
 */
import { Avatar } from '../Avatar/Avatar';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { SectionNote } from '../SectionNote/SectionNote';
import { Separator } from '../Separator/Separator';
import { LabelTypes } from '../theme/typography';
import { LONG_TEXT, LONG_WORD } from './samples';
import { Stage } from './Stage';

const dana = { firstName: 'Dana', lastName: 'Whitlock' };
/**
 * The drawing has to be encoded: a bare # would start the fragment of the URL and cut the picture
 * off at its first colour.
 */
const PHOTO = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path d="M0 0h8v8H0z" fill="#5AB7CE"/><path d="M2.5 3a1.5 1.5 0 1 1 3 0 1.5 1.5 0 1 1-3 0M1 8a3 3 0 0 1 6 0z" fill="#FFF"/></svg>',
)}`;

/**
 * Each type is its own sample: the value serves as style, text and key.
 */
const Labels = () => (
  <>
    {Object.values(LabelTypes).map((type) => (
      <CustomLabel key={type} type={type} text={type} />
    ))}
    <Stage caption="Nested run, two lines at most">
      <CustomLabel type={LabelTypes.BODY_SMALL} numberOfLines={2} ellipsizeMode="tail" text={LONG_TEXT}>
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text="History: " />
      </CustomLabel>
    </Stage>
  </>
);

const Separators = () => (
  <>
    <Stage caption="Hairline">
      <Separator />
    </Stage>
    <Stage caption="Band">
      <Separator height={8} />
    </Stage>
  </>
);

/**
 * Covers a name at four sizes, the active variant with a name and with a photo, a photo alone, and
 * no props at all, which leaves everything to the component's defaults.
 */
const Avatars = () => (
  <Stage isRow>
    {[34, 44, 48, 64].map((size) => (
      <Avatar key={size} size={size} userDetails={dana} />
    ))}
    <Avatar variant="active" userDetails={dana} />
    <Avatar variant="active" source={PHOTO} />
    <Avatar source={PHOTO} size={64} />
    <Avatar />
  </Stage>
);

/**
 * The first note has blanks at both ends. The last one puts the long word first, has a limit of
 * two lines and gives neither author nor date.
 */
const Notes = () => (
  <>
    <Stage caption="With its author">
      <SectionNote
        note="  Call back after lunch "
        createdOrModifiedBy="D. Whitlock"
        modifiedDate="03/14/2025"
      />
    </Stage>
    <Stage caption="Long note and author">
      <SectionNote note={LONG_TEXT} createdOrModifiedBy={LONG_TEXT} modifiedDate="03/14/2025" />
    </Stage>
    <Stage caption="Two lines at most">
      <SectionNote note={`${LONG_WORD} ${LONG_TEXT}`} numberOfLines={2} />
    </Stage>
  </>
);

export const texts = [
  { title: 'Labels', Demo: Labels },
  { title: 'Separators', Demo: Separators },
  { title: 'Avatars', Demo: Avatars },
  { title: 'Notes', Demo: Notes },
];
