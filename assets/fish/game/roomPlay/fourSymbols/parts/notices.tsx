/*
 * Provides two boss messages for both rooms: an announcement that plays as soon as it loads, and a
 * short notice whose clip waits to be started. The notice's pictures come from its handler through
 * NOTICE_NODES.
 */
import { Digits, Outlined, Rays, Title } from '@game/assets/theme';
import { Animation, type Clip, ease } from '@game/engine';
import { showing, springsAt } from './clips';
import { RES, type RoomName, ROOMS } from './look';

/**
 * The hero slides in by 0.5 s and then drifts slowly from -250 to -230. The words wait until 0.2 s
 * and arrive at 0.7 s at x 110, their laid-out place; the multiple springs up after them, at 0.8
 * s.
 */
const COMING: Clip = showing(2.8, {
  'body/hero': {
    x: [
      [0, -700],
      [0.5, -250, ease.backOut],
      [2.8, -230],
    ],
  },
  'body/words': {
    x: [
      [0, 800],
      [0.2, 800],
      [0.7, 110, ease.backOut],
    ],
  },
  'body/words/worth': springsAt(0.8),
  'body/seal': { angle: [0, -120] },
});

/** The content of a view that announces a room's boss. Its clip plays by itself. */
export const BossComing = ({ room, title, worth }: { room: RoomName; title: string; worth: string }) => (
  <>
    <Animation clips={[COMING]} playOnLoad />
    <node name="body">
      <sprite spriteFrame={`${RES}ribbon`} size={[1500, 220]} />
      <Rays color={ROOMS[room].light} size={[560, 560]} at={[-240, 0]} />
      <sprite name="seal" spriteFrame={`${RES}seal`} color={ROOMS[room].light} scale={1.25} at={[-240, 0]} />
      <sprite name="hero" spriteFrame={`${RES}hero${room}`} scale={1.2} at={[-240, 0]} />
      <node name="words" at={[110, 0]}>
        <Title text={title} fontSize={72} at={[60, 40]} />
        <layout name="worth" gap={10} at={[60, -48]}>
          <Outlined text="最高" fontSize={34} />
          <Digits text={worth} tone="red" fontSize={64} />
          <Outlined text="倍" fontSize={34} />
        </layout>
      </node>
    </node>
  </>
);

/** The fields of an `AzureBossEnterAndLeave` beside a `BossNotice`. */
export const NOTICE_NODES = {
  spriteFrames: [0, 1, 2].map(state => `${RES}notice${state}`),
  sprite1: 'words',
  sprite2: 'echo',
};

/**
 * The four echo values lie 0.5 s apart, so it flashes at 0.5 s and is gone by 1 s, before the
 * whole body starts to fade at 1.2 s.
 */
const NOTICE = showing(1.5, { 'body/echo': { scale: [1, 1.1, 1.6, 1.6], opacity: [0, 200, 0, 0] } });

/** The content of a view that tells of the boss's leaving. */
export const BossNotice = () => (
  <>
    <Animation clips={[NOTICE]} />
    <node name="body" at={[0, 120]}>
      <sprite spriteFrame={`${RES}ribbon`} size={[760, 90]} />
      <sprite name="words" />
      <sprite name="echo" blend="add" opacity={0} />
    </node>
  </>
);
