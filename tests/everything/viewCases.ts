import type { Sample, Samples } from '@game/assets/Sample';
import { WELCOMED } from '@game/client/handle/layerScript/Activity/426/Activity426MainView';
import { goesOnce, LOGIN_COMMANDS, ROOM_LOGIN_COMMANDS, SEAT_COMMANDS } from '@game/client/net/commandLists';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { CATALOGUE } from '@game/common/data/catalogue';
import { PropId } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { assets, Button, events, host, type Node, Prefab } from '@game/engine';
import { type Scenario, VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { pass, touchables } from '../hardUse/hand';
import { type Game, startGame } from '../harness';

const sampleFiles = import.meta.glob<Samples>('/assets/**/samples.{ts,tsx}', { import: 'samples', eager: true });
const views: [key: string, view: ViewDescriptor][] = Object.entries(ViewConstantVals);

// A view of a feature's own table is known here by its sample alone.
const sampled = Object.values(sampleFiles)
  .flatMap(file => Object.entries(file))
  .filter(([, { view }]) => view);
const bare = views
  .filter(([, view]) => assets.exists(view.path, Prefab) && !sampled.some(([, sample]) => sample.view === view))
  .map(([key, view]): [string, Sample] => [key, { view }]);

/** Every view, and how it is opened. */
export const viewCases = [...sampled, ...bare];

const { GAMESCENENAME: ROOM } = ConstantVals;

/** The views of the hall, or of any room. */
export const casesIn = (place: string) =>
  viewCases.filter(([, { scene, room }]) => !room && (scene === ROOM) === (place === ROOM));

/** The views that only a special room has, such as a season's. */
export const inSpecialRooms = viewCases.filter(([, { room }]) => room);

/** The view's buttons that a touch can press now. */
export function buttonsIn({ view }: Sample): Node[] {
  const root = PopLayerManger.getPopView(view!);
  return touchables().filter(it => root && it.isInside(root) && it.getComponent(Button)?.interactable);
}

/** How long a press takes to be answered. */
export const ANSWER_MS = 250;

/** The button that stands between a press and what it costs. */
export const confirmationIn = (game: Game): Node | undefined =>
  ['tipsTwo/ok', 'exchangeGamePropTips/pay'].map(path => game.find(path)).find(Boolean);

/**
 * Hands over one of each kind of the view's buttons, and again while `press` answers that there is more to press. The view
 * is opened afresh wherever a press has led.
 */
export async function pressEach(game: Game, sample: Sample, press: (node: Node) => Promise<boolean | void>) {
  const { scene } = game;
  const tried = new Set<string>();
  const untried = () => buttonsIn(sample).find(node => !tried.has(kindOf(node)));
  const open = async () => {
    await clear(game, scene!);
    void PopLayerManger.popView(sample.view!, sample.data?.());
    await pass(2 * ANSWER_MS);
  };
  await open();
  for (let node = untried(); node; node = untried()) {
    const kind = kindOf(node);
    if (!(await press(node))) tried.add(kind);
    for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
    if (game.scene !== scene || openViews.size !== 1) await open();
  }
}

export async function startInRoomOf({ scenario, room }: Sample): Promise<Game> {
  const game = await startGame({ scenario });
  await game.login();
  await game.enterRoom({ serverId: room! });
  return game;
}

/**
 * A player who can open and pay for all views, with every event running. He always starts from the same noon, since
 * matches and sales go by it.
 */
export const EVERYTHING = {
  ...VETERAN,
  date: '2037-01-06',
  activities: new TestServer().game.world.calendar.activities.map(({ type }) => type),
  season: 6,
  props: CATALOGUE.filter(({ id }) => ![PropId.SCORE, PropId.TICKET].includes(id)).map(({ id }) => ({
    id,
    count: 300,
  })),
};

/** Starts in an empty hall or room. The client knows what the player owns, as it does in the real ones. */
export async function startWithEverything(place: string, changes: Scenario = {}): Promise<Game> {
  const game = await startGame({ scenario: { ...EVERYTHING, ...changes } });
  // On a first visit a letter lies over its view for some seconds.
  host.storage.setItem(WELCOMED, '1');
  await game.login();
  if (place === ROOM) await game.enterEmptyRoom();
  GameUtil.sendQueryThinPackInfo();
  // What begins at noon invites the player, and would lie over the first view.
  await pass(2000);
  for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
  await game.quiet();
  return game;
}

/** Empties the place, wherever the last press has led. */
export async function clear(game: Game, place: string): Promise<void> {
  for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
  await pass();
  game.emptyScene(place);
}

/** These commands go out by themselves, and as often as they like. In a room the last one asks for the score. */
export const PULSE = [CmdCode.TIME_SYN, CmdCode.SERVER_HEART, CmdCode.GAMESERVER_BANK_QUERY];

/** These commands lead the player into the game, or to a seat. */
export const ARRIVALS = [LOGIN_COMMANDS, ROOM_LOGIN_COMMANDS, SEAT_COMMANDS].flatMap(commands => [...commands]);

/** Whether a command does something, where others ask or go out by themselves. */
export const isDeed = (cmd: number): boolean => goesOnce(cmd) && ![...PULSE, ...ARRIVALS].includes(cmd);

/** The kind of a control: the rows of a list are all of one kind. */
export const kindOf = ({ path }: Node): string => path.replace(/\d+/g, '#');
