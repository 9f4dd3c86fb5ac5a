/*
 * Renders the app's pictures and inspects the resulting tree, for broken paths and for the size
 * they ask for.
 */
import { render } from '@testing-library/react-native';

import { moderateScale } from '../theme/scaling';
import { AppImages } from './AppImages';
import { KitIcons } from './KitIcons';
import { isPicture } from './picture';

test('every drawing is made of whole paths', () => {
  // Bitmaps are passed over. A failed calculation stays visible as text within a path string,
  // where the pattern finds it.
  const broken = [...Object.entries(KitIcons), ...Object.entries(AppImages)].filter(
    ([, Drawn]) => isPicture(Drawn) && /NaN|undefined/.test(JSON.stringify(render(<Drawn />).toJSON())),
  );
  // Comparing names makes a failure list the broken drawings.
  expect(broken.map(([name]) => name)).toEqual([]);
});

// The logo sets no size, so its frame's 182 by 46 is scaled; sizes passed in stay as they are.
test('a drawing has its own size in step with the texts, and takes a share of its parent as well as units', () => {
  const frameOf = (props: object) => render(<AppImages.corviaLogoComplete {...props} />).toJSON();
  expect(frameOf({})).toMatchObject({ props: { bbWidth: moderateScale(182), bbHeight: moderateScale(46) } });
  expect(frameOf({ width: '70%', height: 20 })).toMatchObject({ props: { bbWidth: '70%', bbHeight: 20 } });
});
