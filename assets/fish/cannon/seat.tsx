/*
 * Fills the shared seat layout with its script and the common bindings.
 */
import { CannonNew1 } from '@game/client/handle/Game/cannon/CannonNew1';
import { FROM_THE_ANCHOR, Seat, SEAT_FIELDS } from './parts/Seat';

export default (
  <Seat>
    <CannonNew1 {...SEAT_FIELDS} p_chenghaoNode="title" muzzles={FROM_THE_ANCHOR} />
  </Seat>
);
