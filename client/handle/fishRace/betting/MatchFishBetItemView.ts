/*
 * Shows the bets on one fish and brings their chips onto its block. The panel feeds a block
 * through myBet, showOthers and showEarlier: the first two let chips fly in, while the last lays
 * them at once. The player's own totals are held only in the label texts, so clear must come
 * before a new round's bets. A touch merely emits the fish's index; the panel decides whether a
 * bet is sent, and calls myBet after the reply.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { BetKind } from '@game/common/data/fishRace';
import { CmdCode, type SaiYuBetInfo } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  ease,
  events,
  Label,
  Node,
  type Point,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';

/** Where the chips of each level come from, which is where its button stands; and where those of the others do. */
export const CHIP_BUTTONS = [-46, 52, 152].map(x => ({ x, y: -266 }));
const CROWD = { x: 1101, y: 496 };
const MOST_CHIPS = 500;
const CHIP_GAP_SECONDS = 0.03;
const PRESSED_OPACITY = 220;

export interface Bet {
  /** The fish's index. */
  id: number;
  type: number;
  level: number;
  /**
   * The amount of beans or diamonds staked, not a number of chips.
   */
  count: number;
}

/** The levels of the chips that make up an amount, the highest first. */
export function chipsOf(amount: number, stakes: readonly number[]): number[] {
  const chips: number[] = [];
  for (let level = stakes.length - 1; level >= 0; level--) {
    // With stakes of 5, 50 and 500, an amount of 57 skips 500, gives one 50 and one 5, and the
    // remaining 2 gets no chip. The cap ends the loop for huge amounts, whose chips then stand for
    // only part of the sum.
    for (; amount >= stakes[level] && chips.length < MOST_CHIPS; amount -= stakes[level]) chips.push(level);
  }
  return chips;
}

/** The block on which a fish is backed: everybody's stakes above, the chips, and the player's own below. */
export class MatchFishBetItemView extends WebsocketComponent {
  p_topNode = bind(Node);
  p_topScoreLabel = bind(Label);
  p_topDimaondLabel = bind(Label);
  p_bottomNode = bind(Node);
  p_bottomScoreNode = bind(Node);
  p_bottomScoreLabel = bind(Label);
  p_bottomDimaondNode = bind(Node);
  p_bottomDimaondLabel = bind(Label);
  p_maskNode = bind(Node);
  p_winNode = bind(Animation);
  p_betLayer = bind(Node);
  chipFrames = bindAll(SpriteFrame);
  /** The fish's index. */
  betType = 0;

  override onLoad(): void {
    this.clear();
    // The block grows from nothing as the betting begins. Its place takes the touches from the first moment on.
    const place = this.node.parent!;
    place.on('touchStart', () => (this.node.opacity = PRESSED_OPACITY), this);
    place.on('touchCancel', () => (this.node.opacity = 255), this);
    place.on('touchEnd', this.release, this);
    events.on(RaceEvent.NOTIFY_LOCKBETBLOCK, this.lock, this);
    events.on(RaceEvent.NOTIFY_PLAYAWARDANIM, this.celebrate, this);
  }

  clear(): void {
    const parts = [this.p_topNode, this.p_bottomNode, this.p_bottomScoreNode, this.p_bottomDimaondNode];
    for (const part of [...parts, this.p_winNode.node]) part.active = false;
    const labels = [this.p_topScoreLabel, this.p_topDimaondLabel, this.p_bottomScoreLabel, this.p_bottomDimaondLabel];
    for (const label of labels) label.string = '0';
    this.p_betLayer.destroyAllChildren();
  }

  myBet({ type, level, count }: Bet): void {
    this.addOwn(type, count);
    this.fromAtoB(level, CHIP_BUTTONS[level]);
  }

