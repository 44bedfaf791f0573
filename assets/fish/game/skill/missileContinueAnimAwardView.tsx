/*
 * Plays the award show for a chain of missiles, in which a bonus appears and then joins the score.
 */
import { Digits, LEFT, Outlined, RIGHT } from '@game/assets/theme';
import { celebrate, popAt } from '@game/assets/UI1/parts/show';
import { MissileContinueAwardView } from '@game/client/handle/Game/missile/awardViews';
import { Animation } from '@game/engine';
import { MissileShow } from './parts/MissileShow';

const SECONDS = 3.4;
const PROFIT = { shows: 0.9, joins: 1.6 };
/**
 * At 1.6 seconds the clip also fires `callBack`, at the same moment as the beat given to
 * `celebrate`.
 */
const SHOW = celebrate(SECONDS, [PROFIT.joins], [[PROFIT.joins, 'callBack']]);

/**
 * The bonus pops in at 0.9, ahead of the joining at 1.6. Spreading `SHOW.nodes` keeps the tracks
 * of `celebrate`, which a plain `nodes` would replace.
 */
export default (
  <node name="missileContinueAnimAwardView" scale={0.85}>
    <MissileContinueAwardView p_icon="icon" p_score="score" p_addScore="addScore" p_anim="." />
    <Animation clips={[{ ...SHOW, nodes: { ...SHOW.nodes, 'body/profit': { scale: popAt(PROFIT.shows) } } }]} />
    <MissileShow title="chain" seconds={SECONDS}>
      <node name="profit" at={[0, -176]}>
        <Outlined text="连炸加成" fontSize={32} anchor={RIGHT} at={[-6, 0]} />
        <Digits name="addScore" tone="go" fontSize={44} anchor={LEFT} at={[6, 0]} />
      </node>
    </MissileShow>
  </node>
);
