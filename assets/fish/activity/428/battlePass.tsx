/*
 * Shows the battle pass of event 428 as two award lines, free and paid, with a header and a buy
 * button. The shared one-line pass parts draw the track, and their node names are handed to
 * Activity428BattlePass so that it can find what they draw.
 */
import { markedBeans } from '@game/common/markedBeans';
import { SignButton, Text } from '@game/assets/theme';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity428BattlePass } from '@game/client/handle/layerScript/Activity/428/Activity428BattlePass';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { ONE_LINE_PASS_NODES, PassHead, PassTrack } from '../kit/parts/pass';
import { look } from './parts/look';

/**
 * The track is built with hasPreview off, so the script must not be given the preview's node name.
 * Destructuring takes that one out and leaves the others in nodes.
 */
const { p_rightItemNode: _preview, ...nodes } = ONE_LINE_PASS_NODES;

/** Two paid awards already take a wide level. */
const widens = { narrow: { row: 125, paid: 120 }, wide: { row: 201, paid: 190 }, mostNarrow: 1, most: 2 };

export default (
  <node name="428BattlePass">
    <Activity428BattlePass {...nodes} />
    <EventPanel look={look} title="冰河通行证" onClose={call(Activity428BattlePass, 'onClose')}>
      <PassHead look={look}>
        <SignButton sign="plus" side={48} at={[120, 1]} onClick={call(Activity428BattlePass, 'onAdd')} />
      </PassHead>
      <PassTrack
        look={look}
        lines={[
          ['免费', 1],
          ['进阶', 1],
        ]}
        foot={78}
        widens={widens}
        hasPreview={false}
      />
      <Text
        text={`购买通行证，立得${markedBeans(150_000)}豆与寒铁矿，并解锁全部进阶奖励`}
        fontSize={20}
        at={[-90, -200]}
      />
      <BuyButton icon="theme/ticket" at={[280, -200]} />
    </EventPanel>
  </node>
);
