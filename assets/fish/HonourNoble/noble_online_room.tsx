/*
 * Shows a strip with a player's badge, rank and name that slides in, stays and fades. The
 * animation starts on load, while the controller has the badge's name and the rank pictures.
 */
import { Icon, Outlined, Title } from '@game/assets/theme';
import { NobleOnLineRoomNotify } from '@game/client/handle/layerScript/HonourNoble/NobleOnLineRoomNotify';
import { NOBLE_NAMES } from '@game/common/data/nobles';
import { Animation, type Clip, ease } from '@game/engine';

const ART = 'fish/HonourNoble/image/';

/**
 * The strip overshoots slightly and settles at 0.35 s. It is opaque from 0.2 s to 2.7 s and gone
 * at 3 s, which must not exceed `seconds`.
 */
const SLIDE: Clip = {
  name: 'slide',
  seconds: 3,
  nodes: {
    strip: {
      x: [
        [0, -320],
        [0.35, 0, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [0.2, 255],
        [2.7, 255],
        [3, 0],
      ],
    },
  },
};

/**
 * Rank 0 is cut off, so index 0 of `lvSps` holds "lv1".
 */
export default (
  <node name="noble_online_room" zIndex={1000}>
    <NobleOnLineRoomNotify icon="badge" lvSps={NOBLE_NAMES.map((_, rank) => `${ART}lv${rank}`).slice(1)} />
    <Animation clips={[SLIDE]} playOnLoad />
    <sprite name="strip" spriteFrame={`${ART}velvet`} size={[460, 72]} at={[0, 150]}>
      <Icon name="badge" side={76} at={[-206, 0]} />
      <sprite name="lv" at={[-130, 0]} />
      <Title name="playerName" fontSize={26} size={[190, 34]} at={[6, 0]} />
      <Outlined text="进入房间" at={[156, 0]} />
    </sprite>
  </node>
);
