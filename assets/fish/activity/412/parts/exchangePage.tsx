/*
 * Builds the exchange page: one recommended card above a list that gives up room for it.
 */
import { Activity412Exchange } from '@game/client/handle/layerScript/Activity/412/Activity412Exchange';
import { BarterCard, BarterList } from '../../kit/parts/exchange';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * The list loses 104 in height and its centre drops by 52, so its bottom edge stays put.
 */
const SPECIAL_HEIGHT = 104;

export const exchangePage = (
  <node name="exchange">
    <Activity412Exchange p_list="list" specAward="special" />
    <PageHead look={look} text="今日推荐" />
    <BarterCard name="special" spriteFrame="theme/row-chosen" at={[0, 114]} />
    <BarterList
      size={[BELOW_HEAD.size[0], BELOW_HEAD.size[1] - SPECIAL_HEIGHT]}
      at={[0, BELOW_HEAD.at[1] - SPECIAL_HEIGHT / 2]}
    />
  </node>
);
