import { VISITING_FIGURES } from './figures';
import { FISHNAMETYPE as Kind } from './kinds';
import { PLAY_SPECIES, type Species, speciesOf } from './species';

/** What the catch of a kind brings that doesn't simply pay its worth. */
const EFFECTS: Record<number, string> = {
  [Kind.LANDGOD]: '翻牌累计倍数，直到翻到0倍',
  [Kind.LUCKYCARP]: '猜骰子，猜中奖励翻倍，猜错清零',
  [Kind.ARMEDCRAB]: '限时换上免费炮或强力炮',
  [Kind.DRILLINGBIT]: '钻头四处弹射，最后爆炸',
  [Kind.BLACKHOLE]: '张开黑洞，吞下附近的鱼',
  [Kind.CARDFISH]: '翻牌累计倍数，翻到0倍清零，可随时收手',
  [Kind.BONUS]: '每次命中都积累大奖，捕获时一并领取',
  [Kind.PIRATESSHIP]: '击沉得命中炮火的奖励，未击沉则留到下次',
  [Kind.LINCHONG]: '消除图案，与高衙内决斗',
  [Kind.LZS]: '五颗佛珠各开出一个倍数',
};

const ARMED_EMPEROR = 110;

/** Where the kinds are found that don't come to every room. */
const HOMES: Record<number, string> = {
  [ARMED_EMPEROR]: '万炮房来访',
  100: '百炮房常驻，另发三张牌',
  101: '百炮房常驻，另发三张牌',
  102: '万炮房常驻，掉落精火',
  203: '四圣兽，掉落元素',
  204: '四圣兽，掉落元素',
  205: '四圣兽，掉落元素',
  206: '四圣兽，掉落元素',
};

const withEffects = Object.keys(EFFECTS).map(Number);
const PLAIN = [Kind.DRAGONKING, Kind.CRYSTALFISH, Kind.JINGSHIFISH, Kind.QBT, ARMED_EMPEROR];

const worthText = ({ kind, worth }: Species) => [`x${worth}`, HOMES[kind]].filter(Boolean).join('，');

/** Who visits the rooms now and then or lives in one of them, and what the catch brings: plays first, then by worth. */
export const GUESTS: readonly { kind: number; name: string; gain: string }[] = [
  ...withEffects.map(speciesOf),
  ...[...PLAIN.map(speciesOf), ...PLAY_SPECIES, ...VISITING_FIGURES]
    .filter(({ kind }) => !(kind in EFFECTS))
    .toSorted((a, b) => a.worth - b.worth),
].map(species => ({ kind: species.kind, name: species.name, gain: EFFECTS[species.kind] ?? worthText(species) }));
