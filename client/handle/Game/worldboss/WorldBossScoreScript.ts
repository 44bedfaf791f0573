/*
 * Keeps the latest damage push of the world boss and draws one of its two rankings, players or
 * clubs, on the board it extends. A push lands in `reciveWBossPushDamage`, which passes the own
 * damage on as an event, stores the message and redraws. A touched toggle redraws from that same
 * stored message and asks the server for nothing. The base class gets at the labels and nodes
 * bound here through `parts`.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { BossInfo } from '@game/client/util/records/sessionShapes';
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type BossDamageItem, buildProto, CmdCode, type WBossInfoPushResp } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Sprite, Toggle } from '@game/engine';
import { bearsOwnName, type BoardParts, BossBoard } from '../bossWar/shared/BossBoard';
import { UNRANKED } from '../bossWar/shared/texts';
import { views } from './views';

/**
 * Ranks count as real up to 998; from 999 on, a line is unranked just like one that carries
 * `UNRANKED`.
 */
const FIRST_UNRANKED = 999;

const isRanked = ({ rank }: BossDamageItem) => rank !== UNRANKED && rank < FIRST_UNRANKED;

/** The board of the players, or of the clubs. */
export class WorldBossScoreScript extends BossBoard {
  lb_last_time = bind(Label);
  toggle_arr = bindAll(Toggle);
  lb_rank_arr = bindAll(Label);
  lb_name_arr = bindAll(Label);
  lb_score_arr = bindAll(Label);
  lb_dot = bind(Label);
  lb_my_rank = bind(Label);
  lb_my_name = bind(Label);
  lb_my_score = bind(Label);
  node_info = bind(Node);
  spr_left_btn = bind(Sprite);
  spr_right_btn = bind(Sprite);

  protected readonly bossKind = FISHNAMETYPE.POSEIDON;
  protected readonly _leftPosition = { x: 15, y: 0 };
  protected readonly _rightPosition = { x: 275, y: 0 };

  private rank_data: WBossInfoPushResp | null = null;

  protected get parts(): BoardParts {
    return {
      time: this.lb_last_time,
      columns: [this.lb_rank_arr, this.lb_name_arr, this.lb_score_arr],
      more: this.lb_dot,
      ownLine: [this.lb_my_rank, this.lb_my_name, this.lb_my_score],
      panel: this.node_info,
      arrows: [this.spr_left_btn, this.spr_right_btn],
    };
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.LABOUR_UNION_WBOSS_PUSH_DAMAGE, buildProto.WBossInfoPushResp, this.reciveWBossPushDamage);
    events.on(ConstantVals.WORLDBOSSRANKINFOEVENT, this.shoRankInfo, this);
  }

  reciveWBossPushDamage(ranks: WBossInfoPushResp): void {
    // Goes out whichever toggle is set, since the chests' progress bar lives on it. A push without
    // `myDamage` tells 0.
    events.emit(ConstantVals.WORLD_BOSS_REFRESH_DAMAGE, ranks.myDamage?.damageScore ?? 0);
    this.rank_data = ranks;
    this.changeRankInfo();
  }

  changeRankInfo(): void {
    // The order in `toggle_arr` matters: the players' toggle comes first, the clubs' second.
    const [person, club] = this.toggle_arr;
    // A toggle can be touched before the first push has come; the board then stays as it is.
    if (!this.rank_data) return;
    this.clearLines();
    if (person.isChecked) this.setPersonData(this.rank_data);
    else if (club.isChecked) this.setClubData(this.rank_data);
  }

  setPersonData({ userRank, myDamage }: WBossInfoPushResp): void {
    this.showLines(userRank, bearsOwnName);
    if (myDamage) this.setMyData(myDamage);
  }

  setMyData(line: BossDamageItem): void {
    // The own name comes from the local user's record, whereas `setMyClubData` takes the club's
    // name from the line itself.
    this.showOwnLine(line, GameUtil.userInfo.szNickName, isRanked(line));
  }

  /**
   * In these lines `userId` carries the id of a club. Either a matching id or a matching name
   * marks the own one.
   */
  setClubData({ clubRank, myClubDamage }: WBossInfoPushResp): void {
    // The club's page, which tells its id, may not have been open yet.
    const isOwn = ({ userId, nickname }: BossDamageItem) =>
      userId === GameUtil._bClubId || nickname === myClubDamage?.nickname;
    this.showLines(clubRank, isOwn);
    if (myClubDamage) this.setMyClubData(myClubDamage);
  }

  setMyClubData(line: BossDamageItem): void {
    this.showOwnLine(line, line.nickname, isRanked(line));
  }

  onClickToggleEvent(): void {
    this.changeRankInfo();
  }

  onClickNodeInfoVisible(): void {
    this.slide();
  }

  onClickBtnRule(): void {
    open(views.WORLDBOSSRULE);
  }

  protected announce(data: BossInfo): void {
    events.emit(ConstantVals.WORLD_BOSS_CONFIG_NOTIFY, { data });
  }
}
