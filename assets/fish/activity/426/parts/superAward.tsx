import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { Bar, Outlined, Title } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Activity426MainView, Button426 } from '@game/client/handle/layerScript/Activity/426/Activity426MainView';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { call, type NodeProps } from '@game/engine';
import { look } from './look';

/** What can be bought after enough days, with its stand and its price. */
export const SuperAward = (props: NodeProps) => (
  <node name="super" {...props}>
    <sprite spriteFrame={`${look}/look/frame`} size={[290, 440]} />
    <Title text="超级大奖" fontSize={34} at={[0, 172]} />
    <node name="preview" at={[0, 78]}>
      <node name="awardType">
        <node name="shenqi" />
        <Preview name="cannon" />
        <Preview name="wing" scale={0.8} />
        <AwardCell name="award" side={130} />
      </node>
    </node>
    <Outlined text={`翅膀有效期${EVENT_WING_DAYS}天`} fontSize={20} at={[0, -18]} />
    <Outlined text="每日领取的奖励再得一份" fontSize={20} at={[0, -47]} />
    <Bar name="days" dark tone="gold" text="" size={[210, 28]} at={[0, -82]} />
    <node name="superState" at={[0, -142]}>
      <CostButton
        name="buy"
        tone="go"
        icon="theme/ticket"
        inCoupons
        onClick={call(Activity426MainView, 'clickBtnCb', Button426.BUY)}
      />
      <sprite name="already" spriteFrame="widgets/claimed" active={false} />
      <node name="close" active={false}>
        <Outlined text="再过" fontSize={24} at={[-66, 0]} />
        <Title name="needDays" fontSize={36} at={[-16, 0]} />
        <Outlined text="天可购买" fontSize={24} at={[52, 0]} />
      </node>
    </node>
  </node>
);
