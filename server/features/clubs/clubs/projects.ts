import { OPENS_AT, Project, TOP_CLUB_LEVEL } from '@game/common/data/clubs';

/** What an upgrade asks for. Only the funds are spent. */
export interface Need {
  activity: number;
  funds: number;
  members: number;
}

export interface ProjectPlan {
  id: number;
  name: string;
  /** The club's level at which the project gets its first level. */
  opensAt: number;
  /** What level 2 asks for, then level 3, and so on. */
  needs: readonly Need[];
  /** What each level gives, as a number and in words. */
  values: readonly number[];
  describe(value: number): string;
}

const need = (activity: number, funds: number, members: number): Need => ({ activity, funds, members });
const LATE_NEEDS = [need(1500, 400_000, 5), need(6000, 2_000_000, 10)];
const bossProject = (id: number, name: string): ProjectPlan => ({
  id,
  name,
  opensAt: OPENS_AT.BOSSES,
  needs: LATE_NEEDS,
  values: [100, 120, 150],
  describe: percent => `奖励按${percent}%发放`,
});

/** What one member can donate in a day suffices for all levels but the top. */
export const PROJECTS: readonly ProjectPlan[] = [
  {
    id: Project.CLUB,
    name: '俱乐部',
    opensAt: OPENS_AT.CLUB,
    needs: [need(100, 50_000, 2), need(300, 150_000, 3), need(600, 300_000, 4), need(5000, 3_000_000, 10)],
    values: Array.from({ length: TOP_CLUB_LEVEL }, (_, index) => 20 + 10 * index),
    describe: members => `成员上限${members}人`,
  },
  {
    id: Project.MALL,
    name: '贡献度商城',
    opensAt: OPENS_AT.MALL,
    needs: [need(400, 100_000, 3), need(3000, 1_000_000, 8)],
    values: [9, 8, 7],
    describe: tenths => `全场${tenths}折`,
  },
  {
    id: Project.FISHERY,
    name: '专属渔场',
    opensAt: OPENS_AT.FISHERY,
    needs: LATE_NEEDS,
    values: [10, 20, 30],
    describe: players => `可容纳${players}人`,
  },
  bossProject(Project.BOSS_WAR, '圣兽之战'),
  bossProject(Project.WORLD_BOSS, '世界BOSS'),
];

export const planOf = (id: number): ProjectPlan => PROJECTS[id - 1];
