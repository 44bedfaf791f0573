/*
 * Lays out the main panel of the card game in three boards: the day's best hand, the feed of hands
 * played and the table of hand rewards. `BaiPaoPlay` receives the two row prefabs and the names of
 * the layouts they belong to, and the rank, help and close buttons call its methods. The link is
 * by node name, so a node named in one of its props has to be renamed in both places.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Digits,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  RedDot,
  RIGHT,
  SignButton,
  Title,
} from '@game/assets/theme';
import { BaiPaoPlay } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoPlay';
import { RoomPlayType } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { call } from '@game/engine';
import { Board } from '../../parts/frames';
import { GiftButton } from '../../parts/rewards';
import { Cards, HAND_PICTURES } from '../parts/cards';
import { look } from '../parts/look';

const BAIZE = `${look}/res/baize`;
/**
 * Shared by both kinds of row and by the scroll view, which is 4 wider; 368 inside a board of 392
 * leaves 12 on each side.
 */
const ROW_WIDTH = 364;

/**
 * The two labels on top share one line without touching: the name runs from -170 to -46, and the
 * right-anchored text from 170 back to -42.
 */
const FeedRow = () => (
  <sprite name="hand" spriteFrame={BAIZE} size={[ROW_WIDTH, 98]}>
    <Outlined
      name="playerNameLabel"
      font="font/body"
      fontSize={20}
      color={colors.gold}
      anchor={LEFT}
      size={[124, 26]}
      at={[-170, 30]}
    />
    <Outlined name="killInfoLabel" fontSize={20} anchor={RIGHT} size={[212, 26]} at={[170, 30]} />
    <Cards scale={0.46} at={[-108, -15]} />
    <sprite name="cardsType" scale={0.8} at={[40, -15]} />
    <Digits name="cardsRateLabel" tone="gold" fontSize={28} anchor={RIGHT} at={[172, -15]} />
  </sprite>
);

/**
 * The coin and `maxLabel` sit in `rewardItemLayout`, so the second line can be moved or hidden as
 * one, apart from the points line above it.
 */
const TableRow = () => (
  <sprite name="handType" spriteFrame={BAIZE} size={[ROW_WIDTH, 66]}>
    <Cards scale={0.42} at={[-116, 0]} />
    <sprite name="cardType" scale={0.68} at={[10, 0]} />
    <Icon picture={`${look}/res/points`} side={22} at={[90, 14]} />
    <Outlined name="countLabel" fontSize={20} anchor={LEFT} size={[74, 24]} at={[103, 14]} />
    <node name="rewardItemLayout" at={[0, -14]}>
      <Icon picture="theme/coin" side={22} at={[90, 0]} />
      <Outlined name="maxLabel" fontSize={20} color={colors.gold} anchor={LEFT} size={[74, 24]} at={[103, 0]} />
    </node>
  </sprite>
);

/**
 * The inner layout takes its name from the column: `feed` gives `feedRows` and `table` gives
 * `tableRows`. Those are the strings handed to `BaiPaoPlay`, so renaming a column breaks the link
 * unless the prop changes too.
 */
const Column = ({ name, title, x }: { name: string; title: string; x: number }) => (
  <Board look={look} name={name} size={[392, 520]} at={[x, -48]}>
    <Title text={title} at={[0, 228]} />
    <scrollView size={[ROW_WIDTH + 4, 442]} at={[0, -22]}>
      <layout name="content" type="column">
        <layout name={`${name}Rows`} type="column" gap={6} />
      </layout>
    </scrollView>
  </Board>
);

/**
 * `text` is the fixed caption, while `name` becomes the node name of the empty value label on the
 * right.
 */
const Standing = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <sprite spriteFrame={BAIZE} size={[268, 50]} at={[0, y]}>
    <Outlined text={text} anchor={LEFT} at={[-120, 0]} />
    <Outlined name={name} fontSize={28} color={colors.gold} anchor={RIGHT} size={[104, 36]} at={[120, 0]} />
  </sprite>
);

/**
 * The `best/` in `cardList` matters because the hands in both row prefabs also have a node called
 * `cardList`. The boards stand 10 apart: `best` ends at -256, `feed` runs from -246 to 146 and
 * `table` starts at 156.
 */
export default (
  <blocker name="mainLayer" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <BaiPaoPlay
      ClientCardType={HAND_PICTURES}
      todayCardPrefab={<FeedRow />}
      todayCardTypeContent="feedRows"
      cardTypeInfoPrefab={<TableRow />}
      cardTypeInfoContent="tableRows"
      cardList="best/cardList"
    />
    <sprite name="dealer" spriteFrame={`${look}/look/figure`} scale={0.74} at={[-406, 176]} />
    <Board look={look} name="best" size={[300, 372]} at={[-406, -122]}>
      <Title text="今日最佳牌型" at={[0, 154]} />
      <Cards at={[0, 72]} />
      <Title name="typeLabel" fontSize={36} at={[0, -16]} />
      <Standing name="todayBestLabel" text="今日最高积分" y={-76} />
      <Standing name="rankLabel" text="我的排名" y={-136} />
    </Board>
    <Column name="feed" title="今日牌局" x={-50} />
    <Column name="table" title="牌型奖励" x={352} />
    <Icon name="title" picture={`${look}/look/title`} size={[440, 96]} at={[-50, 262]} />
    <GiftButton play={RoomPlayType.BAIPAO} at={[238, 260]} />
    <IconButton
      name="rank"
      icon={`${look}/res/trophy`}
      text="排行榜"
      fontSize={20}
      at={[340, 260]}
      onClick={call(BaiPaoPlay, 'clickRank')}
    >
      <RedDot name="rankRedPoint" at={[30, 34]} active={false} />
    </IconButton>
    <SignButton sign="help" at={[436, 268]} onClick={call(BaiPaoPlay, 'clickRule')} />
    <CloseButton name="closeBtn" at={[520, 268]} onClick={call(BaiPaoPlay, 'clickClose')} />
  </blocker>
);
