/*
 * Lays out the rules page, a figure on the left and one text node for each rule on the right.
 */
import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, LEFT, Text } from '@game/assets/theme';
import { winRed100RuleLayer as RuleLayer } from '@game/client/handle/Game/winRed100/smallLayers';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { EXCHANGE_FROM } from '@game/common/data/winRed100';
import { CLOSE, LOOK } from './parts/look';

/**
 * The limit is stored in tenths of a yuan, so a limitMoney of 100 would read as 10元. Rooms and
 * limits come from shared data, which keeps the wording in step with it.
 */
const RULES = [
  `1. 活动开放期间，在${ROOMS_IN_WORDS}开炮即可累积进度。`,
  '2. 炮倍越高累积越快，进度满后可抽取一次红包。',
  '3. 四个渔场各有抽取次数，用完可前往其他渔场。',
  `4. 抽中的金额存入余额，满${EXCHANGE_FROM.limitMoney / 10}元且VIP${EXCHANGE_FROM.limitVip}起可兑换道具。`,
  '5. 兑换的道具通过邮件发放，余额不可提现。',
];

/**
 * Five rules run from y 128 down to -80 in steps of 52. A sixth would land at -132, on top of the
 * closing line at -140.
 */
export default (
  <node name="winRedRuleLayer">
    <RuleLayer />
    <EventPanel look={LOOK} title="赢红包规则" size={[900, 460]} onClose={CLOSE}>
      <Figure look={LOOK} scale={0.85} at={[-304, 0]} />
      {RULES.map((text, index) => (
        <Text
          text={text}
          font="font/body"
          fontSize={22}
          color={colors.ink}
          anchor={LEFT}
          at={[-170, 128 - index * 52]}
        />
      ))}
      <Text text="开放时，渔场内会出现红包按钮" fontSize={24} color="#c81826" at={[106, -140]} />
    </EventPanel>
  </node>
);
