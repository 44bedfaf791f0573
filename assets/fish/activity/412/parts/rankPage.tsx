/*
 * Builds the ranking page, with first place in a row of its own above the shared board.
 */
import { Icon } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { Activity412RankView } from '@game/client/handle/layerScript/Activity/412/Activity412RankView';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { RankBoard } from '../../kit/parts/rank';
import { look } from './look';

/**
 * Passed to RankBoard as `head`, on account of the separate first row.
 */
const FIRST_HEIGHT = 84;

/**
 * Radius 27 is half of 54, which makes the mask a circle. The crown is its sibling, so it isn't
 * clipped.
 */
export const rankPage = (
  <node name="rank">
    <Activity412RankView p_list="list" firstRank="first" />
    <PageHead look={look} text="元宵榜：制作的元宵越多，名次越高" />
    <RankRow name="first" spriteFrame="theme/row-chosen" width={BELOW_HEAD.size[0] - 6} awards={3} at={[0, 124]}>
      <node name="touxiang" at={[-255, 0]}>
        <mask name="icon_mask" size={[54, 54]} radius={27}>
          <Icon name="icon" side={54} />
        </mask>
        <sprite spriteFrame={`${look}/image/crown`} at={[-18, 26]} angle={24} />
      </node>
    </RankRow>
    <RankBoard head={FIRST_HEIGHT} />
  </node>
);
