/*
 * Lays out what hangs over the room during the fight: the signs of weakness, the blood bar, the
 * damage numbers and the ranking. Each group is a node with a view of its own, and the views are
 * given their nodes by name, so a name has to change in both places. The groups share nothing here
 * but the pictures and the look.
 */
import { BACKDROP_SIZE, colors, Digits, Glow, Outlined, Text } from '@game/assets/theme';
import { BossWarAttackHurtView, BossWarAttackView } from '@game/client/handle/Game/bossWar/BossWarAttackView';
import { BossWarHpView } from '@game/client/handle/Game/bossWar/BossWarHpView';
import { BossWarInfoView } from '@game/client/handle/Game/bossWar/BossWarInfoView';
import { BossWarScoreBoardView as ScoreBoard } from '@game/client/handle/Game/bossWar/BossWarScoreBoardView';
import { call } from '@game/engine';
import { Board, Hurt, Loop, NAMES, RANKS, SCORES } from './parts/overlay';
import { look, RES } from './parts/places';

/**
 * The track is 8 wider than this, 428, because its padding takes 4 on each side. Centred at 210,
 * it puts the left end of the blood at x 0 and the right end at 420, so a position along the blood
 * is simply its share of this width.
 */
const BAR_WIDTH = 420;
/**
 * The same view goes into the plain and the critical number, so both need a node called `hurt`.
 */
const hurtView = <BossWarAttackHurtView p_hurt="hurt" />;

/**
 * The alarm is inactive and has an opacity of 0 as well, so both must change before it's seen. The
 * stars' `scaleX` runs from 1 through 0 to -1 and back, which looks like a turn about the upright
 * axis every 1.6 seconds. The two damage numbers are handed over as props and not as children, so
 * neither hangs in the room at the start.
 */
export default (
  <node name="bossWarView">
    <node name="info" at={[568, 320]}>
      <BossWarInfoView p_weakTips="weakTips" p_weakStart="stars" p_readLight="alarm" />
      <sprite name="alarm" spriteFrame={`${RES}alarm`} size={BACKDROP_SIZE} opacity={0} active={false} />
      <sprite name="stars" spriteFrame={`${RES}stars`} at={[50, 120]} active={false}>
        <Loop seconds={1.6} scaleX={[1, 0, -1, 0, 1]} angle={[-6, 6, -6]} />
      </sprite>
      <sprite name="weakTips" spriteFrame={`${RES}weak`} at={[-300, -130]} active={false}>
        <Loop seconds={1} scale={[1, 1.06, 1]} />
      </sprite>
    </node>
    <node name="hp" at={[378, 524]}>
      <BossWarHpView p_hpLb="blood" p_bossHpPg="progress" p_hpLight="light" />
      <progressBar
        name="progress"
        spriteFrame={`${RES}track`}
        barFrame={`${RES}blood`}
        padding={4}
        size={[BAR_WIDTH + 8, 34]}
        at={[BAR_WIDTH / 2, 0]}
      />
      <Glow name="light" size={[50, 70]} blend="add" />
      <Digits name="blood" fontSize={22} at={[BAR_WIDTH / 2, 0]} active={false} />
      <sprite name="head" spriteFrame={`${RES}head`} at={[-26, 4]} />
    </node>
    <node name="attack" at={[640, 300]}>
      <BossWarAttackView
        p_attackNormal={
          <Hurt tone="white" fontSize={34}>
            {hurtView}
          </Hurt>
        }
        p_attackBom={
          <Hurt tone="gold" fontSize={48} word={`${RES}crit`}>
            {hurtView}
          </Hurt>
        }
      />
    </node>
    <node name="bossRankNode" at={[981, 450]}>
      <ScoreBoard
        p_lastTime="time"
        p_rankArray={RANKS}
        p_nameArray={NAMES}
        p_scoreArray={SCORES}
        p_lbTip="more"
        p_myRank="myRank"
        p_myName="myName"
        p_myScore="myScore"
        p_infoNode="panel"
        p_leftBtnSp="tuck"
        p_rightBtnSp="pull"
      />
      <Board look={look} x={25} onSlide={call(ScoreBoard, 'visibleClikc')}>
        <sprite spriteFrame={`${RES}tab`} size={[242, 30]} at={[0, 57]}>
          <Text text="伤害排行" fontSize={20} color={colors.gold} />
        </sprite>
        <button name="awards" size={[92, 44]} at={[74, 96]} onClick={call(ScoreBoard, 'ruleAwardClikc')}>
          <sprite spriteFrame={`${RES}award`} at={[-26, 0]} />
          <Outlined text="奖励" fontSize={20} at={[18, 0]} />
        </button>
      </Board>
    </node>
  </node>
);
