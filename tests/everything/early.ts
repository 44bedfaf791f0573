import type { Sample } from '@game/assets/Sample';
import { isQuestion } from '@game/client/net/commandLists';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { decodeFrame } from '@game/common/frame';
import { events, type Node } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, test } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { heldByClient, heldByServer } from '../harness/expectSettled';
import { shareOf } from '../share';
import { ARRIVALS, buttonsIn, casesIn, kindOf, PULSE, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
const LATENCY_MS = 100;
/** By then a view has its page. */
const OPENS_MS = 800;
/** By then a press has had its answer, and whoever hears that has asked for what it leaves the player. */
const SETTLES_MS = 1000;
/** By then a press has opened what asks whether it is meant. */
const QUESTION_MS = 250;
/** They stand between a press and what it costs. */
const CONFIRMATIONS = ['tipsOne/ok', 'tipsTwo/ok', 'exchangeGamePropTips/pay', 'sureCompose/sure'];

/** There what a button has bought is shown by the view beneath, which the sample hasn't. */
const TELLS_THE_VIEW_BENEATH = new Set(['treasureCards']);

const isDeed = (cmd: number) => !isQuestion(cmd) && !PULSE.includes(cmd);

/** Presses each button of a view, and is gone before the answer. */
class Hurrier {
  readonly slips: string[] = [];

  private game!: Game;
  /** How many frames had gone out by then. */
  private begun = 0;

  constructor(private readonly place: string) {}

  async begin(): Promise<void> {
    this.game = await startWithEverything(this.place);
    this.game.network.latencyMs = LATENCY_MS;
    this.begun = this.game.network.outgoing.length;
  }

  async explore(name: string, sample: Sample): Promise<void> {
    const tried = new Set<string>();
    const untried = () => buttonsIn(sample).find(it => !tried.has(kindOf(it)));
    await this.open(sample);
    for (let button = untried(); button; button = untried()) {
      const kind = kindOf(button);
      tried.add(kind);
      if (await this.acts(button)) {
        GameUtil.onKeyDown({ key: 'Back' });
        await pass(SETTLES_MS);
        // A result view may credit what it shows as it is closed.
        await this.clear();
        await pass(SETTLES_MS);
        await this.compare(`${name}, ${kind}`);
      }
      if (openViews.size !== 1 || !PopLayerManger.getPopView(sample.view!)) await this.open(sample);
    }
  }

  /** Whether a press on it does more than ask, though the player may have to confirm it. */
  private async acts(button: Node): Promise<boolean> {
    const from = this.game.network.outgoing.length;
    await this.game.tap(middleOf(button));
    if (this.hasSent(isDeed, from)) return true;
    await pass(QUESTION_MS);
    const yes = CONFIRMATIONS.map(path => this.game.find(path)).find(Boolean);
    if (yes) await this.game.tap(yes);
    return this.hasSent(isDeed, from);
  }

  private hasSent(isSuch: (cmd: number) => boolean, from: number): boolean {
    return this.game.network.outgoing.slice(from).some(bytes => isSuch(decodeFrame(bytes)!.cmd));
  }

  private async compare(what: string): Promise<void> {
    const wrong = this.miscounted();
    if (wrong.length === 0) return;
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryUserScore();
    await pass(SETTLES_MS);
    // Whoever has been led to another place, or out of the game, is told something else.
    if (this.hasSent(cmd => ARRIVALS.includes(cmd), this.begun) || this.miscounted().length > 0) await this.begin();
    else this.slips.push(`${what}: ${wrong.join(', ')}`);
  }

  private miscounted(): string[] {
    const [told, held] = [heldByClient(), heldByServer(this.game.player)];
    const ids = Object.keys({ ...told, ...held }).filter(id => told[id] !== held[id]);
    return ids.map(id => `${id}: ${told[id]} for ${held[id]}`);
  }

  private async open({ view, data }: Sample): Promise<void> {
    await this.clear();
    void PopLayerManger.popView(view!, data?.());
    await pass(OPENS_MS);
  }

  private async clear(): Promise<void> {
    for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
    for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
    await pass();
    this.game.emptyScene(this.place);
  }
}

test.each([HALL, ROOM])(
  'whoever leaves before the answer is told his totals: %s',
  { timeout: 300_000 },
  async place => {
    const player = new Hurrier(place);
    await player.begin();
    const cases = oneIn(6, casesIn(place)).filter(([name]) => !TELLS_THE_VIEW_BENEATH.has(name));
    for (const [name, sample] of shareOf(cases, ([, { view }]) => view!.path)) await player.explore(name, sample);
    expect(player.slips).toEqual([]);
  },
);
