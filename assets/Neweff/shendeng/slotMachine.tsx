/*
 * Lays out a slot machine with a single reel, whose symbols stand in a column behind a mask. The
 * script gets the names of the nodes, not the nodes themselves, so a name changed below must
 * change in its props too.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Card, Glow, Well } from '@game/assets/theme';
import { REEL_KINDS, SlotMachineView, SYMBOL_PITCH } from '@game/client/handle/Game/lamp/SlotMachineView';

const ART = 'Neweff/shendeng/res/';
/**
 * Exactly one pitch in size: slot 0 fills the window, and slot 1 waits one pitch above it, out of
 * sight.
 */
const WINDOW = [SYMBOL_PITCH, SYMBOL_PITCH] as const;

export default (
  <node name="slotMachine">
    <SlotMachineView
      boss={REEL_KINDS.map(String)}
      arrowFrame={[`${ART}pointer`, `${ART}pointerRunning`]}
      particle="glints"
      leight="light"
    />
    <Glow name="light" size={[520, 520]} />
    <Card tone="gold" size={[290, 296]} />
    <Well size={WINDOW} />
    <mask size={WINDOW}>
      {REEL_KINDS.map((kind, slot) => (
        <sprite name={String(kind)} spriteFrame={`${ART}boss${kind}`} at={[0, slot * SYMBOL_PITCH]} />
      ))}
    </mask>
    <sprite name="arrow" spriteFrame={`${ART}pointer`} at={[140, 0]} />
    <Glints rate={24} node={{ at: [120, 0] }} />
  </node>
);
