/*
 * Supplies the pack list of activity 418 for two places: the gift tab of the main view and the
 * separate gift panel. Packs holds the shared content and Bonus the extra label for its awards.
 * The page adds the root node and the script.
 */
import { Icon, LEFT, Outlined } from '@game/assets/theme';
import { Activity418Gift } from '@game/client/handle/layerScript/Activity/418/Activity418Gift';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { PageHead } from '../../kit/parts/frames';
import { PackSlots } from '../../kit/parts/packs';
import { look } from './look';

/** How much of an award is a bonus. */
const Bonus = () => (
  <node name="send" at={[0, 45]} active={false}>
    <sprite name="award" spriteFrame="theme/pill" size={[70, 28]}>
      <AwardIconComponent AwardBreak />
      <Outlined text="赠" fontSize={18} color="#ffe680" at={[-23, 0]} />
      <Icon side={24} at={[-3, 0]} />
      <Outlined name="cnt" fontSize={18} anchor={LEFT} size={[24, 22]} at={[9, 0]} />
    </sprite>
  </node>
);

/**
 * A fragment, so the head and the slots become direct children of whatever holds them. It brings
 * no script: the holder has to add Activity418Gift itself.
 */
export const Packs = () => (
  <>
    <PageHead look={look} text="购买礼包，额外赠送寻宝令" />
    <PackSlots look={look} awards={3} limitCaption="今日剩余" inAward={<Bonus />} />
  </>
);

/**
 * Root node and script for the tab, matching what the panel does for itself.
 */
export const GiftPage = () => (
  <node name="gift">
    <Activity418Gift />
    <Packs />
  </node>
);
