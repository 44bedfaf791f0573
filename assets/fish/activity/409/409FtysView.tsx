/*
 * Lays out the barter view of the harvest event. The heading carries the prize pool's digits and a
 * help button, and the exchange list lies below. The controller gets the list and the pool by
 * name, and handles the rule and close taps.
 */
import { Outlined, SignButton } from '@game/assets/theme';
import { PrizePool } from '@game/assets/widgets/parts/awards';
import { Activity409FtysView } from '@game/client/handle/layerScript/Activity/409/Activity409FtysView';
import { call } from '@game/engine';
import { BarterList } from '../kit/parts/exchange';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The pool is given ten digit places, and its caption and help button are placed by fixed offsets
 * to its right, so a wider pool would run into them.
 */
export default (
  <node name="409FtysView">
    <Activity409FtysView p_list="list" p_numNode="pool" />
    <EventPanel look={look} title="风调雨顺" onClose={call(Activity409FtysView, 'onClose')}>
      <PageHead look={look} text="丰收奖池">
        <PrizePool digits={10} height={44} at={[24, 2]} />
        <Outlined text="丰收榜瓜分" fontSize={20} at={[274, 2]} />
        <SignButton sign="help" side={46} at={[346, 1]} onClick={call(Activity409FtysView, 'onClickRule')} />
      </PageHead>
      <BarterList counts="剩余次数" />
    </EventPanel>
  </node>
);
