/** Draws the bitmaps under assets/ from the app's vector drawings: node scripts/draw_app_pictures.mjs */
import { build } from 'esbuild';
import { chromium } from 'playwright-core';
import { ensureChromium } from './chromium.mjs';

/**
 * The page's script is bundled in memory from this text, with react-native replaced by
 * react-native-web so that the drawings can be rendered in a browser. The import of
 * './scripts/app_pictures' is resolved from the working directory, so the command has to be run
 * from the project's root.
 */
const bundle = await build({
  stdin: {
    contents: `
      import { createElement } from 'react';
      import { createRoot } from 'react-dom/client';
      import { appPictures } from './scripts/app_pictures';
      const root = createRoot(document.body);
      window.names = Object.keys(appPictures);
      window.draw = (name) => root.render(createElement(appPictures[name]));
    `,
    resolveDir: process.cwd(),
  },
  bundle: true,
  write: false,
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.js', '.tsx', '.ts', '.js'],
  mainFields: ['module', 'main'],
  loader: { '.js': 'jsx' },
  jsx: 'automatic',
  define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false', global: 'window' },
});

const browser = await chromium.launch({ executablePath: await ensureChromium(), args: ['--no-sandbox'] });
try {
  const page = await browser.newPage();
  await page.setContent('<style>body { margin: 0 } svg { display: block }</style>');
  await page.addScriptTag({ content: bundle.outputFiles[0].text });
  for (const name of await page.evaluate(() => window.names)) {
    // Each picture is rendered into the same React root and so takes the place of the one before.
    await page.evaluate((picture) => window.draw(picture), name);
    // The keys of appPictures are also the file names under assets/, extension included.
    // omitBackground leaves out the page's white, so transparent parts stay transparent.
    await page.locator('svg').screenshot({ path: `assets/${name}`, omitBackground: true });
    console.log(`assets/${name}`);
  }
} finally {
  await browser.close();
}
