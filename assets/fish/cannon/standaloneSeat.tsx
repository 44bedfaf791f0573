import { CannonNew } from '@game/client/handle/Game/cannon/CannonNew';
import { FROM_THE_ANCHOR, Seat, SEAT_FIELDS } from './parts/Seat';

export default (
  <Seat>
    <CannonNew {...SEAT_FIELDS} muzzles={FROM_THE_ANCHOR} />
  </Seat>
);
