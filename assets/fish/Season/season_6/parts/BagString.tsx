/*
 * Hangs a row of bags on a golden line and gives MovingBags one more as a pattern. Both come from
 * the same component, so they look alike.
 */
import { season6JnmjAct as MovingBags } from '@game/client/handle/Season/season_6/season6JnmjAct';
import { range } from '@game/common/range';
import type { NodeProps } from '@game/engine';
import { silk } from './look';

const SPACING = 106;
/**
 * With 106 for each bag the line is 1378 long; its middle at 689 makes it start at the node's
 * place.
 */
const BAGS = 13;

const Bag = ({ index = 0 }: { index?: number }) => (
  <sprite name="bag" spriteFrame={`${silk}/look/token`} scale={0.54} at={[index * SPACING, 0]} />
);

/** Bags that pass by on a string, from the node's place to the right. */
export const BagString = (props: NodeProps) => (
  <node name="bagString" {...props}>
    <MovingBags bagItem={<Bag />} />
    <sprite spriteFrame="theme/white" color="#ffc21a" size={[BAGS * SPACING, 3]} at={[(BAGS * SPACING) / 2, 24]} />
    <node name="bags">
      {range(0, BAGS - 1).map(index => (
        <Bag index={index} />
      ))}
    </node>
  </node>
);
