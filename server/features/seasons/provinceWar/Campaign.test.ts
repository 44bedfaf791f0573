/*
 * Checks the rules of Campaign on a real starting map, without players or a server. Each case
 * begins its own war, brings it about with a few moves, and then looks at the troops used, the
 * owners or the refusal.
 */
import { PROVINCES } from '@game/common/data/provinces';
import { expect, it } from 'vitest';
import { Refusal } from '../../../core/Refusal';
import { Campaign, peace } from './Campaign';

const [WEI, SHU] = [1, 2];
const [JIZHOU, BINGZHOU, SILI, YIZHOU, JIAOZHOU] = [5, 2, 4, 10, 13];

/**
 * The state is made once, outside the function. Were peace called inside it, each access would see
 * a new map and no move would last.
 */
function begin(): Campaign {
  const state = peace();
  return new Campaign(() => state);
}

it('has borders that both neighbours know', () => {
  for (const [id, { border }] of PROVINCES)
    for (const next of border) expect(PROVINCES.get(next)?.border).toContain(id);
});

it('takes no more troops than a conquest needs, and begins afresh with the new owner', () => {
  const war = begin();
  war.advance(SHU, SILI, 300);
  // The wall is 1000, so after 600 only 400 more are needed. The conquest also wipes out the 300
  // of Shu.
  expect([war.attack(WEI, SILI, 600), war.attack(WEI, SILI, 600)]).toEqual([600, 400]);
  expect(war.heldBy(WEI)).toEqual([BINGZHOU, SILI, JIZHOU]);
  expect(war.attackersAt(SILI)).toEqual([]);
  expect(war.reachOf(WEI)).toContain(YIZHOU);
});

it('leaves a camp that has lost everything nothing but the way back to its capital', () => {
  const war = begin();
  // 5000 is more than either wall, 2000 or 1000, so one advance takes each province.
  for (const id of war.heldBy(WEI)) war.advance(SHU, id, 5000);
  expect(war.reachOf(WEI)).toEqual([JIZHOU]);
  expect(() => war.attack(WEI, SILI, 1)).toThrow('不能进攻非势力范围接壤的州');
});

it.each([
  ['what lies out of reach', (war: Campaign) => war.attack(WEI, JIAOZHOU, 1), '不能进攻非势力范围接壤的州'],
  ['an attack on the own province', (war: Campaign) => war.attack(WEI, JIZHOU, 1), '不能进攻己方的州'],
  ['an unknown province', (war: Campaign) => war.advance(WEI, 99, 1), Refusal.INVALID],
  ['a push where nobody attacks', (war: Campaign) => war.pushBack(WEI, JIZHOU, 1, SHU), '该阵营没有进攻此州'],
  ['a wall for another', (war: Campaign) => war.buildWall(WEI, YIZHOU, 1), '该州已不属于您的阵营'],
])('refuses %s', (_, move, reason) => {
  expect(() => move(begin())).toThrow(reason);
});

it('builds no wall under attack, and none without end', () => {
  const war = begin();
  war.advance(SHU, JIZHOU, 10);
  expect(() => war.buildWall(WEI, JIZHOU, 1)).toThrow('敌方势力正在攻城，无法筑城！');
  expect(war.pushBack(WEI, JIZHOU, 50, SHU)).toBe(10);
  // From 2000 the wall stops at 5000, yet all 9999 troops count as used.
  expect([war.buildWall(WEI, JIZHOU, 9999), war.at(JIZHOU).total]).toEqual([9999, 5000]);
  expect(() => war.buildWall(WEI, JIZHOU, 1)).toThrow('城墙已达到最高');
});
