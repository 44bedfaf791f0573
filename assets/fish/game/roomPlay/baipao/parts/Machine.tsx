/*
 * Assembles the card machine: a cabinet with its cards, a strip for the hand's name and rate, and
 * two rewards that start hidden. BaiPaoMachine receives the hand pictures and the names of the two
 * main nodes.
 */
import { Digits, Glow, Icon, Outlined } from '@game/assets/theme';
import { BaiPaoMachine } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoMachine';
import type { NodeProps } from '@game/engine';
import { Cards, HAND_PICTURES } from './cards';
import { look } from './look';

/**
 * The remaining props go to the outer node. Both rewards have children with the same names, so a
 * countLabel has to be looked up under its own reward.
 */
const Reward = ({ picture, text, ...props }: NodeProps & { picture: string; text: string }) => (
  <node {...props}>
    <Glow size={[200, 200]} />
    <sprite name="guang" spriteFrame="theme/rays" color="#ffe680" size={[220, 220]} />
    <Icon picture={picture} side={92} />
    <Outlined text={text} at={[0, 60]} />
    <Outlined name="countLabel" fontSize={32} color="#ffe680" at={[0, -62]} />
  </node>
);

/**
 * The offsets follow the cabinet drawing, where y grows downwards: its window is centred at -11
 * and its strip at 76, which become 11 and -76 here.
 */
export const Machine = () => (
  <node name="pokerMachine">
    <BaiPaoMachine typeSfList={HAND_PICTURES} machineNode="machine" rewardsNode="rewards" />
    <sprite name="machine" spriteFrame={`${look}/res/cabinet`}>
      <Cards at={[0, 11]} />
      <Outlined name="wait" text="翻牌中…" color="#ffe680" at={[0, -76]} />
      <sprite name="type" at={[-34, -76]} />
      <Digits name="rateLabel" tone="gold" text="" fontSize={34} at={[100, -76]} />
    </sprite>
    <node name="rewards" active={false}>
      <Reward name="reward_0" picture="fish/bag/icon/-1" text="幸运豆" at={[-90, 0]} />
      <Reward name="reward_1" picture={`${look}/res/points`} text="积分" at={[90, 0]} />
    </node>
  </node>
);
