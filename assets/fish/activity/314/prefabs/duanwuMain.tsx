/*
 * Assembles the festival's hub from its frame and six pages. The pages are handed to the main
 * layer as prefabs and not placed in the tree, where only the frame stands beside the script. For
 * each page built here, this is where the shared layout meets its component: the page passes node
 * names and the function given as `script` spreads them into the layer.
 */
import { BoartRaceLayer } from '@game/client/handle/layerScript/Activity/314/BoartRaceLayer';
import { DailyTaskItem } from '@game/client/handle/layerScript/Activity/314/DailyTaskItem';
import { DailyTaskLayer } from '@game/client/handle/layerScript/Activity/314/DailyTaskLayer';
import { DuanWuFestivalMainLayer } from '@game/client/handle/layerScript/Activity/314/DuanWuFestivalMainLayer';
import { DWRankLayer } from '@game/client/handle/layerScript/Activity/314/DWRankLayer';
import { GiftBagLayer } from '@game/client/handle/layerScript/Activity/314/GiftBagLayer';
import { ZongQingLayer } from '@game/client/handle/layerScript/Activity/314/ZongQingLayer';
import { props } from '@game/common/props/activity405';
import type { Clip } from '@game/engine';
import { FestivalFrame, festivalNodes } from '../parts/hub';
import { kitePage } from '../parts/kites';
import { look } from '../parts/look';
import { RankingPage, StallPage, TasksPage, TreatsPage } from '../parts/pages';
import { RacePage } from '../parts/race';
import { BOAT_AT, FLAGS } from '../parts/sizes';

/**
 * The order is that of `subContentPrefabs`: tab and page are matched by position, so an entry
 * added or moved in one list needs the same in the other.
 */
const TABS = ['纸鸢送福', '龙舟竞渡', '粽情端午', '每日任务', '端午礼包', '端午排行'];
const OARS = [0, 1, 2, 3];
/**
 * The angle while the idle clip plays, as that clip leaves the oars alone.
 */
const OAR_AT_REST = -78;
/** It fits a whole number of times into a row. */
const STROKE_SECONDS = 2 / 3;

/**
 * Every track ends on the value it starts from, so the loop has no jump.
 */
const IDLE: Clip = {
  name: 'idle',
  seconds: 2.4,
  loop: true,
  nodes: { body: { y: [0, 3, 0, -2, 0], angle: [0, 1, 0] } },
};

/**
 * One stroke per loop. An oar swings from -44 to -128 in 0.4 s and returns in the remaining 0.27
 * s, with the sound at 0.15 s. The flags go from 70 to 70 - 132 = -62, a whole repeat of their
 * pattern, so the jump back to the start can't be seen.
 */
const MOVE: Clip = {
  name: 'move',
  seconds: STROKE_SECONDS,
  loop: true,
  events: [[0.15, 'playEffect', `${look}/stroke`]],
  nodes: {
    flags: { x: [-BOAT_AT[0], -BOAT_AT[0] - FLAGS] },
    body: { x: [0, 16, 6, 0], y: [0, 4, -2, 0], angle: [0, 3, -1, 0] },
    ...Object.fromEntries(
      OARS.map(oar => [
        `body/oar${oar}`,
        {
          angle: [
            [0, -44],
            [0.4, -128],
            [STROKE_SECONDS, -44],
          ],
        },
      ]),
    ),
  },
};

/**
 * The flags are children of the boat, so 70 is added to centre them on the scene, and they lie
 * behind the body. The oars stand at -96, -48, 0 and 48, and an anchor of 0.1 makes them turn near
 * one end instead of the middle. Their names must match the `body/oar` paths in `MOVE`.
 */
const racePage = (
  <RacePage look={look} script={nodes => <BoartRaceLayer {...nodes} />} clips={[IDLE, MOVE]} verb="划龙舟">
    <sprite name="flags" spriteFrame={`${look}/flags`} at={[-BOAT_AT[0], 30]} />
    <node name="body" scale={0.92}>
      <sprite spriteFrame={`${look}/boat`} />
      {OARS.map(oar => (
        <sprite
          name={`oar${oar}`}
          spriteFrame={`${look}/oar`}
          anchor={[0.1, 0.5]}
          at={[-96 + 48 * oar, -22]}
          angle={OAR_AT_REST}
        />
      ))}
    </node>
  </RacePage>
);

/**
 * Three dumplings for the three slots that the page binds; their order decides which number a
 * click reports.
 */
const treatsPage = (
  <TreatsPage
    look={look}
    script={nodes => <ZongQingLayer {...nodes} />}
    hint="捕鱼掉落粽子，剥开必有惊喜"
    verb="剥粽子"
    names={[props.DATE_DUMPLING, props.MEAT_DUMPLING, props.YOLK_DUMPLING].map(({ fullname }) => fullname)}
  />
);

const tasksPage = (
  <TasksPage
    look={look}
    script={nodes => <DailyTaskLayer {...nodes} />}
    hint="完成任务，赢取船桨与粽子"
    row={nodes => <DailyTaskItem {...nodes} />}
  />
);

export default (
  <node name="duanwuMain">
    <DuanWuFestivalMainLayer
      {...festivalNodes(TABS)}
      subContentPrefabs={[
        kitePage,
        racePage,
        treatsPage,
        tasksPage,
        <StallPage look={look} script={nodes => <GiftBagLayer {...nodes} />} picture="fish/common3/mall/zongzi" />,
        <RankingPage look={look} script={nodes => <DWRankLayer {...nodes} />} />,
      ]}
    />
    <FestivalFrame look={look} tabs={TABS} plate="theme/paper" />
  </node>
);
