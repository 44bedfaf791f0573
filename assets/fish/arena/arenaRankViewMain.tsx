/*
 * Lays out the ranking window with two pages, today's ranking and the weekly champions, of which
 * the daily one starts visible. ArenaRankView receives the tabs, both pages, the pinned rows and
 * two row templates, whose own item views look up labels inside the row. The tabs and the close
 * button call back into ArenaRankView.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { ArenaRankItemView } from '@game/client/handle/layerScript/arena/ArenaRankItemView';
import { ArenaRankView } from '@game/client/handle/layerScript/arena/ArenaRankView';
import { ArenaWeekItemView } from '@game/client/handle/layerScript/arena/ArenaWeekItemView';
import { call, type HandlerCall, type NodeProps } from '@game/engine';
import { ArenaPanel, Gold, BoardRow } from './parts/pieces';

/**
 * The x positions are picked by index, so texts must come in column order and number no more than
 * four; a fifth would have no x. The first, third and fourth match the rank, detail and score
 * columns of the rows.
 */
const Heads = ({ texts }: { texts: string[] }) => (
  <node at={[0, 150]}>
    {texts.map((text, index) => (
      <Gold text={text} fontSize={20} at={[[-336, -160, 110, 300][index], 0]} />
    ))}
  </node>
);

/**
 * The list is reached as "dayRows/view/content", with a view level that the scrollView element
 * brings along. Five rows of 54 with gaps of 6 take 294, which just fits the height of 296.
 */
const Rows = ({ name, y }: { name: string; y: number }) => (
  <scrollView name={name} size={[784, 296]} at={[0, y]}>
    <layout name="content" type="column" gap={6} />
  </scrollView>
);

/**
 * Shared by the daily row template and the player's own pinned row, so rank and vip line up in
 * both. The names are what "own/rank" and "own/vip" rely on.
 */
const Standing = () => (
  <>
    <Outlined name="rank" fontSize={26} size={[90, 34]} at={[-336, 0]} />
    <Icon name="vip" size={[62, 32]} at={[-244, 0]} />
  </>
);

const PageTab = ({ text, ...props }: NodeProps & { text: string; onClick: HandlerCall }) => (
  <button spriteFrame="fish/common1/btn_common207x70_yellow" size={[190, 58]} {...props}>
    <Outlined text={text} fontSize={26} outline="#3c0810" at={[0, 3]} />
  </button>
);

/**
 * The medal sits at the same spot as the rank number, in the template only; the pinned row has
 * just the number. On the daily page the pinned row lies below the list, on the weekly page above
 * it, hence the different y of the two lists: -16 and -82.
 */
export default (
  <node name="arenaRankViewMain">
    <ArenaRankView
      p_toDayRankBtn="dayTab"
      p_toWeekRankBtn="weekTab"
      p_toDayRank="day"
      p_toWeekRank="week"
      p_rankScrollView="dayRows/view/content"
      p_myRank="own/rank"
      p_myVip="own/vip"
      p_myNickName="own/nick"
      p_myPlayerNumber="own/detail"
      p_myMaxScore="own/score"
      p_rankItemPreab={
        <BoardRow>
          <ArenaRankItemView
            p_myRank="rank"
            p_myRankSp="medal"
            p_myVip="vip"
            p_myNickName="nick"
            p_myPlayerNumber="detail"
            p_myMaxScore="score"
          />
          <Standing />
          <sprite name="medal" at={[-336, 0]} />
        </BoardRow>
      }
      p_rankWeekScrollView="weekRows/view/content"
      p_myWeekNickName="top/nick"
      p_myWeekTime="top/detail"
      p_myWeekMaxScore="top/score"
      p_rankWeekItemPreab={
        <BoardRow>
          <ArenaWeekItemView p_myNickName="nick" p_myTime="detail" p_myMaxScore="score" />
          <Icon picture="fish/arena/look/token" side={38} at={[-336, 0]} />
        </BoardRow>
      }
    />
    <ArenaPanel title="竞技场排行" size={[860, 560]} onClose={call(ArenaRankView, 'backClick')}>
      <PageTab name="dayTab" text="今日排行" at={[-104, 202]} onClick={call(ArenaRankView, 'toDayRankClick')} />
      <PageTab name="weekTab" text="每周冠军" at={[104, 202]} onClick={call(ArenaRankView, 'toWeekRankClick')} />
      <node name="day">
        <Heads texts={['名次', '玩家', '挑战次数', '最高得分']} />
        <Rows name="dayRows" y={-16} />
        <BoardRow name="own" spriteFrame="fish/arena/look/band" at={[0, -202]}>
          <Standing />
        </BoardRow>
      </node>
      <node name="week" active={false}>
        <Heads texts={['', '玩家', '日期', '最高得分']} />
        <BoardRow name="top" spriteFrame="fish/arena/look/band" at={[0, 102]}>
          <Gold text="本周" fontSize={26} at={[-336, 0]} />
        </BoardRow>
        <Rows name="weekRows" y={-82} />
      </node>
    </ArenaPanel>
  </node>
);
