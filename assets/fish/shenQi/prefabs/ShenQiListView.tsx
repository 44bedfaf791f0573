/*
 * Shows the artifacts as a scrolling grid of cards with realm tabs, preceded by an opening
 * animation. The view script gets the `shelf` with the content and the `opening` node as separate
 * parts, and fills cards through `listCall`. The opening is drawn after the shelf, so it lies over
 * it. Its clip addresses nodes by name, so the `artifact` names in the clip and in the tree must
 * match.
 */
import { Icon, LEFT, Outlined, Padlock, RedDot, RIGHT, SignButton, TextButton, Toast } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { ShenQiListCell as Cell } from '@game/client/handle/layerScript/shenQi/ShenQiListCell';
import { OPENING_SECONDS, ShenQiListView as View } from '@game/client/handle/layerScript/shenQi/ShenQiListView';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type Curves, ease, type Pair, Skeleton } from '@game/engine';
import { look, RES } from '../parts/look';
import { Plaque, Seal, Sky, Stars } from '../parts/pieces';

/**
 * Three cards and two gaps of 12 make exactly the list's width of 1044; change the two together.
 */
const CARD: Pair = [340, 236];
const IDS = range(1, 10);
/**
 * Shared by the icon, the activation hint and the figure, which take the same place on the card.
 */
const FIGURE_AT: Pair = [-92, 10];
/**
 * The clip ends slightly before the opening time set by the view's script.
 */
const END = OPENING_SECONDS - 0.05;

/** The artifacts leave the seal one after another, circle it, and scatter. */
function appear(sqId: number): Curves {
  // Measured clockwise from the top, since x takes the sine and y the cosine; the ids share the
  // full circle evenly.
  const angle = (sqId * 2 * Math.PI) / IDS.length;
  // Each id starts 0.1 seconds after the one before: id 5 leaves at 0.7 and arrives at 1.1.
  // Arrival must come before `END - 0.4`, or the keys below would be out of order; an id of 10
  // arrives at 1.6.
  const [from, there] = [0.2 + sqId * 0.1, 0.6 + sqId * 0.1];
  // One coordinate over time: out from the centre, a rest at `reach`, then on to three times as
  // far in the last 0.4 seconds.
  const outwards = (reach: number) =>
    [
      [from, 0],
      [there, reach, ease.backOut],
      [END - 0.4, reach],
      [END, reach * 3, ease.quadIn],
    ] as const;
  // The reaches of 400 and 230 make the ring an ellipse, wider than high.
  return {
    x: outwards(400 * Math.sin(angle)),
    y: outwards(230 * Math.cos(angle)),
    scale: [
      [from, 0],
      [there, 0.55],
    ],
  };
}

/**
 * The whole node fades in the last 0.3 seconds, while the artifacts are still flying apart. The
 * `seal` key finds the node through the default name that `Seal` gives itself; its own turning
 * changes only the angle, so it does not clash with the scale here.
 */
const OPENING: Clip = {
  name: 'animation',
  seconds: END,
  nodes: {
    '.': {
      opacity: [
        [END - 0.3, 255],
        [END, 0],
      ],
    },
    seal: {
      scale: [
        [0, 0],
        [0.5, 1, ease.backOut],
      ],
    },
    words: {
      scale: [
        [1.1, 0],
        [1.5, 1.2, ease.backOut],
      ],
    },
    ...Object.fromEntries(IDS.map(sqId => [`artifact${sqId}`, appear(sqId)])),
  },
};

/**
 * The curves move the hand itself and set its whole position, so the sprite needs no `at`.
 */
const BOB: Clip = { name: 'bob', seconds: 2, loop: true, nodes: { '.': { x: [46, 36, 46], y: [-6, 4, -6] } } };

/**
 * Two plaques of equal size lie on each other: `block`, a faint one with just a seal, and
 * `normal`, which carries the cell script and all the content. The stars and the moon count also
 * share one place.
 */
