import { RingButton } from '@game/assets/fish/game/roomPlay/parts/RingButton';
import { DF2020Entrance } from '@game/client/handle/layerScript/Activity/309/DF2020Entrance';
import { call } from '@game/engine';
import { festive } from './parts/look';

/** A small way in, for any place that wants one. */
export default (
  <RingButton icon={`${festive}/look/token`} tone="orange" onClick={call(DF2020Entrance, 'onClickEnter')}>
    <DF2020Entrance />
  </RingButton>
);
