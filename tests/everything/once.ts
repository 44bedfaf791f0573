import type { Sample } from '@game/assets/Sample';
import { goesOnce } from '@game/client/net/commandLists';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { decodeFrame } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { Button, buttons, events, Node } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, test } from 'vitest';
import { pass } from '../hardUse/hand';
import type { Game } from '../harness';
import { oneIn } from '../hardUse/seeds';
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
} from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** There and back, an answer takes longer than a double tap. */
const LATENCY_MS = 150;
const TAP_PAUSE_MS = 50;
/** The player is led to the lucky-bag game by the same question with which the game begins. */
const SENT_TWICE = [...PULSE, CmdCode.FU_DAI_JOIN];
/** How long a press takes to be answered, and what follows from that to be on the screen. */
const ANSWER_MS = 600;

const repeated = (list: string[]) => [...new Set(list.filter((each, index) => list.indexOf(each) < index))];

const shownOnce = () => [...openViews].filter(({ state, descriptor }) => state === 'shown' && !descriptor.stacks);

/** The player's double taps on a slow line: they open each view, and press each of its buttons. */
class DoubleTapper {
  readonly slips: string[] = [];
  private readonly clicked = new Set<Node>();

  constructor(
    private readonly game: Game,
    private readonly place: string,
  ) {
    buttons.on('click', button => this.clicked.add(button.node), this);
  }

  async explore(name: string, { view, data }: Sample): Promise<void> {
    const tried = new Set<string>();
    const untried = () => buttonsIn({ view }).find(node => !tried.has(kindOf(node)));
    const open = async () => {
      await clear(this.game, this.place);
      // Each of the two taps asks for the view's page. That is no slip, whatever the command's name.
      await this.twice(() => {
        buttons.emit('click', new Node('opener').addComponent(Button));
        void PopLayerManger.popView(view!, data?.());
      });
      this.note(`${name} is opened`);
    };

    await open();
    for (let node = untried(); node; node = untried()) {
      tried.add(kindOf(node));
      const [before, point, path] = [shownOnce().length, middleOf(node), node.path];
      this.clicked.clear();
      const acts = await this.twice(() => this.game.tap(point));
      this.note(`${path} is pressed`, acts);
      if (this.clicked.size > 1) this.slips.push(`${path} is pressed, and what has come there`);
      for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
      if (this.game.scene !== this.place || shownOnce().length !== before) await open();
    }
  }

  /** Gives the commands that have gone out, but for those that may go out twice. */
  private async twice(act: () => unknown): Promise<string[]> {
    const { network } = this.game;
    const from = network.outgoing.length;
    for (let i = 0; i < 2; i++) {
      await act();
      await pass(TAP_PAUSE_MS);
    }
    await pass(ANSWER_MS);
    return network.outgoing
      .slice(from)
      .map(bytes => decodeFrame(bytes)!)
      .filter(({ cmd }) => CmdCode[cmd] && goesOnce(cmd) && !SENT_TWICE.includes(cmd))
      .map(({ cmd, body }) => `${CmdCode[cmd]} ${body}`);
  }

  private note(what: string, acts: string[] = []): void {
    const views = shownOnce().map(({ descriptor }) => descriptor.path);
    for (const each of repeated([...acts, ...views])) this.slips.push(`${what}: twice ${each}`);
  }
}

test.each([HALL, ROOM])('double taps do once what they ask for: %s', { timeout: 300_000 }, async place => {
  const game = await startWithEverything(place);
  game.network.latencyMs = LATENCY_MS;
  const player = new DoubleTapper(game, place);
  for (const [name, sample] of shareOf(casesIn(place), ([, { view }]) => view!.path))
    await player.explore(name, sample);
  expect(player.slips).toEqual([]);
});

test.each(shareOf(oneIn(6, inSpecialRooms), ([, { view }]) => view!.path))(
  'double taps do once what they ask for in a room of its own: %s',
  { timeout: 60_000 },
  async (name, sample) => {
    const game = await startInRoomOf(sample);
    game.network.latencyMs = LATENCY_MS;
    const player = new DoubleTapper(game, ROOM);
    await player.explore(name, sample);
    expect(player.slips).toEqual([]);
  },
);
