/*
 * Lays out a page with three camp tabs on top, a list of stories on the left and the chosen
 * story's book on the right. A tab's click goes to the TagList beside it, while clicks on stories
 * and on the claim button go to SeasonSanGuoQiYu, which also renders both lists from the templates
 * `story` and `card`. That component finds the tabs, lists and red dots by the node names in its
 * props.
 */
import { colors, Icon, Outlined, RedDot, Row, Tab, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { SeasonSanGuoQiYu } from '@game/client/handle/Season/season_1/SeasonSanGuoQiYu';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';

/**
 * The order fixes the names camp1 to camp3 and, by the same index, which dot belongs to which tab.
 * Here 孙吴 is the second and 蜀汉 the third.
 */
const CAMPS = ['曹魏', '孙吴', '蜀汉'];
const ABOUT_CARDS = '赛季渔场的三国名将掉落英雄卡，领取时消耗，赛季结束清空';
const TAB_SIZE: Pair = [150, 54];
/**
 * Tabs stand 158 apart, their width plus a gap of 8, which gives -294, -136 and 22. The red dots
 * use the same function plus 66, so they stay near the right edge of their tabs.
 */
const tabX = (index: number) => -294 + index * (TAB_SIZE[0] + 8);
/**
 * Six rows of this height with gaps of 5 take 397, which just fits the list's height of 398.
 */
const STORY_SIZE: Pair = [204, 62];

/**
 * The button is as large as the row, so a click anywhere on it counts.
 */
const story = (
  <sprite name="story" spriteFrame="theme/row" size={STORY_SIZE}>
    <sprite name="bg" spriteFrame="theme/row" size={STORY_SIZE} />
    <sprite name="title" />
    <button name="btn" size={STORY_SIZE} onClick={call(SeasonSanGuoQiYu, 'clickPageOptionCb')} />
    <RedDot name="rp" at={[92, 20]} active={false} />
  </sprite>
);

/**
 * The counts stand in a layout over the pill, so "count1/count2" closes up whatever the number of
 * digits. Five cards of 96 with gaps of 4 take 496 of the list's 500.
 */
const card = (
  <node name="card" size={[96, 180]}>
    <Icon side={124} at={[0, 22]} />
    <Outlined name="name" fontSize={20} at={[0, -30]} />
    <sprite spriteFrame="theme/pill" size={[88, 34]} at={[0, -64]} />
    <layout name="layout" gap={2} at={[0, -64]}>
      <Text name="count1" />
      <Text text="/" color={colors.white} />
      <Text name="count2" color={colors.white} />
    </layout>
  </node>
);

/** The three-kingdoms adventure. */
export default (
  <node name="adventure">
    <SeasonSanGuoQiYu
      campOption="camps"
      pageList="stories"
      cardList="cards"
      selectSp="theme/row-chosen"
      unselectSp="theme/row"
      campRp="campDots"
    />
    <node name="camps">
      <TagList />
      {CAMPS.map((text, index) => (
        <Tab
          name={`camp${index + 1}`}
          kind="top"
          text={text}
          size={TAB_SIZE}
          at={[tabX(index), 206]}
          onClick={call(TagList, 'clickTag')}
        />
      ))}
    </node>
    <node name="campDots">
      {CAMPS.map((_, index) => (
        <RedDot at={[tabX(index) + 66, 226]} active={false} />
      ))}
    </node>
    <list
      name="stories"
      size={[210, 398]}
      at={[-264, -32]}
      gap={5}
      row={story}
      render={call(SeasonSanGuoQiYu, 'listCall')}
    />
    <Row name="book" size={[520, 398]} at={[110, -32]}>
      <Text
        name="desc"
        font="font/body"
        fontSize={20}
        lineHeight={28}
        wrap
        align="center"
        size={[488, 60]}
        at={[0, 158]}
      />
      <list
        name="cards"
        direction="horizontal"
        size={[500, 196]}
        at={[0, 24]}
        gap={4}
        lackCenter
        row={card}
        render={call(SeasonSanGuoQiYu, 'cardListCall')}
      />
      <Text text={ABOUT_CARDS} fontSize={18} color={colors.faded} at={[0, -90]} />
      <AwardRow count={4} side={74} anchor={[0, 0.5]} at={[-240, -142]} />
      <node name="state" at={[164, -142]}>
        <TextButton name="get" text="领取" onClick={call(SeasonSanGuoQiYu, 'clickGetAwards')} />
        <Text name="unget" text="未集齐" fontSize={26} color={colors.faded} active={false} />
      </node>
    </Row>
  </node>
);
