/*
 * Gives each skill number a class whose show runs from data alone. `following` puts the number and
 * the timeline into a subclass of TimelineShow, which places the picture, sets its timed cues at
 * once and then plays the clips one after another. Times of coins, sounds and own claims therefore
 * count from the start of the show, not of a clip. What a timeline leaves out takes the default in
 * TimelineShow, so an entry need only name its differences.
 */
import { Effect } from '@game/client/util/sound/Effect';
import type { Point } from '@game/engine';
import { beats, within } from './SkillShow';
import { following, type Timeline } from './timeline';

// The skills whose shows follow a timeline. The room finds each class by its name.

const THRICE = ['animation', 'animation', 'animation'];
const IN_TWO_PARTS = ['animation1', 'animation2'];
/**
 * Four clips in a row: the first part once, then the second part three times. Places in
 * `claimsAfter` count in this list, from 0.
 */
const WITH_REFRAIN = [...IN_TWO_PARTS, 'animation2', 'animation2'];

/** Four stops from left to right, each with a burst there and one anywhere. */
const PROCESSION: Timeline = {
  coins: [2.65, 5.65, 8.55, 11.55].flatMap(it => [it, it]),
  // Times stand in pairs, so an even index is a stop and an odd one gives undefined, for which
  // `playCoinEff` draws a point. Index 4, at 8.55 s, goes to x 290; index 5, at the same moment,
  // goes anywhere.
  coinAt: index => (index % 2 ? undefined : { x: [-80, 110, 290, 540][index / 2], y: -110 }),
};

/**
 * Bursts come in threes: index 0 at the centre, index 1 with x from -500 to -100, index 2 with x
 * from 100 to 500. The height of the last two varies by up to 200 either way.
 */
function middleLeftRight(index: number): Point {
  const { x, y } = within(200, 200);
  return index % 3 === 0 ? { x: 0, y: 0 } : { x: x + (index % 3 === 1 ? -300 : 300), y };
}

/**
 * With `claims` at 0 and only `ownClaims` set, the other seat's show claims nothing, while the own
 * one claims once, at 2.5 s.
 */
export class PlayCannonSkillScript117 extends following(117, {
  claims: 0,
  ownClaims: [2.5],
  sounds: [[Effect.DAYUHAITANG, 0]],
}) {}
/**
 * The picture stands at y 290 for the own seat and at 280 for the other, as the drop is taken from
 * 320.
 */
export class PlayCannonSkillScript124 extends following(124, { claims: 0, ownClaims: [0.2], drop: [30, 40] }) {}
/**
 * The moments are frames of a clip at 24 a second: about 1.92, 3.88 and 5.88 s.
 */
export class PlayCannonSkillScript126 extends following(126, {
  claims: 0,
  ownClaims: [46, 93, 141].map(frame => frame / 24),
}) {}
/**
 * Claims once at the start and again at each "attack" event, so the number of claims depends on
 * the art as well. The hit sounds run on their own clock, from 3.7 to 8.7 s.
 */
export class PlayCannonSkillScript129 extends following(129, {
  claims: 1,
  events: 'attacks',
  sounds: [
    [Effect.ZR_FIRE, 0],
    [Effect.ZR_HIT, ...beats(3.7, 1, 6)],
  ],
}) {}
export class PlayCannonSkillScript130 extends following(130, {
  claims: 1,
  events: 'attacks',
  sounds: [[Effect.TSLJ_BOMB, 2.05]],
}) {}
export class PlayCannonSkillScript132 extends following(132, { clips: THRICE, claims: 0, claimsAfter: [0, 1, 2] }) {}
/**
 * Three claims in all: one at the start and one after each clip.
 */
export class PlayCannonSkillScript133 extends following(133, { clips: IN_TWO_PARTS, claims: 1, claimsAfter: [0, 1] }) {}
/**
 * Nothing is claimed after the opening clip, index 0. With the claim at the start that makes four.
 */
export class PlayCannonSkillScript134 extends following(134, {
  clips: WITH_REFRAIN,
  claims: 1,
  claimsAfter: [1, 2, 3],
}) {}
/**
 * An empty timeline still plays "animation" and claims twice, but has no bursts or sounds.
 */
