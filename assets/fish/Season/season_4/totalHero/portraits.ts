import { adjust, alpha, canvas, clip, glow, type Picture, rect, type Size, toneFrom } from '@game/assets/art';
import * as kingdoms from '@game/assets/fish/fish/drawings/figures/kingdoms';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { type HeroKind, ROAD_HEROES } from '@game/common/data/kingRoad';
import * as generals from '../../heroes/generals';
import { sketched } from './sketches';

/** By hero id: those who are known from the rooms or the camps' war. */
const FAMOUS: Readonly<Record<number, () => Figure>> = {
  1: kingdoms.caoCao,
  2: generals.guoJia,
  3: kingdoms.simaYi,
  4: generals.dianWei,
  5: generals.xuChu,
  25: kingdoms.dongZhuo,
  27: kingdoms.luBu,
  31: kingdoms.yuanShao,
  32: kingdoms.liuBei,
  38: generals.sunQuan,
  39: kingdoms.zhouYu,
  40: kingdoms.zhugeLiang,
  41: kingdoms.guanYu,
  42: kingdoms.zhangFei,
  43: generals.zhaoYun,
};

const KIND_COLORS: Record<HeroKind, string> = { TANK: '#3a8ad8', WARRIOR: '#d8563a', SHOOTER: '#3aa868' };
const PORTRAIT_SIZE: Size = [104, 112];

/** Head and shoulders, on the colour of what the hero does in a fight. */
export function bust(id: number): Picture {
  const { top, bottom, rim, edge } = toneFrom(KIND_COLORS[ROAD_HEROES[id - 1][1]]);
  const figure = { ...sketched, ...FAMOUS }[id]();
  // Without his standards and mounts a hero is known by his face.
  const likeness = portrait({ ...figure, back: '', arm: '' });
  const scene = canvas(
    PORTRAIT_SIZE,
    rect(PORTRAIT_SIZE, [top, bottom]),
    glow(110, rim, { opacity: 0.8, at: [0, 8] }),
    adjust(likeness, { scale: 0.66, at: [0, -34] }),
    rect([PORTRAIT_SIZE[0], 34], [alpha(edge, 0), alpha(edge, 0.8)], { at: [0, -39] }),
  );
  return canvas(
    PORTRAIT_SIZE,
    clip(scene, rect(PORTRAIT_SIZE, '#fff', { corner: 14 })),
    rect(PORTRAIT_SIZE, 'none', { corner: 14, stroke: '#ffd65a', strokeWidth: 4 }),
  );
}
