import { props } from '@game/common/props/activity447';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { cardSets } from './cardSets';
import { danceWish } from './danceWish';
import { drawing } from './drawing';
import { drumDraw } from './drumDraw';
import { lineGrid } from './lineGrid';
import { merging } from './merging';
import type { PlayPlan } from './Play';
import { rocketLanes } from './rocketLanes';

/** The plays in the order of their types, which count from 1. */
export const PLAYS: readonly PlayPlan[] = [
  { name: '画龙点睛', opensOn: 1, propId: props.BRUSH.id, setUp: drawing },
  { name: '鸣鼓迎龙', opensOn: 1, propId: props.CRACKER.id, setUp: drumDraw },
  { name: '舞龙祈福', opensOn: 2, propId: props.BALL.id, setUp: danceWish },
  { name: '合成神龙', opensOn: 3, propId: props.CALL.id, setUp: merging },
  { name: '集龙换福', opensOn: 4, propId: props.CARD.id, setUp: cardSets },
  { name: '龙珠连线', opensOn: 5, propId: props.SPARK.id, setUp: lineGrid },
  { name: '烟花贺岁', opensOn: 6, propId: props.ROCKET.id, setUp: rocketLanes },
];

export const PLAY_PROPS = PLAYS.map(({ propId }) => propId);

export const isOpen = (kit: EventKit, player: Player, { opensOn }: PlayPlan) => kit.occasion.dayOf(player) >= opensOn;

/** The play's state for the pages: 0 once it is open, or else the day on which it opens. */
export const statusOf = (kit: EventKit, player: Player, play: PlayPlan) =>
  isOpen(kit, player, play) ? 0 : play.opensOn;
