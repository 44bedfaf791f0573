import { shownNodes, textOf } from '@game/app/screen';
import { getIconPathForItemId } from '@game/client/util/backpack/propIcons';
import { PropId } from '@game/common/data/props';
import { type Node, Sprite, stage } from '@game/engine';

/** So large that the size of an amount tells how often it was multiplied for display. */
const RATE = 1e8;

/** Values of the server's configuration that have the client multiply its beans. */
export const LARGE_BEANS = { numeric_bigger: { itemBigger: { [PropId.SCORE]: RATE } } };

/** Views and pages that show an amount as they get it, which for most is as the server counts it, or days beside beans. */
const AS_GIVEN = new Set(
  `ACTIVITY_442_RECLAAIMTIPS FOUR_SYMBOLS_DRAGON_LOTTERY GAMESENDREDPACKET JUWUTANBAO_RESULT MONEYTREE QMFDNEWENDVIEW
  SIGN`.split(/\s+/),
);

const UNITS = new Map([...'千万w亿y'].map((unit, index) => [unit, [1e3, 1e4, 1e4, 1e8, 1e8][index]]));
const AMOUNT = String.raw`(\d+(?:,\d{3,4})*(?:\.\d+)?)([千万w亿y]?)`;
const ALONE = new RegExp(String.raw`^\s*[+x×*]?\s*${AMOUNT}\s*$`);
const IN_WORDS = new RegExp(`(?:幸运豆|金币) ?[x×*]?${AMOUNT}|${AMOUNT}(?:幸运|金)?[豆币]`, 'g');

const COIN = 'theme/coin';
const PROP_ICONS = getIconPathForItemId(PropId.SCORE).slice(1, -`${PropId.SCORE}`.length);
const isBeans = (icon: string) => icon === COIN || icon === `${PROP_ICONS}${PropId.SCORE}`;

const read = ([digits, unit]: string[]) => Number(digits.replaceAll(',', '')) * (UNITS.get(unit) ?? 1);

/** What the text next to it counts, if that is a prop. */
function iconBeside(node: Node): string | undefined {
  const pictures = node.parent?.children.map(sibling => sibling.getComponent(Sprite)?.spriteFrame?.path ?? '') ?? [];
  return pictures.find(path => path === COIN || path.startsWith(PROP_ICONS));
}

/** Amounts that are wrong at a display rate, by what is written or drawn beside them. */
export function wrongAmounts(): string[] {
  function faultOf(node: Node): string | undefined {
    const text = textOf(node);
    const alone = ALONE.exec(text);
    const icon = alone ? iconBeside(node) : undefined;
    if (alone && icon && !isBeans(icon))
      return read(alone.slice(1)) >= RATE ? 'was multiplied, and is no beans' : undefined;
    const found = alone && icon ? [alone] : [...text.matchAll(IN_WORDS)];
    const amounts = found.map(match => read(match.slice(1).filter(part => part !== undefined)));
    if (amounts.some(amount => amount > 0 && amount < RATE)) return 'was not multiplied';
    return amounts.some(amount => amount >= RATE ** 2) ? 'was multiplied twice' : undefined;
  }

  return shownNodes(stage.root)
    .filter(node => !node.path.split('/').some(name => AS_GIVEN.has(name)))
    .flatMap(node => {
      const fault = faultOf(node);
      return fault ? [`${node.path}: ${textOf(node)} ${fault}`] : [];
    });
}
