/*
 * Shows the ranking of the tower: a heading with the running state and the time left, and below it
 * the kit's board. Activity431Rank gets the names of the list, the player's own row and the time
 * label.
 */
import { Caption, LEFT, Outlined } from '@game/assets/theme';
import { Activity431Rank } from '@game/client/handle/layerScript/Activity/431/Activity431Rank';
import { PageHead } from '../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { PagePanel } from './parts/frames';
import { look } from './parts/look';

/**
 * Handed to the board as an extra for its rows. It starts hidden, so a row carries the mark only
 * after it has been switched on.
 */
const FIGHTER_MARK = (
  <sprite name="16" spriteFrame="theme/button-red" size={[44, 26]} at={[-352, 26]} active={false}>
    <Caption tone="red" text="16强" fontSize={18} size={[40, 22]} at={[0, 2]} />
  </sprite>
);

/**
 * RANK_GROUNDS is spread into a new array, so the script holds its own list and not the one the
 * kit exports.
 */
export default (
  <node name="rank">
    <Activity431Rank
      p_list="list"
      p_myItem="myRank"
      p_stimeLb="remaining"
      p_hideNode="running"
      bgSps={[...RANK_GROUNDS]}
    />
    <PagePanel title="促织排行">
      <PageHead look={look} text="按通关层数排名">
        <node name="running" active={false}>
          <Outlined text="进行中" fontSize={22} color="#ffe680" at={[-50, 2]} />
        </node>
        <Outlined name="remaining" fontSize={20} anchor={LEFT} size={[300, 30]} at={[20, 2]} />
      </PageHead>
      <RankBoard classic inRow={FIGHTER_MARK} />
    </PagePanel>
  </node>
);
