/*
 * Lets the player pick a prize and claim it once the points suffice. Act311GameScript gets the
 * empty prizes row and the prize template to fill it with, and each copy carries an
 * Act311AwardScript that takes its own press. The claim button, the rule sign and the closing of
 * the panel call the game script.
 */
import { Icon, Outlined, SignButton, Text, Toast } from '@game/assets/theme';
import { Act311AwardScript } from '@game/client/handle/layerScript/Activity/activity_331/Act311AwardScript';
import { Act311GameScript } from '@game/client/handle/layerScript/Activity/activity_331/Act311GameScript';
import { call, type Pair } from '@game/engine';
import { EventPanel, Figure } from '../kit/parts/frames';
import { look } from './parts/look';

const SIZE: Pair = [820, 500];
/**
 * Four prizes with gaps of 12 take 580; centred on x 90 they run from -200 to 380, inside the
 * panel's half width of 410. Five would take 728 and pass its edge.
 */
const CELL: Pair = [136, 186];

/**
 * awardSelect is '.', the node that carries the script, so choosing a prize acts on this button
 * itself, whose disabled frame is theme/chosen.
 */
const prize = (
  <button
    name="prize"
    spriteFrame="theme/card-blue"
    disabledSprite="theme/chosen"
    size={CELL}
    onClick={call(Act311AwardScript, 'clickEvent')}
  >
    <Act311AwardScript awardLabelName="name" awardLabelCount="count" awardIcon="icon" awardSelect="." />
    <Icon name="icon" side={88} at={[0, 22]} />
    <Outlined name="count" fontSize={24} at={[0, -38]} />
    <Outlined name="name" fontSize={20} size={[124, 30]} at={[0, -68]} />
  </button>
);

/**
 * The claim button stacks its texts in one place: lqNode invites the claim, and wlqLayout holds
 * the missing points and the allDone line. As allDone lies inside wlqLayout, it can show only
 * while that parent is active.
 */
export default (
  <node name="kpljView">
    <Act311GameScript
      timelabel="timeLeft"
      awardContent="prizes"
      awardPrefab={prize}
      ljPrefab="claim"
      ljjf="lacking"
      jfNode="points"
      allDoneNode="allDone"
    />
    <EventPanel look={look} title="开炮赢奖" size={SIZE} onClose={call(Act311GameScript, 'clickCloseEvent')}>
      <Figure look={look} at={[-318, -92]} scale={0.62} />
      <Toast size={[270, 40]} at={[190, 172]}>
        <Outlined text="剩余时间" fontSize={20} at={[-78, 0]} />
        <Outlined name="timeLeft" fontSize={20} at={[46, 0]} />
      </Toast>
      <SignButton name="rule" sign="help" side={46} at={[360, 172]} onClick={call(Act311GameScript, 'clickGzEvent')} />
      <Text text="积分达标后，任选一份奖品" fontSize={26} at={[-180, 172]} />
      <layout name="prizes" gap={12} at={[90, 34]} />
      <button
        name="claim"
        spriteFrame="theme/button-go"
        size={[300, 68]}
        at={[90, -126]}
        autoGrey
        onClick={call(Act311GameScript, 'clickLQEvent')}
      >
        <Outlined name="lqNode" text="领取奖品" fontSize={30} at={[0, 4]} />
        <node name="wlqLayout" at={[0, 4]}>
          <layout name="points" gap={6} align="center">
            <Outlined text="还需" fontSize={24} />
            <Outlined name="lacking" fontSize={26} color="#ffe680" />
            <Outlined text="积分" fontSize={24} />
          </layout>
          <Outlined name="allDone" text="今日奖品已领完" fontSize={26} active={false} />
        </node>
      </button>
    </EventPanel>
  </node>
);
