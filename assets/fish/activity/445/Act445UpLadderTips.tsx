/*
 * Shows what a climb of the ladder has brought, in one row of awards or two, under a glowing
 * frame. Act445UpLadderTips fills each list through a method of its own, and a tap on the large
 * button closes the view. The second list starts inactive; once it is switched on, RoomForMore
 * lengthens the frame to hold it.
 */
import { Glow, Icon, Outlined } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Act445UpLadderTips } from '@game/client/handle/layerScript/Activity/445/Act445UpLadderTips';
import { bind, call, Component, Node } from '@game/engine';
import { look } from './parts/look';

/**
 * A row of 88 and a gap of 10. The second list is moved down by this and the frame grows by as
 * much.
 */
const ROW_PITCH = 98;

/** Its frame grows downwards by the height of a further row, once there is one. */
class RoomForMore extends Component {
  row = bind(Node);
  height = 0;

  /**
   * Checked on each frame because the row may be switched on later. The frame is anchored at its
   * top edge, so the added height goes downwards: 240 becomes 338.
   */
  override update(): void {
    if (!this.row.active || this.height === 0) return;
    // The height is set to 0 right after it is used; without that the frame would grow by 98 on
    // each further update.
    this.node.height += this.height;
    this.height = 0;
  }
}

/**
 * Both lists spread these props, so the rows stay alike and differ only in name, place and
 * renderer.
 */
const row = {
  direction: 'horizontal',
  size: [580, 88],
  gap: 10,
  lackCenter: true,
  row: <AwardCell side={84} />,
} as const;

export default (
  <node name="act445UpLadderTips">
    <Act445UpLadderTips />
    <button name="close" size={[1386, 640]} onClick={call(Act445UpLadderTips, 'clickCloseCb')} />
    {/* High on the screen, so that the climb stays in sight below. */}
    <node at={[0, 110]}>
      <Glow size={[420, 240]} at={[0, 130]} />
      <sprite spriteFrame={`${look}/look/frame`} size={[690, 240]} anchor={[0.5, 1]} at={[0, 158]}>
        <RoomForMore row="../awardListB" height={ROW_PITCH} />
      </sprite>
      <Icon picture={`${look}/image/key_icon`} side={120} at={[-300, 128]} />
      <Outlined name="tipsContent" fontSize={36} color="#ffe680" at={[0, 88]} />
      <list name="awardList" {...row} at={[0, 0]} render={call(Act445UpLadderTips, 'listCall')} />
      <list
        name="awardListB"
        {...row}
        at={[0, -ROW_PITCH]}
        active={false}
        render={call(Act445UpLadderTips, 'listCallB')}
      />
    </node>
    <Outlined text="(点击空白地方关闭)" fontSize={20} at={[0, -296]} />
  </node>
);
