import { act, Animation, bind, bindAll, Component, Label, Node } from '@game/engine';
import { shortAmount, TEN_THOUSAND } from './amounts';

const RATE_SECONDS = 2;
const INTO_THE_BAR = act.parallel(act.moveTo(0.8, { x: -430, y: 253 }), act.fadeOut(0.8), act.scaleTo(0.8, 0));

/** Opens a jackpot race: its digits flip to the share of the jackpot that is at stake, and then to the amount. */
export class MatchFishAwardPoolAnimView extends Component {
  p_poolScore = bind(Label);
  /** The lowest digit first. A mark stands in its place when there is one. */
  p_numAry = bindAll(Label);
  p_perMark = bind(Node);
  p_wMakr = bind(Node);
  p_actionFlip = bind(Node);

  awardRate = 0;
  awardScore = 0;
  poolLeft = 0;
  callBack?: () => void;

  override async start(): Promise<void> {
    this.p_poolScore.string = shortAmount(this.poolLeft);
    this.flip();
    await this.node.component(Animation).perform();
    await this.node.perform(INTO_THE_BAR);
    this.callBack?.();
    this.node.destroy();
  }

  /** Called by the clip. */
  firstCallBack(): void {
    this.showNumber(this.awardRate, this.p_perMark);
    this.scheduleOnce(this.flip, RATE_SECONDS);
  }

  /** Called by the clip. */
  towCallBack(): void {
    if (this.awardScore > TEN_THOUSAND) this.showNumber(this.awardScore / TEN_THOUSAND, this.p_wMakr);
    else this.showNumber(this.awardScore);
  }

  private flip(): void {
    this.p_actionFlip.active = true;
    for (const node of [this.p_perMark, ...this.p_numAry.map(digit => digit.node)]) node.active = false;
  }

  private showNumber(value: number, mark?: Node): void {
    this.p_actionFlip.active = false;
    if (mark) mark.active = true;
    this.p_numAry.slice(mark ? 1 : 0).forEach((digit, power) => {
      digit.node.active = true;
      digit.string = `${Math.floor(value / 10 ** power) % 10}`;
    });
  }
}
