/*
 * Shows a six-faced wheel under a fixed pointer, driven by MeChaLottly.
 */
import { CloseButton, Glow } from '@game/assets/theme';
import { MeChaLottly } from '@game/client/handle/MeCha/MeChaLottly';
import { call } from '@game/engine';
import { image } from './parts/look';

/**
 * The pointer is table's sibling, so turning table leaves it still. The mask comes last to cover
 * the close button too when activated.
 */
export default (
  <node name="mechaLottly">
    <MeChaLottly />
    <blocker name="wheel" size={[420, 440]}>
      <Glow color="#ffe680" size={[620, 620]} />
      <sprite name="table" spriteFrame={`${image}/wheel`} />
      <sprite spriteFrame={`${image}/pointer`} at={[0, 186]} />
      <CloseButton at={[196, 186]} onClick={call(MeChaLottly, 'clickCloseCb')} />
    </blocker>
    <blocker name="mask" size={[1386, 640]} active={false} />
  </node>
);
