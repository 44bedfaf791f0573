import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, bind, type ClickEvent, Node } from '@game/engine';
import { darkenOthers } from '../plays/darkenOthers';
import { Season6CampEnum, Season6DataConfig } from './season6Data';

/** The choice between four camps. */
export class season6ChooseCamp extends WebsocketComponent {
  /** The flags, each with its "select". */
  camps = bind(Animation);
  descNode = bind(Animation);
  sure = bind(Node);

  private _curCamp = Season6CampEnum.NOTHING;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_WCZB_JOIN_CAMP, null, () => {
      this.sendGameMsg(CmdCode.SEAON_WCZB_ENTRANCE);
      closeViews(Season6DataConfig.SubViewConfig.CHOOSE);
      open(ViewConstantVals.SEASON_6_MAIN);
    });
    this.camps.setCompleteListener(() => (this.descNode.node.active = true));
    this.descNode.setCompleteListener(() => (this.sure.active = true));
  }

  /** A player needn't choose for good in order to go on fishing. */
  clickCloseCb(): void {
    closeViews(Season6DataConfig.SubViewConfig.CHOOSE);
  }

  clickFlagCb(_event: ClickEvent, camp: string): void {
    this._curCamp = Number(camp);
    const flags = this.camps.node.children;
    flags.forEach((flag, index) => (flag.get('select').active = index + 1 === this._curCamp));
    darkenOthers(flags, this._curCamp - 1);
  }

  clickSureCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this._curCamp === Season6CampEnum.NOTHING) return tell('请先选择阵营旗帜');
    void this.join(this._curCamp);
  }

  /** The listener takes the reply. Without one, the panel beneath tells which camp the player has by now. */
  private async join(param: number): Promise<void> {
    const reply = await this.askGameData(
      CmdCode.SEASON_WCZB_JOIN_CAMP,
      buildProto.CmGetAwardsResp,
      buildProto.CmOneIntParamReq,
      { param },
    );
    if (reply) return;
    this.sendGameMsg(CmdCode.SEAON_WCZB_ENTRANCE);
    this.clickCloseCb();
  }
}
