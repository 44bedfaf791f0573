import { isInReach } from '@game/app/screen';
import type { Sample } from '@game/assets/Sample';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { isQuestion } from '@game/client/net/commandLists';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { isMasked } from '@game/client/util/views/isMasked';
import { noteGain } from '@game/client/util/views/turns';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { openViews } from '@game/client/util/views/viewStack';
import { CATALOGUE } from '@game/common/data/catalogue';
import { decodeFrame } from '@game/common/frame';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { Button, events, List, Node, PageView, scenes, ScrollView } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { turnWheel } from '@game/engine/testing';
import { expect, test } from 'vitest';
import { pass, touchables } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { shareOf } from '../share';
import { PLAYS_ON, read, type Reading, slipsIn } from './readings';
import { casesIn, inSpecialRooms, kindOf, PULSE, startInRoomOf, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** How long a view takes to ask for all that it shows, one question after the other. */
const SETTLES_MS = 3000;
/** Each view costs a night, and most events run for a week. */
const NIGHTS = 5;
/** What the player has picked in these views from the day's list goes with the day. */
const PICKS_BY_THE_DAY = new Set(['freePick']);
/** The lists are scrolled by some rows, which is the same place on a list that a night has made longer. */
const SCROLLED = 200;

function scroll(it: ScrollView): void {
  if (it instanceof PageView) return it.scrollToPage(Math.floor(it.pages.length / 2), 0);
  const { x, y } = it.maxOffset;
  it.scrollToOffset({ x: Math.min(x, SCROLLED), y: Math.min(y, SCROLLED) });
}

/**
 * Notes where the lists are. The returned function scrolls those lists again that news has led elsewhere meanwhile, as
 * to a new level, or has filled. It gives false if there are none.
 */
function watchLists(view: Node | null): () => boolean {
  const lists = view?.getComponentsInChildren(List) ?? [];
  const before = lists.map(list => ({ list, row: list.pointedOut, wasEmpty: list.numItems === 0 }));
  return () => {
    const led = before.filter(
      ({ list, row, wasEmpty }) => list.isValid && (list.pointedOut !== row || (wasEmpty && list.numItems > 0)),
    );
    for (const { list } of led) scroll(list.scrollView);
    return led.length > 0;
  };
}

/** The last control of each kind, since the first is often chosen already. */
function controlsOf({ view }: Sample): Map<string, Node> {
  const root = PopLayerManger.getPopView(view!);
  const isFree = (node: Node) => node.getComponent(Button)?.interactable !== false;
  return new Map(
    touchables()
      .filter(node => root && node.isInside(root) && isFree(node))
      .map(node => [kindOf(node), node]),
  );
}

/** Opens each view, lets something happen, and reads it again. Nobody asks by hand for anything. */
class Reader {
  readonly slips: string[] = [];

  constructor(
    private readonly game: Game,
    private readonly place: string,
  ) {}

  private get refusals(): number {
    return this.game.received(CmdCode.SERVER_ERROR).length;
  }

  /** How often the server has said that an event is over. */
  private get overs(): number {
    const refusals = this.game.received(CmdCode.SERVER_ERROR, buildProto.ErrorMsg);
    return refusals.filter(({ errorcode }) => errorcode === ErrorCode.ACTIVITY_ICONS_STALE).length;
  }

  async explore(name: string, sample: Sample): Promise<void> {
    const readAgain = async () => {
      await pass(SETTLES_MS);
      return read(PopLayerManger.getPopView(sample.view!));
    };

    const choices = await this.choose(name, sample, readAgain);
    await this.open(sample, { isCut: true });
    const lasting = PICKS_BY_THE_DAY.has(name) ? [] : choices;
    await this.repeat(lasting, sample);
    const scrollBack = watchLists(PopLayerManger.getPopView(sample.view!));
    await this.growRich();
    await this.uncover(sample.view!);
    let kept = await readAgain();
    if (scrollBack()) kept = await readAgain();
    const refusals = this.refusals;
    const openAnew = async () => {
      await this.open(sample);
      await this.repeat(lasting, sample);
      return readAgain();
    };
    const [fresh, again] = [await openAnew(), await openAnew()];
    // Some events end with that night, and then nothing opens any more, or bare. Some views close by themselves.
    if (kept.size > 0 && fresh.size > 0 && this.refusals === refusals)
      this.slips.push(...slipsIn(`${name} is out of date`, kept, fresh, [fresh, again]));
    if (fresh.size > 0 && (await this.outlivesEvent(sample))) this.slips.push(`${name} stays open after its event`);
  }

  /** Whether the view is still there although the server refuses what it asks when it is opened afresh. */
  private async outlivesEvent(sample: Sample): Promise<boolean> {
    const { scenarios } = this.game.world;
    const { programme } = scenarios;
    scenarios.programme = programme && { ...programme, activities: [], season: undefined };
    events.emit(ConstantVals.TODAYEND);
    await this.uncover(sample.view!);
    const isStillOpen = PopLayerManger.getPopView(sample.view!) !== null;
    // Some views ask for the page beneath as they close.
    await this.clear(500);
    const known = this.overs;
    if (isStillOpen) await this.open(sample);
    const isOver = this.overs > known;
    scenarios.programme = programme;
    return isStillOpen && isOver;
  }

  private async clear(ms?: number): Promise<void> {
    for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
    await pass(ms);
  }

  /**
   * Opens the view on the tab that its sample names, or on the last one, with every list scrolled. With `isCut`, the
   * line breaks and takes the answer with it that the view has just asked for.
   */
  private async open({ view, data }: Sample, { isCut = false } = {}): Promise<void> {
    await this.clear();
    this.game.emptyScene(this.place);
    const { network } = this.game;
    const { latencyMs } = network;
    if (isCut) network.latencyMs = 300;
    void PopLayerManger.popView(view!, data?.());
    if (isCut) await pass(200);
    if (isCut) this.game.cut();
    network.latencyMs = latencyMs;
    await this.uncover(view!);
    const tabs = PopLayerManger.getPopView(view!)?.getComponentInChildren(TagList)?.getTagNodes() ?? [];
    const isNamed = typeof data?.() === 'number';
    const tab = isNamed ? undefined : tabs.findLast(it => it.activeInHierarchy && isInReach(it));
    if (tab) await this.game.tap(tab);
    await pass(SETTLES_MS);
    const scrolls = PopLayerManger.getPopView(view!)?.getComponentsInChildren(ScrollView) ?? [];
    // A list that comes in pages brings the next one.
    for (const { node } of scrolls) turnWheel(node, 1e5);
    await pass(500);
    scrolls.forEach(scroll);
  }

  /**
   * Presses a control of each kind. A press that changes only the page is the player's own choice, and another answer
   * must leave it as it is.
   */
  private async choose(name: string, sample: Sample, readAgain: () => Promise<Reading>): Promise<string[]> {
    await this.open(sample);
    const choices: string[] = [];
    for (const kind of controlsOf(sample).keys()) {
      // The last control may have turned to another page.
      if (!controlsOf(sample).has(kind)) await this.open(sample);
      if (!(await this.staysAfter(kind, sample))) {
        await this.open(sample);
        continue;
      }
      choices.push(kind);
      const [first, before] = [await readAgain(), await readAgain()];
      await this.beRefused();
      const after = await readAgain();
      // The view's time may just have been up.
      if (after.size > 0) this.slips.push(...slipsIn(`${name} forgets ${kind}`, before, after, [first, before]));
      else await this.open(sample);
    }
    return choices;
  }

  /** Makes the choices again. A panel that they open must stay true, too. */
  private async repeat(choices: readonly string[], sample: Sample): Promise<void> {
    for (const kind of choices) await this.staysAfter(kind, sample);
  }

  private async staysAfter(kind: string, sample: Sample): Promise<boolean> {
    const { game } = this;
    const root = () => PopLayerManger.getPopView(sample.view!);
    // A view under a mask is told nothing until the mask goes.
    const state = () => [game.scene, root(), openViews.size, root() && isMasked(root()!)];
    const [before, from] = [state(), game.network.outgoing.length];
    const control = controlsOf(sample).get(kind);
    if (control) await game.tap(middleOf(control));
    await pass(500);
    for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
    const sent = game.network.outgoing.slice(from).map(bytes => decodeFrame(bytes)!.cmd);
    return sent.every(cmd => isQuestion(cmd) || PULSE.includes(cmd)) && state().every((it, i) => it === before[i]);
  }

  /**
   * Closes the views that cover this one. A new day opens several, one after the other, and so may the last view, late.
   */
  private async uncover(view: ViewDescriptor): Promise<void> {
    for (let waited = 0; waited < SETTLES_MS; waited += 500) {
      events.emit('tipsOne');
      for (const { descriptor } of openViews) if (descriptor.name !== view.name) PopLayerManger.closeView(descriptor);
      await pass(500);
    }
  }

  /** Has the server refuse something, after which a page is drawn anew, whatever it is told. */
  private async beRefused(): Promise<void> {
    const button = scenes.canvas!.addChild(new Node('refused'), 99);
    button.addComponent(Button);
    button.on('click', () => ask(CmdCode.SIGN_IN));
    this.game.world.faults.add({ kind: 'refuse', command: CmdCode.SIGN_IN });
    await this.game.tap(button);
    button.destroy();
    await pass(300);
    events.emit('tipsOne');
  }

  /** A night passes, and something is bought. In a room the VIP level rises, too, since no view opens on that there. */
  private async growRich(): Promise<void> {
    await this.game.cue('go on a day');
    if (this.place === ROOM) this.game.player.record.vip++;
    for (const { id } of CATALOGUE) this.game.player.wallet.give({ id, count: 7 });
    GameUtil.sendQueryThinPackInfo();
    await this.game.quiet();
    events.emit(ConstantVals.TODAYEND);
    noteGain();
  }
}

test.each([HALL, ROOM])('what is shown stays true and in its place: %s', { timeout: 900_000 }, async place => {
  const cases = oneIn(6, casesIn(place)).filter(([name]) => !PLAYS_ON.has(name));
  const share = shareOf(cases, ([, { view }]) => view!.path);
  const slips: string[] = [];
  for (let first = 0; first < share.length; first += NIGHTS) {
    const game = await startWithEverything(place);
    const reader = new Reader(game, place);
    for (const [name, sample] of share.slice(first, first + NIGHTS)) await reader.explore(name, sample);
    slips.push(...reader.slips);
  }
  expect(slips).toEqual([]);
});

const stillInSpecialRooms = inSpecialRooms.filter(([name]) => !PLAYS_ON.has(name));

test.each(shareOf(oneIn(6, stillInSpecialRooms), ([, { view }]) => view!.path))(
  'what is shown stays true in a room of its own: %s',
  { timeout: 60_000 },
  async (name, sample) => {
    const reader = new Reader(await startInRoomOf(sample), ROOM);
    await reader.explore(name, sample);
    expect(reader.slips).toEqual([]);
  },
);
