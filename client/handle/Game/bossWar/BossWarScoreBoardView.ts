/*
 * Connects the club boss's damage pushes to the sliding score board of the base class. This class
 * supplies the labels, the boss's kind and the two panel positions, and turns each push into
 * numbered lines and an own line. It also passes the boss's configuration on as an event, which
 * BossWarHpView uses for its first full bar.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { BossInfo } from '@game/client/util/records/sessionShapes';
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type BossDamageItem, buildProto, CmdCode, type DamageRankResp } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Sprite } from '@game/engine';
import { bearsOwnName, type BoardParts, BossBoard } from './shared/BossBoard';
import { UNRANKED } from './shared/texts';
import { views } from './views';

export class BossWarScoreBoardView extends BossBoard {
  p_lastTime = bind(Label);
  p_rankArray = bindAll(Label);
  p_nameArray = bindAll(Label);
  p_scoreArray = bindAll(Label);
  p_lbTip = bind(Label);
  p_myRank = bind(Label);
  p_myName = bind(Label);
  p_myScore = bind(Label);
  p_infoNode = bind(Node);
  p_leftBtnSp = bind(Sprite);
  p_rightBtnSp = bind(Sprite);

  protected readonly bossKind = FISHNAMETYPE.LION;
  protected readonly _leftPosition = { x: 25, y: 0 };
  /**
   * The panel's x after one slide by the handle.
   */
  protected readonly _rightPosition = { x: 280, y: 0 };

  /**
   * A getter, so the bound fields are read when the parts are asked for and not while the object
   * is being constructed.
   */
  protected get parts(): BoardParts {
    return {
      time: this.p_lastTime,
      columns: [this.p_rankArray, this.p_nameArray, this.p_scoreArray],
      more: this.p_lbTip,
      ownLine: [this.p_myRank, this.p_myName, this.p_myScore],
      panel: this.p_infoNode,
      arrows: [this.p_leftBtnSp, this.p_rightBtnSp],
    };
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.LABOUR_UNION_BOSS_PUSH_DAMAGE, buildProto.DamageRankResp, this.reciveBossPushDamage);
    events.on(ConstantVals.BOSSWARRANKINFOEVENT, this.shoRankInfo, this);
  }

  reciveBossPushDamage({ damageRank, myDamage }: DamageRankResp): void {
    this.setScoreBoardData(damageRank);
    // A push without myDamage leaves the own line as it was.
    if (myDamage) this.setMyScoreData(myDamage);
  }

  setScoreBoardData(lines: readonly BossDamageItem[]): void {
    // The rank is the position in the push, counted from 1, and replaces a rank that the line
    // itself may carry. The order of the lines therefore decides the numbering.
    const numbered = lines.map((line, index) => ({ ...line, rank: index + 1 }));
    this.showLines(numbered, bearsOwnName);
  }

  setMyScoreData(line: BossDamageItem): void {
    // Unlike the list, the own line keeps the rank it came with, since UNRANKED marks a player who
    // isn't on the list. The name is taken from the session.
    this.showOwnLine(line, GameUtil.userInfo.szNickName, line.rank !== UNRANKED);
  }

  visibleClikc(): void {
    this.slide();
  }

  ruleAwardClikc(): void {
    open(views.BOSSWARAWARD);
  }

  protected announce(data: BossInfo): void {
    events.emit(ConstantVals.GAME_BOSS_CONFIG_NOTIFY, { data });
  }
}
