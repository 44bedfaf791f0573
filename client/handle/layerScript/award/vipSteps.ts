import { parseJson } from '@game/common/parseJson';
import type { VipChangeResp } from '@game/common/proto';
import type { VipLevelInfo } from '@game/common/proto';
import type { VipPrivilege } from '@game/common/proto';

/** One filling of the level-up's ring. */
export interface VipStep {
  level: number;
  current: number;
  total: number;
  /** The ring's share at the start and at the end. */
  from: number;
  to: number;
  privileges: [description: string, value: string][];
}

function textsOf({ show }: VipPrivilege): [string, string] {
  const texts = parseJson<({ t?: string } | undefined)[]>(show);
  return [texts?.[0]?.t ?? '', texts?.[1]?.t ?? ''];
}

/** A step for each level from the old to the new one. */
export function vipSteps(table: readonly VipLevelInfo[], change: VipChangeResp): VipStep[] {
  const { oldVip, newVip, lastTotalPayMoney, currentTotalPayMoney } = change;
  return table.flatMap(({ viplevel: level, charge, priviliges }, index) => {
    if (level < oldVip || level > newVip) return [];
    const total = table[index + 1]?.charge ?? charge;
    const shareOf = (money: number) => (total > 0 ? Math.min(1, money / total) : 1);
    const current = level === newVip && level !== oldVip ? currentTotalPayMoney : total;
    const from = level === oldVip ? shareOf(lastTotalPayMoney) : 0;
    return { level, current, total, from, to: shareOf(current), privileges: priviliges.map(textsOf) };
  });
}
