import { Activity500 } from '@game/client/handle/layerScript/Activity/500/Activity500';
import { call } from '@game/engine';
import { StepsStage } from '../kit/parts/stage';

export default (
  <node name="followView">
    <Activity500 />
    <StepsStage
      look="fish/activity/500"
      onClose={call(Activity500, 'onClickClose')}
      steps={[
        ['fish/activity/500/search', '打开微信，搜索\n游戏官方公众号'],
        ['fish/activity/500/follow', '点击“关注”，\n活动消息早知道'],
        ['fish/activity/500/gift', '留意推送里的\n礼包码，回来兑换'],
      ]}
    />
  </node>
);