export class PlayCannonSkillScript135 extends following(135, {}) {}
export class PlayCannonSkillScript136 extends following(136, {}) {}
/**
 * Each moment is listed three times, so that one middle, one left and one right burst go off
 * together.
 */
export class PlayCannonSkillScript138 extends following(138, {
  coins: [3.9, 5.9, 7.7].flatMap(it => [it, it, it]),
  coinAt: middleLeftRight,
}) {}
export class PlayCannonSkillScript139 extends following(139, {
  coins: beats(4.5, 0.5, 10),
  // Only the height is random. The bursts walk from x -500 to 300 in steps of 200, twice over:
  // index 7 gives 7 % 5 = 2, so x -100.
  coinAt: index => ({ ...within(), x: -500 + 200 * (index % 5) }),
}) {}
export class PlayCannonSkillScript140 extends following(140, { coins: beats(4, 0.5, 8) }) {}
/**
 * The extra second keeps the show alive after its clip; cues still waiting when a show ends are
 * lost with it.
 */
export class PlayCannonSkillScript141 extends following(141, { coins: beats(3.5, 0.5, 5), lingers: 1 }) {}
export class PlayCannonSkillScript142 extends following(142, { coins: beats(4.5, 0.5, 5) }) {}
export class PlayCannonSkillScript143 extends following(143, { coins: beats(3, 0.5, 5) }) {}
export class PlayCannonSkillScript144 extends following(144, {
  clips: IN_TWO_PARTS,
  coins: [3.5, 3.85, 4.2, 9.5, 9.85, 10.2],
}) {}
export class PlayCannonSkillScript145 extends following(145, {
  clips: IN_TWO_PARTS,
  coins: [3.5, 3.85, 4.2, 7.5, 7.85, 8.2],
  lingers: 1,
}) {}
export class PlayCannonSkillScript146 extends following(146, {
  clips: IN_TWO_PARTS,
  coins: [2.5, 2.85, 3.2, 8, 8.35, 8.7],
}) {}
export class PlayCannonSkillScript147 extends following(147, {
  clips: WITH_REFRAIN,
  coins: [2, 2.5, 3, 4.5, 5, 5.5, 7, 7.5, 8],
}) {}
export class PlayCannonSkillScript148 extends following(148, { clips: IN_TWO_PARTS, coins: beats(3, 0.5, 8) }) {}
/**
 * Every event of the clip, whatever its name, brings both a burst and a claim.
 */
export class PlayCannonSkillScript149 extends following(149, { claims: 0, events: 'payouts' }) {}
export class PlayCannonSkillScript150 extends following(150, { clips: ['animation1'], coins: beats(3, 0.5, 8) }) {}
export class PlayCannonSkillScript151 extends following(151, { coins: beats(3, 0.5, 8) }) {}
export class PlayCannonSkillScript152 extends following(152, { clips: THRICE, hasCoinWaves: true }) {}
export class PlayCannonSkillScript153 extends following(153, { coins: beats(5.5, 0.15, 5) }) {}
export class PlayCannonSkillScript154 extends following(154, { coins: beats(2, 0.5, 5) }) {}
export class PlayCannonSkillScript155 extends following(155, { coins: beats(1.25, 0.35, 5) }) {}
export class PlayCannonSkillScript156 extends following(156, { coins: [2, 2.5, 7.25, 7.5, 7.75] }) {}
export class PlayCannonSkillScript157 extends following(157, { coins: [10, 10.1, 12.1, 12.2] }) {}
export class PlayCannonSkillScript158 extends following(158, { coins: [4, 4.05, 4.1, 5.1, 5.15, 5.2, 6.4, 6.45] }) {}
export class PlayCannonSkillScript159 extends following(159, PROCESSION) {}
export class PlayCannonSkillScript160 extends following(160, PROCESSION) {}
export class PlayCannonSkillScript161 extends following(161, { coins: [2.5, 2.75, 4.5, 4.75, 6.5, 6.75] }) {}
export class PlayCannonSkillScript164 extends following(164, { coins: beats(4.6, 0.5, 7) }) {}
