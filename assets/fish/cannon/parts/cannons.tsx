import { CannonData } from '@game/client/handle/Game/cannon/CannonData';
import { type Look, skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { Skeleton } from '@game/engine';
import { Barrel } from './Barrel';
import { Base, Hub } from './Base';
import { MultipleDigits, PLATE_Y, SkinsHint, StepButton } from './multiple';

export { Barrel, Base, Hub };

/** A custom-built cannon's base is a figure that another can replace. */
const Mount = ({ look }: { look: Look }) =>
  CannonData.instance.getCannonIsCustomBuild(look.kind) ? (
    <node name="dizuo">
      <Skeleton skeletonData={skinPath(look.id, 'base')} defaultAnimation="animation" />
    </node>
  ) : (
    <Base look={look} />
  );

/** A cannon as a seat shows it. The seat gives its buttons their handlers. */
export const WholeCannon = ({ look }: { look: Look }) => (
  <node name="cannon">
    <node name="wingNode" />
    <Mount look={look} />
    <Barrel look={look} />
    <Hub look={look} />
    <button name="jifen" spriteFrame={skinPath(look.id, 'plate')} at={[0, PLATE_Y]} dips={false}>
      <MultipleDigits />
      <SkinsHint />
    </button>
    <StepButton name="lBtn" sign="reduce" />
    <StepButton name="rBtn" sign="add" />
  </node>
);

const ICON_PIVOT_Y = -25;

/** A cannon outside the room, about 170 high around its origin. */
export const CannonIcon = ({ look }: { look: Look }) => (
  <node name="icon">
    <sprite name="dizuo" spriteFrame={skinPath(look.id, 'base')} at={[0, ICON_PIVOT_Y]} scale={0.85} />
    <Barrel look={look} y={ICON_PIVOT_Y} />
    <sprite name="hub" spriteFrame={skinPath(look.id, 'hub')} at={[0, ICON_PIVOT_Y]} />
  </node>
);
