/*
 * Assembles an event hub with seven tabs out of page layouts shared with the dragon boat event.
 * Each page pairs a component for its logic with a shared layout, and the node names that link the
 * two mostly come from constants such as DUMPLING_NODES. The hub receives the pages as templates,
 * while its frame draws the tabs, the notification dots and the rules button.
 */
import { colors, Icon, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activit441Yyzb } from '@game/client/handle/layerScript/Activity/441/Activit441Yyzb';
import { Activity441Djxl } from '@game/client/handle/layerScript/Activity/441/Activity441Djxl';
import { Activity441Gift } from '@game/client/handle/layerScript/Activity/441/Activity441Gift';
import { Activity441Htsh } from '@game/client/handle/layerScript/Activity/441/Activity441Htsh';
import { Activity441MainView } from '@game/client/handle/layerScript/Activity/441/Activity441MainView';
import { Activity441Stxb } from '@game/client/handle/layerScript/Activity/441/Activity441Stxb';
import { Activity441Task } from '@game/client/handle/layerScript/Activity/441/Activity441Task';
import { MilestonePage } from '@game/client/handle/layerScript/Activity/kit/MilestonePage';
import { StageTaskRow } from '@game/client/handle/layerScript/Activity/kit/rows/StageTaskRow';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { Animation, call, type Clip, ease, Skeleton } from '@game/engine';
import { StateFaces } from '../dragonBoats/parts/buttons';
import { BoatRace, CheerPackButton, MATCH_NODES } from '../dragonBoats/parts/match';
import { PARTY_NODES, PartyHall } from '../dragonBoats/parts/party';
import { DUMPLING_NODES, DumplingTable, TRAINING_NODES, TrainingGround } from '../dragonBoats/parts/stagePages';
import { BELOW_HEAD, HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { GoFishing } from '../kit/parts/tasks';
import { look } from './parts/look';
import { rankPage } from './parts/rankPage';

/**
 * One button for both the hunt and the training page. Its click is bound to MilestonePage rather
 * than to either page's own class; the type argument `never` has no effect at run time.
 */
const stageButton = <StateFaces onClick={call(MilestonePage<never>, 'onItemClick')} />;

/**
 * DUMPLING_NODES goes to the component and DumplingTable builds the nodes, so the two have to
 * agree on names. The lock is an extra child of this page and starts hidden.
 */
const huntPage = (
  <node name="huntPage">
    <Activity441Stxb {...DUMPLING_NODES} />
    <DumplingTable
      look={look}
      track={{ start: 5, length: 300 }}
      button={stageButton}
      picture={`${look}/treasure`}
      verb="寻宝"
      packIcon={`${look}/441_icon`}
    >
      <Icon name="getAwardTips" picture="theme/lock" side={40} at={[346, 106]} active={false} />
    </DumplingTable>
  </node>
);

/**
 * The scale values are absolute, not factors: the angler sprite is shown at 0.6, so its breathing
 * goes from 0.6 to 0.61. Starting from 1 would make the figure jump in height. Change these
 * numbers together with the sprite's scale.
 */
const WAIT: Clip = {
  name: 'wait',
  seconds: 3,
  loop: true,
  easing: ease.sineInOut,
  nodes: { angler: { scaleY: [0.6, 0.61, 0.6] } },
};
/** The line goes out, and a carp comes back with it. */
const CATCH: Clip = {
  name: 'animation',
  seconds: 2,
  nodes: {
    rod: {
      angle: [
        [0, 0],
        [0.25, 40, ease.sineOut],
        [0.5, -24, ease.sineIn],
        [1.1, -20],
        [1.35, 8, ease.backOut],
        [2, 0],
      ],
    },
    carp: {
      opacity: [
        [0, 0],
        [1.09, 0],
        [1.1, 255],
        [1.8, 255],
        [2, 0],
      ],
      x: [
        [0, 120],
        [1.1, 120],
        [1.9, -10],
      ],
      y: [
        [0, -110],
        [1.1, -110],
        [1.5, 70, ease.sineOut],
        [1.9, -10, ease.sineIn],
      ],
      angle: [
        [0, 70],
        [1.1, 70],
        [1.9, 230],
      ],
    },
  },
};

/**
 * The two clips run on separate nodes, so the angler keeps breathing while the rod swings. WAIT
 * plays on load, whereas the catch has no default animation set. The rod's anchor is near its
 * handle, so it swings from there. The carp starts with opacity 0, as in the clip's first frame;
 * the keys at 1.09 and 1.1 make it appear at once instead of fading in.
 */
const trainingPage = (
  <node name="trainingPage">
    <Activity441Djxl {...TRAINING_NODES} />
    <TrainingGround
      look={look}
      track={{ start: -357, length: 315, margin: 30 }}
      button={stageButton}
      caption="当前钓技"
      water={`${look}/pond`}
    >
      <node name="bank">
        <FigureRole />
        <Animation clips={[WAIT]} playOnLoad />
        <sprite spriteFrame={`${look}/lilyPad`} at={[-74, -98]} />
        <sprite name="angler" spriteFrame={`${look}/angler`} scale={0.6} at={[-70, -10]} />
      </node>
      <node name="spine">
        <Skeleton clips={[CATCH]} />
        <sprite name="rod" spriteFrame={`${look}/rod`} anchor={[0.14, 0.2]} at={[-16, -16]} />
        <sprite name="carp" spriteFrame={`${look}/carp`} opacity={0} />
      </node>
    </TrainingGround>
  </node>
);

/**
 * The index gives the two offers their names, line0 and line1, and their places at x = 90 and 280.
 * Buttons 180 wide thus leave a gap of 10. In each offer the buy button and the unlocked mark both
 * start hidden, so nothing shows until one of them is activated.
 */
const passPage = (
  <node name="passPage">
    <Activity441Htsh {...PARTY_NODES} previewAward="preview" />
    <PartyHall
      look={look}
      item="/fish/bag/icon/144102"
      preview
      inHead={
        <TextButton
          name="go"
          text="去捕鱼"
          tone="gold"
          size={[88, 46]}
          fontSize={21}
          at={[204, 1]}
          onClick={call(Activity441Htsh, 'onGoto')}
        />
      }
      offers={
        <node name="price" at={[0, 145]}>
          {['盛会', '豪华'].map((name, line) => (
            <node name={`line${line}`} at={[90 + line * 190, 0]}>
              <CostButton
                name="buy"
                icon="theme/ticket"
                size={[180, 46]}
                active={false}
                onClick={call(Activity441Htsh, 'onBuyGift')}
              />
              <DoneMark name="already" text={`${name}已解锁`} active={false} />
            </node>
          ))}
        </node>
      }
    />
  </node>
);

/**
 * The row is a template, and its parts are found by name: StageTaskRow's "state" is the StateFaces
 * node at the right. Awards are anchored by their right edge at x = 220, so they extend leftward,
 * toward the title that ends at -346 + 300 = -46, and stay clear of the button at 300.
 */
const taskPage = (
  <node name="taskPage">
    <Activity441Task p_list="list" />
    <PageHead look={look} text="完成任务，收集盛会徽章">
      <GoFishing />
    </PageHead>
    <list
      name="list"
      {...BELOW_HEAD}
      gap={6}
      row={
        <sprite name="task" spriteFrame="theme/row" size={[738, 90]}>
          <StageTaskRow button="state" />
          <Text name="title" fontSize={24} anchor={[0, 0.5]} size={[300, 34]} at={[-346, 16]} />
          <Text name="progress" fontSize={20} color={colors.good} anchor={[0, 0.5]} at={[-346, -18]} />
          <AwardRow count={3} side={68} anchor={[1, 0.5]} at={[220, 0]} />
          <StateFaces name="state" at={[300, 0]} onClick={call(Activity441Task, 'onItemClick')} />
        </sprite>
      }
      render={call(Activity441Task, 'listCall')}
    />
  </node>
);

/**
 * Uses the same pond picture as the training page for its water.
 */
const matchPage = (
  <node name="matchPage">
    <Activit441Yyzb {...MATCH_NODES} />
    <BoatRace look={look} water={`${look}/pond`} rise={32}>
      <CheerPackButton at={[300, 1]} />
    </BoatRace>
  </node>
);

const giftPage = (
  <node name="giftPage">
    <Activity441Gift />
    <PageHead look={look} text="渔港好礼，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余" />
  </node>
);

/**
 * Pages, tab captions and dot keys are matched by position. Index 3, for example, is taskPage, the
 * fourth caption and `ACT_441:rp3`. Adding, removing or moving a page means changing all three
 * lists alike, or a tab would open the wrong page or show another page's dot.
 */
export default (
  <node name="441Main">
    <Activity441MainView
      {...HUB_NODES}
      subContentPrefabs={[huntPage, trainingPage, passPage, taskPage, matchPage, giftPage, rankPage]}
    />
    <HubFrame
      look={look}
      rises
      tabs={['食粽寻宝', '钓技训练', '欢腾盛会', '盛会任务', '鱼跃争霸', '渔港好礼', '战船排行']}
      inTab={text => <Text name="title" text={text} fontSize={26} at={[0, 2]} />}
      dotKeys={[0, 1, 2, 3, 4, 5, 6].map(tab => `ACT_441:rp${tab}`)}
      onRule={call(Activity441MainView, 'clickRule')}
    />
  </node>
);
