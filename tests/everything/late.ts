import { shownNodes } from '@game/app/screen';
import type { Sample } from '@game/assets/Sample';
import { goesOnce } from '@game/client/net/commandLists';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { openViews } from '@game/client/util/views/viewStack';
import { decodeFrame } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { events, type Node, type Point, random, scenes, Sprite } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, test } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { loadSlowly } from '../harness/loadSlowly';
import { watchViews } from '../harness/watchViews';
import { shareOf } from '../share';
import { PLAYS_ON, type Reading, read, slipsIn } from './readings';
import { buttonsIn, casesIn, inSpecialRooms, kindOf, PULSE, startInRoomOf, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL, GAMESCENENAME: ROOM } = ConstantVals;
/** So short a load brings up no wait layer, and the player goes on. */
const LOAD_MS = 900;
const GOES_ON_MS = 400;
/** How long a view takes to get its page, and what a press has opened to open the next view. */
const OPENS_MS = 1500;
const SETTLES_MS = 6000;
const LOOKS_EACH_MS = 100;
/** Each view adds a world to the same session. */
const VIEWS_IN_A_GAME = 8;

const ROUNDS = 3;

/** These views go on by themselves: an award closes, and a battle plays on. */
const GOES_ON_BY_ITSELF = /OPENAWARDLAYER|431_ATTACK/;

type Act = () => unknown;

/** What a player has done, and what he has seen. */
interface Visit {
  deeds: string[];
  /** The views that were asked for, by name. One that closes at once is asked for and not seen. */
  asked: string[];
  seen: string[];
  /** The press has led to another scene, which takes its time. */
  isElsewhere: boolean;
  /** What is shown at the end. */
  reading: Reading;
  pictures: Reading;
}

const isDeed = (cmd: number) => CmdCode[cmd] !== undefined && goesOnce(cmd) && !PULSE.includes(cmd);

/** The view that a place on the screen belongs to. */
const viewAt = (place: string) => place.split('/').slice(0, 3).join('/');

/** What the visit has left in those views that the other has left, too: a tip closes by itself. */
function leftInBoth({ reading }: Visit, other: Visit): Reading {
  const views = new Set([...other.reading.keys()].map(viewAt));
  return new Map([...reading].filter(([place]) => views.has(viewAt(place)) && !GOES_ON_BY_ITSELF.test(place)));
}

/** Of the visit's pictures, those in a place that has one in both visits: pictures come and go, as lights do. */
const picturesInBoth = ({ pictures }: Visit, other: Visit): Reading =>
  new Map([...pictures].filter(([place]) => other.pictures.has(place)));

/** What the late visit has too much, or lacks. Two usual visits show what differs by itself. */
function differences(late: Visit, usual: [Visit, Visit], mayMiss: boolean): string[] {
  const [one, same] = usual;
  if (late.isElsewhere || one.isElsewhere) return [];
  const slips = [leftInBoth, picturesInBoth].flatMap(shared =>
    slipsIn('Shown', shared(one, late), shared(late, one), [shared(one, late), shared(same, late)]),
  );
  const more = [
    ...late.deeds.filter(it => !usual.some(({ deeds }) => deeds.includes(it))),
    ...late.seen.filter(it => !usual.some(({ asked, seen }) => asked.includes(it) || seen.includes(it))),
  ];
  const missing = [
    ...one.deeds.filter(it => same.deeds.includes(it) && !late.deeds.includes(it)),
    ...one.seen.filter(it => same.seen.includes(it) && !late.seen.includes(it)),
  ];
  slips.push(...more.map(it => `Too much: ${it}`), ...(mayMiss ? [] : missing.map(it => `Missing: ${it}`)));
  return slips;
}

/** Does the same with all files at hand, and with files that come late while the player goes on. */
class Visitor {
  readonly slips: string[] = [];
  private readonly record: string;
  private readonly asked = watchViews();
  private sample!: Sample;
  private scene: Node | null = null;
  private visits = 0;

  constructor(
    private readonly game: Game,
    private readonly place: string,
  ) {
    this.record = JSON.stringify(game.player.record);
  }

  async explore(name: string, sample: Sample): Promise<void> {
    this.sample = sample;
    await this.compare(`${name} opens`, () => this.open());
    await this.visit(() => {}, { isOpen: true });
    const controls = this.controls();
    for (const [index, [kind, at]] of controls.entries()) {
      const press = () => this.press(at);
      const pressThen = (next: Act) => async () => {
        await press();
        await pass(GOES_ON_MS);
        await next();
      };
      // A button that the player presses twice acts once, unless it is a switch.
      await this.compare(`${name}, ${kind} pressed twice`, pressThen(press), { isOpen: true, usual: [press] });
      const turns: [string, Act][] = [
        ['and the next', () => this.press(controls[(index + 1) % controls.length][1])],
        ['and the back key', () => GameUtil.onKeyDown({ key: 'Back' })],
        ['as he leaves', () => this.arrive()],
      ];
      const [way, turn] = turns[index % turns.length];
      await this.compare(`${name}, ${kind} pressed ${way}`, pressThen(turn), { isOpen: true, mayMiss: true });
    }
  }

