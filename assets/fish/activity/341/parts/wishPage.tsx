/*
 * Builds the page where fireworks are bought and set off: three firework rows on the left, a
 * scrolling list of prizes on the right, and a hidden stage for the show. A row's button sends its
 * number to clickBtnCb, and the list asks listCall to render its cells. The stage holds two groups
 * of fireworks at fixed places, described by GROUPS.
 */
import { colors, Icon, LEFT, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity_341_NewWish as WishPage } from '@game/client/handle/layerScript/Activity/341/Activity_341_NewWish';
import { props } from '@game/common/props/activity341';
import { call, type Pair, Skeleton } from '@game/engine';
import { BELOW_HEAD, PAGE_SIZE, PageHead, Purse } from '../../kit/parts/frames';
import { burstClip, FireworkParts } from './fireworks';
import { look } from './look';

/**
 * The order matters: a button sends index + 1 as a string, so SMALL_FIREWORK sends '1' and
 * SUPER_FIREWORK '3'. Index 2 also gets the chosen look.
 */
const FIREWORKS = [props.SMALL_FIREWORK, props.BIG_FIREWORK, props.SUPER_FIREWORK];
const ROW: Pair = [430, 126];
/**
 * What the rows leave over, less a gap of 10. With a width of 900, the rows would span -450 to -20
 * and the list -10 to 450.
 */
const POOL_WIDTH = BELOW_HEAD.size[0] - ROW[0] - 10;
/**
 * One array serves all eight fireworks of the show; each player finds the spark and bloom beside
 * it.
 */
const CLIPS = [burstClip('animation')];

/** Where the fireworks of the first two types burst, and in which colours. */
const GROUPS: Record<string, [colour: string, at: Pair, scale: number][]> = {
  yh1: [
    ['red', [-180, 60], 1],
    ['blue', [150, 100], 1.1],
    ['gold', [0, 20], 1.4],
  ],
  yh2: [
    ['pink', [-230, 90], 1],
    ['green', [220, 70], 1],
    ['blue', [-90, -40], 1.1],
    ['red', [110, 110], 1.3],
    ['gold', [0, 30], 1.8],
  ],
};

/**
 * The child names repeat in each row, so desc, cost and fire can be told apart only by the
 * firework node above them.
 */
const Firework = ({ index }: { index: number }) => (
  <Row name={`firework${index}`} size={ROW} look={index === 2 ? 'chosen' : undefined}>
    <Icon picture={`fish/bag/icon/${FIREWORKS[index].id}`} side={104} at={[-154, 0]} />
    <Text text={FIREWORKS[index].fullname} fontSize={28} anchor={LEFT} at={[-94, 36]} />
    <Text name="desc" fontSize={20} color={colors.faded} anchor={LEFT} at={[-94, 2]} />
    <node name="cost" at={[-14, -36]}>
      <Purse name="award" width={112} at={[0, 0]} />
    </node>
    <TextButton
      name="fire"
      text="燃放"
      size={[126, 64]}
      at={[138, -22]}
      autoGrey
      onClick={call(WishPage, 'clickBtnCb', String(index + 1))}
    />
  </Row>
);

/**
 * In the show, a group and each firework in it start inactive, so both levels must be switched on
 * before one is seen. Fireworks in a group share one name and differ only by their order.
 */
export const wishPage = (
  <node name="wish" size={PAGE_SIZE}>
    <WishPage p_list="list" awardSp={[`${look}/normalCell`, `${look}/superCell`]} />
    <PageHead look={look} text="燃放烟花许下心愿，必得好礼" />
    <layout name="fireItems" type="column" gap={8} at={[(ROW[0] - BELOW_HEAD.size[0]) / 2, BELOW_HEAD.at[1]]}>
      {FIREWORKS.map((_, index) => (
        <Firework index={index} />
      ))}
    </layout>
    <list
      name="list"
      size={[POOL_WIDTH, BELOW_HEAD.size[1]]}
      at={[(BELOW_HEAD.size[0] - POOL_WIDTH) / 2, BELOW_HEAD.at[1]]}
      columns={3}
      lackCenter
      gap={6}
      padding={3}
      row={<AwardCell side={94} />}
      render={call(WishPage, 'listCall')}
    />
    <blocker name="effBg" spriteFrame="theme/round" color="#1c0c4a" opacity={235} size={PAGE_SIZE} active={false} />
    <node name="effNode">
      {Object.entries(GROUPS).map(([name, fireworks]) => (
        <node name={name} active={false}>
          {fireworks.map(([colour, at, scale]) => (
            <node name="firework" at={at} scale={scale} active={false}>
              <Skeleton clips={CLIPS} />
              <FireworkParts colour={colour} />
            </node>
          ))}
        </node>
      ))}
    </node>
  </node>
);
