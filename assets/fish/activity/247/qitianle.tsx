/*
 * Lays out one event page: a row of day boxes, three reward cards side by side and a line for the
 * time left. One script runs the page and another sits on each card; both reach their nodes
 * through the names and paths passed as props. A node's name is thus a contract with those props,
 * and renaming one means changing the other. The card index ties the parts together, since it sets
 * the node name, the pictures and the term.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { buttonSizes, Digits, grown, Icon, Outlined, Rays, RedDot, TextButton, Title, Toast } from '@game/assets/theme';
import { CLAIM_PLATES } from '@game/assets/widgets/parts/taskRows';
import { XinShouQiTianLeScript } from '@game/client/handle/layerScript/Activity/247/XinShouQiTianLeScript';
import { XSQTLRewardItemScript } from '@game/client/handle/layerScript/Activity/247/XSQTLRewardItemScript';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { PIRATE_WAIT_MINUTES } from '@game/common/data/activity247';
import { call } from '@game/engine';
import { DayBoxes, look } from './parts/DayBoxes';

/** When each card can be claimed. A player chooses by that, since he can turn over only one. */
const TERMS = [`${PIRATE_WAIT_MINUTES}分钟后领取`, '今日起充值可领', '次日领取'];
/**
 * The state button and the charge button share this spot, so they cover each other if both show.
 * The card is 264 high, which puts their centre 34 below its bottom edge.
 */
const BUTTON_AT = [0, -166] as const;

/**
 * Children are painted in order, so `back` must stay last in the face button: it hides the icon,
 * count, clock and taken mark until the script turns the card over.
 */
const Card = ({ slot, term }: { slot: number; term: string }) => (
  <node name={`card${slot}`} size={[204, 264]} active={false}>
    <XSQTLRewardItemScript
      spr_frame_none="back"
      spr_icon="icon"
      lb_count="count"
      spr_zhezhao="taken"
      btn_status="state"
      lb_charge_tip="charge"
      spr_time_bg="clock"
      lb_left_time="clock/time"
    />
    <button name="face" spriteFrame={`${look}/face${slot}`} onClick={call(XSQTLRewardItemScript, 'clickEvent')}>
      <Rays size={[180, 180]} at={[0, 16]} />
      <Icon side={150} at={[0, 16]} />
      <Title name="count" at={[0, -54]} />
      <Toast name="clock" size={[140, 34]} at={[0, -96]}>
        <Digits name="time" />
      </Toast>
      <node name="taken">
        <sprite spriteFrame={`${look}/face${slot}`} color="#000000" opacity={120} />
        <Icon name="tick" picture="theme/tick" side={96} />
      </node>
      <sprite name="back" spriteFrame={`${look}/back${slot}`}>
        <Outlined text={term} fontSize={22} at={[0, -98]} />
      </sprite>
    </button>
    <button name="state" spriteFrame="theme/button-go" size={grown(buttonSizes.medium, 4)} at={BUTTON_AT}>
      <TaskStateButton
        stateSpriteFrames={[`${look}/notYet`, 'widgets/claim', 'widgets/claimed-over']}
        stateParentSpriteFrames={CLAIM_PLATES}
        p_kljNode="redDot"
      />
      <sprite name="caption" at={[0, 3]} />
      <RedDot at={[78, 26]} />
    </button>
    <TextButton
      name="charge"
      text="任意充值后领取"
      tone="gold"
      size={[220, 60]}
      at={BUTTON_AT}
      onClick={call(XSQTLRewardItemScript, 'clickChargeEvent')}
    />
  </node>
);

/**
 * Both the cards and `node_reward_list` come from `TERMS`, so card0 to card2 match by index;
 * another term would also need its own face and back pictures. Float repeats the prompt's y of
 * -146, so move both together.
 */
export default (
  <node name="qitianle">
    <XinShouQiTianLeScript
      cboxlist="days"
      lb_act_time="timeLeft"
      spr_select_tip="prompt"
      node_reward_list={TERMS.map((_, slot) => `card${slot}`)}
    />
    <DayBoxes dotPrefix="qitianle_day_" onChoose={call(XinShouQiTianLeScript, 'clickCheckBoxEvent')} at={[0, 200]} />
    <layout gap={34} at={[0, 26]}>
      {TERMS.map((term, slot) => (
        <Card slot={slot} term={term} />
      ))}
    </layout>
    <Title name="prompt" text="每天任选一张，翻出惊喜" at={[0, -146]} active={false}>
      <Float y={-146} />
    </Title>
    <Toast size={[300, 34]} at={[0, -212]}>
      <Outlined name="timeLeft" fontSize={20} />
    </Toast>
  </node>
);
