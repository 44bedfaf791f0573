/*
 * Draws one tappable ship whose picture, rig and name follow from its number. Two looping clips
 * move the nodes by path, so the names under the skeleton's parent must match the keys in the
 * clips. A tap passes the ship's number, as a string, to the activity's controller. The glow and
 * the three state badges start inactive.
 */
import { Outlined, Toast } from '@game/assets/theme';
import { Activity_408 } from '@game/client/handle/layerScript/Activity/408/Activity_408';
import { call, type Clip, ease, type NodeProps, Skeleton } from '@game/engine';
import { look } from './look';

/** How large each ship is, how high its yard, and how large its sails. */
const RIGS = [
  { size: 0.84, yard: 58, scale: 0.74 },
  { size: 0.76, yard: 70, scale: 0.84 },
  { size: 0.68, yard: 88, scale: 0.9 },
];

/**
 * Share of the sail's full height left when furled. The sail is anchored at its top edge, so
 * shrinking gathers it up to the yard.
 */
const FURLED = 0.22;

/**
 * Idle also sets the wake's opacity to 0 and the sail to its furled height, which undoes what move
 * showed.
 */
const CLIPS: Clip[] = [
  {
    name: 'idle',
    seconds: 3,
    loop: true,
    easing: ease.sineInOut,
    nodes: {
      ship: { angle: [-1.5, 1.5, -1.5], y: [0, 3, 0] },
      'ship/rig/sail': { scaleY: [FURLED, FURLED] },
      wake: { opacity: [0, 0] },
    },
  },
  {
    name: 'move',
    seconds: 1.8,
    loop: true,
    easing: ease.sineInOut,
    nodes: {
      ship: { angle: [-5, 5, -5], x: [-6, 6, -6], y: [0, 5, 0] },
      'ship/rig/sail': { scaleY: [1, 0.93, 1], scaleX: [1, 1.06, 1] },
      wake: { x: [14, -18], opacity: [255, 120] },
    },
  },
];

/**
 * Children sit beside the toast inside the same node, so the treasure appears and hides with its
 * badge.
 */
const Badge = ({ text, color, children, ...props }: NodeProps & { text: string; color: string }) => (
  <node active={false} {...props}>
    <Toast size={[104, 30]} at={[0, -58]}>
      <Outlined text={text} fontSize={19} color={color} />
    </Toast>
    {children}
  </node>
);

/** The ship of that type from 1. It is furled at home, and comes back with its treasure on deck. */
export function Ship({ type, ...props }: NodeProps & { type: number }) {
  // Type 2 reads the second rig: the sail ends up at 0.76 * 0.84, about 0.64 of its picture. A
  // type outside 1 to 3 finds no rig, and the destructuring throws.
  const { size, yard, scale } = RIGS[type - 1];
  return (
    <button name={`ship${type}`} size={[216, 170]} onClick={call(Activity_408, 'clickShipCb', String(type))} {...props}>
      <sprite name="chosen" spriteFrame="theme/glow" color="#fff6a0" size={[250, 190]} active={false} />
      <node name="spine" scale={size} at={[0, 4]}>
        <Skeleton clips={CLIPS} defaultAnimation="idle" />
        <node name="ship">
          <sprite spriteFrame={`${look}/hull${type}`} />
          <node name="rig" scale={scale} at={[0, yard]}>
            <sprite name="sail" spriteFrame={`${look}/sail${type}`} anchor={[0.5, 1]} />
          </node>
        </node>
        <sprite name="wake" spriteFrame={`${look}/wake`} at={[0, -46]} opacity={0} />
      </node>
      <node name="state">
        <Badge name="leisure" text="待命中" color="#ffffff" />
        <Badge name="exped" text="航行中" color="#a8f0ff" />
        <Badge name="over" text="已返航" color="#ffe680">
          <sprite spriteFrame={`${look}/treasure`} at={[-16, 8]} scale={0.56} />
        </Badge>
      </node>
    </button>
  );
}
