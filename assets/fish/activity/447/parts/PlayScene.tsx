import { BACKDROP_SIZE, CloseButton, SignButton } from '@game/assets/theme';
import { DragonPlay } from '@game/client/handle/layerScript/Activity/447/DragonPlay';
import { call, type Children, type NodeProps, Skeleton } from '@game/engine';
import { Purse } from '../../kit/parts/frames';
import { look } from './look';

/** A play's whole screen: its `scene` and title, what the player has of its prop in "stock", and the ways to more and out. */
export const PlayScene = ({ scene, children }: { scene: string; children: Children }) => (
  <blocker name="scene" spriteFrame={`${look}/party/${scene}`} size={BACKDROP_SIZE}>
    <sprite name="title" spriteFrame={`${look}/party/${scene}Title`} at={[-400, 268]} />
    <Purse name="stock" width={170} at={[352, 272]} />
    <SignButton sign="plus" side={44} at={[440, 272]} onClick={call(DragonPlay<unknown>, 'onMore')} />
    <CloseButton at={[520, 272]} onClick={call(DragonPlay<unknown>, 'onClose')} />
    {children}
  </blocker>
);

/** One of the year's dragons, alive. */
export const Dragon = ({ breed, ...props }: NodeProps & { breed: string }) => (
  <node name={breed} {...props}>
    <Skeleton skeletonData={`${look}/res/methodSpine/${breed}`} defaultAnimation="animation" />
  </node>
);
