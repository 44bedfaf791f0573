/*
 * Offers two ways to finish a challenge at once, side by side, and sends the chosen one to
 * ChallengeFinish.
 */
import { Icon, Panel, panelSizes, Text, TextButton } from '@game/assets/theme';
import { ChallengeFinish, FinishPrice } from '@game/client/handle/Season/season_1/ChallengeFinish';
import { call, type NodeProps } from '@game/engine';

/**
 * The name travels through `props` to the outer node, where it has to match `leftCostNode` or
 * `rightCostNode`. Icon and count have no content here, and `choice` is handed to the click
 * handler as its argument.
 */
const Price = ({ text, choice, ...props }: NodeProps & { text: string; choice: string }) => (
  <node {...props}>
    <sprite spriteFrame="theme/cell" size={[92, 92]} />
    <Icon name="icon" side={74} />
    <Text name="count" fontSize={22} at={[0, -62]} />
    <TextButton text={text} size={[150, 54]} at={[0, -106]} onClick={call(ChallengeFinish, 'clickBtnCb', choice)} />
  </node>
);

export default (
  <node name="season_Challenge_Finish">
    <ChallengeFinish leftCostNode="first" rightCostNode="second" />
    <Panel title="立即完成" size={panelSizes.small} onClose={call(ChallengeFinish, 'clickCloseCb')} />
    <Text name="desc" fontSize={23} size={[520, 34]} at={[0, 92]} />
    <Price name="first" text="点券完成" choice={FinishPrice.TICKETS} at={[-120, 10]} />
    <Price name="second" text="立即使用" choice={FinishPrice.PROP} at={[120, 10]} />
  </node>
);
