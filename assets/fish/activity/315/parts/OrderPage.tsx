/*
 * Builds the page that sells an order: a header with title, time left, status, awards and price,
 * above the list of the order's bounties. One page serves the six orders, since
 * `RechargeRewardLayer` receives a title picture for each of them. `TimerUtile` sits on the page's
 * root node, which is also what the '.' in `countDown` refers to.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { Caption, Digits, Icon, LEFT, Outlined, RIGHT } from '@game/assets/theme';
import { RechargeRewardLayer } from '@game/client/handle/layerScript/Activity/315/SubContents/RechargeRewardLayer';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { call } from '@game/engine';
import { look, SIGNS } from './look';
import { BountyRow } from './TaskRow';

/**
 * Names of the award frames, used both for the script's list and for the frames themselves, so the
 * two cannot drift apart. The frames start hidden and stand 82 apart, at x = -206, -124 and -42.
 */
const CELLS = ['award0', 'award1', 'award2'];

/**
 * `slice(1)` drops the free page from `SIGNS`, so the title indexes start again at zero: the first
 * order uses `order0` and the sixth `order5`. `buy` and `tips` are centred on the same point,
 * [274, 134], as alternatives for that corner of the header.
 */
export const OrderPage = () => (
  <node name="rewardNode" size={PAGE_SIZE}>
    <TimerUtile />
    <RechargeRewardLayer
      titleSp="title"
      titleSpfArr={SIGNS.slice(1).map((_, index) => `${look}/order${index}`)}
      awardNodeArr={CELLS}
      statusLab="status"
      timeLab="time"
      awardScoreLab="total"
      buyBtnNode="buy"
      tipsLab="tips"
      taskScoll="tasks"
      countDown="."
    />
    <sprite name="head" spriteFrame={`${look}/look/band`} size={[744, 146]} at={[0, 161]} />
    <sprite name="title" spriteFrame={`${look}/order0`} anchor={LEFT} at={[-354, 204]} />
    <Outlined name="time" fontSize={20} anchor={RIGHT} at={[352, 206]} />
    <Outlined name="status" fontSize={23} color="#ffe680" anchor={LEFT} at={[-350, 136]} />
    {CELLS.map((name, index) => (
      <PropFrame name={name} at={[-206 + index * 82, 134]} scale={0.66} active={false} />
    ))}
    <Outlined text="悬赏总额" fontSize={20} at={[106, 160]} />
    <layout gap={4} align="center" at={[106, 124]}>
      <Icon picture="theme/coin" side={34} />
      <Digits name="total" tone="gold" fontSize={30} />
    </layout>
    <button
      name="buy"
      spriteFrame="theme/button-go"
      size={[164, 62]}
      at={[274, 134]}
      onClick={call(RechargeRewardLayer, 'onClickBuyGift')}
    >
      <layout name="lay" gap={4} align="center" at={[0, 3]}>
        <Icon name="q" picture="theme/ticket" side={36} />
        <Caption name="priceLab" tone="go" fontSize={28} />
      </layout>
    </button>
    <Outlined name="tips" fontSize={20} lineHeight={26} wrap size={[180, 84]} at={[274, 134]} />
    <list
      name="tasks"
      size={[744, 314]}
      gap={6}
      at={[0, -78]}
      row={<BountyRow />}
      render={call(RechargeRewardLayer, 'renderEvent')}
    />
  </node>
);
