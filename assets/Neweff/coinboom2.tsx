/*
 * Throws up one burst of coins and glints.
 */
import { Animation, Particles } from '@game/engine';

/**
 * Both the clip's length and the longest life of a coin. The clip moves no nodes; it only lasts as
 * long as the coins do.
 */
const SECONDS = 1.1;

export default (
  <node name="coinboom2">
    <Animation clips={[{ name: 'burst', seconds: SECONDS }]} />
    <node name="coins">
      <Particles
        spriteFrame="theme/coin"
        burst={22}
        life={[0.7, SECONDS]}
        speed={[220, 520]}
        direction={[20, 160]}
        spin={[-360, 360]}
        diameter={[28, 46]}
        gravity={1000}
      />
    </node>
    <node name="glints">
      <Particles spriteFrame="theme/sparkle" burst={12} speed={[120, 320]} diameter={[20, 40]} drag={0.9} additive />
    </node>
  </node>
);
