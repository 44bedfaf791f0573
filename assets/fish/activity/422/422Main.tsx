/*
 * Builds the dragon boat hub and its five pages. Each page is a tree of its own with its script at
 * the root, and the hub's script receives all five as subContentPrefabs. Layout shared with other
 * boat events comes from the dragonBoats parts, which also supply the matching sets of node names
 * spread into the scripts; this event adds its pictures, texts and extra buttons.
 */
import { colors, Outlined, TextButton, Toast } from '@game/assets/theme';
import { Activity422LongZhouCar } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouCar';
import { Activity422LongZhouChaoJi } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouChaoJi';
import { Activity422LongZhouShengHui } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouShengHui';
import { Activity422LongZhouXunLian } from '@game/client/handle/layerScript/Activity/422/Activity422LongZhouXunLian';
import { Activity422MainView } from '@game/client/handle/layerScript/Activity/422/Activity422MainView';
import { Activity422XiangZong } from '@game/client/handle/layerScript/Activity/422/Activity422XiangZong';
import { MilestonePage } from '@game/client/handle/layerScript/Activity/kit/MilestonePage';
import { Animation, call, type Clip, ease, Skeleton } from '@game/engine';
import { BELOW_HEAD, HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { CaptionedTaskButton } from '../dragonBoats/parts/buttons';
import { BoatRace, CheerPackButton, MATCH_NODES } from '../dragonBoats/parts/match';
import { PARTY_NODES, PartyHall } from '../dragonBoats/parts/party';
import { DUMPLING_NODES, DumplingTable, TRAINING_NODES, TrainingGround } from '../dragonBoats/parts/stagePages';
import { look } from './parts/look';

/**
 * One element serves both the dumpling and the training page, so its handler is named on
 * MilestonePage and not on the script of either.
 */
const taskButton = <CaptionedTaskButton onClick={call(MilestonePage<never>, 'onItemClick')} />;

/**
 * The track runs from 20 to 336. The hint named tips starts hidden and is handed to the script
 * through p_tipsNode. The pack icon is a path outside the look's folder, filled by this event's
 * art.
 */
const dumplingPage = (
  <node name="dumplingPage">
    <Activity422XiangZong {...DUMPLING_NODES} p_tipsNode="tips" />
    <DumplingTable
      look={look}
      track={{ start: 20, length: 316 }}
      button={taskButton}
      picture={`${look}/steamer`}
      verb="吃粽子"
      packIcon="fish/common3/mall/zongzi"
    >
      <Toast name="tips" size={[290, 40]} at={[218, 205]} active={false}>
        <Outlined text="购买礼盒，领取累计奖励" fontSize={20} color={colors.gold} />
      </Toast>
    </DumplingTable>
  </node>
);

/**
 * Rocks the spine node, while STROKES moves the boat inside it. Keeping them on separate nodes
 * lets both motions add up instead of overwriting each other. All curves end where they begin, so
 * the loop is seamless.
 */
const SWELL: Clip = {
  name: 'swell',
  seconds: 2.6,
  loop: true,
  easing: ease.sineInOut,
  nodes: { spine: { y: [0, 6, 0], angle: [-1, 1.5, -1] }, wave: { x: [-8, 8, -8] } },
};
/**
 * Number of each oar, used for its node name, its track in STROKES and its place: 48 * oar - 90
 * gives -90, -42, 6 and 54.
 */
const OARS = [0, 1, 2, 3];
/**
 * Both the sprites' own angle and the first and last key of a stroke, so the oars don't jump when
 * the clip starts or ends. The pull from -45 to -130 falls in the same spans, 0.12 to 0.4 and 0.64
 * to 0.92, in which the boat surges forward.
 */
const OAR_AT_REST = -80;
/** Two strong strokes, and the current carries the boat back. */
const STROKES: Clip = {
  name: 'animation',
  seconds: 2,
  nodes: {
    boat: {
      x: [
        [0, 0],
        [0.12, 0],
        [0.4, 26, ease.sineOut],
        [0.64, 28],
        [0.92, 54, ease.sineOut],
        [1.2, 56],
        [2, 0, ease.sineInOut],
      ],
      angle: [0, 3, 0, 3, 0, 0],
    },
    ...Object.fromEntries(
      OARS.map(oar => [
        `boat/oar${oar}`,
        {
          angle: [
            [0, OAR_AT_REST],
            [0.12, -45],
            [0.4, -130, ease.sineOut],
            [0.64, -45],
            [0.92, -130, ease.sineOut],
            [1.3, OAR_AT_REST],
          ],
        },
      ]),
    ),
  },
};

/**
 * The swell plays from loading on, but the strokes are only registered on the skeleton here. Their
 * paths start at the spine node, so boat and its oars must remain nested as they are. Each oar
 * turns about a point a fifth along its length, not its middle.
 */
const trainingPage = (
  <node name="trainingPage">
    <Activity422LongZhouXunLian {...TRAINING_NODES} />
    <TrainingGround
      look={look}
      track={{ start: -357, length: 346, margin: 30 }}
      button={taskButton}
      caption="已划行"
      water={`${look}/course`}
    >
      <node name="current" at={[-20, -10]}>
        <Animation clips={[SWELL]} playOnLoad />
        <node name="spine">
          <Skeleton clips={[STROKES]} />
          <sprite name="boat" spriteFrame={`${look}/crewedBoat`} scale={0.82}>
            {OARS.map(oar => (
              <sprite
                name={`oar${oar}`}
                spriteFrame={`${look}/oar`}
                anchor={[0.2, 0.5]}
                at={[48 * oar - 90, -22]}
                angle={OAR_AT_REST}
              />
            ))}
          </sprite>
        </node>
        <sprite name="wave" spriteFrame={`${look}/wave`} at={[0, -66]} />
      </node>
    </TrainingGround>
  </node>
);

/**
 * The race itself comes from BoatRace; the ranking and cheer pack buttons are passed in as its
 * children.
 */
const matchPage = (
  <node name="matchPage">
    <Activity422LongZhouChaoJi {...MATCH_NODES} />
    <BoatRace look={look} water={`${look}/course`}>
      <TextButton
        name="ranking"
        text="排行"
        tone="blue"
        size={[74, 46]}
        fontSize={21}
        at={[214, 1]}
        onClick={call(Activity422LongZhouChaoJi, 'onRank')}
      />
      <CheerPackButton at={[312, 1]} />
    </BoatRace>
  </node>
);

/**
 * PartyHall takes the extra buttons in two places: the upgrade in its head, and the pair for
 * fishing and unlocking among the offers. All three call this page's own script.
 */
const partyPage = (
  <node name="partyPage">
    <Activity422LongZhouShengHui {...PARTY_NODES} />
    <PartyHall
      look={look}
      item="/fish/bag/icon/142202"
      inHead={
        <TextButton
          name="upgrade"
          text="升级"
          tone="gold"
          size={[84, 46]}
          fontSize={21}
          at={[202, 1]}
          onClick={call(Activity422LongZhouShengHui, 'onLevelUp')}
        />
      }
      offers={
        <>
          <TextButton
            name="go"
            text="去捕鱼"
            tone="blue"
            size={[126, 46]}
            at={[150, 145]}
            onClick={call(Activity422LongZhouShengHui, 'onGoto')}
          />
          <TextButton
            name="unlock"
            text="解锁礼包"
            tone="gold"
            size={[150, 46]}
            at={[298, 145]}
            onClick={call(Activity422LongZhouShengHui, 'onBuyGift')}
          />
        </>
      }
    />
  </node>
);

/**
 * Here p_pagePre is a whole prefab given to the script, not a node name. The page view doesn't
 * follow touches, so turning is left to the two buttons. The blocker comes after them and spans
 * -125 to 125, which covers both: they reach from -120 to 116.
 */
const cartPage = (
  <node name="cartPage">
    <Activity422LongZhouCar
      p_pageView="stops"
      p_pagePre={<PackSlots look={look} marksSoldOut at={[0, 0]} />}
      p_blockNode="block"
    />
    <PageHead look={look} text="美食车一站一味，每日限购" />
    <pageView name="stops" size={BELOW_HEAD.size} at={BELOW_HEAD.at} followsTouch={false} />
    <node name="turns" at={[250, 204]}>
      <TextButton
        name="back"
        text="上一站"
        tone="gold"
        size={[112, 46]}
        at={[-64, 0]}
        onClick={call(Activity422LongZhouCar, 'onClickLeft')}
      />
      <TextButton
        name="on"
        text="下一站"
        tone="gold"
        size={[112, 46]}
        at={[60, 0]}
        onClick={call(Activity422LongZhouCar, 'onClickRight')}
      />
      <blocker name="block" size={[250, 60]} />
    </node>
  </node>
);

/**
 * Pages, tab titles and dot keys are matched by position: page 2 is the race, its title is the
 * third and its dot is ACT_422:rp2. Add or move a page in all three lists.
 */
export default (
  <node name="422Main">
    <Activity422MainView
      {...HUB_NODES}
      subContentPrefabs={[dumplingPage, trainingPage, matchPage, partyPage, cartPage]}
    />
    <HubFrame
      look={look}
      tabs={['品香粽', '龙舟训练', '超级龙舟', '龙舟盛会', '美食车']}
      dotKeys={[0, 1, 2, 3, 4].map(tab => `ACT_422:rp${tab}`)}
      onRule={call(Activity422MainView, 'clickRule')}
    />
  </node>
);
