/*
 * Builds the betting panel and the bottom bar of the race. The panel has a block and a holder for
 * chips for each racer, with the countdown and the closing notice outside the part that can be
 * hidden; the bar has the balances, the stakes and the skills. Views find their nodes by the names
 * and paths in their p_ properties, and later siblings are drawn over earlier ones, so both names
 * and order matter. The places of blocks and stakes come from constants of the views.
 */
import {
  BACKDROP_SIZE,
  Card,
  colors,
  Digits,
  Dim,
  Glow,
  Icon,
  LEFT,
  Outlined,
  RIGHT,
  RoundButton,
  TextButton,
  Toast,
  tones,
  Well,
} from '@game/assets/theme';
import { MatchFishBetIconItemView } from '@game/client/handle/fishRace/betting/MatchFishBetIconItemView';
import { CHIP_BUTTONS, MatchFishBetItemView } from '@game/client/handle/fishRace/betting/MatchFishBetItemView';
import { MatchFishBetLayer } from '@game/client/handle/fishRace/betting/MatchFishBetLayer';
import { MatchFishBetTimeLeftView } from '@game/client/handle/fishRace/betting/MatchFishBetTimeLeftView';
import { MatchFishUiBottomView } from '@game/client/handle/fishRace/betting/MatchFishUiBottomView';
import { MatchFishUiLayer } from '@game/client/handle/fishRace/betting/MatchFishUiLayer';
import { MatchFishAwardPoolNodeView } from '@game/client/handle/fishRace/results/MatchFishAwardPoolNodeView';
import { MatchFishSkillItemView } from '@game/client/handle/fishRace/track/MatchFishSkillItemView';
import { ClosedByBackKey } from '@game/client/util/views/ClosedByBackKey';
import { BetKind, RACE_ODDS, RaceSkill } from '@game/common/data/fishRace';
import { Animation, call, type Clip, ease, type NodeProps, SwimMesh } from '@game/engine';
import { racerPicture, RACERS, RES } from './racers';

/** By the kind of bet. */
const CURRENCIES = ['theme/coin', 'theme/gem'];
/**
 * Also the size of the lock's shade and the base of the halo's. A block reaches from -217 to 149,
 * which keeps it clear of the countdown, whose lower edge is at 158.
 */
const BLOCK = { size: [268, 366], y: -34 } as const;
/**
 * Taken from the first chip button, so stakes, skills and balances stay in line when the view's
 * constant changes.
 */
const BAR_Y = CHIP_BUTTONS[0].y;

/**
 * The trophy lands from three times its size in 0.35 seconds. The halo's eleven even keys make ten
 * stretches of 0.6 seconds, which is five dips. The last 0.4 seconds fade the whole node, trophy
 * and halo together.
 */
const WIN: Clip = {
  name: 'win',
  seconds: 6,
  nodes: {
    '.': {
      opacity: [
        [5.6, 255],
        [6, 0],
      ],
    },
    halo: { opacity: [255, 110, 255, 110, 255, 110, 255, 110, 255, 110, 255] },
    trophy: {
      scale: [
        [0, 3],
        [0.35, 1, ease.backOut],
      ],
    },
  },
};
/**
 * The first and last scale are equal, so the loop has no jump.
 */
const PULSE: Clip = { name: 'pulse', seconds: 0.9, loop: true, nodes: { '.': { scale: [1, 1.08, 1] } } };

/**
 * The caller's name goes to the outer node and the digits are always called value, which gives
 * paths such as ownBeans/value. The icon ends at 13 and the digits start at 17, so longer numbers
 * grow to the right, away from it.
 */
const Amount = ({ kind, width, ...props }: NodeProps & { kind: number; width: number }) => (
  <node {...props}>
    <Icon picture={CURRENCIES[kind]} side={26} />
    <Digits name="value" fontSize={22} anchor={LEFT} size={[width, 28]} at={[17, 0]} />
  </node>
);

/**
 * The index picks the racer, the place and the names, so RACERS and _scorePosition must both have
 * an entry for it. The chips lie outside the card: ../../chips0 climbs from the card through the
 * positioned node to betPanel. Another node in between would break that path.
 */
