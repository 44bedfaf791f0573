/*
 * Lays out a recharge page in two columns: one tall card for the whole run at the left and a list
 * of days at the right. The card and the rows share the same state button, whose clicks go to
 * Activity446Recharge, and both name their parts alike ("title", "day", "state").
 */
import { ButtonFace, Caption, colors, Glow, Outlined, Row, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity446Recharge } from '@game/client/handle/layerScript/Activity/446/Activity446Recharge';
import { call, type Children, type Pair } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

const HEIGHT = BELOW_HEAD.size[1];
/**
 * Together the columns take 732 of the width below the head, and what remains is the gap between
 * them.
 */
const [RUN_WIDTH, DAY_WIDTH] = [244, 488];
const FACE: Pair = [126, 46];

/** The "state" of a day or of the run: to be repaired, to be paid, claimable, claimed, or to come. */
const State = ({ at, repair }: { at: Pair; repair: Children }) => (
  <button name="state" size={[134, 62]} at={at} onClick={call(Activity446Recharge, 'clickRechangeItemCb')}>
    {repair}
    <ButtonFace name="cz" size={FACE} fontSize={24} tone="gold" text="去充值" />
    <ButtonFace name="get" size={FACE} fontSize={24} tone="go" text="领取" />
    <Text name="already" text="已领取" color={colors.good} active={false} />
    <Text name="unact" text="未开启" color={colors.faded} active={false} />
  </button>
);

const Day = () => (
  <Row size={[DAY_WIDTH - 8, 92]}>
    <node name="title" at={[-182, 0]}>
      <node name="title_1">
        <sprite spriteFrame={`${look}/look/band`} size={[92, 50]} />
        <Outlined name="day" fontSize={24} at={[0, 2]} />
      </node>
    </node>
    <AwardRow count={3} side={66} at={[-24, 0]} />
    <State at={[168, 0]} repair={<Text name="bq" text="待补签" color={colors.faded} active={false} />} />
  </Row>
);

/**
 * Half the difference of the widths puts the card flush with the left edge, and the list uses the
 * mirrored formula for the right. Were the area 740 wide, the card would sit at -248 and span -370
 * to -126, and the list would sit at 126 and span -118 to 370, leaving 8 between them.
 */
const run = (
  <Row
    name="run"
    look="chosen"
    size={[RUN_WIDTH, HEIGHT - 4]}
    at={[(RUN_WIDTH - BELOW_HEAD.size[0]) / 2, BELOW_HEAD.at[1]]}
  >
    <node name="title" at={[0, 168]}>
      <node name="title_2">
        <sprite spriteFrame={`${look}/look/band`} size={[RUN_WIDTH - 16, 48]} />
        <Outlined name="day" fontSize={26} color="#ffe680" at={[0, 2]} />
      </node>
    </node>
    <Glow color="#ffffff" size={[240, 200]} at={[0, 72]} />
    <Chest picture={`${look}/look/chest2`} side={140} at={[0, 72]} />
    <AwardRow type="grid" size={[140, 0]} count={4} side={62} at={[0, -66]} />
    <State
      at={[0, -166]}
      repair={
        <sprite name="bq" spriteFrame="theme/button-gold" size={[150, 54]} active={false}>
          <layout name="layout" gap={6} at={[0, 3]}>
            <Caption tone="gold" text="补签" fontSize={24} />
            <Caption name="times" tone="gold" fontSize={24} />
          </layout>
        </sprite>
      }
    />
  </Row>
);

/**
 * The "run" and "list" props must equal the names of the card and of the list below.
 */
export const rechargePage = (
  <node name="recharge">
    <Activity446Recharge rechargeList="list" rechargeMainItem="run" />
    <PageHead look={look} text="每日首笔充值算当天，同日再充1笔得1次补签" />
    {run}
    <list
      name="list"
      size={[DAY_WIDTH, HEIGHT]}
      at={[(BELOW_HEAD.size[0] - DAY_WIDTH) / 2, BELOW_HEAD.at[1]]}
      gap={6}
      row={<Day />}
      render={call(Activity446Recharge, 'listCall')}
    />
  </node>
);
