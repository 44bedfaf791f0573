/*
 * Lets the player pick a camp and joins it on the server. The data of the pop layer says where the
 * view was opened from, and that decides between the login and the game channel for the requests,
 * and which view follows. A SELECT_PLACE event brings the number of a camp to selectCamp, which
 * keeps it for confirm to send. The view closes itself only once the server has answered.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, events, Node } from '@game/engine';
import { darkenOthers } from '../plays/darkenOthers';
import { FROM_SEASON_CENTRE, Season5PreConfig } from './Season5PreData';
import { Season5PreMapItem } from './Season5PreMapItem';

/**
 * playerCamp is left out here, because confirm has to write it on the shared object itself.
 */
const { event, subViewConfig } = Season5PreConfig;
/** The buttons' custom data. */
export const Action = { CLOSE: '1', CONFIRM: '2', RULE: '3' };

/** Wei, Shu or Wu: the choice of a camp, from the room or from the season centre. */
export class Season5SelectCamp extends WebsocketComponent {
  /** Three shields, each with a "select" and a "normal" look. */
  mapNode = bind(Node);

  /**
   * Camps count from 1, so 0 means that none is chosen yet and confirm refuses to send.
   */
  private _curCamp = 0;
  private _isFromSeasonAct = false;

  override onLoad(): void {
    this._isFromSeasonAct = PopDataLayer.of(this, subViewConfig.SELECT_CAMP).data === FROM_SEASON_CENTRE;
    events.on(event.SELECT_PLACE, this.selectCamp, this);
    // The order of the shields fixes their camps: the first child gets 1, the third 3.
    this.mapNode.children.forEach((shield, index) => (shield.component(Season5PreMapItem).MapID = index + 1));
    this.listen(CmdCode.SEASON_JZFYQ_RULE_PAGE, buildProto.SeasonJiuZhouRuleResp, ({ rule }) =>
      open(subViewConfig.RULE, rule),
    );
    this.node.get('rule').active = !this._isFromSeasonAct;
  }

  selectCamp(camp: number): void {
    if (camp === this._curCamp) return;
    this._curCamp = camp;
    this.mapNode.children.forEach((shield, index) => {
      shield.get('select').active = index + 1 === camp;
      shield.get('normal').active = index + 1 !== camp;
    });
    // Back from the camp's number to the index of its shield: camp 2 is child 1.
    darkenOthers(this.mapNode.children, camp - 1);
  }

  clickBtnCb({ target }: ClickEvent, action: string): void {
    GameUtil.unMadClick(target);
    if (action === Action.CLOSE) PopDataLayer.of(this).close();
    if (action === Action.CONFIRM) void this.confirm();
    if (action !== Action.RULE) return;
    if (this._isFromSeasonAct) this.sendLoginMsg(CmdCode.SEASON_JZFYQ_RULE_PAGE);
    else this.sendGameMsg(CmdCode.SEASON_JZFYQ_RULE_PAGE);
  }

  private async confirm(): Promise<void> {
    if (this._curCamp === 0) return tell('请先选择一个阵营');
    const channel = this._isFromSeasonAct ? 'askLoginData' : 'askGameData';
    const isChosen = await this[channel](
      CmdCode.SEASON_JZFYQ_CAMP_CHOOSE,
      buildProto.SeasonJiuZhouCamp,
      buildProto.SeasonJiuZhouCamp,
      { camp: this._curCamp },
    );
    // The panel in the room shows the camp that the player has by now, even if the answer was lost.
    this.sendGameMsg(CmdCode.SEASON_JZFYQ_JOIN_PAGE);
    // Without an answer the view stays open and keeps its choice, so another press sends the same
    // camp again.
    if (!isChosen) return;
    Season5PreConfig.playerCamp = this._curCamp;
    PopDataLayer.of(this).close();
    if (this._isFromSeasonAct) this.sendLoginMsg(CmdCode.SEASON_SGLD_MAIN_PAGE);
    else open(ViewConstantVals.SEASON_5_PRE);
  }
}
