/** What the views of both bosses are made of. */

import { Figure, type Looks } from '@game/assets/fish/activity/kit/parts/frames';
import {
  buttonSizes,
  CloseButton,
  colors,
  grown,
  Icon,
  LEFT,
  Outlined,
  Rays,
  Text,
  TextButton,
} from '@game/assets/theme';
import { BossWarPropIconView } from '@game/client/handle/Game/bossWar/BossWarPropIconView';
import { call, type Children, type HandlerCall, type NodeProps, type Pair } from '@game/engine';

/**
 * The frame, the scene's mask and the blocker of `StartCard` all take their sizes from this one,
 * so a change here carries to them; the figure, the texts and the buttons have fixed places and
 * must be moved by hand.
 */
const CARD: Pair = [740, 360];
/**
 * Wider than a row by 64, which leaves 32 on either side of a centred `EndLine`.
 */
export const END_PANEL: Pair = [880, 560];
/**
 * `EndList` takes the width of its scroll view from here too, so that a row fits the list exactly.
 */
const ROW: Pair = [816, 72];
/**
 * Each key is the caption that `EndHeadings` prints and each value the x where `EndLine` puts the
 * matching cell. Both count from the middle of a row, so 伤害 stands at 20 in the heading and in the
 * line. Changing a key changes the visible caption.
 */
const COLUMNS = { 排名: -356, 名称: -190, 伤害: 20, 奖励: 260 };

interface StartCardProps extends Looks {
  onStart: HandlerCall;
  onClose: HandlerCall;
  /** The texts, which count from the middle of their room. */
  children: Children;
}

/** The call to a fight: the boss steps out of the card, beside the texts and the button "start". */
export const StartCard = ({ look, onStart, onClose, children }: StartCardProps) => (
  <blocker name="card" size={CARD} at={[20, -20]}>
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(CARD, 20)} />
    <mask name="scene" size={grown(CARD, -12)} radius={24}>
      <sprite spriteFrame={`${look}/look/backdrop`} at={[-220, 0]} />
      <Rays size={[760, 760]} at={[-230, 10]} opacity={90} blend="add" />
    </mask>
    <Figure look={look} at={[-230, 24]} scale={1.5} />
    <Icon name="name" picture={`${look}/look/title`} size={[420, 96]} at={[120, 184]} />
    <node name="texts" at={[150, 40]}>
      {children}
    </node>
    <TextButton name="start" text="进入战场" size={buttonSizes.large} at={[150, -114]} onClick={onStart} />
    <CloseButton at={[358, 166]} onClick={onClose} />
  </blocker>
);

/**
 * The script and the click handler sit on the same button. The script finds its label by the name
 * "count", so the two strings have to change together.
 */
const PropIcon = () => (
  <button name="propIcon" spriteFrame="theme/cell-dark" size={[66, 62]} onClick={call(BossWarPropIconView, 'click')}>
    <BossWarPropIconView p_count="count" p_img="icon" />
    <Icon side={48} at={[0, 4]} />
    <Outlined name="count" fontSize={18} size={[62, 22]} at={[0, -19]} />
  </button>
);

/** The bindings of any script on an `EndLine`. */
export const endRowNodes = (look: string) => ({
  p_rank: 'medal',
  p_rankLb: 'rank',
  p_head: 'head',
  p_nickName: 'name',
  p_score: 'score',
  p_awardLayout: 'awards',
  p_propIcon: <PropIcon />,
  p_myBg: `${look}/res/myRow`,
});

/**
 * The names of the cells are the ones that `endRowNodes` hands to a script, so a renamed cell
 * breaks its binding. The medal and the rank number share one place, as do the awards and the text
 * "none", which starts hidden; whoever fills the row has to show the right one of each pair.
 */
export const EndLine = ({ look, children }: Looks & { children: Children }) => (
  <sprite name="row" spriteFrame={`${look}/res/row`} size={ROW}>
    {children}
    <Icon name="medal" side={56} at={[COLUMNS.排名, 0]} />
    <Outlined name="rank" fontSize={26} size={[84, 34]} at={[COLUMNS.排名, 0]} />
    <Icon name="head" side={58} at={[-268, 0]} />
    <Text name="name" fontSize={24} color={colors.white} anchor={LEFT} size={[160, 32]} at={[-228, 0]} />
    <Outlined name="score" fontSize={28} color={colors.gold} size={[160, 36]} at={[COLUMNS.伤害, 0]} />
    <layout name="awards" type="row" gap={6} at={[COLUMNS.奖励, 0]} />
    <Text name="none" text="没有奖励" color={colors.foam} at={[COLUMNS.奖励, 0]} active={false} />
  </sprite>
);

/**
 * Only the height is free: the x of each caption comes from `COLUMNS`, so the headings line up
 * with the cells when heading and rows share a centre.
 */
export const EndHeadings = ({ y }: { y: number }) =>
  Object.entries(COLUMNS).map(([text, x]) => <Text text={text} fontSize={20} color={colors.gold} at={[x, y]} />);

/** The rows below `top`, in "content", and beside this node the place of the own row. */
export const EndList = ({ top, own, ...props }: NodeProps & { top: number; own: string }) => (
  <>
    <scrollView size={[ROW[0], top + 152]} at={[0, (top - 152) / 2]} {...props}>
      <layout name="content" type="column" gap={4} />
    </scrollView>
    <node name={own} at={[0, -196]} />
  </>
);
