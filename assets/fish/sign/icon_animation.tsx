/*
 * A reward icon with rays behind it and a caption below. The pop clip grows the node called icon
 * from nothing to full size in half a second, with backOut carrying it slightly past full size
 * first.
 */
import { Icon, Outlined, Rays } from '@game/assets/theme';
import { SignInAwardAconScript } from '@game/client/handle/layerScript/sign/SignInAwardAconScript';
import { Animation, type Clip, ease } from '@game/engine';

const POP: Clip = {
  name: 'pop',
  seconds: 0.5,
  nodes: {
    icon: {
      scale: [
        [0, 0],
        [0.5, 1, ease.backOut],
      ],
    },
  },
};

export default (
  <node name="icon_animation">
    <SignInAwardAconScript />
    <Animation clips={[POP]} />
    <Rays size={[320, 320]} />
    <Icon side={130} />
    <Outlined name="caption" fontSize={30} at={[0, -94]} />
  </node>
);
