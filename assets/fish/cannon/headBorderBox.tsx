/*
 * Builds the strip in which a player looks through head borders, with a bar for their experience
 * below. The main view fills the horizontal list through its render handler, while each row
 * carries a script of its own. A touch outside the panel goes to the main view as well.
 */
import { Bar, Icon, Outlined, Outside, Panel } from '@game/assets/theme';
import { HeadBorderMainView } from '@game/client/handle/Game/headBorder/HeadBorderMainView';
import { HeadBorderRow } from '@game/client/handle/Game/headBorder/HeadBorderRow';
import { type Clip, Skeleton, call } from '@game/engine';

/**
 * Opacity holds over its first two keys and drops to 0 on the last, so the rays fade while they
 * are still growing and turning.
 */
const LEVEL_UP: Clip = {
  name: 'animatiom',
  seconds: 0.8,
  nodes: { rays: { scale: [0.3, 1.1, 1.4], angle: [0, 120], opacity: [255, 255, 0] } },
};

/**
 * The row holds the parts for every state at once, such as lock, level and upgrade hint, some of
 * them overlapping; showing the right ones is left to scripts. The level-up node starts inactive.
 */
const BorderRow = () => (
  <node size={[96, 112]}>
    <HeadBorderRow head="sp" />
    <button name="btn" spriteFrame="theme/cell-dark" size={[92, 108]} dips={false} />
    <sprite name="selct" spriteFrame="theme/chosen" size={[100, 116]} />
    <Icon name="sp" side={58} at={[0, 8]} />
    <sprite name="border" at={[0, 8]} />
    <Icon name="suo" picture="theme/lock" side={32} at={[0, -34]} />
    <Outlined name="level" fontSize={18} at={[0, -39]} />
    <Outlined name="ksj" text="可升级" fontSize={18} color="#a8ff7a" at={[0, 42]} />
    <node name="levelUpAnim" active={false}>
      <node>
        <Skeleton clips={[LEVEL_UP]} />
        <sprite name="rays" spriteFrame="theme/rays" size={[160, 160]} blend="add" />
      </node>
    </node>
  </node>
);

/**
 * A row takes 96 plus a gap of 4, so the 446 wide list shows four whole rows and part of a fifth.
 */
export default (
  <node name="headBorderBox" at={[0, 264]}>
    <HeadBorderMainView p_list="list" p_progressBard="progressBar" p_lb="progressBar/label" />
    <Outside size={[2800, 1400]} onClose={call(HeadBorderMainView, 'onClickBg')} />
    <Panel size={[490, 200]} paper={false} />
    <list
      name="list"
      direction="horizontal"
      size={[446, 120]}
      at={[0, 22]}
      gap={4}
      padding={4}
      row={<BorderRow />}
      render={call(HeadBorderMainView, 'showRow')}
    />
    <Outlined text="头像框经验" fontSize={20} at={[-160, -62]} />
    <Bar dark tone="gold" text="" size={[310, 24]} at={[60, -62]} />
  </node>
);
