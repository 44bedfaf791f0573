/*
 * Lays out the award list as three cards, one for each entry of `TIERS`. The same table yields
 * both the named cells and the paths by which `AwardView` is told of them, so a change to a name
 * or a count reaches both sides at once.
 */
import { Outlined } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CarpJumpDoorAwardView as AwardView } from '@game/client/handle/layerScript/Activity/343/CarpJumpDoorAwardView';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/** From the most common awards to the greatest. */
const TIERS = [
  { name: 'greenAward', title: '助力奖励', tone: 'go', cells: 6, side: 84, y: 148 },
  { name: 'blueAward', title: '进度奖励', tone: 'blue', cells: 3, side: 96, y: 0 },
  { name: 'bigAward', title: '跃龙门大奖', tone: 'gold', cells: 2, side: 112, y: -156 },
];

/**
 * The paths keep the order of the table, not of the screen: six of `greenAward`, then three of
 * `blueAward`, then two of `bigAward`. The seventh path is therefore `blueAward/award0`, and
 * reordering the tiers would shift which cell stands at each position.
 */
export default (
  <node name="CarpJumpDoorAwardView">
    <AwardView
      cells={TIERS.flatMap(({ name, cells }) => Array.from({ length: cells }, (_, index) => `${name}/award${index}`))}
    />
    <EventPanel look={look} title="奖励一览" onClose={call(AwardView, 'clickClose')}>
      {TIERS.map(({ name, title, tone, cells, side, y }) => (
        <sprite spriteFrame={`theme/card-${tone}`} size={[744, 140]} at={[0, y]}>
          <Outlined text={title} fontSize={26} at={[-286, 0]} />
          <layout name={name} gap={8} at={[72, 0]}>
            {Array.from({ length: cells }, (_, index) => (
              <AwardCell name={`award${index}`} side={side} />
            ))}
          </layout>
        </sprite>
      ))}
    </EventPanel>
  </node>
);
