/*
 * Shows the season's gift window: a titled panel with a row of three gift offers, each given its
 * name, title and place by its index in PACKS. Closing goes to clickCloseCb of the Gift component
 * on the root.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { GiftOffer } from '@game/assets/widgets/parts/buy';
import { season6Gift as Gift } from '@game/client/handle/Season/season_6/season6Gift';
import { call } from '@game/engine';
import { march } from './parts/look';

/**
 * The index gives both the name, gift0 to gift2, and the place: (index - 1) * 240 yields -240, 0
 * and 240, which is centred for three packs and no other count.
 */
const PACKS = ['粮草礼包', '战马礼包', '中原礼包'];

export default (
  <node name="season6Gift">
    <Gift />
    <EventPanel look={march} size={[780, 480]} title="进军礼包" onClose={call(Gift, 'clickCloseCb')}>
      <node name="gifts">
        {PACKS.map((title, index) => (
          <GiftOffer name={`gift${index}`} title={title} size={[226, 366]} at={[(index - 1) * 240, 0]} />
        ))}
      </node>
    </EventPanel>
  </node>
);
