import { Asset } from 'expo-asset';

import { fontFaces } from './font_faces';
import { whenIdle } from './idle';

const register = () => {
  const style = document.createElement('style');
  style.textContent = Object.entries(fontFaces)
    .map(
      ([name, file]) =>
        `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
    )
    .join('');
  document.head.append(style);
};

let registered = false;

/**
 * The browser fetches a face when a text first asks for it, and draws the text in its own face until then. So nothing
 * has to wait for the files, and the first screen is there sooner without them.
 */
export const useFontFaces = (): boolean => {
  if (!registered) whenIdle(register);
  registered = true;
  return true;
};
