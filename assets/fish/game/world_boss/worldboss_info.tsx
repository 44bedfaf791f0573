/*
 * Lays out the fight's display: the boss's health, the damage numbers, the step rewards, the
 * ranking board and the notice of a skill. Each script is given its nodes by name and changes them
 * from there, so the names here must match the bindings. The health bar, the ranking and the
 * attack numbers each have a script of their own, while `worldboss_info` itself binds the skill
 * notice.
 */
import { Digits, Glow, LEFT, Outlined, pictureFont, RIGHT, SignButton, Toast } from '@game/assets/theme';
import { WorldBossAttackPreScript, WorldBossAttackView } from '@game/client/handle/Game/worldboss/WorldBossAttackView';
import { WorldBossHpScript } from '@game/client/handle/Game/worldboss/WorldBossHpScript';
import { WorldBossInfoScript } from '@game/client/handle/Game/worldboss/WorldBossInfoScript';
import { WorldBossScoreScript as Score } from '@game/client/handle/Game/worldboss/WorldBossScoreScript';
import { call } from '@game/engine';
import { Board, Hurt, NAMES, RANKS, SCORES } from '../boss/parts/overlay';
import { look, RES } from './parts/places';
import { RankToggles } from './parts/RankToggles';
import { StepRewards } from './parts/StepRewards';

/**
 * Shared by `next` and `bar`, so that one layer of health lies exactly over the following one.
 */
const LAYER = { spriteFrame: `${RES}layer`, size: [420, 26] } as const;
/**
 * The `hp` node's origin is the bar's left end: centred at 210, a layer of 420 runs from 0 to 420,
 * and the track of 428 from -4 to 424.
 */
const MIDDLE = [LAYER.size[0] / 2, 0] as const;
/**
 * A `*` in the label's text shows as ×, so `*12` reads ×12.
 */
const TIMES = pictureFont({ '*': '×' }, 'gold');
/**
 * Serves all three kinds of hit; each template must therefore contain a node called `hurt`.
 */
const hurtView = <WorldBossAttackPreScript p_hurt="hurt" />;

/**
 * Order matters in `hp`: `next` comes before the progress bar and is uncovered as the bar empties.
 * In the skill notice, the name ends at 104 and the time starts at 108, which keeps a gap of 4
 * whatever their widths.
 */
export default (
  <node name="worldboss_info">
    <WorldBossInfoScript node_show="show" node_skill_tips="skillTip" spr_wz="skillName" lb_time="skillTime" />
    <node name="show" at={[568, 320]} />
    <node name="hp" at={[358, 524]}>
      <WorldBossHpScript
        progress_hp="progress"
        spr_bar="bar"
        spr_bar_par="marker"
        spr_bar_next="next"
        lb_hp_count="layers"
        lb_hp_progress="percent"
      />
      <sprite name="track" spriteFrame={`${RES}track`} size={[428, 34]} at={MIDDLE} />
      <sprite name="next" {...LAYER} at={MIDDLE} />
      <progressBar name="progress" size={LAYER.size} at={MIDDLE}>
        <sprite name="bar" {...LAYER} fillType="horizontal" />
      </progressBar>
      <Glow name="marker" color="#ffffff" size={[26, 60]} blend="add" />
      <Outlined name="percent" at={MIDDLE} active={false} />
      <Digits name="layers" font={TIMES} fontSize={30} anchor={LEFT} at={[428, 0]} />
      <sprite name="head" spriteFrame={`${RES}head`} at={[-26, 4]} />
    </node>
    <node name="attack" at={[660, 280]}>
      <WorldBossAttackView
        p_attackNormal={
          <Hurt tone="white" fontSize={34}>
            {hurtView}
          </Hurt>
        }
        p_attackCrit={
          <Hurt tone="gold" fontSize={48} word={`${RES}crit`}>
            {hurtView}
          </Hurt>
        }
        p_attackFury={
          <Hurt tone="red" fontSize={48} word={`${RES}fury`}>
            {hurtView}
          </Hurt>
        }
      />
    </node>
    <StepRewards />
    <node name="worldboss_rank_node" at={[986, 450]}>
      <Score
        lb_last_time="time"
        toggle_arr={['person', 'club']}
        lb_rank_arr={RANKS}
        lb_name_arr={NAMES}
        lb_score_arr={SCORES}
        lb_dot="more"
        lb_my_rank="myRank"
        lb_my_name="myName"
        lb_my_score="myScore"
        node_info="panel"
        spr_left_btn="tuck"
        spr_right_btn="pull"
      />
      <Board look={look} x={15} onSlide={call(Score, 'onClickNodeInfoVisible')}>
        <RankToggles tab={[118, 34]} at={[0, 57]} onToggle={call(Score, 'onClickToggleEvent')} />
        <SignButton name="rule" sign="help" side={44} at={[98, 97]} onClick={call(Score, 'onClickBtnRule')} />
      </Board>
    </node>
    <Toast name="skillTip" size={[380, 52]} at={[214, 214]} active={false}>
      <sprite name="skillName" anchor={RIGHT} at={[104, 0]} />
      <Outlined name="skillTime" fontSize={28} anchor={LEFT} at={[108, 0]} />
    </Toast>
  </node>
);
