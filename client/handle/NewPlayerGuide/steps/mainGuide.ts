/*
 * Leads a new player by numbered steps from the hall into a room and on through its tasks. An
 * entry is a step or a function that builds one, so a choice such as hall or room is made when the
 * step is asked for. The layer's guideTypeID is the shared state: the helpers report it, add one
 * and hand the sum to goTo. Where a task is due, beginTask starts and shows it, and a claim step
 * takes over once bGameTaskGuide is set.
 */
import { endNewPlayerGuide, isInHundredRoom } from '@game/client/handle/login/manager/guideDispatch';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, isInRoom, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';
import { control, firstOf, skillButton, TASK_PANEL } from '../controls';
import { reportStep, standAt } from '../reports';
import { speak } from '../voice';
import type { NewPlayerLayer, NewPlayerStep, NewPlayerSteps } from './NewPlayerStep';
import { claim, reportAndGoOn, SHOOT, showTask, stopFire, toHundredRoom, useSkill } from './shared';

const LAST_HALL_STEP = 203;
const CANNON_SECONDS = 3;
/** Longer than the prize pool's picture takes to land, which it never does if a cleared sea takes it away. */
const UNLOCK_PATIENCE_SECONDS = 4.5;

function beginTask(layer: NewPlayerLayer): void {
  GameUtil.reqGameTaskBegin(layer.taskID);
  showTask(layer);
}

/**
 * From step 210 this stands at 211 and then shows 211. Both lines count from guideTypeID, so
 * standAt comes before goTo switches the step.
 */
function moveOn(layer: NewPlayerLayer): void {
  standAt(layer.guideTypeID + 1);
  layer.goTo(layer.guideTypeID + 1);
}

function reportAndMoveOn(layer: NewPlayerLayer): void {
  reportStep(layer.guideTypeID);
  moveOn(layer);
}

/**
 * Reports 203 whichever hall step was showing, so leaving at 202 counts the whole hall as done. In
 * a room the guide goes on at 204, in the hall it closes.
 */
function leaveHall(layer: NewPlayerLayer): void {
  reportStep(LAST_HALL_STEP);
  if (isInRoom()) layer.goTo(LAST_HALL_STEP + 1);
  else layer.onCloseView();
}

const HALL_IS_BEHIND: NewPlayerStep = { voice: 0, shown: leaveHall };
/** A touch beside the control leaves the player to find a room by himself. */
const inHall = (step: NewPlayerStep) => () => (isInRoom() ? HALL_IS_BEHIND : { ...step, missed: leaveHall });

const PASS: NewPlayerStep = { shown: reportAndMoveOn };
/**
 * For a task whose claim isn't due yet. beginTask reads taskID after the layer has closed, so
 * closing has to leave that value alone.
 */
const TASK_START: NewPlayerStep = {
  voice: 0,
  shown(layer) {
    layer.onCloseView();
    beginTask(layer);
  },
};
const task = ({ bGameTaskGuide }: NewPlayerLayer) => (bGameTaskGuide ? claim() : TASK_START);

/**
 * Reached through "unlocked" or, failing that, through the timer of step 218. The bClose here
 * answers the false one sent there, and the voice that step 218 held back starts now.
 */
function presentPrizePool(layer: NewPlayerLayer): void {
  events.emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp', bClose: true });
  events.emit(ConstantVals.LOCKJBP);
  speak(layer.guideTypeID);
  layer.show({ says: 'npc', touched: reportAndGoOn }, layer.tipStr);
}

/** The main-list guide: from the hall's classic tile through eight tasks to the hundred-cannon room. */
export const MAIN_STEPS: NewPlayerSteps = {
  201: HALL_IS_BEHIND,
  202: inHall({
    target: control('entries', 'classic'),
    shown() {
      closeViews(ViewConstantVals.NEWPLAYERGUIDESTIPONE);
      events.emit(ConstantVals.BACK_ROOM_MAIN);
    },
    touched: reportAndGoOn,
  }),
  203: inHall({
    target: control('xinshou'),
    shown: () => events.emit(ConstantVals.HALLROOMITEMCLICK, { type: 'classic' }),
    touched(layer) {
      GameUtil.goToGameRoomByName('新');
      leaveHall(layer);
    },
  }),
  204: {
    target: control('BOTTOM', 'cannon'),
    anywhere: true,
    // A release goes on at once; the timer does the same after 3 seconds for a player who doesn't
    // touch.
    shown(layer) {
      events.emit(ConstantVals.CANNONGUIDEEVENT);
      layer.scheduleOnce(() => reportAndGoOn(layer), CANNON_SECONDS);
    },
    released: reportAndGoOn,
  },
  205: {
    ...SHOOT,
    // Replaces the handler of SHOOT, which just stops the fire. Here a cancelled touch also closes
    // the layer, and step 205 stays unreported.
    cancelled(layer, point) {
      events.emit(ConstantVals.STOPFIRE, point);
      layer.onCloseView();
    },
  },
  206: { says: 'npc', dims: true, shown: stopFire, touched: reportAndGoOn },
  207: PASS,
  208: { says: 'npc', target: TASK_PANEL, anywhere: true, shown: beginTask, touched: reportAndMoveOn },
  209: task,
  210: {
    target: firstOf(control('BOTTOM', 'rBtn'), control('BOTTOM', 'multipleNumber')),
    // Reported on showing, so the touch calls moveOn rather than reportAndMoveOn, which would
    // report 210 again.
    shown: () => reportStep(210),
    touched(layer) {
      moveOn(layer);
      events.emit(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, { addORReduce: true });
    },
  },
  211: { says: 'npc', touched: reportAndGoOn },
  212: PASS,
  213: task,
  214: { says: 'npc', shown: () => reportStep(214), touched: reportAndGoOn },
  215: { shown: reportAndGoOn },
  216: {
    target: skillButton(ConstantVals.SKILL_LOCKFISH),
    shown: beginTask,
    touched(layer) {
      useSkill(ConstantVals.SKILL_LOCKFISH);
      reportAndMoveOn(layer);
    },
  },
  217: task,
  218: {
    voice: 0,
    shown(layer) {
      reportStep(218);
      events.emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp', bClose: false });
      layer.scheduleOnce(() => presentPrizePool(layer), UNLOCK_PATIENCE_SECONDS);
    },
    unlocked: presentPrizePool,
  },
  219: {
    target: control('prizePoolBtn'),
    touched(layer) {
      reportAndGoOn(layer);
      layer.onCloseView();
      open(ViewConstantVals.PRIZEPOOL, 0);
    },
  },
  220: PASS,
  221: PASS,
  222: task,
  // A player who can't afford that room goes on where he is.
  223: () => (isInHundredRoom() || !GameUtil.affordsRoom('百') ? { shown: reportAndGoOn } : toHundredRoom(223)),
  224: PASS,
  225: task,
  226: PASS,
  227: task,
  228: PASS,
  229: task,
  230: PASS,
  231: task,
  232: { says: 'npc', shown: () => endNewPlayerGuide(232), touched: layer => layer.onCloseView() },
};
