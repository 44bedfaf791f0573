import { Rays, tones } from '@game/assets/theme';
import { Particles } from '@game/engine';

const SHINES = { green: [tones.go, 1], purple: [tones.purple, 2], yellow: [tones.gold, 4] } as const;

/** Turning beams and rising glints behind a prop: the finer it is, the more. */
export function qualityMask(colour: keyof typeof SHINES) {
  const [{ rim }, glints] = SHINES[colour];
  return (
    <node name={`icon_mask_${colour}`}>
      <Rays size={[112, 112]} color={rim} />
      <node name="glints" size={[92, 84]}>
        <Particles spriteFrame="theme/sparkle" rate={glints} speed={[4, 12]} direction={[80, 100]} />
      </node>
    </node>
  );
}