  showOthers(bets: SaiYuBetInfo): void {
    this.showTotals(bets);
    if (!this.p_topNode.active) return;
    // The labels show totals, but only the amounts in betScore and betDiamond fly in. The place
    // counts from 0 within each kind, so the third chip of a kind leaves after 2 × 0.03 = 0.06
    // seconds.
    this.eachChip([bets.betScore, bets.betDiamond], (level, place) =>
      this.fromAtoB(level, CROWD, place * CHIP_GAP_SECONDS),
    );
  }

  /** Shows what the player had bet before he sat down again. */
  showEarlier(bets: SaiYuBetInfo): void {
    const amounts = [bets.totalBetScore, bets.totalBetDiamond];
    this.showTotals(bets);
    amounts.forEach((amount, kind) => this.addOwn(kind, amount));
    this.eachChip(amounts, level => this.addChip(level));
  }

  private showTotals({ totalBetScore, totalBetDiamond }: SaiYuBetInfo): void {
    this.p_topNode.active = totalBetScore > 0 || totalBetDiamond > 0;
    this.p_topScoreLabel.string = `${PropmultManager.convertNumberByMultRate(totalBetScore)}`;
    this.p_topDimaondLabel.string = `${totalBetDiamond}`;
  }

  private addOwn(kind: number, amount: number): void {
    const isScore = kind === BetKind.SCORE;
    const label = isScore ? this.p_bottomScoreLabel : this.p_bottomDimaondLabel;
    const shown = isScore ? PropmultManager.convertNumberByMultRate(amount) : amount;
    // The label's text is the running sum: '50' and another 50 diamonds become '100'.
    label.string = `${Number(label.string) + shown}`;
    this.p_bottomNode.active = (isScore ? this.p_bottomScoreNode : this.p_bottomDimaondNode).active = true;
  }

  private eachChip(amountsByKind: number[], lay: (level: number, place: number) => void): void {
    // The position in the list is the kind of bet, so beans must come before diamonds, as in
    // BETTYPE_SCORE_NUMBER.
    amountsByKind.forEach((amount, kind) => chipsOf(amount, MatchFishData.BETTYPE_SCORE_NUMBER[kind]).forEach(lay));
  }

  private addChip(level: number): Node {
    const chips = this.p_betLayer.children.filter(chip => chip.isValid);
    // Checked before adding, so the layer settles at 501 live chips, the oldest giving way to the
    // newest.
    if (chips.length > MOST_CHIPS) chips[0].destroy();
    const chip = this.p_betLayer.addChild(new Node('chip'));
    chip.addComponent(Sprite).spriteFrame = this.chipFrames[level];
    chip.setPosition(MathUtil.randomA2B(-100, 101), MathUtil.randomA2B(-30, 31));
    return chip;
  }

  /** The start counts from the panel, in which the chip layer lies. */
  private fromAtoB(level: number, start: Point, delay = 0): void {
    const chip = this.addChip(level);
    // The flight must be made while the chip is still at its random resting place, since the next
    // line moves it to the start.
    const flight = act.moveTo(1, chip.position, ease.circOut);
    chip.position = this.p_betLayer.fromParent(start);
    // Keeps a delayed chip from being seen waiting at the start.
    chip.opacity = 0;
    chip.run(act.sequence(act.delay(delay), act.show(), flight));
  }

  private release(): void {
    this.node.opacity = 255;
    events.emit(RaceEvent.NOTIFY_SENDBET, this.betType);
  }

  private lock(isLocked: boolean, fish?: number): void {
    // Without a fish, locking masks the block whatever its index, since undefined equals none;
    // lock(true, 1) leaves only block 1 open.
    this.p_maskNode.active = isLocked && fish !== this.betType;
  }

  private celebrate(): void {
    const { winner } = MatchFishData;
    if (winner === null) this.sendGameMsg(CmdCode.SAI_YU_SITDOWN_REQ);
    if (winner !== this.betType) return;
    this.p_maskNode.active = false;
    this.p_winNode.node.active = true;
    this.p_winNode.play();
  }
}