function Block({ index }: { index: number }) {
  const { name, tone } = RACERS[index];
  // The shade follows the card's contents and so covers them once it is shown, and the win node
  // follows the shade. The halo is 26 larger than the block, so it stands out by 13 on each side.
  return (
    <node size={BLOCK.size} at={[MatchFishAwardPoolNodeView._scorePosition[index], BLOCK.y]}>
      <Card name={`block${index}`} tone={tone} size={BLOCK.size}>
        <MatchFishBetItemView
          betType={index}
          p_topNode="all"
          p_topScoreLabel="allBeans/value"
          p_topDimaondLabel="allDiamonds/value"
          p_bottomNode="own"
          p_bottomScoreNode="ownBeans"
          p_bottomScoreLabel="ownBeans/value"
          p_bottomDimaondNode="ownDiamonds"
          p_bottomDimaondLabel="ownDiamonds/value"
          p_maskNode="lock"
          p_winNode="win"
          p_betLayer={`../../chips${index}`}
          chipFrames={[1, 2, 3].map(level => `${RES}/betUI/xiazhu_${level}`)}
        />
        <Glow size={[240, 130]} color="#ffffff" opacity={150} at={[0, 96]} />
        <node at={[0, 96]} scale={0.92}>
          <SwimMesh spriteFrame={racerPicture(index)} rate={1} sway={0.05} />
        </node>
        <Well size={[244, 102]} at={[0, -2]} />
        <Outlined
          text={`${index + 1}号 ${name}`}
          fontSize={26}
          outline={tones[tone].edge}
          anchor={LEFT}
          size={[138, 34]}
          at={[-122, -78]}
        />
        {/* Out of the well, which fills with shells. */}
        <Outlined
          text={`猜中×${RACE_ODDS}`}
          fontSize={26}
          color={colors.gold}
          outline={tones[tone].edge}
          anchor={RIGHT}
          at={[122, -78]}
        />
        <node name="all" at={[0, 154]}>
          <Amount name="allBeans" kind={BetKind.SCORE} width={100} at={[-104, 0]} />
          <Amount name="allDiamonds" kind={BetKind.DIAMOND} width={68} at={[36, 0]} />
        </node>
        <Well size={[244, 62]} at={[0, -132]}>
          <Outlined text="我的助威" fontSize={18} color={colors.gold} at={[0, 16]} />
          <node name="own">
            <Amount name="ownBeans" kind={BetKind.SCORE} width={100} at={[-100, -12]} />
            <Amount name="ownDiamonds" kind={BetKind.DIAMOND} width={62} at={[36, -12]} />
          </node>
        </Well>
        <sprite name="lock" spriteFrame={`${RES}/betUI/shade`} size={BLOCK.size} active={false}>
          <Icon picture="theme/lock" side={64} at={[0, 96]} />
          <Outlined text="奖池局只能支持一位" fontSize={22} at={[0, -132]} />
        </sprite>
        <node name="win">
          <Animation clips={[WIN]} />
          <sprite name="halo" spriteFrame={`${RES}/betUI/halo`} size={[BLOCK.size[0] + 26, BLOCK.size[1] + 26]} />
          <sprite name="trophy" spriteFrame={`${RES}/betUI/trophy`} at={[92, 104]} />
        </node>
      </Card>
    </node>
  );
}

/**
 * Both lists of names run in the order of RACERS, so one index means the same racer in each. All
 * chip holders come after all blocks, which keeps chips in front of every card. The closing button
 * comes last and is as large as the backdrop, so it takes the touches on the panel, while the back
 * key calls hide directly. The countdown and the notice are siblings of betPanel and don't vanish
 * with it.
 */
export const BetPanel = () => (
  <node name="betLayer">
    <MatchFishBetLayer
      p_blackMask="betPanel"
      p_betArrayNode={RACERS.map((_, index) => `block${index}`)}
      p_betIconArrayNode={RACERS.map((_, index) => `chips${index}`)}
      p_maskBtn="closeBets"
    />
    <node name="betPanel">
      <Dim opacity={140} />
      {RACERS.map((_, index) => (
        <Block index={index} />
      ))}
      {RACERS.map((_, index) => (
        <node name={`chips${index}`} />
      ))}
      <button name="closeBets" size={BACKDROP_SIZE} silent onClick={call(MatchFishBetLayer, 'clickMask')}>
        <ClosedByBackKey onBack={call(MatchFishBetLayer, 'hide')} />
      </button>
    </node>
    <node at={[0, 184]}>
      <MatchFishBetTimeLeftView p_time="seconds" />
      <Toast name="countDown" size={[270, 52]} active={false}>
        <sprite spriteFrame={`${RES}/betUI/clock`} at={[-104, 3]} />
        <Outlined text="请助威" fontSize={30} at={[-14, 0]} />
        <Digits name="seconds" tone="gold" fontSize={44} at={[82, 0]} />
      </Toast>
    </node>
    <node>
      <MatchFishUiLayer p_betMask="betsClosed" />
      <Outlined
        name="betsClosed"
        text="助威结束，比赛马上开始"
        fontSize={28}
        color={colors.gold}
        at={[0, -196]}
        active={false}
      />
    </node>
  </node>
);

