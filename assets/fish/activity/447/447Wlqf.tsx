/*
 * Stages a party of five dragons, each under a lantern with an award and above a bar of progress.
 * Pressing a lantern sends its index to clickDlCb, and the three offering buttons send their
 * amounts to clickBtnCb. Two hidden layers wait for Activity447DanceWish: "wishes", with eight
 * lights and a bare node at each dragon's place, and "effect", where the whole group dances. Nodes
 * are found by name, and the dragons' names also serve as the clip's paths.
 */
import { Bar, Dim, Icon, Outlined, Rays, TextButton, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447DanceWish } from '@game/client/handle/layerScript/Activity/447/Activity447DanceWish';
import { DANCE } from '@game/common/data/activity447';
import { call, type Clip, type Curves, Skeleton } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look } from './parts/look';
import { Dragon, PlayScene } from './parts/PlayScene';

/**
 * Each entry is a breed, a node's name and a part of the clip's paths at once. Its position
 * decides which lantern hangs above it, so reordering the list changes the dragon that goes with
 * index 0.
 */
const DRAGONS = ['lvlong', 'honglong', 'zilong', 'bailong', 'fenlong'];
/**
 * Spreads the dragons evenly about the middle: with five of them, index 0 stands at -412, index 2
 * at 0 and index 4 at 412. The lanterns use it too, so each stays above its dragon.
 */
const xOf = (index: number) => (index - (DRAGONS.length - 1) / 2) * 206;
/**
 * Shared with the bare nodes in "wishes", which must lie exactly where the dragons stand.
 */
const DRAGON_Y = -52;
/**
 * Centred like the dragons, 60 apart: from x -210 to 210, with every second light raised by 20.
 */
const LIGHTS = 8;
/**
 * Each word names both a node and the end of its picture's path. All three nodes start hidden, so
 * the script must show the one that applies.
 */
const LANTERN_STATES = ['already', 'normal', 'light'];

/** They leap in turn, as a wave runs through a dancing dragon. */
const leap = (index: number): Curves => ({
  y: [0, 1, 2, 3, 4, 5, 6, 7, 8].map(step => 70 * Math.sin((step + index) * 1.4)),
  angle: [0, 1, 2, 3, 4, 5, 6, 7, 8].map(step => 14 * Math.cos((step + index) * 1.4)),
  scale: [0.2, 0.9, 0.9, 0.9, 0.9, 0.9, 0.9, 0.9, 0.4],
});

/**
 * The keys are paths below the node "dance", so they must follow the names of its children. The
 * dragons differ only by a shift: what index 0 does at step 1, a y of about 69, index 1 does at
 * step 0. Rays and banner fade or shrink to nothing at the end, but the dragons stop at a scale of
 * 0.4, so the clip alone does not clear the stage.
 */
const DANCING: Clip = {
  name: 'animation',
  seconds: 2.4,
  nodes: {
    rays: { angle: [0, 160], opacity: [0, 255, 255, 255, 0] },
    banner: { scale: [0, 1.4, 1.3, 1.3, 1.3, 1.3, 0], y: [-170, -170] },
    ...Object.fromEntries(DRAGONS.map((name, index) => [`stage/${name}`, leap(index)])),
  },
};

/**
 * Arguments travel as text, hence String(index) and the template around DANCE. Both "wishes" and
 * "effect" come last in the scene, to lie over the dragons and buttons.
 */
export default (
  <node name="447Wlqf">
    <Activity447DanceWish
      awardLayout="lanterns"
      haveAssets="stock"
      costAssets="price"
      needAssets="missing"
      needNode="need"
      btnOneKey="oneKey"
      skipIcon="tick"
      effNode="effect"
      spineNode="dance"
      animateNode="wishes"
    />
    <PlayScene scene="street">
      <node name="lanterns">
        {DRAGONS.map((_, index) => (
          <node name={`lantern${index}`} at={[xOf(index), 138]}>
            <node name="state">
              {LANTERN_STATES.map(state => (
                <sprite name={state} spriteFrame={`${look}/party/lantern-${state}`} active={false} />
              ))}
            </node>
            <AwardCell side={70} />
            <Icon name="already" picture="theme/tick" side={54} at={[20, -10]} active={false} />
            <button
              name="btns"
              size={[130, 150]}
              dips={false}
              onClick={call(Activity447DanceWish, 'clickDlCb', String(index))}
            />
          </node>
        ))}
      </node>
      <node name="dragons">
        {DRAGONS.map((name, index) => (
          <node name={name} at={[xOf(index), DRAGON_Y]}>
            <Dragon breed={name} scale={0.66} />
            <Bar name="pro" dark tone="gold" size={[150, 22]} at={[0, -116]} />
          </node>
        ))}
      </node>
      <Outlined text="神龙唤醒即点亮灯笼；一键祈福时群龙起舞，所献彩球皆有回礼" fontSize={20} at={[0, -206]} />
      <Toast size={[350, 48]} at={[-366, -262]}>
        <Outlined text="每条神龙" fontSize={20} at={[-124, 0]} />
        <Purse name="price" width={96} at={[-30, 0]} />
        <node name="need" at={[98, 0]}>
          <Outlined text="还差" fontSize={20} at={[-50, 0]} />
          <Purse name="missing" width={90} at={[28, 0]} />
        </node>
      </Toast>
      <TextButton
        text="献彩球1个"
        tone="blue"
        at={[-90, -262]}
        onClick={call(Activity447DanceWish, 'clickBtnCb', '1')}
      />
      <TextButton
        text="献彩球5个"
        tone="gold"
        at={[96, -262]}
        onClick={call(Activity447DanceWish, 'clickBtnCb', '5')}
      />
      <TextButton
        name="oneKey"
        text="一键祈福"
        at={[282, -262]}
        onClick={call(Activity447DanceWish, 'clickBtnCb', `${DANCE}`)}
      />
      <button name="skip" size={[170, 60]} at={[462, -262]} onClick={call(Activity447DanceWish, 'clickSkipAnimation')}>
        <sprite spriteFrame="theme/box" at={[-54, 0]} />
        <sprite name="tick" spriteFrame="theme/tick" at={[-54, 0]} />
        <Outlined text="跳过动画" fontSize={22} at={[22, 0]} />
      </button>
      <node name="wishes" active={false}>
        <node name="dragon">
          {DRAGONS.map((name, index) => (
            <node name={name} at={[xOf(index), DRAGON_Y]} />
          ))}
        </node>
        <node name="lights">
          {Array.from({ length: LIGHTS }, (_, index) => (
            <sprite
              name={`light${index}`}
              spriteFrame={`${look}/party/wish`}
              at={[(index - (LIGHTS - 1) / 2) * 60, -230 + 20 * (index % 2)]}
            />
          ))}
        </node>
      </node>
      <node name="effect" active={false}>
        <Dim />
        <node name="dance">
          <Skeleton clips={[DANCING]} />
          <Rays name="rays" />
          <node name="stage" at={[0, 40]}>
            {DRAGONS.map((name, index) => (
              <node name={name} at={[xOf(index), 0]}>
                <Dragon breed={name} />
              </node>
            ))}
          </node>
          <sprite name="banner" spriteFrame={`${look}/party/streetTitle`} />
        </node>
      </node>
    </PlayScene>
  </node>
);
