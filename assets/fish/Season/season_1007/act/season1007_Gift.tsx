/*
 * Lays out the gift panel as a grid of six packs, with a blocker over the lower row that starts
 * inactive. Season1007Gift gets the node names "packs" and "lock/desc" as strings, so a rename
 * must be made in both places. Each buy button sends its pack's index to clickBuyGift as text.
 */
import { colors, Outlined, Padlock, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Season1007Gift } from '@game/client/handle/Season/season_1007/Season1007Gift';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { call, type Pair } from '@game/engine';
import { SkyPanel } from '../parts/SkyPanel';

const PACK: Pair = [266, 218];
/**
 * Spaces the columns and widens the lock to 3 * 266 + 2 * 10 + 8 = 826. The rows sit at fixed
 * heights, so they don't follow it.
 */
const GAP = 10;
/**
 * A seventh pack would land on the fourth, since index 6 also gives the left column at -112.
 */
const PACKS = 6;

/**
 * Index 5 gives column 5 % 3 - 1 = 1, so x is 276 and y is -112. Two texts are called "times"; the
 * path "remain/times" picks the inner one.
 */
const Pack = ({ index }: { index: number }) => (
  <Row name={`pack${index}`} size={PACK} at={[((index % 3) - 1) * (PACK[0] + GAP), index < 3 ? 116 : -112]}>
    <CustomGiftItem remainTimes="remain/times" />
    <Text name="title" fontSize={24} size={[170, 32]} at={[-20, 86]} />
    <layout name="awards" gap={4} at={[0, 30]}>
      <AwardRow name="1" count={2} side={58} gap={4} />
      <AwardRow name="2" count={2} side={58} gap={4} />
    </layout>
    <Text name="times" fontSize={20} color={colors.faded} at={[-60, -20]} size={[130, 26]} />
    <layout name="remain" gap={4} at={[72, -20]}>
      <Text text="剩余" fontSize={20} color={colors.faded} />
      <Text name="times" fontSize={20} color={colors.good} />
    </layout>
    <CostButton
      icon="theme/ticket"
      autoGrey
      size={[190, 56]}
      at={[0, -68]}
      onClick={call(Season1007Gift, 'clickBuyGift', String(index))}
    />
    <sprite name="discount" spriteFrame="theme/button-red" size={[66, 38]} at={[96, 88]} angle={-8}>
      <Outlined name="value" fontSize={22} at={[0, 3]} />
    </sprite>
  </Row>
);

/**
 * The lock's y of -112 must stay equal to that of the lower row of packs.
 */
export default (
  <node name="season1007_Gift">
    <Season1007Gift giftNode="packs" desc="lock/desc" />
    <SkyPanel title="九重天礼包" onClose={call(Season1007Gift, 'clickCloseCb')}>
      <node name="packs">
        {Array.from({ length: PACKS }, (_, index) => (
          <Pack index={index} />
        ))}
      </node>
      <blocker name="lock" size={[3 * PACK[0] + 2 * GAP + 8, PACK[1] + 6]} at={[0, -112]} active={false}>
        <node at={[0, -68]}>
          <sprite spriteFrame="theme/row-dark" size={[3 * PACK[0] + 2 * GAP, 66]} />
          <Padlock on={PACK[0]} side={56} at={[-150, 6]} />
        </node>
        <Outlined name="desc" fontSize={32} color={colors.gold} at={[20, -68]} />
      </blocker>
    </SkyPanel>
  </node>
);
