/*
 * Lays out the panel that offers another missile: the pool so far, the bonus for the next shot, a
 * time bar, the cost and a launch button. The panel script gets node names and fills in the
 * values, and a click on the button goes back to its `btnClick`. Names in the script's props and
 * in the clip must change along with the nodes.
 */
import { throb } from '@game/assets/fish/gameButton/parts/clips';
import { Bar, colors, Digits, LEFT, Outlined, Rays, Row } from '@game/assets/theme';
import { PrizePool } from '@game/assets/widgets/parts/awards';
import { continueMissileViewScript as Panel } from '@game/client/handle/Game/missile/continueMissileViewScript';
import { Animation, call, type Clip, ease } from '@game/engine';

const ART = 'fish/game/skill/res/';
/**
 * The paths are relative to the button, which holds this clip. The ring ends at opacity 0, the
 * value it has at rest, so it is hidden again after each press.
 */
const PRESS: Clip = {
  name: 'press',
  seconds: 0.5,
  easing: ease.cubicOut,
  nodes: { wave: { scale: [0.6, 1.7], opacity: [255, 0] }, missile: { scale: [0, 1] } },
};

/**
 * The throb belongs to `trigger` and the press to the button inside it, so a press doesn't
 * interrupt the beckoning.
 */
export default (
  <node name="continueMissile" at={[0, -100]}>
    <Panel
      p_btn="bombBtn"
      p_btnSp="missile"
      p_btnAnim="bombBtn"
      p_btnNumber="number"
      p_btnAry={['combo']}
      p_cd="time"
      p_tipsPercentageLb="profit"
      p_tipsNumber="nextCount"
      p_currentScoreNode="pool"
      costLb="cost"
    />
    <Row look="dark" size={[420, 156]} at={[-40, -12]} />
    <sprite name="title" spriteFrame={`${ART}chain`} scale={0.55} at={[-70, 74]} />
    <PrizePool digits={9} height={40} at={[-70, 22]} />
    <Outlined text="再炸一发" fontSize={20} anchor={LEFT} at={[-204, -18]} />
    <Digits name="nextCount" tone="gold" fontSize={26} anchor={LEFT} at={[-118, -18]} />
    <Outlined text="总奖励加成" fontSize={20} anchor={LEFT} at={[-74, -18]} />
    <Digits name="profit" tone="go" fontSize={26} anchor={LEFT} at={[30, -18]} />
    <Bar name="time" tone="orange" dark size={[290, 16]} at={[-66, -46]} />
    <Outlined name="cost" fontSize={20} at={[-66, -72]} />
    <node name="trigger" at={[170, 4]}>
      <Animation clips={[throb('beckon', '.', 0.06)]} playOnLoad />
      <Rays size={[250, 250]} />
      <button name="bombBtn" spriteFrame={`${ART}button`} onClick={call(Panel, 'btnClick')}>
        <Animation clips={[PRESS]} />
        <sprite name="wave" spriteFrame="fish/texiao/ring" color={colors.gold} opacity={0} />
        <sprite name="missile" at={[0, 8]} />
        <Outlined text="发射" fontSize={28} at={[0, -50]} />
        <Digits name="number" tone="gold" fontSize={44} at={[50, 52]} />
        <Outlined name="combo" text="连" color={colors.gold} fontSize={24} at={[84, 46]} active={false} />
      </button>
    </node>
  </node>
);
