/*
 * Lays out the small room button that opens the god of wealth game, with its icon and progress
 * bar. `Entrance` gets the names of the bar and of the `full` node, and handles the press.
 */
import { ROOM_SIDE } from '@game/assets/fish/room/parts/ActivityIcon';
import { Bar, Icon, Rays } from '@game/assets/theme';
import { CannonPlayerCaiShenEntrance as Entrance } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenEntrance';
import { Animation, call, type Clip } from '@game/engine';
import { look } from './parts/look';

/**
 * The `.` stands for the node that holds the animation, so the rays in `full` grow with it while
 * the icon keeps its size.
 */
const BECKON: Clip = { name: 'beckon', seconds: 1, loop: true, nodes: { '.': { scale: [1, 1.2, 1] } } };

export default (
  <button name="entrancePT10" size={[100, 108]} onClick={call(Entrance, 'onClick')}>
    <Entrance p_progressBar="progressBar" p_anim="full" />
    <node name="full" at={[0, 12]} active={false}>
      <Animation clips={[BECKON]} playOnLoad />
      <Rays size={[150, 150]} />
    </node>
    <Icon picture={`${look}/look/icon`} side={ROOM_SIDE} at={[0, 8]} />
    <Bar tone="gold" dark progress={0} size={[84, 14]} at={[0, -46]} />
  </button>
);
