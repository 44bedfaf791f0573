/**
 * `npm run sheets -- <word>…`: contact sheets of the scenarios, views and samples whose names contain one of the words,
 * each with all its tabs, on a phone's screen.
 */
import { join } from 'node:path';
import { launchChromium, needChromium, openWithSharedCache } from '@game/tests/browser/chromium';
import { GamePage } from '@game/tests/browser/GamePage';
import { lookAtTabs, tour } from '@game/tests/browser/tour';
import sharp from 'sharp';
import { messageOf, PROJECT_ROOT, writeWhole } from '../art/files';
import { forDevelopers, GAME_PAGE } from '../site/builds';
import { buildAndServe } from '../site/serve';

const PHONE = { width: 844, height: 390 };
/**
 * Keeps the phone's proportions: 844 by 390 shrinks to 400 by 185, so a picture fills its cell.
 */
const CELL = { width: 400, height: 185 };
const CAPTION_HEIGHT = 20;
const COLUMNS = 3;
const ROWS = 5;
const PAGES_AT_ONCE = 4;
/** For what moves into its place. */
const SETTLE_SECONDS = 1;

interface Picture {
  caption: string;
  png: Buffer;
}

const words = process.argv.slice(2);
if (words.length === 0) {
  console.error('Name some: npm run sheets -- 440 mail. A lone "." stands for all.');
  process.exit(2);
}
needChromium();
const isWanted = (name: string) => words.some(word => word === '.' || name.toLowerCase().includes(word.toLowerCase()));

const [site, browser] = await Promise.all([
  buildAndServe([GAME_PAGE, 'dev.html'].map(forDevelopers)),
  launchChromium(),
]);
const context = await openWithSharedCache(browser, PHONE);

async function take(game: GamePage, caption: string): Promise<Picture> {
  await game.wait(SETTLE_SECONDS);
  // The page no longer draws by itself, as photograph has switched that off, so the frame for the
  // screenshot is asked for here.
  await game.evaluate(({ display }) => display.draw());
  return { caption, png: await game.page.screenshot({ animations: 'disabled' }) };
}

/** What went wrong on the way is printed, and the pictures taken until then are kept. */
async function photograph(
  subject: string,
  address: string,
  scenario: string | undefined,
  walk: (game: GamePage, look: (sight: string) => Promise<void>) => Promise<void>,
): Promise<Picture[]> {
  const pictures: Picture[] = [];
  const { settings } = site.play(scenario ?? {});
  const game = await GamePage.open(browser, site.url + address, { context, settings });
  // Several pages run at once, and frames between the pictures would be drawn for nobody.
  await game.evaluate(({ display }) => void (display.drawEvery = Infinity));
  try {
    // The walk decides when to look; each look adds one picture under the subject's name, so their
    // order is that of the walk.
    await walk(game, async sight => void pictures.push(await take(game, `${subject} ${sight}`)));
  } catch (error) {
    console.error(`${subject}: ${messageOf(error)}`);
    pictures.push(await take(game, `${subject} failed`));
  }
  // An error that repeats, perhaps with every frame, is told once.
  for (const error of new Set(game.errors)) console.error(`${subject}: ${error}`);
  await game.close();
  return pictures;
}

/** The names on the developers' page, under the headings "Samples" and "Views". */
async function listViews(): Promise<string[]> {
  const { page } = await GamePage.open(browser, `${site.url}dev.html`);
  // Takes the links of the first two sections, so the order of the headings on that page matters
  // here.
  const names = await page.locator('nav section:nth-of-type(-n+2) a').allTextContents();
  await page.close();
  // A name that stands under both headings would otherwise be photographed twice.
  return [...new Set(names)];
}

/**
 * These are only descriptions: no page opens until photographAll calls walk, so subjects that
 * nobody asked for cost nothing.
 */
const ofScenarios = site.server.world.scenarios.declared.pairs.map(([name, scenario]) => ({
  name,
  walk: () =>
    photograph(name, '', name, (game, look) =>
      tour(game, scenario, async sight => {
        await look(sight);
        // Only sights named by a bare number get their tabs photographed: "12" is followed by "12,
        // tab …", while a sight with any other name stays a single picture.
        if (/^\d+$/.test(sight)) await lookAtTabs(game, tab => look(`${sight}, tab ${tab}`));
      }),
    ),
}));

