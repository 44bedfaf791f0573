/*
 * Shows a window in which the player picks one item from a grid and confirms it. Clicking a slot
 * calls onChoose, and the choice mark on each slot starts hidden; confirming and closing are
 * separate calls to the handler.
 */
import { Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447GiftCustomTips } from '@game/client/handle/layerScript/Activity/447/Activity447GiftCustomTips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Four slots take 4 * 112 + 3 * 16 = 496 of the grid's 540 and a fifth would not fit, so eight
 * make two rows.
 */
const SLOTS = 8;

const Slot = () => (
  <button
    name="slot"
    spriteFrame={`${look}/choice1`}
    size={[112, 112]}
    onClick={call(Activity447GiftCustomTips, 'onChoose')}
  >
    <AwardCell side={88} />
    <sprite name="select" spriteFrame="theme/chosen" size={[126, 126]} active={false} />
  </button>
);

/**
 * The tier pictures are handed over from index 0, so choice1 is entry 0.
 */
export default (
  <node name="447GiftCustomTips">
    <Activity447GiftCustomTips p_lyNode="slots" p_awardSpfAry={[1, 2, 3].map(tier => `${look}/choice${tier}`)} />
    <EventPanel look={look} title="自选道具" size={[640, 480]} onClose={call(Activity447GiftCustomTips, 'onClose')}>
      <Text text="从下列道具中任选一种" fontSize={24} at={[0, 166]} />
      <layout name="slots" type="grid" justify="center" gap={16} size={[540, 0]} at={[0, 22]}>
        {Array.from({ length: SLOTS }, () => (
          <Slot />
        ))}
      </layout>
      <TextButton name="ok" text="确定" at={[0, -150]} onClick={call(Activity447GiftCustomTips, 'onOk')} />
    </EventPanel>
  </node>
);
