// Draws the backend's pictures into backend/pictures, from the parts of the app's own drawings.
// Run it after changing scenes.tsx: npx tsx scripts/pictures/draw.ts
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import React from 'react';
import { font } from '../../backend/world/pictures';
import { findBrowser } from '../browser.mjs';
import type { Picture } from './scenes';

// Outside the bundler nothing chooses a module's browser side, or brings React to the files with JSX.
require('../../src/ui/drawings/svg.web');
require.cache[require.resolve('../../src/ui/drawings/svg')] =
  require.cache[require.resolve('../../src/ui/drawings/svg.web')];
Object.assign(globalThis, { React });

const { renderToStaticMarkup } = require('react-dom/server');
const { bitmaps, vectors }: typeof import('./scenes') = require('./scenes');

const folder = join(__dirname, '../../backend/pictures');
const svgOf = ({ width, height, art }: Picture) =>
  renderToStaticMarkup(
    React.createElement('svg', { xmlns: 'http://www.w3.org/2000/svg', viewBox: `0 0 ${width} ${height}` }, art),
  );

const faces = ([400, 700] as const)
  .map(
    (weight) =>
      `@font-face { font-family: Nunito; font-weight: ${weight}; src: url(data:font/woff2;base64,${font(weight).toString('base64')}); }`,
  )
  .join('');

const draw = async () => {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder);
  for (const [name, picture] of Object.entries(vectors)) writeFileSync(join(folder, `${name}.svg`), svgOf(picture));

  const browser = await chromium.launch({ executablePath: findBrowser() });
  const page = await browser.newPage();
  for (const [name, picture] of Object.entries(bitmaps)) {
    await page.setViewportSize({ width: picture.width * picture.scale, height: picture.height * picture.scale });
    await page.setContent(`<style>${faces}</style><body style="margin: 0">${svgOf(picture)}</body>`);
    await page.evaluate('document.fonts.ready');
    await page.screenshot({ path: join(folder, `${name}.png`), omitBackground: true });
  }
  await browser.close();
};
draw();
