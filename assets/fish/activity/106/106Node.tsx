/*
 * The page of activity 106, with a main view and a sheet for today's ranking. One column list
 * drives the headings, the scrolling rows and the player's own line below them, which keeps all
 * three aligned. The script gets a row template and the container to put rows in, and its methods
 * answer the buttons for ranking, joining and going back.
 */
import { Outlined, Text, TextButton, Well } from '@game/assets/theme';
import { type Column, RecordHeadings } from '@game/assets/widgets/parts/records';
import { Activity106 } from '@game/client/handle/layerScript/Activity/106/Activity106';
import { Activity106RankItem } from '@game/client/handle/layerScript/Activity/106/Activity106RankItem';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Rows, Sheet, Slogan } from '../centre/parts/pages';

/**
 * The width is the sum of the three columns, 3 × 220.
 */
const LINE_SIZE = [660, 50] as const;
const COLUMNS: Column[] = [
  { name: 'Rank', title: '排名', width: 220 },
  { name: 'Name', title: '昵称', width: 220 },
  { name: 'Score', title: '积分', width: 220 },
];

/**
 * Cells are centred around the middle column, at -220, 0 and 220. This holds only for three
 * columns of equal width. The prefix keeps names apart: `rowRank` in the list, `selfRank` in the
 * player's own line.
 */
const Cells = ({ prefix }: { prefix: string }) => (
  <>
    {COLUMNS.map(({ name, width }, index) => (
      <Text name={prefix + name} size={[width, 32]} at={[(index - 1) * width, 0]} />
    ))}
  </>
);

/**
 * Both backgrounds have the same size and place and differ only in opacity; the row's script
 * receives them by name to tell alternate lines apart.
 */
const line = (
  <node name="line" size={LINE_SIZE}>
    <Activity106RankItem bgSp1="even" bgSp2="odd" rankLab="rowRank" nameLab="rowName" scoreLab="rowScore" />
    <sprite name="even" spriteFrame="widgets/chip" size={LINE_SIZE} />
    <sprite name="odd" spriteFrame="widgets/chip" opacity={90} size={LINE_SIZE} />
    <Cells prefix="row" />
  </node>
);

/**
 * `rankLay` is a path into the nodes that `Rows` creates, so it depends on that widget's
 * structure. The player's own line sits outside `Rows` and therefore stays put while the ranking
 * scrolls.
 */
export default (
  <Poster type={106} isUndated>
    <Activity106 mainBG="main" rankBG="board" rankLay="rows/view/content" rankItemPre={line} />
    <node name="main">
      <Slogan text="龙宫开门，宝物任你夺" />
      <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18]}>
        <Outlined text={'每次夺宝必得奖励，用卡还得积分\n看看今天谁是夺宝王'} fontSize={24} lineHeight={38} />
      </Well>
      <TextButton
        name="showRank"
        text="今日排行"
        tone="gold"
        size={[190, 66]}
        at={[COLUMN_X - 104, -134]}
        onClick={call(Activity106, 'onClickRank')}
      />
      <TextButton
        name="join"
        text="立即参加"
        size={[190, 66]}
        at={[COLUMN_X + 104, -134]}
        onClick={call(Activity106, 'onClickJoinActivity')}
      />
    </node>
    <Sheet name="board" title="今日夺宝榜" onBack={call(Activity106, 'onClickBack')}>
      <RecordHeadings columns={COLUMNS} y={146} />
      <Rows size={[LINE_SIZE[0], 276]} at={[0, -20]} />
      <sprite spriteFrame="widgets/chip-chosen" size={[LINE_SIZE[0], 54]} at={[0, -192]}>
        <Cells prefix="self" />
      </sprite>
    </Sheet>
  </Poster>
);
