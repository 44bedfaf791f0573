/*
 * Lays out the page where four kinds of pieces are gathered and made into a joker. The component
 * gets the piece holder, the four count labels and the compose button by name, and both text
 * buttons call its `clickBtnCb` with their own id.
 */
import { Outlined, Rich, Row, TextButton } from '@game/assets/theme';
import { Activity416Guess, GuessButton } from '@game/client/handle/layerScript/Activity/416/Activity416Guess';
import { PIECES_A_JOKER } from '@game/common/data/activity416';
import { call, type Pair, Sprite } from '@game/engine';
import { Figure, PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Centre line of the left half: the slots stand 170 to either side of it (-286 and 54), and the
 * buttons 98.
 */
const JOKER_X = -116;
/**
 * The index here becomes the `piece` number and the place in `jokerCount`, so reordering moves a
 * piece on screen.
 */
const SLOTS: readonly Pair[] = [
  [-286, 92],
  [54, 92],
  [-286, -66],
  [54, -66],
];
/**
 * The index gives the node name, `rule1` to `rule3`, and the height: 96, -38 and -172. Only the
 * titles are set here; the Rich bodies start without text.
 */
const RULES = ['如何获得', '合成小丑', '选牌有奖'];

/**
 * The icon button has no click handler and no picture of its own here.
 */
const Slot = ({ index }: { index: number }) => (
  <sprite name={`piece${index}`} spriteFrame={`${look}/ball`} size={[126, 126]} at={SLOTS[index]}>
    <button name="icon" size={[80, 80]} at={[0, 2]} autoGrey dips={false} silent>
      <Sprite sizeMode="contain" />
    </button>
    <Outlined name="count" fontSize={26} at={[0, -58]} />
  </sprite>
);

/**
 * The number in the head comes from PIECES_A_JOKER, so the text follows the shared data.
 */
export const guessPage = (
  <node name="guess">
    <Activity416Guess
      jokerNode="pieces"
      jokerCount={SLOTS.map((_, index) => `pieces/piece${index}/count`)}
      heCheng="hc"
    />
    <PageScene picture={`${look}/stage`} />
    <PageHead look={look} text={`四件行头各集齐${PIECES_A_JOKER}个，合成小丑`} />
    <Figure look={look} at={[JOKER_X, -4]} scale={0.72} />
    <node name="pieces">
      {SLOTS.map((_, index) => (
        <Slot index={index} />
      ))}
    </node>
    {RULES.map((title, index) => (
      <Row size={[230, 126]} at={[248, 96 - index * 134]}>
        <sprite spriteFrame={`${look}/look/band`} size={[218, 34]} at={[0, 40]} />
        <Outlined text={title} fontSize={20} at={[0, 41]} />
        <Rich name={`rule${index + 1}`} fontSize={20} lineHeight={24} size={[206, 76]} at={[0, -20]} />
      </Row>
    ))}
    <TextButton
      name="dh"
      tone="gold"
      text="兑换碎片"
      at={[JOKER_X - 98, -194]}
      onClick={call(Activity416Guess, 'clickBtnCb', GuessButton.EXCHANGE)}
    />
    <TextButton
      name="hc"
      text="合成小丑"
      autoGrey
      at={[JOKER_X + 98, -194]}
      onClick={call(Activity416Guess, 'clickBtnCb', GuessButton.COMPOSE)}
    />
  </node>
);
