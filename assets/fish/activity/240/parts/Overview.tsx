/*
 * Shows the atlas as an open book with a button for each island and for the clearance award, each
 * with a chest whose contents appear in a tip. One index runs through it all: it picks the place
 * in STOPS, the name, the picture and the node names, and goes as text to the click handlers.
 * Levels receives the nodes as lists in that same order.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, Rays, Toast } from '@game/assets/theme';
import { RichManLayer } from '@game/client/handle/Game/miniGames/richMan/RichManLayer';
import { RichManLevelShowLayer as Levels } from '@game/client/handle/Game/miniGames/richMan/RichManLevelShowLayer';
import { BOARDS } from '@game/common/data/diceBoards';
import { Animation, call } from '@game/engine';
import { OPEN_BOOK, SHINE, WOBBLE } from './clips';
import { look, pictureOf, STOPS } from './look';
import { PropCell } from './PropCell';

/**
 * The award follows the boards, so its index is the number of boards. STOPS must have a place for
 * each entry, and the rays below count on the award being at index 5.
 */
const NAMES = [...BOARDS.map(({ name }) => name), '通关大奖'];
/**
 * For example, each('flag') gives flag0 to flag5, in the order of the stops.
 */
const each = (name: string) => NAMES.map((_, index) => `${name}${index}`);

/**
 * The chest is a sibling of the island's button and not its child, so a tap on it calls boxClick
 * rather than levelClick. The gold disc is outside the animated button and stays still while the
 * chest wobbles.
 */
const Stop = ({ index }: { index: number }) => (
  <node at={STOPS[index]}>
    <button
      name={`level${index}`}
      spriteFrame={pictureOf(`island${index}`)}
      onClick={call(Levels, 'levelClick', `${index}`)}
    >
      <sprite spriteFrame={`${look}/look/band`} size={[132, 38]} at={[-14, -66]}>
        <Outlined text={NAMES[index]} at={[0, 2]} />
      </sprite>
      <sprite name={`lock${index}`} spriteFrame="theme/disc-navy" size={[42, 42]} at={[58, 44]}>
        <Icon picture="theme/lock" side={27} at={[0, 2]} />
      </sprite>
      <sprite name={`flag${index}`} spriteFrame={pictureOf('piece')} at={[-66, 58]} active={false}>
        <Float y={58} seconds={1.4} />
      </sprite>
    </button>
    <sprite spriteFrame="theme/disc-gold" size={[66, 66]} at={[82, -58]}>
      <button name={`box${index}`} size={[66, 66]} onClick={call(Levels, 'boxClick', `${index}`)}>
        <Animation clips={[WOBBLE]} />
        <Icon name="chest" picture={pictureOf('chest')} side={56} at={[0, 3]} />
      </button>
    </sprite>
  </node>
);

/**
 * Placed by the same stop as its chest, so that the panel sits just above the gold disc. The
 * layout starts empty, for the cells made from p_awardPre.
 */
const Tip = ({ index }: { index: number }) => (
  <node name={`tip${index}`} at={[STOPS[index][0] + 70, STOPS[index][1] - 12]} active={false}>
    <sprite spriteFrame="theme/row-dark" size={[166, 90]} at={[0, 33]} />
    <layout name={`cells${index}`} gap={8} at={[0, 33]} align="center" />
  </node>
);

/**
 * The sea is a button behind the book and catches taps that miss the stops. Tips come after all
 * the stops, so that no neighbouring island covers them. The mask is last, so it can block the
 * whole screen once active.
 */
export const Overview = () => (
  <node name="MainLayer">
    <Levels
      p_currentFalgNode={each('flag')}
      p_lockNode={each('lock')}
      p_boxAwardNodeAry={each('box')}
      p_boxAwardTipsNodeAry={each('tip')}
      p_boxAwardTipsLayoutAry={each('cells')}
      p_awardPre={<PropCell spriteFrame="theme/cell" />}
      p_clearanceAwardAnim="clearance"
      p_hideNode="hint"
      p_bookAnim="book"
      p_maskNode="mask"
    />
    <button
      name="sea"
      spriteFrame={`${look}/look/backdrop`}
      size={BACKDROP_SIZE}
      dips={false}
      silent
      onClick={call(Levels, 'awardTipsToucClick')}
    />
    <node name="book" at={[0, -26]}>
      <Animation clips={[OPEN_BOOK]} />
      <sprite name="atlas" spriteFrame={pictureOf('atlas')} />
      <node name="stops">
        <Rays name="clearance" size={[320, 320]} at={STOPS[5]} opacity={0}>
          <Animation clips={[SHINE]} />
        </Rays>
        {NAMES.map((_, index) => (
          <Stop index={index} />
        ))}
        {NAMES.map((_, index) => (
          <Tip index={index} />
        ))}
      </node>
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[420, 96]} at={[0, 266]} />
    <Toast name="hint" size={[320, 40]} at={[0, -284]}>
      <Outlined text="点击一座小岛，出发吧！" />
    </Toast>
    <CloseButton at={[520, 272]} onClick={call(RichManLayer, 'closeClick')} />
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
