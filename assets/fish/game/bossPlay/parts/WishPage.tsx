/*
 * Lays out the wish page: a row of inner tabs, three sub-pages that share one place, and a footer
 * with the cards held, the cost and the two wish buttons. `CsWish` sits on the root, is bound to
 * nodes by their names and answers the clicks and the rendering of the lists. Only the first
 * sub-page starts active. Numbers travel to the handlers as strings, be it a slot, a prize or a
 * count of wishes.
 */
import { Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Icon, LEFT, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { AwardRow, PrizePool } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { CsWish, PRIZES } from '@game/client/handle/Game/roomPlay/bossPlay/CsWish';
import { TEXTURES } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuConstanVals';
import { CARNIVAL } from '@game/common/data/bossCarnival';
import { call } from '@game/engine';
import { INNER_TABS, look } from './look';
import { FortuneCard, OptionTabs, optionsOf } from './pieces';

/**
 * Shared by the offers of this week and the prizes of last week. Both kinds of box are 242 wide,
 * so a step of 250 leaves a gap of 8 and the three together stay within the 744 of the bands.
 */
const COLUMNS = [-250, 0, 250];
const band = `${look}/look/band`;

/**
 * The offers start hidden, so an unfilled slot shows nothing. The slot number stands both in the
 * node's name and in the argument of the click: the button in `offer1` calls `exchangeGift` with
 * "1".
 */
const ThisWeek = () => (
  <node name="week1">
    <sprite name="lottly" spriteFrame={band} size={[744, 88]} at={[0, 120]}>
      <Outlined text="本周奖池" fontSize={32} color="#ffe680" at={[-268, 2]} />
      <PrizePool name="awardPool" digits={10} height={64} at={[90, 2]} />
    </sprite>
    <node name="gifts" at={[0, -42]}>
      {COLUMNS.map((x, slot) => (
        <Row name={`offer${slot}`} size={[242, 222]} at={[x, 0]} active={false}>
          <AwardRow count={2} side={88} at={[0, 50]} />
          <Text name="leftTimes" fontSize={20} at={[0, -16]} />
          <CostButton at={[0, -68]} onClick={call(CsWish, 'exchangeGift', String(slot))} />
        </Row>
      ))}
    </node>
  </node>
);

/**
 * A card is four times as wide as high, so 88 gives 352, and two cards with the gap of 16 fill the
 * list's 720 exactly. A change of height or gap must keep that sum. The button "more" and the
 * notice for an empty collection start hidden.
 */
const MyCards = () => (
  <node name="myCard" active={false}>
    <list
      name="cards"
      size={[720, 200]}
      columns={2}
      gap={16}
      at={[0, 50]}
      row={<FortuneCard height={88} />}
      render={call(CsWish, 'listCall')}
    />
    <TextButton
      name="more"
      text="查看全部"
      tone="blue"
      at={[0, -102]}
      active={false}
      onClick={call(CsWish, 'clickCheckMoreCb')}
    />
    <node name="nothing" active={false}>
      <Icon picture={`${TEXTURES}/fk`} side={120} opacity={130} at={[0, 50]} />
      <Text text="还没有福卡，快去祈福吧" fontSize={26} color={colors.faded} at={[0, -50]} />
    </node>
  </node>
);

/**
 * The template of one line in each prize's list of winners. The name takes y 14 to 38 and the
 * card, 52 high and centred at -12, takes -38 to 14, so they meet without overlapping inside the
 * 78 of the row. The card is 208 wide and fits the 226.
 */
const winner = (
  <node size={[226, 78]}>
    <Text name="name" font="font/body" fontSize={20} size={[200, 24]} anchor={LEFT} at={[-100, 26]} />
    <FortuneCard height={52} at={[0, -12]} />
  </node>
);

/**
 * The index of a prize picks its column, its rank picture, its entry in `CARNIVAL.prizes` and the
 * argument of the list's rendering. Index 0 stands at x -250 with `rank-1` and renders with "0".
 * `PRIZES` must therefore keep the order of `CARNIVAL.prizes` and have no more entries than
 * `COLUMNS`. The text for a prize without winners starts hidden.
 */
const LastWeek = () => (
  <node name="week2" active={false}>
    {PRIZES.map((name, prize) => (
      <Row name={name} size={[242, 318]} at={[COLUMNS[prize], 6]}>
        <sprite spriteFrame={band} size={[230, 46]} at={[0, 130]} />
        <Icon picture={`theme/rank-${prize + 1}`} side={50} at={[-62, 132]} />
        <Outlined text={CARNIVAL.prizes[prize].name} fontSize={26} at={[14, 132]} />
        <Purse name="award" width={196} at={[4, 82]} />
        <list
          name="scrollViewList"
          size={[226, 206]}
          gap={4}
          at={[0, -48]}
          row={winner}
          render={call(CsWish, 'initFuKaInfo', String(prize))}
        />
        <Text name="tip" text="无人得奖" color={colors.faded} at={[0, -40]} active={false} />
      </Row>
    ))}
  </node>
);

/**
 * The name "inner" occurs three times and has to agree: `optionsOf` makes paths such as
 * `inner/inner0`, which exist only if `OptionTabs` carries the same name. The children of
 * "subView" stand in the order of `INNER_TABS`; moving a tab means moving its page too. The
 * arguments "1" and "10" repeat the counts in the captions of their buttons.
 */
export const WishPage = () => (
  <node name="wish">
    <CsWish
      optionSps={optionsOf('inner', INNER_TABS)}
      optionTagList="inner"
      myCardList="cards"
      wishProp1="held"
      wishProp2="cost"
    />
    <OptionTabs name="inner" texts={INNER_TABS} tabSize={[242, 58]} at={[0, 202]} />
    <node name="subView">
      <ThisWeek />
      <MyCards />
      <LastWeek />
    </node>
    <sprite spriteFrame={band} size={[744, 76]} at={[0, -197]}>
      <Outlined text="拥有" at={[-332, 2]} />
      <Purse name="held" width={116} at={[-240, 2]} />
      <Outlined text="每次" at={[-146, 2]} />
      <Purse name="cost" width={104} at={[-60, 2]} />
      <TextButton name="once" text="祈福1次" at={[96, 0]} onClick={call(CsWish, 'clickWishCb', '1')} />
      <TextButton
        name="tenTimes"
        text="祈福10次"
        tone="gold"
        at={[276, 0]}
        onClick={call(CsWish, 'clickWishCb', '10')}
      />
    </sprite>
  </node>
);
