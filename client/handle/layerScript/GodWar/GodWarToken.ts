import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { GodWarOpt } from '@game/common/data/godWar';
import {
  buildProto,
  CmdCode,
  type GodFightShenQiButtonResp,
  type GodFightShenQiInfoPageResp,
} from '@game/common/proto';
import { bind, Label, Node, ProgressBar, RichText } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';
import { option } from './option';

/** How far a token is on its way to the next level, from 0 to 1. */
export const tokenProgress = ({ max, exp, needExp }: GodFightShenQiButtonResp): number => (max ? 1 : exp / needExp);

export const canRise = ({ max, exp, needExp }: GodFightShenQiButtonResp): boolean => !max && exp >= needExp;

/** The player's token, which he raises once it has the experience. */
export class GodWarToken extends WebsocketComponent {
  /** Holds the panel in the look of each camp. */
  camp = bind(Node);
  rule = bind(RichText);
  tips = bind(Label);
  nextNeedExp = bind(Label);
  curLv = bind(Label);
  /** Each has a child "star1", its lit look. */
  stars = bind(Node);
  lvPro = bind(ProgressBar);
  curLvPre = bind(Label);
  /** Holds the button's looks "up" and "unup". */
  state = bind(Node);

  private _data?: GodFightShenQiInfoPageResp;

  override onLoad(): void {
    GodWarDataConfig.showViewByType(this.camp, GameUtil.userInfo.Camp);
    this.listen(CmdCode.GOD_FIGHT_INFO_PAGE, buildProto.GodFightShenQiInfoPageResp, this.initView);
    this.askPage();
  }

  initView(token: GodFightShenQiInfoPageResp): void {
    this._data = token;
    const { addInfo, tips, level, star, exp, needExp, max } = token;
    this.rule.string = GameUtil.onGetRichText(addInfo);
    this.tips.string = tips;
    this.nextNeedExp.string = String(Math.max(0, needExp - exp));
    this.curLv.string = `lv.${level}`;
    this.lvPro.progress = tokenProgress(token);
    this.curLvPre.string = max ? '已满级' : `${exp}/${needExp}`;
    this.stars.children.forEach((node, index) => (node.get('star1').active = index < star));
    showOnly(this.state, canRise(token) ? 'up' : 'unup');
  }

  clickUpCb(): void {
    if (this._data && canRise(this._data))
      void playTurn(this, option(GodWarOpt.RAISE_TOKEN), { refresh: () => this.askPage() });
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.GOD_FIGHT_INFO_PAGE);
  }
}
