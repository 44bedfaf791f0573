/*
 * Builds the view in which a wish is opened, first a wait and then a reveal. The GATHER clip
 * starts on load and runs 3.2 seconds, while the rays, the open button and the close button are
 * inactive and the wish has scale 0. What follows the wait is up to the script, which receives the
 * names of these nodes as strings, so a renamed node must be renamed in its props too.
 */
import { buttonSizes, CloseButton, Glow, TextButton, Title } from '@game/assets/theme';
import { PromiseTreeOpenWish } from '@game/client/handle/layerScript/Activity/216/PromiseTreeOpenWish';
import { Animation, call, type Clip, ease, Particles } from '@game/engine';
import { look } from './parts/look';

/** The star circles inwards, and makes way for the wish. */
const GATHER: Clip = {
  name: 'gather',
  seconds: 3.2,
  nodes: {
    orbit: {
      angle: [
        [0, 0],
        [3, -1080, ease.quadIn],
      ],
      opacity: [
        [2.9, 255],
        [3.2, 0],
      ],
    },
    'orbit/star': {
      x: [
        [0, 250],
        [3, 0],
      ],
      scale: [0.6, 1.3],
    },
    glow: { scale: [0.2, 0.5, 1, 1.8] },
    hint: {
      opacity: [
        [2.6, 255],
        [3, 0],
      ],
    },
  },
};

/**
 * The clip turns orbit from 0 to -1080 degrees, three full turns that speed up, while its child
 * star slides from x 250 to 0, and together these make the inward spiral. The particles last the
 * same 3.2 seconds as the clip, so change both together. The hint and the open button share the
 * place 0, -164, and the hint has faded by second 3.
 */
export default (
  <node name="promiseTreeOpenWish">
    <PromiseTreeOpenWish lightSp1="light1" lightSp2="light2" wishSp="wish" openBtn="open" closeBtn="close" />
    <Animation clips={[GATHER]} playOnLoad />
    <Glow size={[320, 320]} color="#ffb8f0" at={[0, 40]} />
    <node name="lz" size={[120, 120]} at={[0, 40]}>
      <Particles spriteFrame="theme/sparkle" rate={50} duration={3.2} speed={[120, 380]} diameter={[16, 44]} additive />
    </node>
    <node name="orbit" at={[0, 40]}>
      <sprite name="star" spriteFrame={`${look}/look/token`} />
    </node>
    <Title name="hint" text="闭上眼睛，诚心许愿…" at={[0, -164]} />
    <sprite name="light1" spriteFrame="theme/rays" color="#ffe680" size={[560, 560]} at={[0, 40]} active={false} />
    <sprite
      name="light2"
      spriteFrame="theme/rays"
      color="#ffb8f0"
      size={[400, 400]}
      angle={15}
      at={[0, 40]}
      active={false}
    />
    <node name="wish" at={[0, 40]} scale={0}>
      <sprite spriteFrame={`${look}/tree_wish`} scale={1.5}>
        <sprite spriteFrame={`${look}/look/token`} scale={0.62} at={[0, 7]} />
        <Title text="心想事成" fontSize={26} at={[0, -53]} />
      </sprite>
    </node>
    <TextButton
      name="open"
      text="打开愿望"
      size={buttonSizes.large}
      at={[0, -164]}
      active={false}
      onClick={call(PromiseTreeOpenWish, 'onClickOpen')}
    />
    <CloseButton at={[220, 200]} active={false} onClick={call(PromiseTreeOpenWish, 'onClickClose')} />
  </node>
);
