import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { FighterId, Side } from '@game/common/data/skyClimb';
import type { SeasonJsjctStep } from '@game/common/proto';
import { act, type Point } from '@game/engine';
import { getRolePath, type RoleInfo, Season1007FightEnum, Season1007RoleState } from './Season1007Data';
import { Season1007RoleControl } from './Season1007RoleControl';

const HOMES: Record<Side, Point> = { [Side.LEFT]: { x: -350, y: 20 }, [Side.RIGHT]: { x: 350, y: 20 } };
/** Where it stops to strike, unless its arms reach further. */
const STRIKE_X = 230;
const RUN_SECONDS = 0.5;

function resultOf({ crit, flow }: SeasonJsjctStep): Season1007FightEnum {
  if (crit) return Season1007FightEnum.CRIT;
  return flow ? Season1007FightEnum.CONT : Season1007FightEnum.NORMAL;
}

/** How a fighter is to stand in his place. */
interface Stance {
  hp: number;
  isShown: boolean;
}

/** Holds the climb's two fighters, and plays their blows. */
export class Season1007Arena extends ResourceKeepComponent {
  private readonly fighters = new Map<Side, Season1007RoleControl>();
  /** By side: who was last asked for, since a fighter may arrive late. */
  private readonly wanted = new Map<Side, number>();
  /** The latest, which is also that of one who arrives late: the fight may have begun. */
  private readonly stances = new Map<Side, Stance>();

  /** A side that nobody has reached yet has no fighter. */
  fighterAt(side: Side): Season1007RoleControl | undefined {
    return this.fighters.get(side);
  }

  async initRole(id: number, hp: number, isShown: boolean, side: Side): Promise<void> {
    const info = getRolePath(id);
    if (info.path === '') return;
    this.wanted.set(side, id);
    this.stances.set(side, { hp, isShown });
    const fighter = this.fighters.get(side);
    if (fighter?.RoleInfo?.id === id || (await this.summon(info, side))) this.takePlace(side);
  }

  /** To its place, with full hit points. */
  enter(side: Side, hp: number): void {
    this.stances.set(side, { hp, isShown: true });
    this.takePlace(side);
  }

  hit(step: SeasonJsjctStep): void {
    const target = this.fighterAt(step.targetPos);
    if (!target) return;
    target.RoleState = Season1007RoleState.HIT;
    target.setRoundInfo(step.damage, resultOf(step));
  }

  /** What it strikes with reaches over its target. */
  bringForward(side: Side): void {
    for (const [at, { node }] of this.fighters) node.zIndex = Number(at === side);
  }

  /** `image` tells how far the attacker reaches, and how long its strike takes. */
  async strike(step: SeasonJsjctStep, image: number): Promise<void> {
    const side: Side = step.attackPos;
    if (!this.fighterAt(side)) return;
    const { offsetX, attackActTime } = getRolePath(image);
    const reach = STRIKE_X - offsetX;
    await this.runTo(side, { x: side === Side.LEFT ? reach : -reach, y: HOMES[side].y });
    const attacker = this.fighterAt(side);
    if (attacker) attacker.RoleState = Season1007RoleState.ATTACK;
    await this.wait(attackActTime);
    this.hit(step);
    await this.runTo(side, HOMES[side]);
  }

  private takePlace(side: Side): void {
    const [fighter, stance] = [this.fighters.get(side), this.stances.get(side)];
    if (!fighter || !stance) return;
    fighter.initRoleHp(stance.hp);
    fighter.node.position = HOMES[side];
    fighter.node.active = stance.isShown;
  }

  /** Waits for the time and not for the fighter: another one that has loaded late may take his place as he runs. */
  private async runTo(side: Side, place: Point): Promise<void> {
    this.fighterAt(side)?.node.run(act.moveTo(RUN_SECONDS, place));
    await this.wait(RUN_SECONDS);
  }

  /** Answers whether the fighter is still wanted when it arrives. It then takes the place of the one before it. */
  private async summon(info: RoleInfo, side: Side): Promise<boolean> {
    const name = info.id === FighterId.HERO ? 'monkey' : 'boss';
    const fighter = await this.spawnScript(info.path, Season1007RoleControl, { name, at: HOMES[side] });
    if (!fighter || this.wanted.get(side) !== info.id) {
      fighter?.node.destroy();
      return false;
    }
    this.fighters.get(side)?.node.destroy();
    this.fighters.set(side, fighter);
    fighter.RoleInfo = info;
    fighter.RoleState = Season1007RoleState.IDLE;
    return true;
  }
}
