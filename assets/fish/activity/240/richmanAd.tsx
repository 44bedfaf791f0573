/*
 * Fills the common advert poster with this event's look and three lines of text. Joining and
 * closing both go to RichManAdLayer, which also gets the label for the time by name.
 */
import { Outlined, Toast } from '@game/assets/theme';
import { RichManAdLayer } from '@game/client/handle/Game/miniGames/richMan/RichManAdLayer';
import { call } from '@game/engine';
import { AdvertPoster } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <node name="richmanAd">
    <RichManAdLayer p_time="time" />
    <AdvertPoster
      look={look}
      lines={['掷出骰子，步步有奖', '捕鱼就能掉落骰子', '走遍五座岛，赢通关大奖']}
      onJoin={call(RichManAdLayer, 'gotoClick')}
      onClose={call(RichManAdLayer, 'close')}
    >
      <Toast size={[340, 36]} at={[0, -196]}>
        <Outlined name="time" fontSize={20} size={[316, 30]} />
      </Toast>
    </AdvertPoster>
  </node>
);
