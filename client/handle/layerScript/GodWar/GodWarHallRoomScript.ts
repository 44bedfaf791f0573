import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { wholeAmountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type GodFightRoomInfoResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Prefab } from '@game/engine';
import { GodWarCampEnum, GodWarDataConfig } from './GodWarData';
import { GodWarSelectCamp } from './GodWarSelectCamp';

const LEAST_POLL_SECONDS = 1;

/** The hall's page of the god war: a room for each camp, or the draw for a player who has none yet. */
export class GodWarHallRoomScript extends WebsocketComponent {
  selectMode = bind(Prefab);
  /** Holds the rooms. */
  roomMode = bind(Node);
  /** The jackpots, by camp. */
  pools = bindAll(Label);
  /** The marks on the two rooms that it is the enemy's. */
  enemyAd = bind(Node);
  enemyZs = bind(Node);

  /** The draw writes the camp into it, and each answer of the server's replaces it. */
  private get _roomInfo(): GodFightRoomInfoResp | null {
    return GameUtil.globalDataInfo.godWarRoomInfoResp;
  }

  override onLoad(): void {
    this.listen(CmdCode.GOD_FIGHT_LOGIN_REFRESH_JACKPOT, buildProto.GodFightJackpotLoginResp, ({ jackpot }) =>
      this.setPoolScore(jackpot),
    );
    events.on(GodWarDataConfig.event.ChangeCamp, this.initCampInfo, this);
    this.initView(GameUtil.userInfo.Camp);
  }

  initView(camp: number): void {
    if (!this._roomInfo) return;
    if (camp === GodWarCampEnum.NONE) this.loadSelectMode();
    else this.initCampInfo();
  }

  initCampInfo(): void {
    if (!this._roomInfo) return;
    const { campInfos, jackpotIntervalSeconds } = this._roomInfo;
    this.roomMode.active = true;
    this.enemyAd.active = GameUtil.userInfo.Camp === GodWarCampEnum.ZHOUSHI;
    this.enemyZs.active = GameUtil.userInfo.Camp === GodWarCampEnum.AODING;
    this.setPoolScore(campInfos.map(({ jackpot }) => jackpot));
    // The room info may be as old as the login.
    this.getPoolScore();
    this.unschedule(this.getPoolScore);
    this.schedule(this.getPoolScore, Math.max(LEAST_POLL_SECONDS, jackpotIntervalSeconds));
  }

  clickRoomCb(_event: ClickEvent, camp: string): void {
    if (Number(camp) === this._roomInfo?.camp) this.gotoRoom(Number(camp));
    else tell('只能进入已方阵营渔场');
  }

  gotoRoom(camp: number): void {
    const room = this._roomInfo?.campInfos[camp - 1];
    if (!room) return;
    GameUtil.globalDataInfo.hallSelectModelName = 'godWar';
    LoginManger.sendGameLgin(room.serverId, ConstantVals.GAME_TYPE_GODWAR);
  }

  getPoolScore(): void {
    this.sendLoginMsg(CmdCode.GOD_FIGHT_LOGIN_REFRESH_JACKPOT);
  }

  setPoolScore(jackpots: readonly number[]): void {
    this.pools.forEach((pool, index) => (pool.string = wholeAmountText(jackpots[index] || 0)));
  }

  /** The draw covers the page, and leaves the hall's way back in reach. */
  loadSelectMode(): void {
    const [odin, zeus] = this._roomInfo?.campInfos ?? [];
    const selection = this.selectMode.instantiate();
    selection.component(GodWarSelectCamp).initCampDesc(odin?.fishAdd ?? '', zeus?.fishAdd ?? '');
    this.node.addChild(selection);
  }
}
