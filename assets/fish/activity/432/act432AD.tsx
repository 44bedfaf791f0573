/*
 * Advert popup that opens with the event's poster, and sends its join and close presses to one
 * handler, told apart by the AdvertButton code passed along.
 */
import { Activity432AD } from '@game/client/handle/layerScript/Activity/432/Activity432AD';
import { AdvertButton } from '@game/client/handle/layerScript/Activity/kit/GalaAdvert';
import { call } from '@game/engine';
import { AdvertPoster } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <node name="act432AD">
    <Activity432AD />
    <AdvertPoster
      look={look}
      lines={['骑行或自驾，环游三十四地', '每到一地，领取沿途赠礼', '抵达北京，赢终点大礼']}
      onJoin={call(Activity432AD, 'clickBtnCb', AdvertButton.GO)}
      onClose={call(Activity432AD, 'clickBtnCb', AdvertButton.CLOSE)}
    />
  </node>
);