const ofViews = (await listViews()).map(name => ({
  name,
  walk: () =>
    photograph(name, `dev.html?bare&login&show=${encodeURIComponent(name)}`, undefined, async (game, look) => {
      await game.waitForLoads();
      await look('');
      await lookAtTabs(game, tab => look(`tab ${tab}`));
    }),
}));

function labelled({ caption }: Picture): Buffer {
  // These characters would break the SVG around the caption, so they are dropped.
  const text = caption.replace(/[<&]/g, '');
  const size = `width="${CELL.width}" height="${CAPTION_HEIGHT}"`;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" ${size}><text x="4" y="15" font-size="14" fill="#fff">${text}</text></svg>`,
  );
}

async function writeSheet(file: string, pictures: Picture[]): Promise<void> {
  const rows = Math.ceil(pictures.length / COLUMNS);
  // Columns are 4 pixels apart; rows need no gap, since the caption's strip separates them.
  const pitch = { x: CELL.width + 4, y: CELL.height + CAPTION_HEIGHT };
  const parts = pictures.map(async (picture, index) => {
    // Index 7 is column 1 of row 2, counted from 0, so it goes to left 404, top 410.
    const [left, top] = [(index % COLUMNS) * pitch.x, Math.floor(index / COLUMNS) * pitch.y];
    const shrunk = await sharp(picture.png).resize(CELL.width, CELL.height, { fit: 'inside' }).toBuffer();
    return [
      { input: labelled(picture), left, top },
      { input: shrunk, left, top: top + CAPTION_HEIGHT },
    ];
  });
  // A last row that isn't full shows this background in its empty cells.
  const create = { width: COLUMNS * pitch.x, height: rows * pitch.y, channels: 3, background: '#123' } as const;
  const sheet = sharp({ create }).composite((await Promise.all(parts)).flat());
  writeWhole(join(PROJECT_ROOT, file), await sheet.png().toBuffer());
  console.log(file);
}

interface Subject {
  name: string;
  walk(): Promise<Picture[]>;
}

/** On a busy machine a page may not even open. The others are still worth a look. */
async function walkIfPossible({ name, walk }: Subject): Promise<Picture[]> {
  try {
    return await walk();
  } catch (error) {
    console.error(`${name}: ${messageOf(error)}`);
    return [];
  }
}

async function photographAll(subjects: Subject[]): Promise<Picture[]> {
  const pictures: Picture[][] = [];
  // One iterator for all the workers: whoever is free takes the next subject, and none is taken
  // twice. Turning it into an array per worker would photograph everything four times.
  const waiting = subjects.filter(({ name }) => isWanted(name)).entries();
  async function work(): Promise<void> {
    // Stored by index, since pages finish in any order but the sheets should follow the order of
    // the subjects.
    for (const [index, subject] of waiting) pictures[index] = await walkIfPossible(subject);
  }
  await Promise.all(Array.from({ length: PAGES_AT_ONCE }, work));
  return pictures.flat();
}

// One after the other: the server closes a scenario when many more have been opened, and every view opens one.
const all = [...(await photographAll(ofScenarios)), ...(await photographAll(ofViews))];
// Fifteen pictures go on a sheet: 32 make three files, the last with two pictures.
for (let first = 0; first < all.length; first += COLUMNS * ROWS) {
  const number = first / (COLUMNS * ROWS) + 1;
  // Named after the first word alone, with "." becoming "all", so a later run that begins with the
  // same word writes over these files.
  await writeSheet(
    `shots/sheet-${words[0].replace(/\W+/g, 'all')}-${number}.png`,
    all.slice(first, first + COLUMNS * ROWS),
  );
}
await browser.close();
if (all.length === 0) console.error(`No scenario, view or sample is named like ${words.join(' or ')}.`);
// Leaves with 2 when there is nothing to show, as when no word was given. The explicit exit also
// ends the site that is still being served.
process.exit(all.length === 0 ? 2 : 0);
