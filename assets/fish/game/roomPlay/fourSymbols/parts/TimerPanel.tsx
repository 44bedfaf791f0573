/*
 * Gives a room's entrance panel a boss status picture and a countdown, with a second countdown for
 * its small form. TIMER_NODES names these nodes for the handler.
 */
import { Digits, Toast, type ToneName } from '@game/assets/theme';
import type { HandlerCall } from '@game/engine';
import { PANEL_NODES, PlayPanel } from '../../parts/PlayPanel';
import { RES } from './look';

/** The fields of a `BossTimerEntrance` beside a `TimerPanel`, but for its layer's prefab. */
export const TIMER_NODES = {
  ...PANEL_NODES,
  statusSf: [`${RES}status0`, `${RES}status1`],
  statusSprite: 'status',
  timer: 'timer',
  smlTimer: 'smallTime',
};

/**
 * The names "status", "timer" and "smallTime" must match TIMER_NODES. The status0 frame and
 * "00:00" are what shows until the handler sets others.
 */
export const TimerPanel = (props: { title: string; picture: string; tone: ToneName; onOpen: HandlerCall }) => (
  <PlayPanel {...props} inSmall={<Digits name="smallTime" tone="gold" fontSize={22} at={[0, -42]} />}>
    <sprite name="status" spriteFrame={`${RES}status0`} at={[0, 6]} />
    <Toast size={[136, 40]} at={[0, -31]}>
      <Digits name="timer" text="00:00" tone="gold" fontSize={28} />
    </Toast>
  </PlayPanel>
);
