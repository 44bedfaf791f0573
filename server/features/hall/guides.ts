import { GuideKind } from '@game/common/data/guides';
import { type Award, PropId, score } from '@game/common/data/props';
import { ROUTES } from '@game/common/fish/paths';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Timer } from '../../core/environment';
import {
  FINISHED,
  finishGuide,
  freshGuide,
  grantPrice,
  guideTypeOf,
  isGuided,
  isGuideDue,
  stepOf,
} from '../../families/guidance';
import { freezes, locks } from '../../families/goods';
import { feature } from '../../feature';
import { ITEM_STEPS, MAIN_STEPS, MODULE_STEPS, PROP_GUIDES } from './guides/texts';
import type { Fish } from '../../room/Sea';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

const LAST_MAIN_STEP = 232;
const SKIP_LEVEL = 10;
const FIRST_PROP_GUIDE = 20_100;
const HUNDRED_ROOM = score(10_000);
/** What a player needs after a step: what the next step has him use, or the beans for the room to which it leads. */
const PRICES: Partial<Record<number, Award>> = {
  4: locks(1),
  6: freezes(1),
  8: locks(1),
  9: { id: PropId.QUICK_BULLET, count: 1 },
  12: HUNDRED_ROOM,
  214: locks(1),
  223: HUNDRED_ROOM,
};
/** Some are given at the start, for a player who uses them before the guide teaches it. */
const QUICK_BULLETS = 2;
/** The fish that the next task needs, by the step before it. One that `waits` can't be caught before its lesson. */
const GUIDE_FISH: Partial<Record<number, { kind: number; waits?: true }>> = {
  4: { kind: 21, waits: true },
  6: { kind: 23, waits: true },
  226: { kind: 21 },
};
const GUIDE_FISH_SPEED = 45;
const SITTING_DOWN_MS = 1500;

const stepsFor = (rows: typeof MAIN_STEPS, lastInHall: number) =>
  rows.map(([id, text = '', taskId = 0]) => ({ id, text, taskId, location: id <= lastInHall ? '0' : '1' }));

const MAIN_LIST = stepsFor(MAIN_STEPS, 202).map(step => ({ ...step, mainId: step.id }));
const ITEMS = stepsFor(ITEM_STEPS, 1).map(step => ({ ...step, guideId: step.id, desc: step.text }));
const GROUPS = Object.entries(MODULE_STEPS).map(([id, texts]) => ({
  groupId: Number(id),
  itemList: texts.map((text, index) => ({ modId: Number(id) * 100 + index + 1, text })),
}));
const PROPS = PROP_GUIDES.map(([propId, text, button, moduleGuideId], index) => ({
  guideId: FIRST_PROP_GUIDE + index,
  propId,
  text,
  button,
  moduleGuideId,
}));

