import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { isQuestion } from '@game/client/net/commandLists';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ModalTip } from '@game/client/util/tips/ModalTip';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { VIEW_NOT_SHOWN } from '@game/client/util/views/viewStack';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { PropId } from '@game/common/data/props';
import { decodeFrame } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { BlockInput, host, stage } from '@game/engine';
import { census } from '@game/engine/testing';
import { assert, describe, expect, test } from 'vitest';
import { type Game, startGame } from '../harness';
import { configured } from '../harness/configured';
import { LARGE_BEANS } from '../harness/largeBeans';
import { writeWildly, writeWildlyInto } from '../harness/wildNames';
import { shareOf } from '../share';
import { PULSE, viewCases } from './viewCases';

const OPENINGS = 50;
/** The first openings last long enough for the view's own timers and animations to start; the rest end at once. */
const STAYS_MS = [6000, 6000, 1500, 300];
/** Time for what a closing view leaves running on purpose, such as a delayed unlock or a floating tip. */
const AFTERGLOW_MS = 3000;
/** A hero's march is still heard after his result has closed. */
const LONGEST_SOUND_SECONDS = 6;

/** A room's own entrances arrive within this time. */
const ROOM_FILLS_MS = 30_000;

/** The marquees and icons of the real scenes move now and then, and come to rest within this time. */
const SCENE_RESTS_SECONDS = 120;

/** What some views report or claim as they open, besides what goes out by itself. */
const ACTS = [
  ...PULSE,
  CmdCode.CLIENT_SAVE_LOG,
  CmdCode.LOGIN_ARENA_UNLOCK_CHECK,
  CmdCode.LOGIN_PACK_ITEM_OPT,
  CmdCode.LOGIN_SERVER_OPT_MAIL,
  CmdCode.QZONE_DAILY_GIFT,
];

/** Shows that a press has brought, and that keep the next one from the page until they have played. */
const ANSWERS =
  /moneyTreeAward|jbp|season5_Level|sgj(Bj)?Result|RichLottly|popLevelUp|LotteryTips|award1|bossPlay\/prefabs|cannon\/10\/result|OpenBox/;
const BANNERS = new Set(viewCases.filter(([, { view }]) => view?.isBanner).map(([, { view }]) => view!.path));

/** What keeps touches from the scene: buttons and the like, and what only blocks. */
function takersIn(view: ViewDescriptor): { controls: string[]; blockers: string[] } {
  const takers = (PopLayerManger.getPopView(view)?.subtree() ?? []).filter(
    node => node.swallowsTouches && (node.hasListener('touchStart') || node.hasListener('touchEnd')),
  );
  const [blockers, controls] = [true, false].map(blocks =>
    takers.filter(node => Boolean(node.getComponent(BlockInput)) === blocks).map(({ path }) => path),
  );
  return { controls, blockers };
}

const countAll = () => ({ ...census(), messageListeners: HandleMsgPack.getHandleMsgPack().listenerCount });

/** The client asks for this page while the line is down. No view shows the answer. */
const MAINTENANCE = '/Api/Maintain?';

/** From now on the first request for each web page fails. Gives those that nobody has asked for again. */
function loseFirstRequests(): Set<string> {
  const { fetch } = host;
  const [tried, missing] = [new Set<string>(), new Set<string>()];
  host.fetch = async (url, init) => {
    const isLost = init?.method === 'GET' && !tried.has(url) && !url.includes(MAINTENANCE);
    tried.add(url);
    missing[isLost ? 'add' : 'delete'](url);
    if (isLost) throw new TypeError('The request is lost');
    return fetch(url, init);
  };
  return missing;
}

