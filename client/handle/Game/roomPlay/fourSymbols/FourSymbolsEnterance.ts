/*
 * Asks the server for the entry rules of two rooms each time the panel is enabled, keeps the
 * replies by room tag and shows each door as open or closed accordingly. The door buttons, the
 * info view's enter button and the jump event all end in `enterGame`, which reads the kept entry,
 * has `admits` check it and only then logs in to a game server. Until a room's first reply has
 * come, entering it or asking for its details does nothing.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { heedJumps } from '@game/client/handle/hall/rooms/heedJumps';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open, tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type QingLongRoomRulesResp, type ZhuQueRoomInfoResp } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import {
  FourSymbolsEventConstants,
  FourSymbolsTag,
  FourSymbolsViewConstants,
  type RoomInfo,
} from './FourSymbolsConstants';
import { openThreeTonedTip } from './threeTonedTip';

const { AzureDragon, RoseFinch } = FourSymbolsTag;

/** The hall's panel with the doors of the two four-symbols rooms. */
export class FourSymbolsEnterance extends WebsocketComponent {
  vipLimitAzureDragon = bind(Label);
  vipLimitRoseFinch = bind(Label);
  AzureDragonNotOpen = bind(Node);
  AzureDragonOpen = bind(Node);
  RoseFinchNotOpen = bind(Node);
  RoseFinchOpen = bind(Node);

  /** By room tag. */
  private readonly infoMap = new Map<string, RoomInfo>();

  override onLoad(): void {
    const { FourSymbolsEnteranRoom } = FourSymbolsEventConstants;
    // `heedJump` runs after `keep` in both replies, because `notifyEnteranRoom` returns false
    // until the map holds the tag.
    const heedJump = heedJumps(this, FourSymbolsEnteranRoom, tag => this.notifyEnteranRoom(tag));
    this.listen(CmdCode.QING_LONG_GET_ROOM_RULES, buildProto.QingLongRoomRulesResp, rules => {
      this.vipLimitAzureDragon.string = String(rules.minEnterVip);
      this.keep(AzureDragon, rules, { isOpen: !rules.isClosed });
      heedJump();
    });
    this.listen(CmdCode.ZHU_QUE_ROOM_INFO, buildProto.ZhuQueRoomInfoResp, rules => {
      this.vipLimitRoseFinch.string = String(rules.minEnterVip);
      // A `serverId` of 0 means that the room is closed. Any other is kept, as `enterGame` logs in
      // with it directly.
      this.keep(RoseFinch, rules, { isOpen: rules.serverId !== 0, serverId: rules.serverId });
      heedJump();
    });
  }

  override onEnable(): void {
    // Both doors show as closed until the new replies arrive. Entries from an earlier enabling
    // stay in `infoMap` meanwhile.
    for (const tag of [AzureDragon, RoseFinch]) this.setOpenState(tag, false);
    this.sendLoginMsg(CmdCode.QING_LONG_GET_ROOM_RULES);
    this.sendLoginMsg(CmdCode.ZHU_QUE_ROOM_INFO);
  }

  /**
   * Any tag but the azure dragon's switches the rose finch's nodes.
   */
  setOpenState(tag: string, isOpen: boolean): void {
    const [opened, closed] =
      tag === AzureDragon
        ? [this.AzureDragonOpen, this.AzureDragonNotOpen]
        : [this.RoseFinchOpen, this.RoseFinchNotOpen];
    opened.active = isOpen;
    closed.active = !isOpen;
  }

  /** False while it hasn't heard of the room. */
  notifyEnteranRoom(tag: string): boolean {
    // Not awaited: the result tells only whether the room is known, not whether the player was
    // admitted.
    void this.enterGame(tag);
    return this.infoMap.has(tag);
  }

  onClickEnterAzureDragon(): void {
    void this.enterGame(AzureDragon);
  }

  onClickEnterRoseFinch(): void {
    void this.enterGame(RoseFinch);
  }

  onClickAzureDragonInfo(): void {
    this.describe(AzureDragon);
  }

  onClickRoseFinchInfo(): void {
    this.describe(RoseFinch);
  }

  private keep(
    tag: string,
    rules: QingLongRoomRulesResp | ZhuQueRoomInfoResp,
    door: Pick<RoomInfo, 'isOpen' | 'serverId'>,
  ): void {
    const { minEnterVip: vip, minEnterScore: score, specialDropProps: dropItem, rules: rule } = rules;
    this.infoMap.set(tag, { ...door, vip, score, dropItem, rule });
    this.setOpenState(tag, door.isOpen);
  }

  private describe(tag: string): void {
    const info = this.infoMap.get(tag);
    const onClickEnter = () => void this.enterGame(tag);
    if (info) open(FourSymbolsViewConstants.RoomInfoLayer, { onClickEnter, info, isAzureDragon: tag === AzureDragon });
  }

  private async enterGame(tag: string): Promise<void> {
    const info = this.infoMap.get(tag);
    if (!info || !admits(tag, info)) return;
    // Set only once the player is admitted, so a refusal leaves the earlier choice alone.
    GameUtil.globalDataInfo.hallSelectModelName = 'fourSymbols';
    // The rose finch's server came with its rules, while the azure dragon's is asked for at each
    // entry. Without an id, or with 0, no login is sent.
    const door =
      tag === RoseFinch
        ? info
        : await this.askLoginData(CmdCode.QING_LONG_ENTER_ROOM, buildProto.QingLongEnterRoomResp);
    if (door?.serverId) LoginManger.sendGameLgin(door.serverId, ConstantVals.GAME_TYPE_FOURSYMBOLS, tag);
  }
}

/** Tells the player why not. */
function admits(tag: string, { isOpen, vip, score }: RoomInfo): boolean {
  // The first failing check decides: closed, then VIP level, then score. Values equal to the limit
  // pass, so level 3 enters a room that needs 3, and level 2 is refused with "3级". A score that is
  // too low goes to `offerBeans` first, which gets the refusal as a callback; either way the
  // answer is false.
  const { newUserMemberOrder, serverScore } = GameUtil.userInfo;
  const refuse = (need: string, amount: string, end: string) =>
    openThreeTonedTip(['亲,进入', `【${tag}】`, need, amount, end]);
  if (!isOpen) tell('暂未开放,敬请期待~');
  else if (newUserMemberOrder < vip) refuse('需要VIP等级≥', `${vip}级`, '哦~');
  else if (serverScore < score)
    GameUtil.offerBeans(score, () =>
      refuse('需要携带最低', String(PropmultManager.convertNumberByMultRate(score)), '幸运豆哦~'),
    );
  else return true;
  return false;
}
