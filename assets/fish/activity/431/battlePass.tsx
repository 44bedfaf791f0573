/*
 * Lays out a reward pass page: a level head with a plus button, a two-row track and a foot with
 * the player's level and a buy button. The view component Activity431BattlePass gets node names as
 * props and the plus button calls its onAdd, so the layout itself holds no state.
 */
import { Outlined, SignButton, Text } from '@game/assets/theme';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity431BattlePass } from '@game/client/handle/layerScript/Activity/431/Activity431BattlePass';
import { call } from '@game/engine';
import { columnsOfTwo, ONE_LINE_PASS_NODES, PassHead, PassTrack } from '../kit/parts/pass';
import { PagePanel } from './parts/frames';
import { look } from './parts/look';

const FOOT = 62;

/**
 * The strings in p_scoreLb1 and p_nextScoreLb must equal the names of the two labels below. They
 * follow the spread, so they win if ONE_LINE_PASS_NODES sets the same keys.
 */
export default (
  <node name="battlePass">
    <Activity431BattlePass {...ONE_LINE_PASS_NODES} p_scoreLb1="ownLevel" p_nextScoreLb="nextLevel" />
    <PagePanel title="促织宝典">
      <PassHead look={look}>
        <Outlined name="nextLevel" fontSize={26} at={[104, 2]} />
        <SignButton sign="plus" side={44} at={[164, 2]} onClick={call(Activity431BattlePass, 'onAdd')} />
      </PassHead>
      <PassTrack
        look={look}
        foot={FOOT}
        lines={[
          ['免费', 1],
          ['宝典', 2],
        ]}
        widens={columnsOfTwo(707.3, 676.3)}
      />
      <Text name="ownLevel" fontSize={24} at={[-240, -208]} />
      <BuyButton icon="theme/ticket" size={[200, 54]} at={[130, -206]} />
    </PagePanel>
  </node>
);
