/*
 * Defines the materials found while fishing, the recipes that turn them into other items, and two
 * containers to open. The ids come first, the recipes are built from them, and the descriptions
 * are then written from the recipes, so the order of declarations matters.
 */
import { amountOf, type Award, prop, PropId, PROPS, PropType, soldFor } from '../data/props';
import { markedBeans } from '../markedBeans';

const material = (price: number) => ({ type: PropType.MATERIAL, stackable: 99, canCompose: 1, ...soldFor(price) });
const USABLE = { type: PropType.TOOL, stackable: 99, canuse: 1 };

const [SHELL, CORAL, PEARL] = [100921, 100922, 100923];
/**
 * Each is a function from a count to an amount of its material: `shells(2)` is two of SHELL.
 */
const [shells, corals, pearls] = [SHELL, CORAL, PEARL].map(amountOf);

/** What one piece of each target needs. */
export const RECIPES: ReadonlyMap<number, readonly Award[]> = new Map([
  [PropId.LOCK, [shells(2)]],
  [PropId.FREEZE, [shells(2)]],
  [PropId.LAMP, [corals(1), shells(1)]],
  [PropId.LUCKY_CHEST, [pearls(10), corals(20)]],
  [PropId.MATCH_CARD, [pearls(1), corals(2)]],
]);

/**
 * Names the targets that need a material, read from `PROPS` as this module loads, so a target must
 * be in there by then. SHELL yields the names of LOCK, FREEZE and LAMP.
 */
const usesOf = (material: number) =>
  PROPS.filter(({ id }) => RECIPES.get(id)?.some(need => need.id === material))
    .map(({ fullname }) => fullname)
    .join('、');

/**
 * A pouch opens only in fives, as `perconsume` and its text both say: 5 × 1000 beans make 5000.
 */
export const props = {
  SHELL: prop(SHELL, '七彩海螺', 1, `捕鱼时掉落，可合成${usesOf(SHELL)}`, material(20)),
  CORAL: prop(CORAL, '红珊瑚', 1, `捕鱼时掉落，可合成${usesOf(CORAL)}`, material(50)),
  PEARL: prop(PEARL, '深海珍珠', 2, `捕鱼时偶尔掉落，可合成${usesOf(PEARL)}`, material(500)),
  BEAN_POUCH: prop(100924, '幸运豆袋', 1, `每袋装有${markedBeans(1000)}幸运豆，凑满5袋才能打开`, {
    ...USABLE,
    perconsume: 5,
    bonding: 1,
  }),
  DRIFT_BOTTLE: prop(100925, '漂流瓶', 2, '装着海螺和珊瑚，7天内不打开，里面的物品会寄到邮箱', USABLE),
};
