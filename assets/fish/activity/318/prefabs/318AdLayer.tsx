/*
 * Builds the lottery's advert as a poster of the activity centre's page size, with three lines of
 * text and a join button that calls `BigAwardAdLayer`.
 */
import { BigAwardAdLayer } from '@game/client/handle/layerScript/bigAwardLottery/BigAwardAdLayer';
import { call } from '@game/engine';
import { PAGE_SIZE } from '../../centre/measures';
import { AdvertPoster } from '../../kit/parts/advert';
import { look } from '../parts/look';

export default (
  <node name="318AdLayer">
    <BigAwardAdLayer />
    <AdvertPoster
      look={look}
      lines={['三大炮台，同台登场', '海神令抽奖，次次有礼', '重复炮台，折算绿钻']}
      size={PAGE_SIZE}
      onJoin={call(BigAwardAdLayer, 'onClick')}
    />
  </node>
);