/**
 * Shared by stakes and skills, whose views both look it up as chosen. It starts hidden.
 */
const Chosen = () => (
  <sprite name="chosen" spriteFrame={`${RES}/betUI/chosen`} active={false}>
    <Animation clips={[PULSE]} playOnLoad />
  </sprite>
);

/**
 * Levels count from 0 and pictures from 1, so level 0 shows betUI/stake1. The button starts
 * disabled and the icon has no picture yet: the view is given the button itself as '.', and both
 * currencies to choose from.
 */
const Stake = ({ level }: { level: number }) => (
  <button
    name={`stake${level}`}
    spriteFrame={`${RES}/betUI/stake${level + 1}`}
    at={[CHIP_BUTTONS[level].x, BAR_Y]}
    interactable={false}
    autoGrey
    onClick={call(MatchFishBetIconItemView, 'onClick')}
  >
    <MatchFishBetIconItemView
      betType={level}
      p_seBtn="."
      p_seAnim="chosen"
      p_score="amount"
      p_icon="icon"
      p_iconFrame={CURRENCIES}
    />
    <Chosen />
    <Icon side={24} at={[0, 14]} />
    <Outlined name="amount" fontSize={22} size={[66, 28]} at={[0, -10]} />
  </button>
);

/**
 * The name is used twice, for the node and for the picture under game/, so it can't change without
 * the key in the art. The cost is shown in diamonds for every skill.
 */
const Skill = ({ name, type, x }: { name: string; type: number; x: number }) => (
  <RoundButton
    name={name}
    icon={`${RES}/game/${name}`}
    tone="purple"
    side={84}
    at={[x, BAR_Y]}
    autoGrey
    onClick={call(MatchFishSkillItemView, 'onClick')}
  >
    <MatchFishSkillItemView skillType={type} p_btn="." p_seAnim="chosen" p_count="cost/value" />
    <Chosen />
    <Amount name="cost" kind={BetKind.DIAMOND} width={34} at={[-8, -34]} />
  </RoundButton>
);

/**
 * The kind picks the icon and is passed to selectClick as a string. The digits fill what the icon
 * leaves: at a width of 186 the icon ends at -48, and the digits are 124 wide and start at -44.
 */
const Balance = ({ name, kind, width, x }: { name: string; kind: number; width: number; x: number }) => (
  <button
    name={name}
    spriteFrame={`${RES}/nearUI/plain`}
    size={[width, 56]}
    at={[x, BAR_Y - 4]}
    onClick={call(MatchFishUiBottomView, 'selectClick', `${kind}`)}
  >
    <Icon picture={CURRENCIES[kind]} side={34} at={[28 - width / 2, 2]} />
    <Digits name="value" size={[width - 62, 30]} at={[18, 2]} />
  </button>
);

/**
 * The blocker comes first so that it lies behind the controls; placed later it would cover them.
 * Both balances call their digits value, so the view needs the paths beans/value and
 * diamonds/value to tell them apart. Its two frames are the plain one and then the selected one.
 */
export const BottomBar = () => (
  <node name="bottom">
    <MatchFishUiBottomView
      p_nickName="nickname"
      p_userId="userId"
      p_score="beans/value"
      p_diamond="diamonds/value"
      p_betBtn="bets"
      p_selectFrame={[`${RES}/nearUI/plain`, `${RES}/nearUI/selected`]}
    />
    <blocker spriteFrame={`${RES}/nearUI/bar`} size={[BACKDROP_SIZE[0], 120]} at={[0, -288]} />
    <Outlined name="nickname" fontSize={20} anchor={LEFT} size={[116, 26]} at={[-556, -256]} />
    <Outlined name="userId" fontSize={18} color={colors.foam} anchor={LEFT} at={[-556, -286]} />
    <Balance name="diamonds" kind={BetKind.DIAMOND} width={136} x={-364} />
    <Balance name="beans" kind={BetKind.SCORE} width={186} x={-196} />
    {CHIP_BUTTONS.map((_, level) => (
      <Stake level={level} />
    ))}
    <TextButton
      name="bets"
      text="助威详情"
      tone="gold"
      size={[140, 56]}
      at={[286, BAR_Y - 4]}
      autoGrey
      onClick={call(MatchFishUiBottomView, 'toggleBets')}
    />
    <Skill name="hammer" type={RaceSkill.HAMMER} x={414} />
    <Skill name="flake" type={RaceSkill.FREEZE} x={512} />
  </node>
);
