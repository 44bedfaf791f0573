import { fixedDigits } from '../digits';

/** What the boss carnival's rules tell the player, and its server goes by. */
export const CARNIVAL = {
  /** What fills the bar, in multiples of the stake. */
  fullBar: 3000,
  /** By award type: the multiple of the stake, and its chance in percent. */
  levels: [
    { name: '小奖', multiple: 30, weight: 55 },
    { name: '中奖', multiple: 80, weight: 30 },
    { name: '大奖', multiple: 200, weight: 12 },
    { name: '巨奖', multiple: 800, weight: 3 },
  ],
  /** The fortune cards' prizes: how many win each, and each winner's percent of the week's pool. */
  prizes: [
    { name: '一等奖', winners: 1, percent: 40 },
    { name: '二等奖', winners: 3, percent: 10 },
    { name: '三等奖', winners: 10, percent: 3 },
  ],
};

/** A fortune card's number, on the card and wherever a text names it. */
export const cardNumber = (card: number): string => fixedDigits(card, 10);
