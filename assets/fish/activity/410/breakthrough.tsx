/*
 * Lays out the panel where two S cards become one SSR card, and the effect that celebrates it. The
 * component at the root is given the names of the three places and the paths of the two counts,
 * and the buttons report back to its `clickBtnCb`. Both the panel's "view" and the effect layer
 * "eff" start inactive, so neither shows until something switches it on.
 */
import { buttonSizes, Dim, Icon, Outlined, panelSizes, Text, TextButton } from '@game/assets/theme';
import {
  Activity410Breakthrough,
  BreakthroughButton,
} from '@game/client/handle/layerScript/Activity/410/Activity410Breakthrough';
import { call, type Children, type Clip, ease, Skeleton } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Both buttons share one handler and differ only in the argument it receives.
 */
const press = (button: string) => call(Activity410Breakthrough, 'clickBtnCb', button);
/**
 * The file names are the keys under `player/` in the event's art, such as 'ka1' for the large S
 * card.
 */
const picture = (file: string) => `${look}/player/${file}`;

/**
 * One place in the sum: a whole card as its base, with the player's picture and name over it. The
 * grade mark comes later in the tree, so it lies above the player's picture.
 */
const Player = ({
  name,
  x,
  box,
  mark,
  children,
}: {
  name: string;
  x: number;
  /**
   * The base card and the mark are chosen apart, so they must be given for the same grade: 'ka1'
   * with 'S', 'ka0' with 'SSR'.
   */
  box: string;
  mark: string;
  /**
   * Extra nodes inside the place. The two cards that are spent put their "count" here, and the
   * result has none.
   */
  children?: Children;
}) => (
  <node name={name} at={[x, 48]}>
    <sprite spriteFrame={picture(box)} />
    <node name="minPlayerItem">
      <Icon name="icon" side={122} at={[0, 14]} />
      <Icon name="name" size={[122, 38]} at={[0, -72]} />
    </node>
    <Icon picture={picture(mark)} size={[76, 44]} at={[-44, 84]} />
    {children}
  </node>
);

/** The pair melts into light. */
const GATHER: Clip = {
  name: 'animation',
  seconds: 0.9,
  nodes: {
    left: {
      x: [
        [0, -230],
        [0.8, 0, ease.sineIn],
      ],
      scale: [1, 0.5],
      angle: [0, 360],
    },
    right: {
      x: [
        [0, 230],
        [0.8, 0, ease.sineIn],
      ],
      scale: [1, 0.5],
      angle: [0, -360],
    },
  },
};
/** The new card rises out of it. */
const RISE: Clip = {
  name: 'animation',
  seconds: 1.2,
  nodes: {
    rays: {
      scale: [
        [0, 0.2],
        [0.5, 2.4, ease.backOut],
        [1.2, 2.2],
      ],
      angle: [0, 90],
    },
    card: {
      scale: [
        [0, 0],
        [0.5, 1.3, ease.backOut],
        [1.2, 1.2],
      ],
    },
  },
};

/**
 * Names tie this tree together. 'first/count' is the text inside the place "first", and the clips
 * move "left", "right", "rays" and "card" by name, so a renamed node needs its path or clip
 * renamed as well. The pair stands at -230 and 230 because GATHER starts there; other values would
 * make it jump on the first frame.
 */
export default (
  <node name="breakthrough">
    <Activity410Breakthrough posNameAry={['first', 'second', 'result']} haveCounts={['first/count', 'second/count']} />
    <EventPanel look={look} title="球员突破" size={panelSizes.medium} onClose={press(BreakthroughButton.CLOSE)}>
      <node name="view" active={false}>
        <Player name="first" x={-242} box="ka1" mark="S">
          <Text name="count" fontSize={26} at={[0, -124]} />
        </Player>
        <Text text="+" fontSize={60} at={[-144, 50]} />
        <Player name="second" x={-46} box="ka1" mark="S">
          <Text name="count" fontSize={26} at={[0, -124]} />
        </Player>
        <Text text="=" fontSize={60} at={[86, 50]} />
        <Player name="result" x={224} box="ka0" mark="SSR" />
        <Text text="两张10级S卡可突破为SSR卡" fontSize={22} at={[-146, -168]} />
        <TextButton
          name="tpBtn"
          text="突破"
          tone="purple"
          autoGrey
          size={buttonSizes.medium}
          at={[224, -150]}
          onClick={press(BreakthroughButton.GO)}
        />
      </node>
    </EventPanel>
    <node name="eff" active={false}>
      <Dim />
      <node name="light">
        <Skeleton clips={[GATHER]} />
        <sprite name="left" spriteFrame={picture('ka1')} at={[-230, 0]} />
        <sprite name="right" spriteFrame={picture('ka1')} at={[230, 0]} />
      </node>
      <node name="spine">
        <Skeleton clips={[RISE]} />
        <sprite name="rays" spriteFrame={`${look}/burst`} />
        <node name="card">
          <sprite spriteFrame={picture('ka0')} />
          <Outlined text="SSR" fontSize={60} color="#ffe680" />
        </node>
      </node>
    </node>
  </node>
);
