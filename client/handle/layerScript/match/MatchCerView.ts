/*
 * Shows how a match ended for the player, from the result that the scoring board passes on when
 * the match is over. All of it is filled in once on loading, first what both kinds of ending
 * share, then the changes for an ending that isn't normal. From here the player can share or go
 * back to the hall.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Button, Label, Node, Sprite, SpriteFrame } from '@game/engine';

/** The certificate at the end of a match. */
export class MatchCerView extends ResourceKeepComponent {
  p_nickName = bind(Label);
  p_title = bind(Label);
  p_award = bind(Label);
  p_rank = bind(Label);
  p_tips = bind(Label);
  p_finalLabel = bind(Label);
  p_zaijiezaili = bind(Label);
  p_jianglizi = bind(Label);
  /** The seal. */
  p_dfd = bind(Button);
  p_share = bind(Button);
  p_back = bind(Button);
  p_titleSprite = bind(Sprite);
  p_titleSpriteFrame = bind(SpriteFrame);
  p_sucessNode = bind(Node);

  override onLoad(): void {
    const { normal, order, bottom, prizedesp } = PopDataLayer.of(this, Views.MATCHGAMEENDCERVIEW).data;
    this.p_nickName.string = GameUtil.userInfo.szNickName;
    this.p_title.string = GameUtil.globalDataInfo.matchData?.name ?? '';
    this.p_rank.string = `${order}`;
    this.p_tips.string = bottom;
    this.p_award.string = prizedesp;
    // An empty prize shows this label alone; any other text hides it and shows the two award
    // labels instead.
    this.p_zaijiezaili.node.active = prizedesp === '';
    this.p_award.node.active = this.p_jianglizi.node.active = prizedesp !== '';
    this.p_share.node.active = !MySdk.ins.getIsQzone() && MySdk.ins.canShare();
    if (prizedesp) MusicManger.playEffectAt('fish/match/victory');
    // The nodes already stand as a normal ending needs them, so the lines below only turn that
    // look into the other one.
    if (normal) return;
    this.p_finalLabel.string = bottom;
    this.p_sucessNode.active = this.p_dfd.interactable = false;
    this.p_titleSprite.spriteFrame = this.p_titleSpriteFrame;
  }

  share(): void {
    MySdk.ins.getThirdshare(`${GameUtil.getValForKey('WWWOSS')}/webimg2/mathShare.png`, '', '', '', '', '1');
  }

  backRoomClick(): void {
    GameUtil.gameBackHall();
  }
}
