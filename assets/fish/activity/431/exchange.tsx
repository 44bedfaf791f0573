/*
 * Lays out a shop page where blessings are exchanged for offers, with a refresh label, a purse and
 * a plus button in its head.
 */
import { Outlined, SignButton } from '@game/assets/theme';
import { Activity431Exchange } from '@game/client/handle/layerScript/Activity/431/Activity431Exchange';
import { call } from '@game/engine';
import { OfferList } from '../kit/parts/exchange';
import { PageHead, Purse } from '../kit/parts/frames';
import { PagePanel } from './parts/frames';
import { look } from './parts/look';

/**
 * The label refresh must keep the name given in p_refreshLb. No node here is called list; that
 * name has to match the one inside OfferList.
 */
export default (
  <node name="exchange">
    <Activity431Exchange p_list="list" p_refreshLb="refresh" />
    <PagePanel title="祝福兑换">
      <PageHead look={look} text="每日限购">
        <Outlined name="refresh" fontSize={20} size={[320, 30]} at={[-30, 2]} />
        <Purse at={[240, 2]} />
        <SignButton sign="plus" side={44} at={[340, 2]} onClick={call(Activity431Exchange, 'onAdd')} />
      </PageHead>
      <OfferList />
    </PagePanel>
  </node>
);
