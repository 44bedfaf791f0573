/*
 * Makes the sound of the hero's thrust: a rising whoosh, then a thump.
 */
import { effect, thump, whoosh } from '@game/assets/sound/families';
import { after } from '@game/assets/sound/notation';

/**
 * The thump waits 0.3 seconds. The attack clip starts this sound 0.3 before its blow, so the thump
 * falls on the blow itself.
 */
export const sounds = { thrust: effect('plain', whoosh(500, 2800, 0.3), after(0.3, thump(110))) };
