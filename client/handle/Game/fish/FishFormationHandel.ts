import { RED_FISH } from '@game/common/fish/kinds';
import {
  buildProto,
  type GameServerArrayFish as Member,
  type GameServerFishArrayInfo as Entry,
  type GameServerFishArrayResp,
} from '@game/common/proto';
import { clock, type Point, WORLD_CENTRE } from '@game/engine';
import type { Fish } from './Fish';
import type { FishLayerScript } from './FishLayerScript';
import { setOut, wakeFish } from './layer/arrivals';
import { inOwnView } from './ownView';
import { FishPath } from './path/FishPath';
import { circlePath, crossingPath, dartPath, lonerPath, ringPath, wallPath } from './path/formationPaths';
import type { Path } from './path/Path';

const FishArrayType = buildProto.FishArrayType;
const RING_INTERVAL_SECONDS = 3;
/** Each kind among the circles turns this much further than the kind before it. */
const TURNS_PER_KIND = 0.4;
const NO_OWNER = -1;

/** Turns the server's formations into fish on paths, and lets each enter at its time. */
export class FishFormationHandel {
  private readonly toldAt = clock.elapsed();

  /** `beganAt` is by `clock.elapsed()`. Pictures that load slowly, and a hidden page, keep no fish back. */
  private constructor(
    private readonly layer: FishLayerScript,
    private readonly beganAt: number,
  ) {}

  static handleFishFormat(
    { gameServerFishArrayInfo: entries }: GameServerFishArrayResp,
    layer: FishLayerScript,
    beganAt = clock.elapsed(),
  ): void {
    const handler = new FishFormationHandel(layer, beganAt);
    for (const entry of entries) handler.build(entry);
    handler.threeFish(entries.filter(entry => entry.fishArrayType === FishArrayType.FISHARRAYTYPETHREE));
  }

  private build(entry: Entry): void {
    switch (entry.fishArrayType) {
      case FishArrayType.FISHARRAYTYPEONE:
        return void this.showFishArrayOne(entry);
      case FishArrayType.FISHARRAYTYPETWO:
        return this.fishTwo(entry);
      case FishArrayType.FISHARRAYTYPEFORE:
        return this.foreFish(entry);
      case FishArrayType.FISHARRAYTYPEFIVE:
        return this.fiveFish(entry);
      case FishArrayType.FISHARRAYTYPESENVEN:
        return this.showFishArraySenven(entry);
    }
  }

  /** A file: one behind the other along a path of the table, the list's last fish first. */
  private async showFishArrayOne({ fishArrayPath, fishArray }: Entry): Promise<void> {
    const path = FishPath.getPath(fishArrayPath);
    if (!path) return;
    const members = fishArray.toReversed();
    const file = await Promise.all(members.map(member => this.add(member, path, false)));
    file.forEach((fish, place) => {
      if (!fish) return;
      const { fishid, fishspeed } = members[place];
      const seconds = (fish.node.width / fishspeed) * (place + 1);
      this.later(seconds, at => fish.isStill(fishid) && wakeFish(fish, at));
    });
  }

  /** A wall that sweeps across the room. */
  private fishTwo({ fishArray, fishDirection }: Entry): void {
    for (const member of fishArray) void this.add(member, wallPath(member, fishDirection));
  }

  /** Rings that burst one after another from the place of a fish, or from the centre. */
  private threeFish([first, ...later]: Entry[]): void {
    if (!first) return;
    const source = this.layer.getFishForFishId(first.fishDeayId);
    const centre = source ? inOwnView(source.getPostion()) : WORLD_CENTRE;
    void this.circle(first, centre);
    later.forEach((ring, i) => {
      this.later(RING_INTERVAL_SECONDS * (i + 1), at => this.circle(ring, centre, at));
    });
  }

  private async circle({ fishArray }: Entry, centre: Point, beganAt = this.beganAt): Promise<void> {
    const ring = await Promise.all(
      fishArray.map((member, i) => this.add(member, ringPath(centre, i / fishArray.length), false)),
    );
    ring.forEach((fish, i) => fish?.isStill(fishArray[i].fishid) && wakeFish(fish, beganAt));
  }

  /** Circles: the fish of each kind go round together, a red fish with its small kind. */
  private foreFish({ fishArray }: Entry): void {
    const kindOf = ({ fishType }: Member) => RED_FISH.get(fishType) ?? fishType;
    const kinds = [...new Set(fishArray.map(kindOf))].toSorted((a, b) => a - b);
    kinds.forEach((kind, rank) => {
      const group = fishArray.filter(member => kindOf(member) === kind);
      this.fishRoolRun(group, TURNS_PER_KIND * (rank + 1));
    });
  }

  private fishRoolRun(group: Member[], turns: number): void {
    for (const member of group) void this.add(member, group.length > 1 ? circlePath(member, turns) : lonerPath(member));
  }

  /** Darts: they show up, wait, and shoot straight out. */
  private fiveFish({ fishArray }: Entry): void {
    for (const member of fishArray) void this.add(member, dartPath(member));
  }

  /** Crossings: rows that pass through, and columns that stop twice on their way. */
  private showFishArraySenven({ fishArray, fishDirection }: Entry): void {
    for (const member of fishArray) void this.add(member, crossingPath(member, fishDirection));
  }

  /** That many seconds after the formation's beginning. */
  private later(seconds: number, enter: (at: number) => unknown): void {
    this.layer.laterInThisSea(seconds - (clock.elapsed() - this.beganAt) / 1000, enter, true);
  }

  private async add(
    { fishid, fishspeed, fishScore, fishType }: Member,
    path: Path | null,
    active = true,
  ): Promise<Fish | null> {
    if (!fishid) return null;
    const facts = [fishspeed, fishScore, fishType, NO_OWNER, [], active] as const;
    const fish = await this.layer.addFishForPathToUi(fishid, path, ...facts);
    if (fish && active) setOut(this.layer, fish, this.beganAt, this.toldAt);
    return fish;
  }
}
