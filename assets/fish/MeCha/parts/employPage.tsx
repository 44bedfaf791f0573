/*
 * Provides the page for hiring mechas: a head with a line of text, and below it a horizontal list
 * of mecha cards. MeChaEmploy gets both by node name, renders the rows through listCall and takes
 * the presses of each card's button.
 */
import { ButtonFace, colors, Outlined, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { MeChaEmploy } from '@game/client/handle/MeCha/MeChaEmploy';
import { call } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../activity/kit/parts/frames';
import { image, look } from './look';
import { MechaPortrait } from './MechaPortrait';

/**
 * The price shows at first and the running time is hidden, as the two share one place. All four
 * button faces start active on top of each other, so a row needs one picked. The berth's lift is
 * 92 below its middle, hence at 78 − 92 = −14 on the card.
 */
const card = (
  <Row name="mecha" size={[240, 396]}>
    <sprite spriteFrame={`${image}/berth`} at={[0, 78]} />
    <MechaPortrait at={[0, 62]} stature={0.84} y={13} />
    <layout name="leftTime" at={[0, -56]}>
      <layout name="layout" gap={4}>
        <Text text="今日剩余" fontSize={20} color={colors.faded} />
        <Text name="times" fontSize={20} color={colors.good} />
      </layout>
    </layout>
    <node name="state2" at={[0, -96]}>
      <layout name="price">
        <layout name="layout" gap={4}>
          <Text text="消耗（" fontSize={20} />
          <AwardCell side={54} />
          <Text text="）" fontSize={20} />
        </layout>
      </layout>
      <layout name="time" active={false}>
        <layout name="layout" gap={2}>
          <Text name="time" fontSize={20} color={colors.good} />
          <Text text="后结束" fontSize={20} />
        </layout>
      </layout>
    </node>
    <button name="state1" size={[164, 62]} at={[0, -156]} onClick={call(MeChaEmploy, 'clickMechaCb')}>
      <ButtonFace size={[156, 54]} name="exchange" tone="gold" text="领取" />
      <ButtonFace size={[156, 54]} name="working" tone="blue" text="工作中" />
      <ButtonFace size={[156, 54]} name="get" tone="go" text="雇佣" />
      <ButtonFace size={[156, 54]} name="unget" tone="grey" text="已用完" />
    </button>
  </Row>
);

/**
 * A finished element and not a component, so it takes no props. The wages text starts empty and
 * wraps within 500 by 56, room for two lines of 26.
 */
export const employPage = (
  <node name="employ">
    <MeChaEmploy mechaList="list" tips="wages" />
    <PageHead look={look}>
      <Outlined name="wages" fontSize={20} lineHeight={26} align="left" wrap size={[500, 56]} at={[-50, 2]} />
    </PageHead>
    <list
      name="list"
      direction="horizontal"
      {...BELOW_HEAD}
      gap={10}
      padding={2}
      row={card}
      render={call(MeChaEmploy, 'listCall')}
    />
  </node>
);
