import { textOf } from '@game/app/screen';
import { getIconPathForItemId } from '@game/client/util/backpack/propIcons';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PropId } from '@game/common/data/props';
import { clock, log, type Node, Sprite, stage, type TextWidget, typesetter } from '@game/engine';
import { phases } from '@game/engine/core/frame';
import { onTestFinished } from 'vitest';

/** So large that the size of an amount tells how often it was multiplied for display. */
const RATE = 1e8;
/** How long the pictures and the texts around a new text take to be there. */
const FRAMES_TO_SETTLE = 5;

/**
 * Values of the server's configuration that have the client multiply its beans. With them, a test fails when any text
 * has shown a wrong amount, however soon it was gone.
 */
export const LARGE_BEANS = { numeric_bigger: { itemBigger: { [PropId.SCORE]: RATE } } };

/** Views and pages that show an amount as they get it, for most as the server counts it, or days or power beside beans. */
const AS_GIVEN = new Set(
  `ACTIVITY_442_RECLAAIMTIPS FOUR_SYMBOLS_DRAGON_LOTTERY GAMESENDREDPACKET JUWUTANBAO_RESULT MONEYTREE QMFDNEWENDVIEW
  SIGN achievementGetTips ACTIVITY_309 ACTIVITY_309NEW`.split(/\s+/),
);

const UNITS = new Map([...'千万w亿y'].map((unit, index) => [unit, [1e3, 1e4, 1e4, 1e8, 1e8][index]]));
const AMOUNT = String.raw`(\d+(?:,\d{3,4})*(?:\.\d+)?)([千万w亿y]?)`;
const ALONE = new RegExp(String.raw`^\s*[+x×*]?\s*${AMOUNT}\s*$`);
const IN_WORDS = new RegExp(`(?:幸运豆|金币) ?[x×*]?${AMOUNT}|${AMOUNT}(?:(?:幸运|金)?[豆币]|倍炮)`, 'g');
const OTHERS = new RegExp(`${AMOUNT} ?(?:积分|点券|绿钻|经验|功勋|活跃|次|条|级)`, 'g');

const COIN = 'theme/coin';
const PROP_ICONS = getIconPathForItemId(PropId.SCORE).slice(1, -`${PropId.SCORE}`.length);
const isBeans = (icon: string) => icon === COIN || icon === `${PROP_ICONS}${PropId.SCORE}`;

const read = ([digits, unit]: string[]) => Number(digits.replaceAll(',', '')) * (UNITS.get(unit) ?? 1);

/** What the text next to it counts, if that is a prop. */
function iconBeside(node: Node): string | undefined {
  const pictures = node.parent?.children.map(sibling => sibling.getComponent(Sprite)?.spriteFrame?.path ?? '') ?? [];
  return pictures.find(path => path === COIN || path.startsWith(PROP_ICONS));
}

/** What is wrong with the amount that a node shows, by what is written or drawn beside it. */
function faultOf(node: Node): string | undefined {
  const text = textOf(node);
  const others = [...text.matchAll(OTHERS)].map(match => read(match.slice(1)));
  if (others.some(amount => amount >= RATE)) return 'was multiplied, and is no beans';
  const alone = ALONE.exec(text);
  const icon = alone ? iconBeside(node) : undefined;
  if (alone && icon && !isBeans(icon))
    return read(alone.slice(1)) >= RATE ? 'was multiplied, and is no beans' : undefined;
  const found = alone && icon ? [alone] : [...text.matchAll(IN_WORDS)];
  const amounts = found.map(match => read(match.slice(1).filter(part => part !== undefined)));
  if (amounts.some(amount => amount > 0 && amount < RATE)) return 'was not multiplied';
  return amounts.some(amount => amount >= RATE ** 2) ? 'was multiplied twice' : undefined;
}

const isSeen = (node: Node | null): boolean =>
  !node || (node.isValid && node.active && node.opacity > 0 && isSeen(node.parent));

/** Has every text looked at soon after it was written, if beans are large. Every game starts with this. */
export function watchAmounts(): void {
  const { rewrite } = typesetter;
  /** By text, the frame in which it was last written. */
  const written = new Map<TextWidget, number>();
  let isOver = false;
  typesetter.rewrite = (text, widget) => {
    if (PropmultManager.MultRate === RATE) written.set(widget, clock.frame);
    return rewrite(text, widget);
  };
  const look = ({ node }: TextWidget) => {
    if (!node.isInside(stage.root) || !isSeen(node) || node.path.split('/').some(name => AS_GIVEN.has(name))) return;
    const fault = faultOf(node);
    if (fault) log.error(`${node.path}: ${textOf(node)} ${fault}`);
  };
  phases.update.add({
    tick() {
      for (const [widget, frame] of written) {
        if (clock.frame - frame < FRAMES_TO_SETTLE) continue;
        written.delete(widget);
        look(widget);
      }
      return !isOver;
    },
  });
  onTestFinished(() => {
    isOver = true;
    typesetter.rewrite = rewrite;
  });
}
