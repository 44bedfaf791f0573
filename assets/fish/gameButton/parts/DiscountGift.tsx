/*
 * Lays out the discount gift's button, with a panel of groups that unfolds to its right.
 */
import { GroupPanel } from '@game/assets/fish/room/parts/GroupPanel';
import { Icon, RedDot } from '@game/assets/theme';
import { DiscountGiftNodeView } from '@game/client/handle/Game/side/DiscountGiftNodeView';
import { Animation, call, type NodeProps } from '@game/engine';
import { sway } from './clips';

/**
 * `icon` and `caption` have no picture here; the view is handed both nodes. The sway also finds
 * `icon` by name, so a rename must reach the clip and the binding.
 */
export const DiscountGift = (props: NodeProps) => (
  <node name="discountGfitNode" {...props}>
    <DiscountGiftNodeView p_expandNode="groupPanel" p_redPoint="giftRedPoint" p_iconSp="icon" p_wzSp="caption" />
    {/* Beyond the button of the special offers. */}
    <GroupPanel at={[152, 8]} />
    <button name="giftBtn" size={[72, 72]} at={[0, 10]} onClick={call(DiscountGiftNodeView, 'click')}>
      <Animation clips={[sway('idle', 'icon', 6)]} playOnLoad />
      <Icon side={76} />
      <sprite name="caption" at={[0, -19]} />
      <RedDot name="giftRedPoint" at={[24, 24]} active={false} />
    </button>
  </node>
);
