import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText } from '@game/client/util/amountText';
import { whileInSight } from '@game/client/util/Components/turn/playTurn';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import type { FlopWinPointsUserCatchedFishResp, FlopWinPoker } from '@game/common/proto';
import { act, bind, bindAll, Label, Node, type Point, type Prefab, Sprite, SpriteFrame } from '@game/engine';
import { ClientCardsType } from './BaiPaoConfig';
import { CardList } from './CardList';

/** Sends both awards on their way, from a machine that stands at `origin`. */
export type AwardFlight = (origin: Point, scoreAward: Node, pointsAward: Node) => void;
/** `end` is called when it has been shown, or can't be any more. */
export type Deal = [hand: FlopWinPointsUserCatchedFishResp, fly: AwardFlight, end?: () => void];

export const FLIGHT_SECONDS = 1;

const SOUNDS = 'fish/game/roomPlay/baipao/';
const POP = act.sequence(act.scaleTo(0.1, 1.2), act.scaleTo(0.5, 1), act.delay(0.2));
const TURN_STAGGER = 0.24;
const HALF_TURN_SECONDS = 0.15;

/** Turns a hand's cards one by one, then shows what it has won. */
export class BaiPaoMachine extends ResourceKeepComponent {
  /** By `ClientCardsType`. */
  typeSfList = bindAll(SpriteFrame);
  /** Holds "wait", "cardList", "type" and "rateLabel". */
  machineNode = bind(Node);
  /** Holds the score "reward_0" and the points "reward_1", each with "countLabel" and "guang". */
  rewardsNode = bind(Node);

  async setMachineInfo([hand, fly]: Deal): Promise<void> {
    const { machineNode: machine, rewardsNode: rewards } = this;
    const [score, points] = [rewards.get('reward_0'), rewards.get('reward_1')];
    machine.active = machine.get('wait').active = true;
    rewards.active = false;
    await this.runScaleAction();
    await this.runTurnAction(machine.get('cardList'), hand.pokers);

    machine.get('wait').active = false;
    machine.get('type', Sprite).spriteFrame = this.typeSfList[hand.pokerType] ?? null;
    machine.get('rateLabel', Label).string = `x${hand.count}`;
    score.get('countLabel', Label).string = `x${amountText(hand.winScore)}`;
    points.get('countLabel', Label).string = `x${hand.winPoints}`;
    MusicManger.playEffectAt(SOUNDS + (hand.pokerType >= ClientCardsType.BaoZi_10 ? 'jackpot' : 'hand'));
    await this.delayTime(1);

    machine.active = false;
    rewards.active = true;
    for (const award of [score, points]) award.get('guang').run(act.rotateBy(3, 360));
    await this.delayTime(1);

    fly(this.node.position, score, points);
    await this.delayTime(FLIGHT_SECONDS);
  }

  runScaleAction(): Promise<void> {
    return this.machineNode.perform(POP);
  }

  async runTurnAction(listNode: Node, hand: readonly FlopWinPoker[]): Promise<void> {
    const list = listNode.component(CardList);
    const turns = list.cards.map(async (card, index) => {
      await card.perform(act.sequence(act.delay(TURN_STAGGER * index), act.scaleTo(HALF_TURN_SECONDS, { x: 0, y: 1 })));
      list.setCard(card, hand[index]);
      MusicManger.playEffectAt(`${SOUNDS}flip`);
      await card.perform(act.scaleTo(HALF_TURN_SECONDS, 1));
    });
    await Promise.all(turns);
  }

  delayTime(seconds: number): Promise<void> {
    return this.wait(seconds);
  }
}

/** Shows one seat's hands one after another. */
export class BaiPaoMachineManager {
  readonly queue: Deal[] = [];
  isFree = true;

  constructor(
    private readonly ctxNode: Node,
    private readonly machinePrefab: Prefab,
    private readonly position: Point,
  ) {}

  push(deal: Deal): void {
    this.queue.push(deal);
    void this.run();
  }

  /** A hand that the room hides, as for the boss instance, is old news by the time that the room is back. */
  private async run(): Promise<void> {
    const deal = this.isFree && this.ctxNode.isValid && this.queue.shift();
    if (!deal) return;
    this.isFree = false;
    const machine = this.ctxNode.addChild(this.machinePrefab.instantiate()).component(BaiPaoMachine);
    machine.node.position = this.position;
    await whileInSight(machine, () => machine.setMachineInfo(deal));
    deal[2]?.();
    machine.node.destroy();
    this.isFree = true;
    void this.run();
  }
}
