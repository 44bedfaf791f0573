/*
 * Builds the advert for the phone-card event by filling the shared AdvertPoster with this event's
 * look and three lines of promise. The Advert script hears the poster's join and close taps, and
 * gets the name of the time label that is passed in as the poster's child.
 */
import { AdvertPoster } from '@game/assets/fish/activity/kit/parts/advert';
import { Outlined, Toast } from '@game/assets/theme';
import { RedPackComingAdLayer as Advert } from '@game/client/handle/layerScript/redPack/phoneBill/RedPackComingAdLayer';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="redPackComingAd">
    <Advert timeLab="time" />
    <AdvertPoster
      look={look}
      lines={['捕鱼掉落话费红包', '攒够一元即可兑换', '房间越高级，红包越大']}
      onJoin={call(Advert, 'goClick')}
      onClose={call(Advert, 'close')}
    >
      <Toast size={[340, 36]} at={[0, -196]}>
        <Outlined name="time" fontSize={20} size={[316, 30]} />
      </Toast>
    </AdvertPoster>
  </node>
);
