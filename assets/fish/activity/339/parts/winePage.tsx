/*
 * Lays out one page of the activity: a backdrop, a waiter moved by two clips, a button that pours
 * wine, the progress and the errands. Activity_339DaJiu receives its nodes as names, so the
 * strings in its props must match names inside the page. Clicks run the other way, from the button
 * and the errand slots through call to methods of that component. The clips find the waiter's
 * parts by path, so figure, figure/head and figure/arm must keep those names.
 */
import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { colors, Icon, LEFT, Text } from '@game/assets/theme';
import { Activity_339DaJiu } from '@game/client/handle/layerScript/Activity/339/Activity_339DaJiu';
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, ease, Skeleton } from '@game/engine';
import { AWARD_PANELS, Errands, Make, Materials, MIDDLE, Progress, Scene } from './chores';
import { look } from './look';

/** The waiter waits, or brings the jar. */
const MOVES: Clip[] = [
  {
    name: 'animation1',
    seconds: 2.8,
    easing: ease.sineInOut,
    nodes: {
      figure: { y: [0, 5, 0] },
      'figure/head': { angle: [-3, 4, -3] },
      'figure/arm': { angle: [0, 6, 0] },
    },
  },
  {
    name: 'animation2',
    seconds: 2.2,
    easing: ease.sineInOut,
    events: [[0.2, 'playEffect', `${look}/pour`]],
    nodes: {
      figure: { x: [0, -60, 90, 120, 120, 0], y: [0, 16, 0, 16, 0, 0], angle: [0, 5, -6, -4, -4, 0] },
      'figure/head': { angle: [0, 6, -6, 8, 0] },
      'figure/arm': { angle: [0, 20, 34, -26, -26, 0] },
    },
  },
];

/**
 * The names points, cost and progress are set on nodes further down, so renaming one means
 * changing the matching prop as well. onLook receives a slot and passes it on to showGiftAward as
 * its argument.
 */
export const winePage = (
  <node name="day6">
    <Activity_339DaJiu
      jiuPiao1="material0"
      jiuPiao2="cost"
      score="points"
      curProgress="progress"
      taskList="list"
      giftNode="gifts"
      awardPlane={AWARD_PANELS}
    />
    <Scene picture={`${look}/texture/bg_qdj`} />
    <node name="xiaoer" at={[MIDDLE - 30, 26]} scale={0.98}>
      <ClipSound />
      <Skeleton clips={MOVES} />
      <LayeredFigure folder={`${look}/waiter`} />
    </node>
    <Materials count={1} />
    <Progress name="progress" />
    <Make
      text="打酒"
      picture={`${look}/texture/jiu`}
      width={420}
      at={[MIDDLE, -218]}
      onClick={call(Activity_339DaJiu, 'clickDaJiuCb')}
    >
      <Text name="points" fontSize={20} color={colors.good} at={[40, 70]} />
      <node name="cost" at={[40, 26]}>
        <Icon name="icon" side={48} at={[-18, 0]} />
        <Text name="value" fontSize={24} anchor={LEFT} at={[12, 0]} />
      </node>
    </Make>
    <Errands chests={[0, 1].map(chestOf)} onLook={slot => call(Activity_339DaJiu, 'showGiftAward', slot)} />
  </node>
);
