/** `npm run bench`: what a tick and a drawing cost for 300 moving clips, next to the bare cost of the same pictures. */
import { chromium } from 'playwright-core';
import { findBrowser } from './browser.mjs';
import { serve } from './bundle';

const { url, stop } = await serve(0, { bench: 'tools/bench-page.ts' });
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
await page.route('**/bench', (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }));
await page.goto(`${url}/bench`);
console.log(await page.evaluate("import('/js/bench.js').then(({ measure }) => measure())"));
await browser.close();
await stop();
