/*
 * Draws a hero either as a bare figure or as a bordered card in his side's colours. One table
 * pairs a hero key with a side and a function that makes the figure, and another pairs the side
 * with a colour and a sign, so a card is found by going from hero to side to colour. heroCards
 * collects several cards in an object that can be spread into an art module.
 */
import {
  adjust,
  alpha,
  canvas,
  clip,
  glow,
  lettering,
  type Picture,
  rect,
  type Size,
  toneFrom,
} from '@game/assets/art';
import * as kingdoms from '@game/assets/fish/fish/drawings/figures/kingdoms';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as generals from './generals';

/** The colour and the sign of each side. */
const SIDES = {
  wei: ['#3a7ae0', '魏'],
  shu: ['#2fae5c', '蜀'],
  wu: ['#e0483c', '吴'],
  lone: ['#9a5ad0', '布'],
} as const;
/**
 * Taken from the keys of SIDES, so a row of HEROES that names an unlisted side does not compile.
 */
type Side = keyof typeof SIDES;

/** By the name that ends the picture's path. */
const HEROES = {
  zhangliao: ['wei', generals.zhangLiao],
  lejin: ['wei', generals.yueJin],
  yujin: ['wei', generals.yuJin],
  zhanghe: ['wei', generals.zhangHe],
  xuhuang: ['wei', generals.xuHuang],
  caocao: ['wei', kingdoms.caoCao],
  caopi: ['wei', generals.caoPi],
  caozhi: ['wei', generals.caoZhi],
  caochong: ['wei', generals.caoChong],
  simayi: ['wei', kingdoms.simaYi],
  xiahoudun: ['wei', generals.xiahouDun],
  dianwei: ['wei', generals.dianWei],
  guojia: ['wei', generals.guoJia],
  xuchu: ['wei', generals.xuChu],
  zhouyu: ['wu', kingdoms.zhouYu],
  huanggai: ['wu', generals.huangGai],
  luxun: ['wu', generals.luXun],
  sunquan: ['wu', generals.sunQuan],
  lusu: ['wu', generals.luSu],
  lvmeng: ['wu', generals.lvMeng],
  liubei: ['shu', kingdoms.liuBei],
  zhugeliang: ['shu', kingdoms.zhugeLiang],
  guanyu: ['shu', kingdoms.guanYu],
  zhangfei: ['shu', kingdoms.zhangFei],
  zhaoyun: ['shu', generals.zhaoYun],
  lvbu: ['lone', kingdoms.luBu],
} as const satisfies Record<string, readonly [Side, () => Figure]>;

/**
 * The exact keys survive because HEROES uses "satisfies"; annotated as a plain Record, this type
 * would widen to string.
 */
export type Hero = keyof typeof HEROES;

export const CARD_SIZE: Size = [150, 196];
/**
 * Mask and gold rim share this radius, so the picture ends where the rim runs.
 */
const CORNER = 16;

/** The whole figure, without a card. */
export const heroFigure = (hero: Hero): Picture => portrait(HEROES[hero][1]());

/** A hero's card in the colours of his side, without his name. */
export function heroCard(hero: Hero): Picture {
  // For zhouyu the row gives 'wu', which gives '#e0483c' and '吴'.
  const [color, sign] = SIDES[HEROES[hero][0]];
  const { top, bottom, rim, edge } = toneFrom(color);
  // Later layers cover earlier ones: the faint sign stays behind the figure, while the dark strip
  // comes last and shades the figure too.
  const inner = canvas(
    CARD_SIZE,
    rect(CARD_SIZE, [top, `${bottom} 0.75`, edge]),
    lettering(sign, 104, { fill: alpha(rim, 0.4), edge: alpha(edge, 0), at: [-30, 46] }),
    glow(190, rim, { opacity: 0.7, at: [4, 20] }),
    adjust(heroFigure(hero), { scale: 0.8, at: [0, -20] }),
    rect([CARD_SIZE[0], 46], [alpha(edge, 0), alpha(edge, 0.75)], { at: [0, -75] }),
  );
  // The rims are added after clipping, so the mask does not cut them. The inner rim is 138 by 184,
  // 6 in from each side, and its corner of 16 - 6 = 10 keeps both curves parallel.
  return canvas(
    CARD_SIZE,
    clip(inner, rect(CARD_SIZE, '#fff', { corner: CORNER })),
    rect(CARD_SIZE, 'none', { corner: CORNER, stroke: '#ffd65a', strokeWidth: 6 }),
    rect([CARD_SIZE[0] - 12, CARD_SIZE[1] - 12], 'none', {
      corner: CORNER - 6,
      stroke: alpha(edge, 0.55),
      strokeWidth: 2,
    }),
  );
}

/** The cards "ka_…" of a feature's folder. */
export const heroCards = (heroes: readonly Hero[]) =>
  Object.fromEntries(heroes.map(hero => [`ka_${hero}`, heroCard(hero)]));
