/*
 * Draws one skin of the list and acts on its button. setSkin copies the server's data into the
 * fields and draws them, and click then either requests the skin or leads to its source, depending
 * on buttonState. Putting a skin on changes nothing here at first: the server's answer reaches
 * every item through showUse, and each works out its own new state from it. Tips on skills and
 * bonds are left to the list, by event.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { splitDuration } from '@game/client/util/math/time';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { skinIdOf } from '@game/common/data/cannons';
import { SkinStatus, SrcType } from '@game/common/data/gearCodes';
import {
  buildProto,
  type CannonSkinItem,
  type CannonSkinTipResp,
  CmdCode,
  type UseCannonSkinResp,
} from '@game/common/proto';
import { bind, bindAll, Button, events, Label, Node, rgb, Sprite, SpriteFrame } from '@game/engine';
import { layers } from '../../layers';
import { CannonData } from '../CannonData';
import { _allCannonType } from '../skinPaths';

/** Not owned, owned, in use: in the order of the button's frames. */
const BUTTON_STATES = ['get', 'set', 'setOk'] as const;
type ButtonState = (typeof BUTTON_STATES)[number];
/**
 * A status that is not in this table is treated as 'get' by setSkin.
 */
const STATE_BY_STATUS: Readonly<Record<number, ButtonState>> = {
  [SkinStatus.LOCKED]: 'get',
  [SkinStatus.OWNED]: 'set',
  [SkinStatus.WORN]: 'setOk',
};

const GREEN = rgb(0, 255, 0);
const YELLOW = rgb(255, 255, 0);

const tell = (text: string, time: number) => void ResourceLoadUtil.openTipsSml(text, { time, isShielding: false });

/** One skin of the list: puts it on, or leads to where it can be had. */
export class CannonSelectItem extends WebsocketComponent {
  cannonName = bind(Label);
  /** Holds the skin's icon. */
  cannon = bind(Node);
  pNew = bind(Sprite);
  lock = bind(Sprite);
  cover = bind(Sprite);
  /** How a skin that isn't owned is won. */
  condition = bind(Label);
  inUse = bind(Node);
  button = bind(Button);
  buttonName = bind(Sprite);
  /**
   * One frame for each of BUTTON_STATES, in the same order, as showState picks them by index. The
   * same holds for the frames of the button's name.
   */
  buttonSpriteFrame = bindAll(SpriteFrame);
  buttonNameSpriteFrame = bindAll(SpriteFrame);
  btnSkill = bind(Button);
  p_Remain = bind(Node);
  p_RemainTimeLb = bind(Label);
  spr_buff = bind(Sprite);

  cannonTitleName = '';
  /**
   * The number within the skin id, such as 2 for PT02. It selects the icon and is compared with
   * the ids in the server's answers.
   */
  cannonSpriteId = 0;
  isShowNewSp = false;
  getNeedVip = 0;
  /** Seconds; -1 for a skin that is held for good. */
  leftTime = -1;
  buttonState: ButtonState = 'get';
  skill = '';
  skillId = 0;
  hasbuff = false;
  buffdesc = '';
  src_type = 0;
  src_act_type = 0;
  src_tips = '';

  /**
   * Called again on the same item whenever a new list arrives, so it has to overwrite every field
   * that depends on the skin.
   */
  setSkin(skin: CannonSkinItem): void {
    this.cannonTitleName = skin.name;
    this.cannonSpriteId = GameUtil.subCannonId(skin.skinId);
    this.isShowNewSp = skin.tag === 1;
    this.getNeedVip = skin.vip;
    this.leftTime = skin.cannonRemainTime;
    this.buttonState = STATE_BY_STATUS[skin.status] ?? 'get';
    this.skill = skin.skill;
    this.skillId = skin.skillId;
    this.hasbuff = skin.hasBuff === 1;
    this.buffdesc = skin.buffDesc;
    this.src_type = skin.srcType;
    this.src_act_type = skin.srcActivityType;
    this.src_tips = skin.srcTips;
    this.draw();
  }

  override onLoad(): void {
    this.listen(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinResp, this.showUse);
    this.listen(CmdCode.QUERY_CANNON_INFO, buildProto.CannonSkinTipResp, this.takeTip);
  }

  /**
   * A skin in use has the state 'setOk', for which a click does nothing.
   */
  click(): void {
    if (this.buttonState === 'get') this.leadToSource();
    else if (this.buttonState === 'set') this.putOn();
  }

