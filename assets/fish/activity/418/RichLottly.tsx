/*
 * Lays out the six-sector wheel, its labels and three alternative pointers. The labels are
 * children of the table sprite, so they turn with it, while the pointers are siblings and stay
 * put.
 */
import { BACKDROP_SIZE, Glow, Outlined } from '@game/assets/theme';
import { Activity418Lottly } from '@game/client/handle/layerScript/Activity/418/Activity418Lottly';
import type { Pair } from '@game/engine';
import { look } from './parts/look';

const RADIUS = 126;

/** Where a sector's label stands, clockwise from the top. */
const labelAt = (sector: number): Pair => {
  // Sine gives x and cosine gives y, so sector 0 stands at the top, [0, 126], and sector 1 at
  // about [109, 63], 60 degrees clockwise.
  const angle = (sector * Math.PI) / 3;
  return [RADIUS * Math.sin(angle), RADIUS * Math.cos(angle)];
};

/**
 * The pointers and the blocking mask start inactive, so one pointer has to be switched on before
 * the wheel has a visible mark.
 */
export default (
  <node name="RichLottly">
    <Activity418Lottly />
    <Glow color="#fff0a0" size={[760, 760]} />
    <sprite name="table" spriteFrame={`${look}/wheel`}>
      {[0, 1, 2, 3, 4, 5].map(sector => (
        <Outlined name={`sector${sector}`} fontSize={58} at={labelAt(sector)} angle={-60 * sector} />
      ))}
    </sprite>
    <node name="point" at={[0, 206]}>
      {['xkpoint', 'zcpoint', 'fhpoint'].map(name => (
        <sprite name={name} spriteFrame={`${look}/${name}`} active={false} />
      ))}
    </node>
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
