import type { Sample } from '@game/assets/Sample';
import { isQuestion } from '@game/client/net/commandLists';
import { QUESTION_ASKED } from '@game/client/net/questions';
import { COMPONENT_SENDS } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { decodeFrame } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, test, vi } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { shareOf } from '../share';
import {
  buttonsIn,
  casesIn,
  clear,
  inSpecialRooms,
  kindOf,
  PULSE,
  startInRoomOf,
  startWithEverything,
  viewCases,
} from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** How long a view takes to get its page, and to heed the taps of a player who was shooting. */
const OPENS_MS = 800;
/** How long it takes until what follows a view has begun. */
const FOLLOWS_MS = 1500;
/** The names of buttons that only lead out. A button that says yes may do more than the back key. */
const WAY_OUT = /close|back/i;
/** Buttons in a list choose something there. */
const ROW = /\/view\/content\//;
/** These events close views, or tell of a command, which is counted itself. */
const SIGNALS = new Set([...viewCases.map(([, { view }]) => view!.name), COMPONENT_SENDS, QUESTION_ASKED]);
/** What the back key does where no view is open. */
const LEAVES_SCENE = new Set<unknown>([ConstantVals.ONBACKLOGINEVENT, ConstantVals.EXITGAME]);

const goBack = () => GameUtil.onKeyDown({ key: 'Back' });

const waysOut = (sample: Sample): Node[] =>
  buttonsIn(sample).filter(({ name, path }) => WAY_OUT.test(name) && !ROW.test(path));

/** Leaves each view by its own buttons and by the back key, and compares what follows. */
class Leaver {
  readonly slips: string[] = [];
  private readonly emit = vi.spyOn(events, 'emit');

  constructor(
    private readonly game: Game,
    private readonly place: string,
  ) {}

  async explore(name: string, sample: Sample): Promise<void> {
    const usual = await this.leave(sample, goBack);
    if (!usual) return this.expectLeadOut(name);
    await this.open(sample);
    for (const kind of new Set(waysOut(sample).map(kindOf))) {
      const press = () =>
        this.leave(sample, async () => {
          const button = waysOut(sample).find(it => kindOf(it) === kind);
          if (button) await this.game.tap(middleOf(button));
        });
      const missing = async () => [...((await press()) ?? [])].filter(it => !usual.has(it));
      const missed = await missing();
      // What comes by chance doesn't do so twice.
      const again = missed.length > 0 ? await missing() : [];
      const slips = missed.filter(it => again.includes(it));
      if (slips.length > 0) this.slips.push(`${name}: only ${kind} leads to ${slips.join(', ')}`);
    }
  }

  /** A view that has to stay bans the back key, but only while it is there. */
  private async expectLeadOut(name: string): Promise<void> {
    await clear(this.game, this.place);
    this.emit.mockClear();
    goBack();
    if (!this.emit.mock.calls.some(([event]) => LEAVES_SCENE.has(event)))
      this.slips.push(`${name} bans the back key for good`);
  }

  /** Gives the events, commands and views that follow, or nothing if the view stays. */
  private async leave(sample: Sample, act: () => unknown): Promise<Set<string> | undefined> {
    await this.open(sample);
    const { outgoing } = this.game.network;
    const [from, before] = [outgoing.length, new Set(openViews)];
    this.emit.mockClear();
    await act();
    await pass(FOLLOWS_MS);
    if (PopLayerManger.getPopView(sample.view!)) return undefined;
    const commands = outgoing.slice(from).map(bytes => decodeFrame(bytes)!.cmd);
    // If the button leads back to a page, that page asks for its data. The back key leaves that page, too.
    const views = commands.some(isQuestion) ? [] : [...openViews].filter(it => !before.has(it));
    return new Set([
      ...this.emit.mock.calls.map(([event]) => String(event)).filter(event => !SIGNALS.has(event)),
      ...commands.filter(cmd => !isQuestion(cmd) && !PULSE.includes(cmd)).map(cmd => CmdCode[cmd] ?? String(cmd)),
      ...views.map(({ descriptor }) => descriptor.path),
    ]);
  }

  private async open({ view, data }: Sample): Promise<void> {
    await clear(this.game, this.place);
    void PopLayerManger.popView(view!, data?.());
    await pass(OPENS_MS);
  }
}

test.each([HALL, ROOM])('the back key skips nothing that follows a view: %s', { timeout: 300_000 }, async place => {
  const leaver = new Leaver(await startWithEverything(place), place);
  for (const [name, sample] of shareOf(oneIn(6, casesIn(place)), ([, { view }]) => view!.path))
    await leaver.explore(name, sample);
  expect(leaver.slips).toEqual([]);
});

test.each(shareOf(oneIn(6, inSpecialRooms), ([, { view }]) => view!.path))(
  'the back key skips nothing that follows a view in a room of its own: %s',
  { timeout: 60_000 },
  async (name, sample) => {
    const leaver = new Leaver(await startInRoomOf(sample), ROOM);
    await leaver.explore(name, sample);
    expect(leaver.slips).toEqual([]);
  },
);
