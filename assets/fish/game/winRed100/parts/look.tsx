/*
 * Holds the paths, close handler and framed ground shared by the event's layers.
 */
import { Icon } from '@game/assets/theme';
import { WinRedLayer } from '@game/client/handle/Game/winRed100/smallLayers';
import { call, type Pair } from '@game/engine';

export const LOOK = 'fish/game/winRed100';
/**
 * Ends in a slash, so a picture's name can be appended directly.
 */
export const RES = `${LOOK}/res/`;
/**
 * Addressed to WinRedLayer, so layers with different scripts can share it.
 */
export const CLOSE = call(WinRedLayer, 'onClickClose');

/** Red lacquer under the play's name. */
export const Lacquer = ({ size }: { size: Pair }) => (
  <>
    <blocker spriteFrame={`${LOOK}/look/frame`} size={size} at={[0, -24]} />
    <Icon picture={`${LOOK}/look/title`} size={[470, 96]} at={[0, size[1] / 2 - 36]} />
  </>
);
