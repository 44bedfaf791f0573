/*
 * Builds the ranking page: a band with the time, a scrolling list and the player's own row below
 * it. GodWarRank fills the rows through listCall.
 */
import { Outlined } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { GodWarRank } from '@game/client/handle/layerScript/GodWar/GodWarRank';
import { call } from '@game/engine';
import { CampViews } from './CampViews';

/**
 * Shared by the list's rows and the player's own row so that their columns line up. The width of
 * 736 stays within the list's 744.
 */
const ROW = { width: 736, awards: 3, specSide: 92 };

export const RankPage = () => (
  <node name="rank">
    <GodWarRank />
    <CampViews
      view={({ look, edge }) => (
        <>
          <sprite name="timebg" spriteFrame={`${look}/look/band`} size={[744, 50]} at={[0, 210]}>
            <Outlined text="本周积分决定下周的神职" fontSize={22} outline={edge} at={[-212, 2]} />
            <Outlined name="time" fontSize={22} color="#ffe680" outline={edge} at={[238, 2]} />
          </sprite>
          <list
            name="scrollViewList"
            size={[744, 322]}
            at={[0, 20]}
            gap={4}
            row={<RankRow {...ROW} />}
            render={call(GodWarRank, 'listCall')}
          />
          <RankRow {...ROW} own name="myRankItem" at={[0, -190]} />
        </>
      )}
    />
  </node>
);
