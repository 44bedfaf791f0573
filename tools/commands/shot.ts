/*
 * Opens each named subject in a page of its own, takes the steps from the command line and saves a
 * picture of the outcome. The parsed tokens keep the order in which the options were typed, and
 * takeSteps looks each of them up in STEPS, whose keys also declare those options. The site is a
 * bundle or the plain sources. Failures are printed and set the exit code to 1, but later subjects
 * still get their turn.
 */
import { parseArgs } from 'node:util';
import type { Stage } from '@game/server/node/Stages';
import { launchChromium, needChromium } from '@game/tests/browser/chromium';
import { GamePage } from '@game/tests/browser/GamePage';
import { messageOf } from '../art/files';
import { forDevelopers, GAME_PAGE } from '../site/builds';
import { buildAndServe, serveSources, type Site } from '../site/serve';

const USAGE = `npm run shot -- <prefab path | view key | sample | game>… [steps] [options]
steps, done in the order given:
  --wait SECONDS     --until TARGET     --tap X,Y | TARGET     --type TARGET=TEXT
  --eval SCRIPT      prints its value; \`probe\` is at hand
  --cue NAME[=N]     fires a cue of the scenario
  --snap FILE.png    a picture on the way
options: --login (as a guest first)  --scenario NAME (the same, in that scenario)
         --size WxH  --density N  --out FILE.png  --tree (prints the shown nodes)
         --sources (slower, but errors name their files and lines, and --eval can import a module)
A TARGET is a node's name, the end of its path or a label's text; X,Y are counted from the picture's top left.`;

const SETTLE_SECONDS = 0.5;

/**
 * A new entry here becomes a repeatable option with a text value by itself; only USAGE has to be
 * extended by hand.
 */
const STEPS: Record<string, (game: GamePage, value: string, stage: Stage) => Promise<void>> = {
  wait: (game, seconds) => game.wait(Number(seconds)),
  until: (game, target) => game.waitFor(target),
  tap(game, target) {
    // Two whole numbers with a comma are a point, anything else is a target. The numbers are still
    // text when x is tested, so a tap at 0,0 counts as a point.
    const [, x, y] = /^(\d+),(\d+)$/.exec(target) ?? [];
    return x ? game.tapAt(Number(x), Number(y)) : game.tap(target);
  },
  type(game, assignment) {
    // Only the first equals sign separates: "name=a=b" types "a=b" into "name".
    const [target, ...text] = assignment.split('=');
    return game.type(target, text.join('='));
  },
  eval: async (game, script) => console.log(await game.page.evaluate(script)),
  async cue(_game, assignment, stage) {
    const [name, value] = assignment.split('=');
    // Without "=N" the cue gets no value, whereas "=0" passes on 0, since the text "0" isn't
    // empty.
    stage.cue(name, value ? Number(value) : undefined);
  },
  snap,
};

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    ...Object.fromEntries(Object.keys(STEPS).map(step => [step, { type: 'string', multiple: true } as const])),
    size: { type: 'string', default: '1136x640' },
    density: { type: 'string', default: '1' },
    out: { type: 'string' },
    login: { type: 'boolean' },
    scenario: { type: 'string' },
    tree: { type: 'boolean' },
    sources: { type: 'boolean' },
  },
});
const [width, height] = values.size.split('x').map(Number);
const density = Number(values.density);
// Asking for "not greater than 0" also catches what isn't a number: "800" leaves the height
// undefined, and "axb" gives NaN. One --out can't serve several subjects, as each would write over
// the last.
if (positionals.length === 0 || !(width > 0 && height > 0 && density > 0) || (values.out && positionals.length > 1)) {
  console.error(USAGE);
  process.exit(2);
}

needChromium();

async function snap(game: GamePage, file: string): Promise<void> {
  await game.wait(SETTLE_SECONDS);
  await game.screenshot(file);
  console.log(file);
}

function addressOf(subject: string): string {
  // The game is the root page and takes no parameters. For the others a scenario implies the
  // login.
  if (subject === 'game') return '';
  return `dev.html?bare&show=${encodeURIComponent(subject)}${values.login || values.scenario ? '&login' : ''}`;
}

function complain(error: unknown): void {
  console.error(messageOf(error));
  process.exitCode = 1;
}

async function takeSteps(game: GamePage, stage: Stage): Promise<void> {
  // One at a time, as a step may need what the one before has brought about. Options that are no
  // steps, such as size, have no entry and are passed over.
  for (const token of tokens) if (token.kind === 'option') await STEPS[token.name]?.(game, token.value ?? '', stage);
}

/** A step that fails still leaves a picture, which usually shows why. */
async function shoot(subject: string): Promise<void> {
  // What remains beside the settings is the stage, through which --cue reaches the scenario of
  // this page.
  const { settings, ...stage } = site.play(values.scenario ?? {});
  const options = { size: { width, height }, density, settings };
  const game = await GamePage.open(browser, site.url + addressOf(subject), options);
  // Drawing in software is most of the cost, and only the pictures need it.
  await game.evaluate(probe => void (probe.display.drawEvery = Infinity));
  await takeSteps(game, stage).catch(complain);
  // Slashes become dashes, so that "/a/b" is saved as shots/a-b.png and not in a folder of its
  // own.
  await snap(game, values.out ?? `shots/${subject.replace(/^\//, '').replaceAll('/', '-')}.png`);
  if (values.tree) console.log(await game.evaluate(probe => probe.tree()));
  for (const warning of new Set(game.warnings)) console.warn(`warning: ${warning}`);
  // The server has told already which modules are broken, and why.
  for (const error of new Set(game.errors)) if (!error.includes('status of 500')) complain(`error: ${error}`);
  await game.close();
}

/** A bundle loads several times faster than the sources, but one broken file spoils all of it. */
async function serve(): Promise<Site> {
  if (values.sources) return serveSources();
  // Bundles only the pages that are needed, and each once, however many subjects share it.
  const pages = new Set(positionals.map(subject => (subject === 'game' ? GAME_PAGE : 'dev.html')));
  return buildAndServe([...pages].map(forDevelopers)).catch(error => {
    console.warn(
      `warning: serving the sources, since they can't be bundled: ${messageOf(error).split('\n    at ')[0]}`,
    );
    return serveSources();
  });
}

const [site, browser] = await Promise.all([serve(), launchChromium()]);
// Catches what shoot lets through, such as a page that won't open.
for (const subject of positionals) await shoot(subject).catch(complain);
await browser.close();
// Ends the site's server too, and keeps the exit code that complain may have set.
process.exit();
