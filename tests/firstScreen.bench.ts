import { gzipSync } from 'node:zlib';
import { execSync } from 'node:child_process';
import { serveBuild } from '@game/tools/site/serve';
import type { Benchmark } from './benchmark';
import { launchChromium } from './browser/chromium';

/** Builds the site and weighs the scripts that a browser has fetched when the splash goes. */
export const measure: Benchmark = async () => {
  execSync('npm run --silent build', { stdio: 'pipe' });
  const [site, browser] = await Promise.all([serveBuild(), launchChromium()]);
  try {
    const page = await browser.newPage();
    const scripts: Promise<Buffer>[] = [];
    page.on('response', response => response.url().endsWith('.js') && scripts.push(response.body()));
    await page.goto(site.url);
    await page.waitForSelector('#splash.done', { state: 'attached' });
    const sizes = (await Promise.all(scripts)).map(script => gzipSync(script).length);
    return [
      {
        what: 'script of the first screen, compressed',
        value: sizes.reduce((a, b) => a + b) / 1000,
        unit: 'kB',
        aim: 300,
      },
      { what: '  in so many files', value: sizes.length, unit: 'files' },
    ];
  } finally {
    await Promise.all([browser.close(), site.close()]);
  }
};
