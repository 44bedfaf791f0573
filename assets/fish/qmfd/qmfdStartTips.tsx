/*
 * Poster that announces the lucky-bag event with three lines on how to play. Joining and closing
 * both go to the script at the root.
 */
import { AdvertPoster } from '@game/assets/fish/activity/kit/parts/advert';
import { Activity102StartScript as Tip } from '@game/client/handle/Game/miniGames/luckyBag/Activity102StartScript';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="qmfdStartTips">
    <Tip />
    <AdvertPoster
      look={look}
      lines={['全民福袋开始啦！', '拖动小金鱼，张嘴吃福袋', '小心别被鱼钩钓走']}
      onJoin={call(Tip, 'onClickJoin')}
      onClose={call(Tip, 'onClickClose')}
    />
  </node>
);
