import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { inTurn } from '@game/client/util/shorthands';
import { INSTANCE_OFFER_MS } from '@game/common/data/bossInstance';
import {
  buildProto,
  CannonBossOption,
  type CannonBossOptRes,
  type CannonBossStatusChangeRes,
  CmdCode,
} from '@game/common/proto';
import { bind, bindAll, clock, events, Node, Prefab } from '@game/engine';
import { CannonStateEnum } from '../cannon/CannonData';
import { CannonExtraConfig, CannonExtraFishArray } from './CannonExtraData';
import { CannonExtraTip } from './CannonExtraTip';
import { RoomCurtain } from './RoomCurtain';

const { Event, CANNON_EXTRA_TIPS, CANNON_EXTRA_VIEW } = CannonExtraConfig;

const VIEW_NODE = 'cannon_extra_view';
const OFFER_SECONDS = 5;
const INSTANCE_BACKGROUND = 7;
/** The wheel layer takes any chair but the player's own for the other seat. */
const NOT_MY_CHAIR = -1;
const AUTO_FIRE = 'autoDoFish';
const SKILL_BAR = 'RightSkill';
const SKILL_NODES_INSIDE = [SKILL_BAR, 'LeftDuration', 'TopDuration'];
const SKILL_BAR_PARTS_OUTSIDE = [`${SKILL_BAR}/2Ly`, `${SKILL_BAR}/bossWarLayout`];

/** The room's door to the private boss instance: it shows the offer, clears the room, and puts it back afterwards. */
export class CannonExtraMessage extends WebsocketComponent {
  gameButtonLayer = bind(Node);
  turntableLayer = bind(Node);
  skillLayer = bind(Node);
  otherNodeLayer = bindAll(Node);
  /** The joystick. */
  rockNode = bind(Node);
  exitRoomBtn = bind(Node);
  otherPlayerCannonNode = bindAll(Node);
  specialplayNode = bind(Node);

  private readonly curtain = new RoomCurtain(
    () => this.outsideNodes(),
    () => [this.gameButtonLayer, this.specialplayNode],
  );

  override onLoad(): void {
    this.listen(CmdCode.CANNON_BOSS_TRIGGER, null, this.offer);
    this.listen(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptRes, this.takeOption);
    this.listen(CmdCode.CANNON_BOSS_STATUS_CHANGE, buildProto.CannonBossStatusChangeRes, takeStatus);
    events.on(Event.CANNON_EXTRA_EVENT, this.toggleRoom, this);
    events.on(Event.SET_SKILLLAYER_ACTIVE, this.showSkillBar, this);
  }

  /** The room may be left during the entry effect, before there is a panel to end the instance. */
  override onDestroy(): void {
    GameUtil.userInfo.CannonExtra = false;
  }

  /** The offer stands for a while, so it can wait until the player sees it. */
  private offer(): void {
    const endsAt = clock.elapsed() + INSTANCE_OFFER_MS;
    inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => this.showOffer(endsAt), true);
  }

  private async showOffer(endsAt: number): Promise<void> {
    if (clock.elapsed() >= endsAt || GameUtil.userInfo.CannonExtra) return;
    // The view is loaded ahead: until it is there, the player would shoot at a sea that he has left.
    void this.load(CANNON_EXTRA_VIEW.path, Prefab);
    const offer = await this.spawnScript(CANNON_EXTRA_TIPS.path, CannonExtraTip, {
      sameName: 'replace',
      setup(tip) {
        tip.endsAt = endsAt;
        tip.TipStr = '是否开启副本';
        tip.AutoEnterTime = OFFER_SECONDS;
      },
    });
    if (offer) await new Promise<void>(resolve => offer.whenDestroyed(resolve));
  }

  private takeOption({ opt }: CannonBossOptRes): void {
    if (opt === CannonBossOption.ENTER) return void this.enter();
    if (opt !== CannonBossOption.LEAVE) return;
    GameUtil.userInfo.CannonExtra = false;
    events.emit(Event.CANNON_EXTRA_END);
  }

  private async enter(): Promise<void> {
    const { userInfo } = GameUtil;
    // Before the load, so that the fish which come meanwhile stay out.
    userInfo.CannonExtra = true;
    if (this.node.child(VIEW_NODE)) return;
    await this.spawn(CANNON_EXTRA_VIEW.path, { name: VIEW_NODE, sameName: 'keep', setup: () => this.clearRoom() });
    userInfo.CannonExtra = this.isValid && this.node.child(VIEW_NODE) !== null;
  }

  private clearRoom(): void {
    events.emit(ConstantVals.CANNON_IN_EXTRA, true);
    this.toggleRoom(true);
    this.showSkillBar(false);
  }

  private toggleRoom(isInside: boolean): void {
    if (!this.isValid) return;
    if (isInside) {
      this.curtain.cover();
      events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
      events.emit(ConstantVals.DELETE_TOTAL_BULLET);
      events.emit(ConstantVals.NOTIFY_CHANGE_BACKGROUND, INSTANCE_BACKGROUND);
    } else {
      this.curtain.lift();
      events.emit(ConstantVals.CUTDOWNINIT);
      events.emit(ConstantVals.GAMEFIRECUTDOWNOPEN);
      events.emit(ConstantVals.NOTIFY_RESET_BACKGROUND);
    }
    events.emit(ConstantVals.NOTIFY_CLEAN_ALLCOIN, isInside);
    events.emit(ConstantVals.CANNON_EXTRA_HIDE_MULT_BTN, GameUtil.userInfo.chairId, !isInside);
    this.sendGameMsg(CmdCode.SKILL_STATUS_LIST, buildProto.SkillListReq, { type: Number(isInside) });
  }

  /** All that has no place inside the instance. */
  private outsideNodes(): Node[] {
    const { skillLayer } = this;
    return [
      ...this.otherPlayerCannonNode,
      ...this.otherNodeLayer,
      this.exitRoomBtn,
      this.rockNode,
      this.turntableLayer,
      ...this.gameButtonLayer.children.filter(({ name }) => name !== AUTO_FIRE),
      ...this.specialplayNode.children,
      ...skillLayer.children.filter(({ name }) => !SKILL_NODES_INSIDE.includes(name)),
      ...SKILL_BAR_PARTS_OUTSIDE.flatMap(path => skillLayer.find(path) ?? []),
    ];
  }

  private showSkillBar(isShown: boolean): void {
    for (const node of this.skillLayer.children) if (node.name === SKILL_BAR) node.active = isShown;
  }
}

function takeStatus(status: CannonBossStatusChangeRes): void {
  const { userInfo } = GameUtil;
  if (status.userId !== userInfo.dwUserID) return showOtherPlayer(status);
  // After the last boss, its death view ends the instance.
  if (status.in || status.bossDie) return;
  events.emit(Event.CANNON_EXTRA_END, false, status.totalAward);
  userInfo.CannonExtra = false;
}

function showOtherPlayer({ in: isInside, totalAward, userScore }: CannonBossStatusChangeRes): void {
  events.emit(ConstantVals.PAOTAI_STATE_DESC, isInside ? CannonStateEnum.HAOSHAN_EXTRA : CannonStateEnum.NONE, false);
  if (isInside || totalAward <= 0) return;
  events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, totalAward, CannonExtraFishArray[0], NOT_MY_CHAIR);
  events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: userScore, chairId: GameUtil.userInfo.chairIdOther });
}
