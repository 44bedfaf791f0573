import type { Sample } from '@game/assets/Sample';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { CmdCode } from '@game/common/proto';
import { events, type Node, type Point } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, test, vi } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { shareOf } from '../share';
import { differences, PLAYS_ON, type Reading, read, slipsIn } from './readings';
import {
  ANSWER_MS,
  buttonsIn,
  clear,
  confirmationIn,
  isDeed,
  kindOf,
  startInRoomOf,
  startWithEverything,
  viewCases,
} from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** How long the line takes to come back, the view to ask again, and a passing show to end. */
const RETURN_MS = 3000;
/** How long the client waits for an answer that was lost alone. */
const IN_VAIN_MS = 10_500;

/** These views go on showing what their sample has told them, or a turn uses up what was chosen or drawn for it. */
const KEEPS_ITS_OWN = new Set(['act336Trades', 'act416Exchange', 'act447Draw']);

/** A press on the control of that kind at that place. */
interface Step {
  kind: string;
  at: Point;
}

interface Panel {
  node: Node;
  path: string;
}

/**
 * Presses each button of a view on a line that breaks before it has told what the press has done. Every other time the
 * line holds, and only the answer is lost.
 */
class Loser {
  readonly slips: string[] = [];
  private view!: Sample;
  private tried = new Set<string>();
  /** What has been pressed since the view was opened. */
  private way: Step[] = [];
  private isListening = false;
  private lost = '';
  private cutsLine = false;

  constructor(
    private readonly game: Game,
    private readonly place: string,
  ) {
    const { faults } = game.world;
    const strike = faults.strike.bind(faults);
    vi.spyOn(faults, 'strike').mockImplementation((command, account) => {
      if (!this.isListening || !isDeed(command)) return strike(command, account);
      this.isListening = false;
      this.lost = CmdCode[command] ?? String(command);
      return { kind: 'mute', command };
    });
  }

  async explore(name: string, view: Sample): Promise<void> {
    [this.view, this.tried] = [view, new Set()];
    await this.open();
    for (let control = this.untried(); control; control = await this.next()) {
      const kind = this.kindOf(control);
      this.tried.add(kind);
      const [before, panels, step] = [read(this.root), this.panelsOf(control), { kind, at: middleOf(control) }];
      if (await this.losesReply(control)) await this.compare(`${name}, ${kind} (${this.lost})`, panels);
      else if (!this.root || openViews.size > 1) await this.open();
      else if (this.tabs.includes(control)) this.way = [step];
      // A press that has led nowhere may lead somewhere later on.
      else if (differences(before, read(this.root)).length > 0) this.way.push(step);
    }
  }

  private get root(): Node | null {
    return PopLayerManger.getPopView(this.view.view!);
  }

  private get tabs(): readonly Node[] {
    return this.root?.getComponentInChildren(TagList)?.getTagNodes() ?? [];
  }

  private get controls(): Node[] {
    return buttonsIn(this.view);
  }

  /** Each tab is a kind of its own. */
  private kindOf(control: Node): string {
    return this.tabs.includes(control) ? control.path : kindOf(control);
  }

  /** Everything within the view that the control lies on. */
  private panelsOf({ parent }: Node): Panel[] {
    if (!parent || parent === this.root) return [];
    return [{ node: parent, path: `${parent.path}/` }, ...this.panelsOf(parent)];
  }

  /** The next control to try: first those of the page that is open. */
  private untried(): Node | undefined {
    const [controls, tabs] = [this.controls.filter(it => !this.tried.has(this.kindOf(it))), this.tabs];
    return controls.find(it => !tabs.includes(it)) ?? controls[0];
  }

  /**
   * Opens the view again when all controls are tried, since a panel that was opened on the way may have covered some.
   */
  private async next(): Promise<Node | undefined> {
    const next = this.untried();
    if (next) return next;
    await this.open();
    return this.untried();
  }

  private async losesReply(control: Node): Promise<boolean> {
    // A tab only asks for its page, whatever the command's name.
    [this.lost, this.isListening] = ['', !this.tabs.includes(control)];
    await this.game.tap(middleOf(control));
    await pass(ANSWER_MS);
    const yes = confirmationIn(this.game);
    if (!this.lost && yes) {
      await this.game.tap(yes);
      await pass(ANSWER_MS);
    }
    this.isListening = false;
    await this.uncover();
    return this.lost !== '';
  }

  /** Compares the view with one that is opened again and led the same way. */
  private async compare(what: string, panels: readonly Panel[]): Promise<void> {
    this.cutsLine = !this.cutsLine;
    if (this.cutsLine) this.game.cut();
    await pass(this.cutsLine ? RETURN_MS : IN_VAIN_MS);
    // The empty room has no cannons to tell that the seat is back.
    if (this.place === ROOM) events.emit(ConstantVals.NOTIFY_CREATECANNONSUCESS, 0, GameUtil.userInfo.chairId);
    await pass(ANSWER_MS);
    await this.uncover();
    const kept = read(this.root);
    const [fresh, again] = [await this.walkAgain(), await this.walkAgain()];
    // The same way leads back to a panel that the press has closed, so that panel doesn't count.
    const isClosed = ({ node, path }: Panel) =>
      !(node.isValid && node.active) && ![...kept.keys()].some(place => place.startsWith(path));
    for (const { path } of panels.filter(isClosed))
      for (const place of fresh.keys()) if (place.startsWith(path)) fresh.delete(place);
    if (kept.size > 0 && fresh.size > 0) this.slips.push(...slipsIn(what, kept, fresh, [fresh, again]));
  }

  private async walkAgain(): Promise<Reading> {
    const { way } = this;
    await this.open();
    for (const { kind, at } of way) {
      const isThere = ({ x, y }: Point) => Math.hypot(x - at.x, y - at.y) < 1;
      const control = this.controls.find(it => this.kindOf(it) === kind && isThere(middleOf(it)));
      if (!control) {
        // A press on the control that is missing now has changed the way.
        await this.open();
        return new Map();
      }
      await this.game.tap(middleOf(control));
      await pass(ANSWER_MS);
    }
    this.way = way;
    await pass(RETURN_MS);
    return read(this.root);
  }

  private async open(): Promise<void> {
    await clear(this.game, this.place);
    void PopLayerManger.popView(this.view.view!, this.view.data?.());
    this.way = [];
    await this.uncover();
  }

  private async uncover(): Promise<void> {
    for (let waited = 0; waited < 1000; waited += ANSWER_MS) {
      for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
      for (const { descriptor } of openViews)
        if (descriptor.name !== this.view.view!.name) PopLayerManger.closeView(descriptor);
      await pass(ANSWER_MS);
    }
  }
}

const cases = oneIn(80, viewCases).filter(([name]) => !PLAYS_ON.has(name) && !KEEPS_ITS_OWN.has(name));

test.each(shareOf(cases, ([, { view }]) => view!.path))(
  'a view whose reply was lost shows what was done: %s',
  { timeout: 180_000 },
  async (name, sample) => {
    const place = sample.room || sample.scene === ROOM ? ROOM : HALL;
    const game = await (sample.room ? startInRoomOf(sample) : startWithEverything(place));
    const loser = new Loser(game, place);
    await loser.explore(name, sample);
    expect(loser.slips).toEqual([]);
  },
);