  /** With files that come late, `act` must lead where it usually does, or where one of the `usual` acts does. */
  private async compare(what: string, act: Act, { usual = [], isOpen = false, mayMiss = false }: Trial = {}) {
    const slipsBeside = async (other: Act): Promise<string[]> => {
      const normal = await this.visit(other, { isOpen });
      const late = () => this.visit(act, { isOpen, isLate: true });
      let slips = differences(await late(), [normal, normal], mayMiss);
      // What comes by chance, or with a setting that each visit has changed, doesn't come every time.
      for (let round = 0; round < ROUNDS && slips.length > 0; round++) {
        const again = differences(await late(), [normal, await this.visit(other, { isOpen })], mayMiss);
        slips = slips.filter(slip => again.includes(slip));
      }
      return slips;
    };
    let slips: string[] = [];
    for (const other of [...usual, act]) if ((slips = await slipsBeside(other)).length === 0) return;
    this.slips.push(`${what}: ${slips.join('; ')}`);
  }

  private async visit(act: Act, { isOpen = false, isLate = false }): Promise<Visit> {
    await this.startAnew();
    if (isOpen) this.open();
    if (isOpen) await pass(OPENS_MS);
    if (isLate) loadSlowly(LOAD_MS);
    const { outgoing } = this.game.network;
    const [from, askedBefore, before] = [outgoing.length, this.asked().length, new Set(openViews)];
    await act();
    const seen = new Set<string>();
    for (let waited = 0; waited < SETTLES_MS; waited += LOOKS_EACH_MS) {
      await pass(LOOKS_EACH_MS);
      for (const view of openViews) if (view.state === 'shown' && !before.has(view)) seen.add(view.descriptor.name);
    }
    loadSlowly(0);
    const deeds = outgoing
      .slice(from)
      .map(bytes => decodeFrame(bytes)!.cmd)
      .filter(isDeed)
      .map((cmd, index, all) => (all.indexOf(cmd) < index ? `${CmdCode[cmd]} again` : `${CmdCode[cmd]}`));
    const asked = this.asked()
      .slice(askedBefore)
      .map(([name]) => name);
    return { deeds, asked, seen: [...seen], ...this.read() };
  }

  /** Starts in an empty place, with what the player had at first. */
  private async startAnew(): Promise<void> {
    for (let round = 0; round === 0 || openViews.size > 0; round++) {
      for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
      for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
      await pass(200);
    }
    const { player } = this.game;
    for (const key of Object.keys(player.record)) Reflect.deleteProperty(player.record, key);
    Object.assign(player.record, JSON.parse(this.record));
    player.pushBelongings();
    await this.game.quiet();
    this.arrive();
    // What comes by chance must differ between two usual visits, too.
    random.seed(++this.visits);
  }

  private arrive(): void {
    this.game.emptyScene(this.place);
    this.scene = scenes.current;
  }

  private open(): void {
    void PopLayerManger.popView(this.sample.view!, this.sample.data?.());
  }

  /** Presses the button at that place, unless something covers it. */
  private async press(at: Point): Promise<void> {
    const isThere = ({ x, y }: Point) => Math.hypot(x - at.x, y - at.y) < 1;
    if (buttonsIn(this.sample).some(it => isThere(middleOf(it)))) await this.game.tap(at);
  }

  /** One control of each kind, and where it lies. */
  private controls(): [kind: string, at: Point][] {
    return [...new Map(buttonsIn(this.sample).map(node => [kindOf(node), middleOf(node)]))];
  }

  private read(): Pick<Visit, 'isElsewhere' | 'reading' | 'pictures'> {
    const pictures = shownNodes(scenes.current!).flatMap((node): [string, string][] => {
      const picture = node.getComponent(Sprite)?.spriteFrame?.path;
      return picture ? [[`${node.path} ${node.parent?.children.indexOf(node)}`, picture]] : [];
    });
    return { isElsewhere: scenes.current !== this.scene, reading: read(scenes.current), pictures: new Map(pictures) };
  }
}

interface Trial {
  usual?: Act[];
  isOpen?: boolean;
  mayMiss?: boolean;
}

test.each([HALL, ROOM])('files that come late change nothing: %s', { timeout: 1_800_000 }, async place => {
  const cases = oneIn(40, casesIn(place)).filter(([name]) => !PLAYS_ON.has(name));
  const share = shareOf(cases, ([, { view }]) => view!.path);
  const slips: string[] = [];
  for (let first = 0; first < share.length; first += VIEWS_IN_A_GAME) {
    const visitor = new Visitor(await startWithEverything(place), place);
    for (const [name, sample] of share.slice(first, first + VIEWS_IN_A_GAME)) await visitor.explore(name, sample);
    slips.push(...visitor.slips);
  }
  expect(slips).toEqual([]);
});

const stillInSpecialRooms = inSpecialRooms.filter(([name]) => !PLAYS_ON.has(name));

test.each(shareOf(oneIn(40, stillInSpecialRooms), ([, { view }]) => view!.path))(
  'files that come late change nothing in a room of its own: %s',
  { timeout: 300_000 },
  async (name, sample) => {
    const visitor = new Visitor(await startInRoomOf(sample), ROOM);
    await visitor.explore(name, sample);
    expect(visitor.slips).toEqual([]);
  },
);
