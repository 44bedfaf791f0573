/*
 * Lays out a page of day cards above a bar that states the condition and offers the reward. The
 * page script gets the day template and the "days" layout to fill, and each card's own script gets
 * the names of its parts. The "time" and "tips" nodes it is given are not declared in this markup,
 * so they depend on Board.
 */
import { Caption, Card, colors, Icon, LEFT, Outlined, Rays, Text, TextButton, Well } from '@game/assets/theme';
import { Activity117 } from '@game/client/handle/layerScript/Activity/117/Activity117';
import { Activity117Item } from '@game/client/handle/layerScript/Activity/117/Activity117Item';
import { call } from '@game/engine';
import { Board } from '../centre/parts/pages';

/**
 * Seven cards with the layout's gap of 4 would take 7 * 96 + 6 * 4 = 696, the width of the bar
 * below.
 */
const DAY_SIZE = [96, 226] as const;

/**
 * Both backgrounds fill the same area, so the script has to leave just one showing. The "past"
 * stamp also starts visible.
 */
const day = (
  <node name="day" size={DAY_SIZE}>
    <Activity117Item bgSp1="today" bgSp2="other" dayLab="name" scoreLab="score" tipLab="tip" ycSp="past" />
    <Card name="other" tone="paper" size={DAY_SIZE} />
    <Card name="today" tone="gold" size={DAY_SIZE}>
      <Rays size={[120, 120]} color="#ffffff" at={[0, 18]} />
    </Card>
    <Text name="name" fontSize={26} at={[0, 84]} />
    <Icon picture="fish/bag/icon/-1" side={74} at={[0, 18]} />
    <Text name="score" fontSize={26} color={colors.bad} size={[86, 34]} at={[0, -44]} />
    <Text name="tip" fontSize={20} size={[86, 28]} at={[0, -78]} />
    <sprite name="past" spriteFrame="theme/round" color="#1c3a10" size={[88, 36]} at={[0, 18]} angle={12}>
      <Caption tone="grey" text="已过" fontSize={24} />
    </sprite>
  </node>
);

/**
 * The claim button and the "notYet" label share one place and both start inactive, so the spot
 * stays empty until a script decides which applies.
 */
export default (
  <Board type={117}>
    <Activity117 timeLab="time" midTipLab="tips" botTipLab="condition" getSp="notYet" itemLay="days" itemPre={day} />
    <layout name="days" gap={4} at={[0, 2]} />
    <Well size={[696, 78]} at={[0, -158]}>
      <Outlined name="condition" fontSize={26} anchor={LEFT} size={[470, 36]} at={[-326, 0]} />
      <TextButton name="getBtn" text="领取" active={false} at={[248, 0]} onClick={call(Activity117, 'onClickGet')} />
      <Outlined name="notYet" text="未达成" fontSize={30} color={colors.foam} active={false} at={[248, 0]} />
    </Well>
  </Board>
);
