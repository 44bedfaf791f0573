/*
 * Builds the match scoreboard prefab: a plaque in a mask at the right edge with ranked places and
 * the two seats of the table, a small separate time plaque, and notices in the middle of the
 * screen. The tree holds only layout and fixed captions. MatchScoringBoardView receives the names
 * or paths of the nodes it works on, so a node renamed below must be renamed in its props too. The
 * slide button leads back into the same view through its click handler.
 */
import { colors, Digits, LEFT, Outlined, RIGHT, type SpriteProps } from '@game/assets/theme';
import { GivesWayToMenu } from '@game/client/handle/Game/btn/exit/GivesWayToMenu';
import { MatchScoringBoardView } from '@game/client/handle/layerScript/match/MatchScoringBoardView';
import { range } from '@game/common/range';
import { call, type NodeProps } from '@game/engine';

/**
 * Folder of the board's own pictures. The start countdown takes its frames from here as well, so
 * pictures named 1, 2 and 3 must exist in it.
 */
const ART = 'fish/match/res/scoringboard';
/**
 * The ranked places, counted from 1. The same list makes the bound paths and the drawn rows, so
 * both agree in number and order.
 */
const PLACES = range(1, 4);

/**
 * The spread comes last, so a caller may replace even the picture. There is no default size;
 * callers give one.
 */
const Plaque = (props: SpriteProps) => <sprite spriteFrame={`${ART}/plaque`} {...props} />;

/** The score of a seat at this table changes with every catch. */
function ScoreLine({ text, isLive, children, ...props }: NodeProps & { text: string; isLive?: boolean }) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for this
  // variable. Both components get the same props below, so either must accept them.
  const Score = isLive ? Digits : Outlined;
  return (
    <sprite spriteFrame={`${ART}/line`} size={[240, 28]} {...props}>
      {children}
      <Outlined text={text} color={colors.gold} fontSize={20} at={[-102, 0]} />
      <Outlined name="nick" fontSize={20} anchor={LEFT} size={[116, 26]} at={[-82, 0]} />
      <Score name="score" text="" color="#ffff00" fontSize={21} anchor={RIGHT} at={[114, 0]} />
    </sprite>
  );
}

/**
 * Starts hidden. With a countdown as its child the words move 36 to the left, which leaves room
 * for the digits at x 104; without one, as in finalTip, they stay centred.
 */
const Notice = ({ text, children, ...props }: NodeProps & { text: string }) => (
  <Plaque size={[340, 70]} at={[568, 412]} active={false} {...props}>
    <Outlined text={text} fontSize={28} at={[children ? -36 : 0, 2]} />
    {children}
  </Plaque>
);

/**
 * A bare name is enough for a nested node such as slide, but "time" occurs twice and needs its
 * parent in the path. Place 1 lies at y 78, place 2 at 46, and so on in steps of 32. Inside a row
 * ownPlate comes before the texts, so that it lies behind them.
 */
export default (
  <node name="matchScoringBoard">
    <MatchScoringBoardView
      p_topOverTime="topTime/time"
      p_bottomOverTime="info/time"
      p_myRank="myRank"
      p_topkUserArrray={PLACES.map(place => `place${place}/nick`)}
      p_topkUserScoreArrray={PLACES.map(place => `place${place}/score`)}
      ownPlates={PLACES.map(place => `place${place}/ownPlate`)}
      selfBotName="own/nick"
      otherBotName="other/nick"
      p_bottomUserScoreArrray={['own/score', 'other/score']}
      p_infoNode="info"
      p_topTimeNode="topTime"
      p_btn="slide"
      p_startTip="startTip"
      p_startLabel="startTip/count"
      p_endTip="endTip"
      p_endLabel="endTip/count"
      p_finalTip="finalTip"
      p_startTimeTip="figure"
      p_startTimeTipFrame={[1, 2, 3].map(count => `${ART}/${count}`)}
    />
    <Plaque name="topTime" size={[130, 48]} at={[1060, 330]} active={false}>
      <sprite spriteFrame="theme/pill" size={[112, 36]} at={[0, 2]} />
      <Digits name="time" text="--:--" fontSize={30} at={[0, 2]} />
    </Plaque>
    <mask name="edge" size={[330, 300]} anchor={[1, 0.5]} at={[1136, 236]}>
      <GivesWayToMenu />
      <Plaque name="info" size={[262, 290]} at={[-139, 0]}>
        <button
          name="slide"
          spriteFrame={`${ART}/btn-shousuo-2`}
          at={[-156, 0]}
          onClick={call(MatchScoringBoardView, 'visibleClikc')}
        />
        <sprite spriteFrame="theme/pill" size={[104, 36]} at={[-66, 116]} />
        <Digits name="time" text="--:--" fontSize={28} at={[-66, 116]} />
        <Outlined text="名次" fontSize={20} at={[18, 116]} />
        <Outlined name="myRank" color={colors.gold} fontSize={26} at={[80, 116]} />
        {PLACES.map(place => (
          <ScoreLine name={`place${place}`} text={`${place}`} at={[0, 110 - 32 * place]}>
            <sprite name="ownPlate" spriteFrame={`${ART}/own`} size={[246, 32]} active={false} />
          </ScoreLine>
        ))}
        <Outlined text="本桌" color={colors.foam} fontSize={18} at={[0, -50]} />
        <ScoreLine name="own" text="我" isLive at={[0, -80]} />
        <ScoreLine name="other" text="他" isLive at={[0, -112]} />
      </Plaque>
    </mask>
    <Notice name="startTip" text="比赛即将开始">
      <Digits name="count" tone="gold" fontSize={46} at={[104, 2]} />
    </Notice>
    <Notice name="endTip" text="比赛即将结束">
      <Digits name="count" tone="red" fontSize={46} at={[104, 2]} />
    </Notice>
    <Notice name="finalTip" text="比赛结束，正在结算" />
    <sprite name="figure" at={[568, 350]} active={false} />
  </node>
);