const Card = () => (
  <node size={CARD}>
    <Plaque name="block" size={CARD} opacity={110}>
      <Seal scale={0.4} opacity={90} />
    </Plaque>
    <Plaque name="normal" size={CARD}>
      <Cell icon="iconBg/icon" lock="figure/lock" moonCount="moons/count" sqName="name" />
      <button name="iconBg" size={[150, 150]} at={FIGURE_AT} onClick={call(Cell, 'onClickActivity')}>
        <node name="icon" scale={0.6} />
      </button>
      <node name="activityTips" at={FIGURE_AT}>
        <sprite spriteFrame="theme/chosen" size={[150, 150]} />
        <Outlined text="点击激活" fontSize={26} color="#8be95a" at={[0, -50]} />
        <sprite name="shouzhi" spriteFrame={`${RES}hand`}>
          <Animation clips={[BOB]} playOnLoad />
        </sprite>
      </node>
      <Toast name="wjhTips" size={[110, 36]} at={[FIGURE_AT[0], FIGURE_AT[1] - 52]}>
        <Outlined text="未激活" />
      </Toast>
      <node name="figure" at={FIGURE_AT}>
        <Padlock on={150} side={42} />
      </node>
      <Stars side={24} at={[-92, 96]} />
      <node name="moons" at={[-92, 96]}>
        <Icon picture={`${RES}moon`} side={28} at={[-20, 0]} />
        <Outlined name="count" anchor={LEFT} />
      </node>
      <Icon name="name" size={[170, 42]} at={[72, 88]} />
      <Outlined name="level" fontSize={20} color="#ffe680" at={[72, 54]} />
      <Outlined name="jcNameLb" fontSize={18} lineHeight={23} wrap size={[166, 0]} anchor={[0, 1]} at={[-12, 40]} />
      <Outlined name="jcShuLb" fontSize={18} lineHeight={23} color="#8be95a" anchor={[1, 1]} at={[160, 40]} />
      <Outlined name="activateDesc" fontSize={20} color="#ffb46a" size={[196, 26]} anchor={LEFT} at={[-156, -86]} />
      <Outlined name="leftTime" fontSize={18} color="#ff9a9a" anchor={RIGHT} at={[-20, -86]} />
      <TextButton
        name="chakanBtn"
        tone="gold"
        text="查看"
        size={[108, 46]}
        at={[102, -84]}
        onClick={call(Cell, 'clickMore')}
      />
      <RedDot name="red_point" at={[158, 106]} />
    </Plaque>
  </node>
);

/**
 * The artifacts and the title of the opening begin at scale 0 because their first keys come after
 * the clip has started; otherwise they would show until then.
 */
export default (
  <Sky name="ShenQiListView" onClose={call(View, 'onClickClose')}>
    <View p_list="list" p_animSpine="opening" p_contentNode="shelf" p_tagList="realms" />
    <node name="shelf">
      <Icon picture={`${look}/look/title`} size={[420, 96]} at={[-330, 266]} />
      <TabList name="realms" kind="top" texts={['魔界', '凡界', '天界']} at={[40, 244]} />
      <list
        name="list"
        size={[1044, 488]}
        columns={3}
        gap={12}
        at={[0, -40]}
        row={<Card />}
        render={call(View, 'listCall')}
      />
      <node name="arrows" active={false}>
        <SignButton sign="left" at={[-534, -40]} onClick={call(View, 'onClickLeft')} />
        <SignButton sign="right" at={[534, -40]} onClick={call(View, 'onClickRight')} />
      </node>
    </node>
    <node name="opening">
      <Skeleton clips={[OPENING]} />
      <Seal opacity={255} />
      {IDS.map(sqId => (
        <sprite name={`artifact${sqId}`} spriteFrame={`${RES}figure${sqId}`} scale={0} />
      ))}
      <sprite name="words" spriteFrame={`${look}/look/title`} scale={0} />
    </node>
  </Sky>
);
