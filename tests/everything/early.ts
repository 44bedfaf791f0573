import type { Sample } from '@game/assets/Sample';
import { isQuestion } from '@game/client/net/commandLists';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { openViews } from '@game/client/util/views/viewStack';
import { type Award, PropId } from '@game/common/data/props';
import { decodeFrame } from '@game/common/frame';
import { props } from '@game/common/props/activity324';
import { events, type Node, scenes } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, test } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { heldByClient, heldByServer } from '../harness/expectSettled';
import { watchViews } from '../harness/watchViews';
import { shareOf } from '../share';
import { ARRIVALS, buttonsIn, casesIn, clear, kindOf, PULSE, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
const LATENCY_MS = 100;
/** How long a view takes to get its page. */
const OPENS_MS = 800;
/** How long a press takes to be answered, and the views that hear the answer to ask for what it leaves the player. */
const SETTLES_MS = 1000;
/** How long a press takes to open the question whether it is meant. */
const QUESTION_MS = 250;
/** These buttons stand between a press and what it costs. */
const CONFIRMATIONS = ['tipsOne/ok', 'tipsTwo/ok', 'exchangeGamePropTips/pay', 'sureCompose/sure'];

/** The player leaves in the middle of what the answer has set off. */
const IN_MID_SHOW_MS = 400;

/** The view beneath these views shows what a button has bought, and the sample has no view beneath. */
const TELLS_THE_VIEW_BENEATH = new Set(['bulletGoTickets', 'treasureCards']);
/** These views tell what they have brought in a line of text, or in a panel of their own. */
const TELLS_BY_ITSELF = new Set(['compose', 'olderRanks', 'phoneCards', 'QQZONEFIRSTRECHARGE', 'qzoneSignIn']);
/** These props come along with whatever the player spends. */
const BY_THE_WAY: readonly number[] = [props.BLESSING_CARD.id, props.NEW_BOARD.id];

const isDeed = (cmd: number) => !isQuestion(cmd) && !PULSE.includes(cmd);

/** Adds up the beans, and all that has an id and a count, in the data of a view. */
function addGains(data: unknown, told: Map<number, number>): void {
  if (!(data instanceof Object)) return;
  const add = (id: number, count: number) => told.set(id, (told.get(id) ?? 0) + count);
  const { id, itemId = id, cnt, count = cnt, itemCount = count, score } = data as Record<string, unknown>;
  if (itemId !== undefined && itemCount !== undefined) return void add(Number(itemId), Number(itemCount));
  if (typeof score === 'number') add(PropId.SCORE, score);
  for (const part of Object.values(data)) addGains(part, told);
}

/** Presses each button of a view, and is gone before the answer, or soon after it. */
class Hurrier {
  readonly slips: string[] = [];

  private game!: Game;
  /** How many frames had gone out when the game began. */
  private begun = 0;

  private paid: Award[] = [];
  private readonly opened = watchViews();

  constructor(
    private readonly place: string,
    private readonly staysMs: number,
  ) {}

  async begin(): Promise<void> {
    this.game = await startWithEverything(this.place);
    this.game.network.latencyMs = LATENCY_MS;
    this.begun = this.game.network.outgoing.length;
    const { wallet } = this.game.player;
    const { onChange } = wallet;
    wallet.onChange = (way, award) => {
      onChange?.(way, award);
      if (way === 'gained') this.paid.push(award);
    };
  }

  async explore(name: string, sample: Sample): Promise<void> {
    const tried = new Set<string>();
    const untried = () => buttonsIn(sample).find(it => !tried.has(kindOf(it)));
    await this.open(sample);
    for (let button = untried(); button; button = untried()) {
      const kind = kindOf(button);
      tried.add(kind);
      this.paid = [];
      const before = this.opened().length;
      if (await this.acts(button)) {
        await pass(this.staysMs);
        GameUtil.onKeyDown({ key: 'Back' });
        await pass(SETTLES_MS);
        // A result view may credit what it shows as it is closed.
        await this.clear();
        await pass(SETTLES_MS);
        if (!TELLS_BY_ITSELF.has(name)) this.checkTold(`${name}, ${kind}`, this.opened().slice(before));
        await this.compare(`${name}, ${kind}`);
      }
      if (openViews.size !== 1 || !PopLayerManger.getPopView(sample.view!)) await this.open(sample);
    }
  }

  /** Whether a press on the button does more than ask, though the player may have to confirm it. */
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

  private checkTold(what: string, views: [name: string, data: unknown][]): void {
    const told = new Map<number, number>();
    for (const [, data] of views) addGains(data, told);
    const untold = this.paid.filter(({ id, count }) => count > (told.get(id) ?? 0) && !BY_THE_WAY.includes(id));
    for (const { id, count } of untold) this.slips.push(`${what}: ${count} of ${id} are told nowhere`);
  }

  private async compare(what: string): Promise<void> {
    const wrong = this.miscounted();
    if (wrong.length === 0) return;
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryUserScore();
    await pass(SETTLES_MS);
    // A player who has been led to another place, or out of the game, is told something else.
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
    await clear(this.game, this.place);
    scenes.current!.addComponent(PopViewMessageList);
  }
}

test.each([
  [HALL, 'before the answer', 0],
  [HALL, 'soon after it', IN_MID_SHOW_MS],
  [ROOM, 'before the answer', 0],
  [ROOM, 'soon after it', IN_MID_SHOW_MS],
])(
  'a player who leaves a view of the %s %s is told what he has won, and his totals',
  { timeout: 300_000 },
  async (place, _when, staysMs) => {
    const player = new Hurrier(place, staysMs);
    await player.begin();
    const cases = oneIn(6, casesIn(place)).filter(([name]) => !TELLS_THE_VIEW_BENEATH.has(name));
    for (const [name, sample] of shareOf(cases, ([, { view }]) => view!.path)) await player.explore(name, sample);
    expect(player.slips).toEqual([]);
  },
);
