import {
  CAMPS,
  PROVINCES,
  Season5PreCityStateEnum as Camp,
  Season5PreMapEnum as Place,
} from '@game/common/data/provinces';
import { Refusal } from '../../../core/Refusal';

interface Holding {
  /** The camp that holds the province, or 0. */
  owner: number;
  /** By camp, how far it has come with the conquest. */
  progress: Partial<Record<number, number>>;
  /** How far a camp must come to conquer the province. */
  total: number;
}

export interface WarState {
  places: Record<number, Holding>;
}

/** The capital of each camp. */
export const CAPITALS: Readonly<Record<number, number>> = {
  [Camp.WEI]: Place.JIZHOU,
  [Camp.SHU]: Place.YIZHOU,
  [Camp.WU]: Place.YANGZHOU,
};
/** The other province that each camp holds at first. */
const OUTPOSTS: typeof CAPITALS = {
  [Camp.WEI]: Place.BINGZHOU,
  [Camp.SHU]: Place.LIANGZHOU,
  [Camp.WU]: Place.XUZHOU,
};
const WALL = 1000;
const CAPITAL_WALL = 2000;
export const HIGHEST_WALL = 5000;

const isCapital = (place: number) => Object.values(CAPITALS).includes(place);
const wallOf = (place: number) => (isCapital(place) ? CAPITAL_WALL : WALL);
const bordersOf = (place: number) => PROVINCES.get(place)?.border ?? [];

export const peace = (): WarState => ({
  places: Object.fromEntries(
    [...PROVINCES.keys()].map(id => {
      const owner = CAMPS.find(camp => CAPITALS[camp] === id || OUTPOSTS[camp] === id) ?? 0;
      return [id, { owner, progress: {}, total: wallOf(id) }];
    }),
  ),
});

/** The rules of the war. A move returns how many of the troops it has used, and is refused outside the camp's reach. */
export class Campaign {
  constructor(private readonly state: () => WarState) {}

  at(id: number): Holding {
    const place = this.state().places[id];
    if (!place) throw new Refusal(Refusal.INVALID);
    return place;
  }

  heldBy(camp: number): number[] {
    return [...PROVINCES.keys()].filter(id => this.at(id).owner === camp);
  }

  /** The provinces that a camp can reach: its own and their neighbours. A camp without any can reach its capital. */
  reachOf(camp: number): number[] {
    const held = this.heldBy(camp);
    if (held.length === 0) return [CAPITALS[camp]];
    return [...PROVINCES.keys()].filter(id => held.includes(id) || bordersOf(id).some(next => held.includes(next)));
  }

  /** The progress of all three camps, since clients leave a bar as it is when it isn't sent. */
  progressAt(id: number) {
    const { progress } = this.at(id);
    return CAMPS.map(camp => ({ i1: camp, i2: progress[camp] ?? 0 }));
  }

  attackersAt(id: number): number[] {
    const { progress } = this.at(id);
    return CAMPS.filter(camp => (progress[camp] ?? 0) > 0);
  }

  attack(camp: number, id: number, troops: number): number {
    if (!this.reachOf(camp).includes(id)) throw new Refusal('不能进攻非势力范围接壤的州');
    return this.advance(camp, id, troops);
  }

  /** Attacks a province that may lie outside the camp's reach. */
  advance(camp: number, id: number, troops: number): number {
    const place = this.at(id);
    if (place.owner === camp) throw new Refusal('不能进攻己方的州');
    const before = place.progress[camp] ?? 0;
    const sent = Math.min(troops, place.total - before);
    place.progress[camp] = before + sent;
    if (before + sent === place.total) Object.assign(place, { owner: camp, progress: {}, total: wallOf(id) });
    return sent;
  }

  pushBack(camp: number, id: number, troops: number, enemy: number): number {
    const place = this.ownedBy(camp, id);
    const before = place.progress[enemy] ?? 0;
    if (before === 0) throw new Refusal('该阵营没有进攻此州');
    const sent = Math.min(troops, before);
    place.progress[enemy] = before - sent;
    return sent;
  }

  buildWall(camp: number, id: number, troops: number): number {
    const place = this.ownedBy(camp, id);
    if (this.attackersAt(id).length > 0) throw new Refusal('敌方势力正在攻城，无法筑城！');
    if (place.total === HIGHEST_WALL) throw new Refusal('城墙已达到最高');
    place.total = Math.min(HIGHEST_WALL, place.total + troops);
    // All troops are used, also where fewer would do, since the player was promised beans for each.
    return troops;
  }

  private ownedBy(camp: number, id: number): Holding {
    const place = this.at(id);
    if (place.owner !== camp) throw new Refusal('该州已不属于您的阵营');
    return place;
  }
}