/** The first opening and the first repeat may load what stays for the whole run; the others must add nothing to that. */
async function expectNothingLeft(
  game: Game,
  open: () => Promise<unknown>,
  close: () => unknown,
  patienceSeconds = LONGEST_SOUND_SECONDS,
): Promise<void> {
  const cycle = async (times: number) => {
    for (let i = 0; i < times; i++) {
      await open();
      await game.step(STAYS_MS[i] ?? 0);
      await close();
      await game.step();
    }
    await game.step(AFTERGLOW_MS);
    await game.quiet();
  };

  await cycle(2);
  const before = countAll();
  const grown = () => Object.entries(countAll()).filter(([kind, count]) => count > before[kind as keyof typeof before]);
  await cycle(OPENINGS);
  for (let second = 0; second < patienceSeconds && grown().length > 0; second++) await game.step(1000);
  expect(grown(), `before: ${JSON.stringify(before)}`).toEqual([]);
}

const cases = shareOf(viewCases, ([, { view }]) => view!.path);
const tipOpeners = shareOf(
  ['openTips', 'openTipsTwo', 'openMessageBlueBox', 'openActCommonBuyGiftBag'] as const,
  () => 'fish/common2/perfab',
);

describe(`${OPENINGS} openings and closings leave nothing behind`, () => {
  if (cases.length === 0) test.skip('no view lies there');

  test.each(cases)('%s', async (_name, { view, data, scene, room, scenario = {} }) => {
    assert(view);
    const game = await startGame({ scenario, ...configured(LARGE_BEANS) });
    writeWildly(game);
    await game.login();
    if (scene === ConstantVals.GAMESCENENAME) await game.enterRoom(room ? { serverId: room } : undefined);
    else if (scene) await game.goTo(scene);
    if (room) await game.step(ROOM_FILLS_MS);
    const notShown = game.heard(VIEW_NOT_SHOWN);
    const missing = loseFirstRequests();

    let closed: Promise<unknown>;
    let sent: number[] | undefined;
    let takers: ReturnType<typeof takersIn> | undefined;
    const open = async () => {
      const { length } = game.network.outgoing;
      closed = PopLayerManger.popView(view, writeWildlyInto(data?.()));
      await game.quiet();
      takers ??= takersIn(view);
      sent ??= game.network.outgoing.slice(length).map(bytes => decodeFrame(bytes)!.cmd);
    };
    let blank: string[] | undefined;
    let hasPlayed: boolean | undefined;
    const close = async () => {
      blank ??= [...missing];
      hasPlayed ??= !PopLayerManger.getPopView(view);
      PopLayerManger.closeView(view);
      await Promise.all([closed, game.step()]);
      // A page of awards leads to the next.
      if (view.stacks) await game.quiet();
      // A view whose time has run out leads to another.
      PopLayerManger.closeAllPopView();
      // A view whose claim was refused leaves a tip for the player to answer.
      for (const tip of stage.root.getComponentsInChildren(ModalTip)) tip.onRemoveSelf();
    };
    await expectNothingLeft(game, open, close, scene ? SCENE_RESTS_SECONDS : undefined);
    expect(notShown.filter(([missing]) => missing === view)).toEqual([]);
    // A show that doesn't hold up players who fire or read on says `isBanner` in its row.
    if (BANNERS.has(view.path)) expect(takers).toEqual({ controls: [], blockers: [] });
    else if (hasPlayed && !view.banEscKey && !ANSWERS.test(view.path)) expect(takers?.controls).not.toEqual([]);
    // What a view shows is asked for with its `view`, since one lost request would leave it blank.
    expect(blank).toEqual([]);
    // Only a known question is asked again after a lost line, and when its answer may have changed.
    const unknown = sent?.filter(cmd => !isQuestion(cmd) && !ACTS.includes(cmd));
    expect(unknown?.map(cmd => CmdCode[cmd])).toEqual([]);
  });

  test.each(tipOpeners)('%s', async opener => {
    const game = await startGame();
    await game.login();
    const open = () => ResourceLoadUtil[opener]({ str: opener }, 0, [{ id: PropId.LOCK, count: 1 }]);
    await expectNothingLeft(game, open, () => game.tap('close'));
    expect(game.texts()).toEqual([]);
  });
});
