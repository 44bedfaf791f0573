/*
 * Lays out the tabbed ranking view, with a day switch, column headings, a scrolling list and the
 * player's own row. Clicks on tabs, days and the help sign go to the layer script, which also
 * renders the list, while the buttons inside a row go to that row's script. The list rows and the
 * own row share their columns, so a change to these shows in both.
 */
import {
  colors,
  Dim,
  firstTabOf,
  Panel,
  panelSizes,
  Paragraph,
  Rich,
  Row,
  SignButton,
  Tab,
  Text,
  TextButton,
  Well,
} from '@game/assets/theme';
import { PeekingHost } from '@game/assets/widgets/parts/host';
import { RankItemScript } from '@game/client/handle/layerScript/rank/RankItemScript';
import { RankLayerScript } from '@game/client/handle/layerScript/rank/RankLayerScript';
import { call } from '@game/engine';
import { PropFrame } from '../common3/propFrame/parts/PropFrame';

const SIZE = [1000, 560] as const;
const ROW = [770, 72] as const;
/**
 * Column centres measured from the middle of a row, shared by headings and cells. A 110 wide
 * button at 312 ends at 367, inside the row's half width of 385.
 */
const X = { place: -330, name: -200, score: -30, awards: 150, status: 312 };
/**
 * A key is both the tab's node name and the argument of onClickMainBtn. The tabs appear in the
 * order written here.
 */
const TABS = {
  CheckBox_1: '豪气榜',
  CheckBox_3: '捕鱼榜',
  CheckBox_4: '在线榜',
  CheckBox_5: '人气榜',
  CheckBox_6: '道具榜',
  CheckBox_7: '俱乐部榜',
};

/**
 * The own row reuses these node names, which is why the layer script reaches them through paths
 * such as own/place. The three prop frames start inactive.
 */
const Columns = () => (
  <>
    <Text name="place" fontSize={26} at={[X.place, 2]} />
    <Paragraph name="name" fontSize={22} size={[170, 30]} at={[X.name, 2]} />
    <Text name="score" color={colors.bad} at={[X.score, 2]} />
    <layout name="awards" gap={6} scale={0.52} at={[X.awards, 1]}>
      {[0, 1, 2].map(() => (
        <PropFrame active={false} />
      ))}
    </layout>
  </>
);

/**
 * The template that the list repeats. Its status node stacks two buttons, a picture and a label in
 * one spot, all active here.
 */
const row = (
  <Row name="entry" size={ROW}>
    <RankItemScript rankLab="place" nameLab="name" scoreLab="score" awardLay="awards" />
    <Columns />
    <node name="statusNode" at={[X.status, 0]}>
      <TextButton name="praiseBtn" text="点赞" size={[110, 50]} onClick={call(RankItemScript, 'onClickPraise')} />
      <TextButton
        name="joinBtn"
        tone="gold"
        text="加入"
        size={[110, 50]}
        onClick={call(RankItemScript, 'onClickJoin')}
      />
      <sprite name="praiseSp" spriteFrame="fish/ranking_list/res/praised" />
      <Text name="praiseLab" text="已结算" color={colors.faded} />
    </node>
  </Row>
);

/**
 * The chosen look is the button's disabled picture, so a day is marked as chosen by disabling its
 * button. The day travels as text, '1' for today and '0' for yesterday.
 */
const Day = ({ name, text, day, x }: { name: string; text: string; day: string; x: number }) => (
  <button
    name={name}
    spriteFrame="widgets/chip"
    disabledSprite="widgets/chip-chosen"
    size={[126, 48]}
    at={[x, 0]}
    onClick={call(RankLayerScript, 'onClickTodayOrYestoday', day)}
  >
    <Text text={text} fontSize={24} at={[0, 2]} />
  </button>
);

/**
 * Takes x out of the props and spreads the rest last, so name and active reach the label.
 */
const Heading = ({ x, ...props }: { name?: string; text: string; x: number; active?: boolean }) => (
  <Text color={colors.faded} at={[x, 0]} {...props} />
);

/**
 * Day buttons, headings, list and own row are all centred on x 82, which keeps the columns in
 * line. The player and club headings share one place, and the club one starts hidden. The club
 * notice comes last, to lie over the rest, and starts inactive.
 */
export default (
  <node name="rankList">
    <RankLayerScript myRankLab="own/place" myNameLab="own/name" myScoreab="own/score" myAwardLay="own/awards" />
    <Panel title="排行榜" size={SIZE} tabs onClose={call(RankLayerScript, 'onClickClose')} />
    <PeekingHost layers="fish/host/walrus" at={[-330, 224]} />
    <layout name="mainScro" type="column" gap={10} anchor={[0.5, 1]} at={[firstTabOf(SIZE)[0], 218]}>
      {Object.entries(TABS).map(([name, text]) => (
        <Tab name={name} text={text} onClick={call(RankLayerScript, 'onClickMainBtn', name)} />
      ))}
    </layout>
    <node at={[82, 188]}>
      <Day name="todayBtn" text="今日" day="1" x={-320} />
      <Day name="yestodayBtn" text="昨日" day="0" x={-186} />
      <SignButton
        name="descBtn"
        sign="help"
        side={48}
        at={[356, 0]}
        onClick={call(RankLayerScript, 'onClickRuleDesc')}
      />
      <Text name="descSp" text="奖励已通过邮件发放" color={colors.good} at={[276, 0]} active={false} />
    </node>
    <node at={[82, 142]}>
      <Heading text="名次" x={X.place} />
      <Heading name="nameSp" text="玩家" x={X.name} />
      <Heading name="clubSp" text="俱乐部" x={X.name} active={false} />
      <sprite name="scoreSp" at={[X.score, 0]} />
      <Heading text="奖励" x={X.awards} />
    </node>
    <list
      name="rankScr"
      size={[ROW[0] + 6, 296]}
      at={[82, -26]}
      gap={4}
      row={row}
      render={call(RankLayerScript, 'renderRow')}
    />
    <Row name="own" look="chosen" size={ROW} at={[82, -216]}>
      <Columns />
      <Text name="myPraiseLab" at={[X.status, 2]} />
    </Row>
    <blocker name="clubTipNode" size={[1400, 700]} active={false}>
      <Dim />
      <Panel title="温馨提示" size={panelSizes.small} paper={false} />
      <Well size={[540, 200]} at={[0, 30]} />
      <Rich name="clubTipTxt" fontSize={26} align="center" at={[0, 30]} />
      <TextButton text="确定" at={[0, -130]} onClick={call(RankLayerScript, 'onClickClubTipSure')} />
    </blocker>
  </node>
);
