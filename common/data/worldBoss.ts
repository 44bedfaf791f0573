/** Skills of the world boss. */
export enum WORLD_BOSS_SKILL {
  LeiYunZhiLi = 1,
  BingXueFengBao = 2,
}
