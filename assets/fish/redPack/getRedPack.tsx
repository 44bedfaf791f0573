/*
 * Shows a closed lucky bag with its sender, a wish and a time line, and a swaying seal to press.
 * The script fills the texts by node name and handles opening and closing.
 */
import { CloseButton, Rays } from '@game/assets/theme';
import { GetRedPackLayerScript as Bag } from '@game/client/handle/layerScript/redPack/luckyBag/GetRedPackLayerScript';
import { Animation, call, type Clip } from '@game/engine';
import { BagLine, Wish } from './parts/bag';
import { ART } from './parts/look';

/**
 * Scale and angle both end on the value they start with, so the loop repeats without a jump. The
 * key seal must match the sprite's name; the button around it stays still.
 */
const BECKON: Clip = {
  name: 'beckon',
  seconds: 1.4,
  loop: true,
  nodes: { seal: { scale: [1, 1.08, 1, 1], angle: [0, 6, -6, 0, 0] } },
};

export default (
  <node name="getRedPack">
    <Bag fromRich="from" tipsLab="wish" timeRich="time" openBtn="open" />
    <Rays size={[760, 760]} opacity={130} />
    <blocker name="bag" spriteFrame={`${ART}closedBag`} />
    <sprite spriteFrame={`${ART}title`} at={[0, 186]} />
    <BagLine name="from" at={[0, 120]} />
    <Wish at={[0, 70]} />
    <button name="open" size={[140, 140]} at={[0, -44]} onClick={call(Bag, 'onClickOpen')}>
      <Animation clips={[BECKON]} playOnLoad />
      <sprite name="seal" spriteFrame={`${ART}seal`} />
    </button>
    <BagLine name="time" fontSize={22} at={[0, -170]} />
    <CloseButton at={[184, 240]} onClick={call(Bag, 'onClickClose')} />
  </node>
);
