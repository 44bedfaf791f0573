import { Cannon } from '@game/client/handle/Game/cannon/Cannon';
import { LOOKS } from '@game/client/handle/Game/cannon/skinPaths';
import { Barrel } from './parts/Barrel';
import { Base } from './parts/Base';
import { MultipleNumber, MultiplePanel } from './parts/multiple';
import { Seat, SEAT_FIELDS } from './parts/Seat';

/**
 * The base and the barrel must share a look to match, so both take the first one.
 */
const [basic] = LOOKS;

export default (
  <Seat standIns={[<Base look={basic} />, <Barrel look={basic} level={1} />, <MultiplePanel />, <MultipleNumber />]}>
    <Cannon
      {...SEAT_FIELDS}
      p_chenghaoNode="title"
      p_defaultCannonBase="dizuo"
      p_defaultcannon="pao"
      p_defaultcannonMultipleBg="multiplePanel"
      p_defaultcannonMultipleNumber="multipleNumber"
    />
  </Seat>
);
