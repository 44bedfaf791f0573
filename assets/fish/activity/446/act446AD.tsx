import { Activity446AD, AdvertButton } from '@game/client/handle/layerScript/Activity/446/Activity446AD';
import { call } from '@game/engine';
import { AdvertPoster } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <node name="act446AD">
    <Activity446AD />
    <AdvertPoster
      look={look}
      lines={['为伙伴助力，点亮庆典舞台', '叠起大蛋糕，层层有奖励', '狂欢值满，开启庆典抽奖']}
      onJoin={call(Activity446AD, 'clickBtnCb', AdvertButton.GO)}
      onClose={call(Activity446AD, 'clickBtnCb', AdvertButton.CLOSE)}
    />
  </node>
);
