import { Asset } from 'expo-asset';

import { fontFaces } from './font_faces';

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

/** The browser fetches a face when a text first asks for it, so nothing has to wait for the files. */
export const useFontFaces = (): boolean => {
  if (!registered) register();
  registered = true;
  return true;
};
