import { isOnScreen, shownNodes, textOf } from '@game/app/screen';
import { Button, type Node, ScrollView } from '@game/engine';

/** What other players say, win and pay in changes by the minute. */
const OTHERS = /\/(Jackpot|marquee|ticker|sky|pools?|figures|touxiang|wishes|funds)\b/;
/**
 * These views never look the same twice: a board, battles, a match whose rounds and blessings go by the clock, pots
 * that others fill, counts without a unit, pages that turn by themselves or lead to each new day's gift, tabs that open
 * day by day, what unfolds at the first visit only, pop-ups that turn or close, and one whose sample asks for its table
 * only as it opens. A mailbox opens on its newest mail, the limited sale opens its free pack after a minute, and the
 * god of wealth's button works unlit on his first page only. The card game deals longer than a view is waited for.
 */
export const PLAYS_ON = new Set(
  (
    'heroFight act426 act431Battle act431Match act431Blessing act340 machineLock earthGodCards adverts vipLevelUp ' +
    'awardPages carpOffer carpTable exchangePhone rabbitRob act308 act431Roster luckyBagMissed luckyBagOffer ' +
    'realNameTip olderRanks mail mailEmpty wealthMain act338Awards act416Select act447Task demonHuntWish ' +
    'invitedInAll whackAMole centreCountDown houseInvitation houseKnock beadPlay pokerMain timeLimitSale cardGame'
  ).split(' '),
);
/** Times run on by themselves, and so does a lone number in brackets. */
const TIME = /^\(\d+\)$|\d+\s*[天日].*|\d{1,3}[:：]\d{2}([:：]\d{2})?|\d+\s*(小时|时|分钟?|秒|s(?![a-z])).*/g;

/** By place, what a node says, whether it can be seen and pressed, and how far it is scrolled. */
export type Reading = Map<string, string>;

export function read(view: Node | null): Reading {
  const reading: Reading = new Map();
  for (const node of view ? shownNodes(view) : []) {
    const scroll = node.getComponent(ScrollView);
    const text = textOf(node).replace(TIME, '');
    const signs = [
      text,
      text && !isOnScreen(node) && 'out of sight',
      node.getComponent(Button)?.interactable === false && 'off',
      scroll && `at ${Math.round(scroll.offset.x / 4)},${Math.round(scroll.offset.y / 4)}`,
    ].filter(Boolean);
    let place = node.path;
    while (reading.has(place)) place += '~';
    if (signs.length > 0 && !OTHERS.test(place)) reading.set(place, signs.join(' '));
  }
  return reading;
}

/** Whether a number has only grown a little, as the scores of a rank do by themselves. */
function creeps(one = '', other = ''): boolean {
  const [before, after] = [one, other].map(text => Number.parseFloat(text.replaceAll(',', '')));
  const growth = after / before;
  return growth !== 1 && Math.abs(growth - 1) < 0.01;
}

/** The places where two readings differ. */
export const differences = (one: Reading, other: Reading): string[] =>
  [...new Set([...one.keys(), ...other.keys()])].filter(place => {
    const [before, after] = [one.get(place), other.get(place)];
    return before !== after && !creeps(before, after);
  });

/** Tells where two readings differ, except where two readings of the same view differ, too. */
export function slipsIn(what: string, one: Reading, other: Reading, same: [Reading, Reading]): string[] {
  const restless = differences(...same);
  return differences(one, other)
    .filter(it => !restless.includes(it))
    .slice(0, 3)
    .map(it => `${what}: ${it}: ${one.get(it) ?? 'nothing'} → ${other.get(it) ?? 'nothing'}`);
}