  onClickBtnSkill(): void {
    // The position goes out in world coordinates, because the tip belongs to the list and lies in
    // another node's space.
    events.emit(ConstantVals.PAOTAI_SELECT_SHOW_DESC, { pos: this.btnSkill.node.worldPosition, skillId: this.skillId });
  }

  onClickBuff(): void {
    events.emit(ConstantVals.PAOTAI_SELECT_SHOW_BUFF, {
      pos: this.spr_buff.node.worldPosition,
      buffdesc: this.buffdesc,
    });
  }

  private leadToSource(): void {
    if (this.src_type === SrcType.VIP) {
      GameUtil.openTopUp();
    } else if (this.src_type === SrcType.ACT_TYPE) {
      // While the activity is closed, the skin's own hint is shown in place of the view.
      if (!GameUtil.getActIsOpen(this.src_act_type)) return tell(this.src_tips, 3);
      void PopLayerManger.popView(ViewConstantVals.BIGAWARDLOTTERY, { type: this.src_act_type });
    }
  }

  private putOn(): void {
    // The button keeps its state until the answer comes, so after a refusal the player can simply
    // press again.
    const skin = { skinId: skinIdOf(this.cannonSpriteId) };
    void this.askGameData(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinResp, buildProto.UseCannonSkinReq, skin);
  }

  /** Follows every change of skin, wherever it was made. */
  private showUse({ skinId }: UseCannonSkinResp): void {
    // When the player changes from skin 1 to skin 2, item 2 becomes 'setOk' and item 1, which was
    // 'setOk', becomes 'set'. The other items stay as they are.
    const isWorn = GameUtil.subCannonId(skinId) === this.cannonSpriteId;
    if (isWorn) this.showState('setOk');
    else if (this.buttonState === 'setOk') this.showState('set');
    // The seat ends the wait when its new cannon stands. In the hall nobody would end it.
    if (isWorn && layers.cannons()?.m_pBottomCannon) void ResourceLoadUtil.openLoadLayer();
  }

  private takeTip({ open, msg }: CannonSkinTipResp): void {
    // Every item hears this push. The check leaves it to the activity's skin, so the message
    // appears once and not once per item.
    if (this.cannonSpriteId !== _allCannonType.DYHT) return;
    if (open) void PopLayerManger.popView(ViewConstantVals.ACTIVITY);
    else tell(msg, 6);
  }

  private draw(): void {
    this.cannonName.string = this.cannonTitleName;
    this.condition.string = this.src_tips;
    // The skill comes as text, and '0' means that there is none. Compared as a string it would
    // count as a skill.
    this.btnSkill.node.active = Number(this.skill) !== 0;
    this.spr_buff.node.active = this.hasbuff;
    const icon = CannonData.instance.cannonPaoIcon[this.cannonSpriteId] ?? '';
    // An item is drawn again with each new list. 'keep' leaves an icon that is already there in
    // place, so they don't pile up.
    void this.spawn(icon, { parent: this.cannon, sameName: 'keep' });
    this.showState(this.buttonState);
    this.showTimeLeft();
  }

  private showState(state: ButtonState): void {
    const index = BUTTON_STATES.indexOf(state);
    const { button } = this;
    const isLocked = state === 'get';
    this.buttonState = state;
    // Only a locked skin can be marked as new. Once the mark is cleared it stays off until setSkin
    // sets it again.
    this.isShowNewSp &&= isLocked;
    this.pNew.node.active = this.isShowNewSp;
    this.lock.node.active = this.cover.node.active = isLocked;
    this.inUse.active = state === 'setOk';
    // All four looks get the same frame, so pressing or hovering never shows the frame of another
    // state.
    button.normalSprite =
      button.pressedSprite =
      button.hoverSprite =
      button.disabledSprite =
        this.buttonSpriteFrame[index];
    this.buttonName.spriteFrame = this.buttonNameSpriteFrame[index];
  }

  private showTimeLeft(): void {
    // Skins held for good have -1 and show no time. A remaining time of 0 is still shown.
    this.p_Remain.active = this.leftTime >= 0;
    // 90,000 s give 1 day and 1 hour, in green. 1,800 s give no day and 0 hours, so the day part
    // is dropped and the text is yellow.
    const { d: days, h: hours } = splitDuration(this.leftTime);
    this.p_RemainTimeLb.string = `${days > 0 ? `${days}天` : ''}${hours}小时`;
    this.p_RemainTimeLb.node.color = days > 0 ? GREEN : YELLOW;
  }
}
