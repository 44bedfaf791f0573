/** How a sensible player gets about, by touches alone: wherever the game is, one of these ways must be open. */
import { isInReach, shownNodes } from '@game/app/screen';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';
import { openActivity } from '@game/client/handle/layerScript/Activity/activityViews';
import { ModuleGuideLayerScript } from '@game/client/handle/NewPlayerGuide/ModuleGuideLayerScript';
import { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { score } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { BlockInput, Button, host, type Node, random, stage, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import type { Player } from '@game/server/accounts/Player';
import { expect } from 'vitest';
import type { Game } from '../harness';
import { pass, press, stroke, touchables } from './hand';

export const { GAMESCENENAME: ROOM, HALLSCENENAME: HALL, LONGINSCENENAME: LOGIN } = ConstantVals;

/** Longer than any wait of the client's and any delay of the server's. */
export const RECOVERY_MS = 15_000;
/** Damaged frames may bring three celebrations of twelve VIP levels each, which have to end first. */
const MOST_STEPS = 240;
const STEP_MS = 700;
/** How long the last bullet takes to hit, the longest wheel to stop, and its coins to land. */
const LANDING_MS = 25_000;
const OPEN_SEA = { x: 640, y: 330 };

/** What leads on from each scene, the best first. */
const SIGNPOSTS: Record<string, string[] | undefined> = {
  [LOGIN]: ['快速开始', '开始游戏'],
  [HALL]: ['xinshou', 'classic', '返回'],
  [ROOM]: ['ExitLayer/leave', 'backBtn', 'settingBtn'],
  [ConstantVals.MATCHFISHGAMESCENENAME]: ['back'],
  [ConstantVals.SGJSCENENAME]: ['back'],
  [ConstantVals.QMFDSCENE]: ['返回大厅', 'back'],
};

/** What buttons that close a view are called. The first of the seven gifts must be claimed, and lies on the left. */
const WAY_OUT = /close|later|cancel|continueClick|^claim$|^left$/i;

function signpostsInReach(game: Game) {
  return (SIGNPOSTS[game.scene ?? ''] ?? []).flatMap(name => game.find(name) ?? []).filter(isInReach);
}

const isUncovered = (game: Game) => signpostsInReach(game).some(({ name }) => name !== 'leave');

/** One touch that leads towards the scene, or else one on whatever covers the way. */
export async function stepTowards(game: Game, scene: string): Promise<void> {
  if (game.scene === scene && isUncovered(game)) return;
  const agreement = host.storage.getItem('readagreement') === '1' ? undefined : game.find('check_box');
  const signposts = game.scene === scene ? [] : [...(agreement ? [agreement] : []), ...signpostsInReach(game)];
  const node =
    whatTheGuideShows() ??
    signposts.find(each => isInReach(each) && each.getComponent(Button)?.interactable !== false) ??
    randomExit();
  if (node) await press(node);
}

/**
 * A guide takes every touch, and most of its steps want a touch on the control in its ring. A view may lie above both.
 */
function whatTheGuideShows() {
  const guide =
    stage.root.getComponentInChildren(NewPlayerGuideLayerScript) ??
    stage.root.getComponentInChildren(ModuleGuideLayerScript);
  const ring = guide?.ringNode;
  if (!ring?.activeInHierarchy) return undefined;
  const taker = touch.topmostAt(middleOf(ring));
  return taker && (taker.getComponent(BlockInput) || isAbove(taker, guide!.node)) ? undefined : ring;
}

function isAbove(node: Node, other: Node): boolean {
  const fromBackToFront = shownNodes(stage.root);
  return !node.isInside(other) && fromBackToFront.indexOf(node) > fromBackToFront.indexOf(other);
}

/** Mostly a button that closes, since others may open more; but not always, since a closed view may come back. */
function randomExit() {
  const all = touchables();
  const exits = all.filter(({ name }) => WAY_OUT.test(name));
  return random.pick(exits.length > 0 && random.between(0, 1) < 0.75 ? exits : all);
}

/** Opens the activity from hall or room: by its icon where one is shown, else as a link would. */
export async function visit(game: Game, type: number): Promise<void> {
  if (![HALL, ROOM].includes(game.scene ?? '') || !isUncovered(game)) return;
  const icons = [
    ...stage.root.getComponentsInChildren(ActivityEntrance),
    ...stage.root.getComponentsInChildren(HallActIconListScript),
  ];
  const icon = icons.find(({ actType, node }) => actType === type && isInReach(node));
  if (icon) await press(icon.node);
  else openActivity(type);
}

/** Fails when no touches lead there: the game is stuck. */
export async function makeFor(game: Game, scene: string): Promise<void> {
  for (let steps = 0; steps < MOST_STEPS; steps++) {
    await stepTowards(game, scene);
    await pass(STEP_MS);
    game.log.check();
    if (game.scene === scene && isUncovered(game)) return;
  }
  throw new Error(`Stuck in ${game.scene} on the way to ${scene}. Shown: ${game.texts().join(' | ')}`);
}

/** The server's side of the player as whom the client is logged in. */
export function playerOf({ world }: Game): Player | undefined {
  return world.accounts.online.find(({ id }) => id === GameUtil.userInfo.dwUserID);
}

/** A player who can't pay for a few shots can't show that they go. */
async function rescueFromRuin(game: Game): Promise<void> {
  const player = playerOf(game);
  const needed = 20 * ((player && game.world.rooms.seatOf(player)?.multiple) ?? 0);
  if (!player || player.wallet.score >= needed) return;
  // A lock or a laser that still runs goes on firing meanwhile.
  player.wallet.give(score(50 * needed));
  game.cut();
  await pass(RECOVERY_MS);
}

async function stopAutoFire(game: Game): Promise<void> {
  const toggle = game.find('autoDoFish');
  if (toggle?.child('Backgrounda')?.active) await press(toggle);
}

/** Takes a seat, unless it has one, and shoots: the shot must reach the server, and both must agree on the score. */
export async function proveThatItPlays(game: Game): Promise<void> {
  const shots = () => game.received(CmdCode.GAMESERVER_FISHFIRE).length;
  await makeFor(game, ROOM);
  await rescueFromRuin(game);
  const before = shots();
  // A formation holds the fire for a while.
  for (let tries = 0; tries < 30 && shots() === before; tries++) {
    await makeFor(game, ROOM);
    await stroke([OPEN_SEA], 1000);
  }
  expect(shots(), `No shot goes. Shown: ${game.texts().join(' | ')}`).toBeGreaterThan(before);

  await makeFor(game, ROOM);
  await stopAutoFire(game);
  await pass(LANDING_MS);
  await game.quiet();
  const total = () => playerOf(game)?.wallet.score;
  const showsTotal = () => game.texts('BOTTOM/seat').includes(String((total() ?? NaN) * PropmultManager.MultRate));
  // A lock that still runs goes on firing and may end in auto fire, so there may be coins in the air at any time.
  for (let waited = 0; waited < LANDING_MS && !showsTotal(); waited += STEP_MS) {
    await stopAutoFire(game);
    await pass(STEP_MS);
  }
  expect(showsTotal(), `${total()} on the seat, which shows ${game.texts('BOTTOM/seat').join(' | ')}`).toBe(true);
  expect(GameUtil.userInfo.serverScore, 'the score').toBe(total());
}
