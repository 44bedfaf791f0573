import { propNameOf } from '@game/common/data/catalogue';
import { type Award, PropId } from '@game/common/data/props';
import { shortageInWords } from '@game/common/data/relief';
import { SAVINGS_ADVICE } from '@game/common/savingsAdvice';
import { Refusal } from '../core/Refusal';
import type { PlayerRecord } from './PlayerRecord';

function checkAmount(count: number): void {
  if (!Number.isSafeInteger(count) || count < 0) throw new Refusal('数量有误');
}

/** Discarded props don't count as spent, so no event rewards them. */
export type WalletChange = 'gained' | 'spent' | 'discarded';

/** A player's score, bank and props. Amounts are whole and never fall below zero. */
export class Wallet {
  /** Called for everything that is given and taken. */
  onChange?: (way: WalletChange, award: Award) => void;

  constructor(private readonly record: PlayerRecord) {}

  get score(): number {
    return this.count(PropId.SCORE);
  }

  get tickets(): number {
    return this.count(PropId.TICKET);
  }

  get bank(): number {
    return this.record.bank;
  }

  /** Everything that the player owns except the score. */
  get props(): Award[] {
    return Object.entries(this.record.props)
      .map(([id, count]) => ({ id: Number(id), count }))
      .filter(({ id, count }) => id !== PropId.SCORE && count > 0);
  }

  count(id: number): number {
    return this.record.props[id] ?? 0;
  }

  /** The totals that a client takes over: the beans, and the counts of these props. */
  totalsOf(...props: readonly Pick<Award, 'id'>[]) {
    return { score: this.score, toolsChange: props.map(({ id }) => ({ id, count: this.count(id) })) };
  }

  /** Ends a refusal with the advice that the bank has the missing beans, if it has. */
  savingsFor(price: number): string {
    return this.score < price && price <= this.score + this.bank ? `，${SAVINGS_ADVICE}` : '';
  }

  give(...awards: readonly Award[]): void {
    this.add(awards);
    for (const award of awards) this.onChange?.('gained', award);
  }

  /** Takes all of the costs, or refuses and takes none. */
  take(...costs: readonly Award[]): void {
    this.subtract(costs);
    for (const cost of costs) this.onChange?.('spent', cost);
  }

  /** Like `take`, for props that are sold or have run out. */
  discard(...props: readonly Award[]): void {
    this.subtract(props);
    for (const prop of props) this.onChange?.('discarded', prop);
  }

  deposit(count: number): void {
    this.subtract([{ id: PropId.SCORE, count }]);
    this.record.bank += count;
  }

  withdraw(count: number): void {
    if (count > this.bank) throw new Refusal('银行余额不足');
    this.add([{ id: PropId.SCORE, count }]);
    this.record.bank -= count;
  }

  private add(awards: readonly Award[]): void {
    for (const { count } of awards) checkAmount(count);
    for (const { id, count } of awards) this.record.props[id] = this.count(id) + count;
  }

  private subtract(costs: readonly Award[]): void {
    const left: Record<number, number> = {};
    for (const { id, count } of costs) {
      checkAmount(count);
      left[id] = (left[id] ?? this.count(id)) - count;
      if (left[id] >= 0) continue;
      throw new Refusal(id === PropId.SCORE ? this.lackFor(this.score - left[id]) : `${propNameOf(id)}不足`);
    }
    Object.assign(this.record.props, left);
  }

  private lackFor(price: number): string {
    const savings = this.savingsFor(price);
    return savings ? `幸运豆不足${savings}` : shortageInWords(this.score + this.bank, this.record.vip);
  }
}
