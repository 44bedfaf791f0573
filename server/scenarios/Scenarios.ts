import { Declarations } from '@game/common/Declarations';
import { experienceAt } from '@game/common/data/levels';
import { PropId } from '@game/common/data/props';
import { rechargeFor } from '@game/common/data/vip';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';
import type { Cue, Scenario } from './Scenario';

/** What runs in a scenario, instead of the calendar's turns. */
interface Programme {
  firstDay: number;
  activities: readonly number[];
  season?: number;
}

/** Declarations that are asked for by name from outside. An unknown name is refused. */
class Shelf<Item> extends Declarations<Item> {
  get(name: string): Item {
    const entry = this.entries.get(name);
    if (!entry) throw new Refusal(`There is no ${this.sort} "${name}"`);
    return entry.item;
  }
}

/** The scenarios and cues of all features, and the scenario that this world plays, if any. */
export class Scenarios {
  readonly declared = new Shelf<Scenario>('scenario');
  readonly cues = new Shelf<{ fire: Cue; asks?: string }>('cue');
  playing?: Scenario;
  programme?: Programme;

  /** Whether this is the world as players meet it, with all its greetings, and not just what a scenario names. */
  get isEveryday(): boolean {
    return !this.programme;
  }

  constructor(private readonly world: World) {}

  /** Outside a scenario every newcomer is guided. */
  get playsGuides(): boolean {
    return !this.playing || Boolean(this.playing.guides);
  }

  /** Begins a scenario. It is called once, before there is an account, and arranges each one that is made later. */
  play(wanted: string | Scenario): void {
    const { clock, hooks } = this.world;
    const scenario = (this.playing = typeof wanted === 'string' ? this.declared.get(wanted) : wanted);
    const { date, day = 1, activities = [], season, config } = scenario;
    if (date) clock.leap(Math.max(0, Date.parse(`${date}T12:00+08:00`) - clock.now()));
    // `today()` must be asked in any case: the skipped days must pass before there is a player to be absent in them.
    const firstDay = this.world.today() - day + 1;
    if (activities !== 'calendar') this.programme = { firstDay, activities, season };
    hooks.on('configure', values => Object.assign(values, config));
    hooks.on('register', player => arrange(player, scenario));
  }

  cue(name: string, player: Player, value?: number): void {
    this.cues.get(name).fire(player, value);
  }
}

function arrange(player: Player, { level, vip, score, tickets, props = [], skin, age = 0, ...scenario }: Scenario) {
  const { record } = player;
  if (level) record.experience = experienceAt(level);
  if (vip) Object.assign(record, { vip, recharged: rechargeFor(vip) });
  if (skin) record.cannonSkin = skin;
  record.props[PropId.SCORE] = score ?? player.wallet.score;
  record.props[PropId.TICKET] = tickets ?? player.wallet.tickets;
  for (const { id, count } of props) record.props[id] = count;
  record.joinedDay -= age;
  scenario.arrange?.(player);
}
