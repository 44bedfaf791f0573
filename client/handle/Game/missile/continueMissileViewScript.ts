import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { STOPANIMUTILROLLING } from '@game/client/util/Components/animation/labelCounts';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type LianZhaBombResp } from '@game/common/proto';
import { Animation, bind, bindAll, Button, events, Label, Node, ProgressBar, Sprite } from '@game/engine';
import { WallClockBar } from '../skill/WallClockBar';

const CHAIN_BUTTON_PICTURE = '/fish/game/specialPlay/continueMissile/res/dantou/daodan_';

const REST_MS = 700;

/** The panel of the own chain: the button for the next bomb, what that would bring, the time for it and the score. */
export class continueMissileViewScript extends WebsocketComponent {
  p_btn = bind(Button);
  p_btnSp = bind(Sprite);
  p_btnAnim = bind(Animation);
  p_btnNumber = bind(Label);
  /** Shown from the first bomb on. */
  p_btnAry = bindAll(Node);
  p_cd = bind(ProgressBar);
  p_tipsPercentageLb = bind(Label);
  p_tipsNumber = bind(Label);
  p_currentScoreNode = bind(AwardPool);
  /** What a press takes, and what is left. */
  costLb = bind(Label);

  private chain?: LianZhaBombResp;
  private _baseScore = 0;
  private readonly time = new WallClockBar(() => this.p_cd);

  override update(dt: number): void {
    if (!this.time.isRunning) return;
    this.time.advance(dt);
    // A press in the last moment is still on its way, and brings the time for the next bomb.
    if (!this.time.isRunning) this.node.active = false;
  }

  show(chain: LianZhaBombResp): void {
    this.chain = chain;
    this.node.active = true;
    void this.loadSpriteFrame(CHAIN_BUTTON_PICTURE + GameUtil.getMissileSkillId(chain.bombId), this.p_btnSp);
    this.setTipInfo(chain.nextBombProfit, chain.nextBombCount, chain.getScore);
    this.setLeftTime(chain.leftMillis);
    this.setBtnNumber(chain.bombCount);
    this.costLb.string = `每次消耗1枚，剩余${chain.leftBombs}枚`;
  }

  btnClick(): void {
    if (this.chain?.leftBombs === 0) return GameUtil.propInsufficientSmallTips(this.chain.bombId);
    void GameUtil.onDealBtnStatus(this.p_btn, REST_MS);
    this.p_btnAnim.play();
    this.sendGameMsg(CmdCode.LIAN_ZHA_BOMB);
  }

  private setTipInfo(profit: number, count: number, score: number): void {
    this.p_tipsPercentageLb.string = `${Math.round(profit * 100)}%`;
    this.p_tipsNumber.string = `x${count}`;
    if (score <= 0) return;
    events.emit(STOPANIMUTILROLLING);
    this._baseScore += score;
    this.p_currentScoreNode.showBeans(this._baseScore);
  }

  private setLeftTime(ms: number): void {
    this.time.start(ms / 1000);
  }

  private setBtnNumber(fired: number): void {
    this.p_btnNumber.string = String(fired + 1);
    if (fired > 0) for (const node of this.p_btnAry) node.active = true;
  }
}
