/*
 * Builds the event's button for a game room: an icon with a badge, and to its right a panel with
 * the points still missing for the next prize. XHlqGameButtonScript gets these nodes by name; a
 * press on the icon calls clickEvent, and the fold button calls onClickHideBar. The points line
 * and the allDone line share one place, and allDone starts hidden.
 */
import { ROOM_SIDE } from '@game/assets/fish/room/parts/ActivityIcon';
import { Badge, Bar, Glow, Icon, Outlined, SignButton } from '@game/assets/theme';
import { XHlqGameButtonScript } from '@game/client/handle/layerScript/Activity/activity_331/XHlqGameButtonScript';
import { Animation, call, type Clip, Particles } from '@game/engine';
import { look } from './parts/look';

const BAR_LENGTH = 269;
const SCALE = 0.82;
/**
 * The root is scaled by SCALE, so the icon is made larger by the same factor and ends up at
 * ROOM_SIDE: a side of 82 would become 100 here and 82 again after scaling.
 */
const SIDE = ROOM_SIDE / SCALE;
/**
 * box and flash are children of the chest node and must keep these names. box_full ends at scale
 * 1, angle 0 and opacity 0, where box_normal starts, so going back makes no jump. Its restart
 * event sets off the burst of gems, which does not play on load.
 */
const BOX_CLIPS: Clip[] = [
  { name: 'box_normal', seconds: 2.4, loop: true, nodes: { box: { angle: [0, 3, 0, -3, 0], scale: [1, 1.03, 1] } } },
  // The cannon on it ducks, and shoots gems.
  {
    name: 'box_full',
    seconds: 1.4,
    nodes: {
      box: {
        scaleX: [1, 1.25, 0.9, 1.2, 1.05, 1],
        scaleY: [1, 0.7, 1.45, 1.1, 1.2, 1],
        angle: [0, 0, 0, 8, -8, 0],
      },
      flash: { opacity: [0, 0, 255, 160, 0], scale: [0.4, 0.4, 1.2, 1.4, 1.5] },
    },
    events: [[0.4, 'restart']],
  },
];

/**
 * The fill node stands at 16 - 134.5 = -118.5, the left end of the bar, so the spark starts from
 * empty. The chest comes after the panel and lies over it.
 */
export default (
  <node name="game331Node" at={[130, 256]} scale={SCALE}>
    <XHlqGameButtonScript
      currentPointsLabel="missing"
      canReceiveAwardCountLabel="badge/count"
      jfNode="points"
      allDoneNode="allDone"
      p_barNode="panel"
      p_particlNode="spark"
      p_boxAnim="chest"
    />
    <sprite name="panel" spriteFrame={`${look}/panel`} size={[336, 64]} at={[216, 2]}>
      <Bar dark tone="gold" text="" size={[BAR_LENGTH, 22]} at={[16, -12]} />
      <node name="fill" at={[16 - BAR_LENGTH / 2, -12]}>
        <node name="spark">
          <Particles spriteFrame="theme/sparkle" rate={5} speed={[10, 40]} />
        </node>
      </node>
      <layout name="points" gap={4} align="center" at={[16, 14]}>
        <Outlined text="距下个奖品" fontSize={20} />
        <Outlined name="missing" fontSize={22} color="#ffe680" />
        <Outlined text="积分" fontSize={20} />
      </layout>
      <Outlined name="allDone" text="今日奖品已全部达成" fontSize={20} at={[16, 14]} active={false} />
    </sprite>
    <node name="chest">
      <Animation clips={BOX_CLIPS} defaultClip="box_normal" playOnLoad />
      <Particles
        spriteFrame={`${look}/gem`}
        burst={16}
        life={[0.7, 1.2]}
        speed={[240, 440]}
        direction={[50, 130]}
        gravity={620}
        spin={[-360, 360]}
        diameter={[18, 34]}
        playOnLoad={false}
      />
      <Glow name="flash" size={[190, 190]} opacity={0} />
      <button name="box" size={[SIDE, SIDE]} onClick={call(XHlqGameButtonScript, 'clickEvent')}>
        <Icon picture={`${look}/look/icon`} side={SIDE} />
      </button>
    </node>
    <Badge name="badge" text="0" at={[30, 32]} active={false} />
    <SignButton
      name="fold"
      sign="right"
      side={34}
      at={[62, 2]}
      onClick={call(XHlqGameButtonScript, 'onClickHideBar')}
    />
  </node>
);