/** Keeps how far each newcomer has come through the guides, and arranges what their steps need. */
export const guides = feature('guides', ({ onPlayer, answerEmpty, when, scenario, world }) => {
  const guideFish = new WeakMap<Fish, { owner: Player; waitsAt?: number }>();
  const nextGuideFish = new WeakMap<Player, Timer>();
  const currIdOf = (player: Player, id: number) => (isGuideDue(player, id) ? 0 : FINISHED);

  /** Sends the fish that moves the guide on. Another follows until it has, since a hidden page hears of none. */
  function sendGuideFish(seat: Seat): void {
    const { player, room } = seat;
    nextGuideFish.get(player)?.cancel();
    const due = GUIDE_FISH[stepOf(player)];
    if (!due || !seat.isGuided || world.rooms.seatOf(player) !== seat) return;
    const { longLane } = world.dice.pick(ROUTES.filter(route => route.calm));
    const [fish] = room.spawner.release(due.kind, [longLane], GUIDE_FISH_SPEED, { fishUid: player.id });
    guideFish.set(fish, { owner: player, waitsAt: due.waits && stepOf(player) });
    if (due.waits)
      nextGuideFish.set(
        player,
        world.timers.after(fish.leavesAt - fish.bornAt, () => sendGuideFish(seat)),
      );
  }

  function takeStep(player: Player, step: number): void {
    const { guide } = player.record;
    if (!guide || guide.step === FINISHED) return;
    const isNew = step > (guide.furthest ?? 0);
    guide.step = step === LAST_MAIN_STEP ? FINISHED : step;
    if (isNew) {
      guide.furthest = step;
      const price = PRICES[step];
      if (price) grantPrice(player, price);
    }
    world.hooks.emit('guideStep', player);
    const seat = world.rooms.seatOf(player);
    if (seat && isNew) sendGuideFish(seat);
  }

  /** Takes a report of the item-list guide. Its bare id may be a step's, a group's or its last step's, or a prop's. */
  function takeReport(player: Player, id: number): void {
    const steps = guideTypeOf(player) === GuideKind.mainList ? MAIN_LIST : ITEMS;
    const group = GROUPS.find(({ groupId, itemList }) => groupId === id || itemList.at(-1)?.modId === id);
    if (id === FINISHED || steps.some(step => step.id === id)) takeStep(player, id);
    else if (group) finishGuide(player, group.groupId);
    else if (PROPS.some(({ guideId }) => guideId === id)) finishGuide(player, id);
  }

  when('register', ({ record }) => {
    if (!world.scenarios.playsGuides) return;
    record.guide = freshGuide(GuideKind.itemList);
    record.props[PropId.QUICK_BULLET] = QUICK_BULLETS;
  });
  when('enterRoom', seat => world.timers.after(SITTING_DOWN_MS, () => sendGuideFish(seat)));
  // The guide's fish can't be caught before its skill is taught. Then its owner catches it for certain. Robots can't
  // take it, but another player can, since he pays for his shots.
  when(
    'hitting',
    ({ player, isRobot }, hit) => {
      const sent = guideFish.get(hit.fish);
      if (sent?.owner === player) hit.luck = stepOf(player) === sent.waitsAt ? 0 : Infinity;
      else if (sent && isRobot) hit.luck = 0;
    },
    { robots: true },
  );
  when('sceneEnding', (room, ending) => (ending.waits ||= room.humans.some(seat => seat.isGuided)));

  onPlayer(CmdCode.NEWBIE3_GUIDE_OPEN, { reply: buildProto.Newbie3GuideStatus }, ({ player, reply }) =>
    reply({ useType: guideTypeOf(player) }),
  );
  onPlayer(CmdCode.NEWBIE3_GUIDE_INFO, { reply: buildProto.Newbie3GuideInfo }, ({ player, reply }) =>
    reply({ guideId: stepOf(player), items: isGuided(player) ? ITEMS : [] }),
  );
  onPlayer(CmdCode.NEWBIE2_GUIDE_MAIN_INFO, { reply: buildProto.Newbie2MainGuidesResp }, ({ player, reply }) =>
    reply(isGuided(player) ? { currId: stepOf(player), skipGuideLevel: SKIP_LEVEL, mainList: MAIN_LIST } : {}),
  );
  onPlayer(CmdCode.NEWBIE2_MODULE_INFO, { reply: buildProto.Newbie2ModuleGuidesResp }, ({ player, reply }) =>
    reply({
      groupList: GROUPS.map(group =>
        isGuideDue(player, group.groupId) ? group : { groupId: group.groupId, currId: FINISHED },
      ),
    }),
  );
  onPlayer(CmdCode.NEWBIE2_PROPS_INFO, { reply: buildProto.Newbie2PropsInfoResp }, ({ player, reply }) => {
    const groupList = PROPS.map(item => ({ currId: currIdOf(player, item.guideId), itemList: [item] }));
    reply(groupList.every(({ currId }) => currId === FINISHED) ? { allDone: 1 } : { groupList });
  });
  answerEmpty(CmdCode.MODULE_GUIDES_QUERY);

  const mainReport = { request: buildProto.Newbie2UpdateReq, reply: buildProto.Newbie2UpdateResp };
  onPlayer(CmdCode.NEWBIE2_GUIDE_UPDATE, mainReport, ({ player, request, reply }) => {
    takeReport(player, request.guideId);
    reply(request);
  });
  const itemReport = { request: buildProto.Newbie3GuideUpdate, reply: buildProto.Newbie3GuideUpdate };
  onPlayer(CmdCode.NEWBIE3_GUIDE_UPDATE, itemReport, ({ player, request, reply }) => {
    takeReport(player, request.guideId);
    reply(request);
  });

  scenario('itemGuide', {
    about: 'The new-player guide that every newcomer gets, and the first charge at its end',
    guides: true,
    activities: [346],
  });
  scenario('mainGuide', {
    about: 'The other new-player guide, which begins at the hall’s tiles',
    arrange: ({ record }) => (record.guide = freshGuide(GuideKind.mainList)),
  });
  scenario('moduleGuides', {
    ...VETERAN,
    about: 'Every view and drawer introduces itself',
    props: [PropId.CRYSTAL, PropId.SILVER_MISSILE, PropId.LAMP, PropId.ADVANCED_LAMP, PropId.TREASURE_CARD].map(id => ({
      id,
      count: 20,
    })),
    arrange: ({ record }) => (record.guide = { ...freshGuide(GuideKind.itemList), step: FINISHED }),
  });
});
