/*
 * Lays out the dice play: two desks to bet on, a carp with a die on either side, the prompt with
 * its clock in the middle, and the purse below. The script is handed node names, many of them made
 * in the sides' parts from left or right plus a suffix. Clicks on the desks, the cash-out button
 * and the help sign go to that same script.
 */
import { CoinFountain } from '@game/assets/fish/texiao/parts/sprays';
import {
  BACKDROP_SIZE,
  colors,
  Digits,
  Icon,
  Outlined,
  Paper,
  Paragraph,
  Rays,
  SignButton,
  TextButton,
  Title,
  Well,
} from '@game/assets/theme';
import { luckyCarpScript as Table } from '@game/client/handle/Game/miniGames/luckyCarp/luckyCarpScript';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { Animation, call } from '@game/engine';
import { Popping, selfClip } from '../parts/pieces';
import { ART } from './parts/places';
import { Carp, Desk, MIDDLE, PURSE, Stacks } from './parts/sides';

/**
 * Four lines of height 34 take 136 of the panel's 186. The ranges must agree with the faces listed
 * for the two sides.
 */
const HELP =
  '每轮猜一次骰子：\n1~3点选左，4~6点选右。\n猜中奖励翻倍，猜错奖励清零。\n点“见好就收”或时间用完，即领取当前奖励。';

/**
 * The order decides what covers what. The coin stacks come after the desks and carps, so they fly
 * over them. The touch mask, inactive at first, lies over the desks and the cash-out button when
 * it is on, while the help sign comes after it and stays above. The prompt shares its place with
 * the landing die, and the score sits at PURSE because the coin clips end there. Each light is
 * named twice in the script's properties, once as animation and once as node.
 */
export default (
  <node name="luckCarpView">
    <Table
      p_leftBetScoreLb="leftStake"
      p_rightBetScoreLb="rightStake"
      p_leftBetLightAnim="leftLight"
      p_rightBetLightAnim="rightLight"
      p_leftBetLightSpNode="leftLight"
      p_rightBetLightSpNode="rightLight"
      p_leftFishAnim="leftCarp"
      p_rightFishAnim="rightCarp"
      p_leftCoinAnim="leftCoins"
      p_rightCoinAnim="rightCoins"
      p_leftMakerCoinAnim="leftBank"
      p_rightMakerCoinAnim="rightBank"
      p_currentScore="score"
      p_lastTimeLb="seconds"
      p_currentRound="round"
      p_betTipsStart="prompt"
      p_betTipsPoinNode="result"
      p_betTipsPoinLb="points"
      p_touchMaskNode="touchMask"
      p_tipsNode="helpPanel"
      p_touchNode="touchArea"
      p_winTipsNode="allWon"
      timer="."
    />
    <TimerUtile />
    <sprite name="pond" spriteFrame={`${ART}pond`} />
    <sprite name="title" spriteFrame={`${ART}title`} at={[0, 268]} />
    <Desk side="left" />
    <Desk side="right" />
    <node name="prompt" at={MIDDLE}>
      <Animation clips={[selfClip('prompt', 0.4, { scale: [0.3, 1.1, 1] })]} />
      <sprite spriteFrame="theme/disc-gold" size={[96, 96]} at={[0, 30]} />
      <Digits name="seconds" fontSize={52} at={[0, 33]} />
      <Title text="猜左还是猜右？" fontSize={34} at={[0, -50]} />
    </node>
    <Carp side="left" />
    <Carp side="right" />
    <sprite name="result" spriteFrame="fish/texiao/band" size={[340, 56]} at={[0, 198]} active={false}>
      <Popping />
      <Digits name="points" tone="gold" fontSize={44} />
    </sprite>
    <Well size={[340, 64]} at={PURSE}>
      <Icon picture="theme/coin" side={50} at={[-134, 0]} />
      <Digits name="score" tone="gold" fontSize={42} size={[256, 50]} at={[24, 0]} />
    </Well>
    <node at={[-290, PURSE[1]]}>
      <Outlined text="第" fontSize={32} at={[-48, 0]} />
      <Outlined text="轮" fontSize={32} at={[48, 0]} />
      <Digits name="round" tone="gold" fontSize={42} />
    </node>
    <TextButton name="cashOut" text="见好就收" tone="gold" at={[290, PURSE[1]]} onClick={call(Table, 'endGameClick')} />
    <Stacks side="left" />
    <Stacks side="right" />
    <blocker name="touchMask" size={BACKDROP_SIZE} active={false} />
    <SignButton sign="help" at={[470, 232]} onClick={call(Table, 'tipsClick')} />
    <Paper name="helpPanel" size={[580, 186]} at={[140, 112]} active={false}>
      <Paragraph text={HELP} fontSize={22} lineHeight={34} color={colors.ink} align="left" size={[530, 0]} />
    </Paper>
    <node name="allWon" active={false}>
      <Popping />
      <Rays size={[640, 640]} />
      <sprite spriteFrame="fish/texiao/band" size={[900, 150]} />
      <CoinFountain burst={30} rate={24} />
      <sprite spriteFrame={`${ART}allWon`} scale={1.4} />
    </node>
    <node name="touchArea" size={BACKDROP_SIZE} />
  </node>
);
