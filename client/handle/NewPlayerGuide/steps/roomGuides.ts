/*
 * Describes guides that point at a room's own buttons, for the online reward, the cannon's skin,
 * missiles, lamps and two boss fights. Consecutive numbers form one guide: next leads along them,
 * and close ends a guide whose condition fails. Targets are functions, looked up when needed,
 * because a drawer or list may not be there yet when the table is made. Conditions are read from
 * session(), and events ask the room's views to unfold or refresh.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tellGameServer } from '@game/client/util/gameutil/send';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GUIDE_SKIN } from '@game/common/data/guides';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { type Control, control, firstOf, shownIn, skillButton } from '../controls';
import {
  close,
  FRAME,
  LAST_FRAME,
  LAST_NPC,
  type ModuleStep,
  type ModuleSteps,
  next,
  NPC,
  openBeneath,
  report,
} from './ModuleStep';
import type { GearItem } from '@game/client/handle/Game/wing/shop/GearItem';

const { CANNONSELECT } = ViewConstantVals;
/**
 * Their order decides which one is used: with no brass, three silver and one gold missile, the
 * search stops at silver.
 */
const MISSILES = [PropId.BRASS_MISSILE, PropId.SILVER_MISSILE, PropId.GOLD_MISSILE, PropId.PLATINUM_MISSILE];
const SKIN_CHANGE_SECONDS = 0.5;

const session = () => GameUtil.globalDataInfo;
const hideLampTip = () => events.emit(ConstantVals.GAME_HIDE_LAMP_TIPS, false);

function unfold(type: 'missile' | 'lamp'): void {
  hideLampTip();
  events.emit(ConstantVals.SKILL_POPUP_MISSILE_LAMP, { type, operation: false });
}

/**
 * When several skills cost the prop, the last in the list wins. No prop, no skill list or no match
 * gives '', which useProp takes as nothing to use.
 */
const skillCosting = (propId?: number) =>
  session()._skillListResp?.items.findLast(({ itemCosts }) => itemCosts.includes(String(propId)))?.id ?? '';

/**
 * Unfolds the drawer, points at the prop's skill and uses it. A guide whose skill is refused ends there, and begins again
 * with the drawer: the next step speaks of what the skill has done.
 */
const useProp = (type: 'missile' | 'lamp', propId: () => number | undefined): ModuleStep => ({
  // Worked out anew at each call, since the skill list and the backpack can change while the step
  // shows.
  target: () => skillButton(skillCosting(propId()))(),
  shown: () => unfold(type),
  async touched(layer) {
    const id = skillCosting(propId());
    // Without a skill there is nothing to be refused, so the guide goes on.
    if (!id) return next(layer);
    const reply = await layer.askGameData(CmdCode.SKILL_USE, buildProto.SkillUseResp, buildProto.SkillUseReq, { id });
    // A missing reply counts as a refusal, because undefined isn't 0.
    if (reply?.result === 0) next(layer);
    else close(layer);
  },
});

/**
 * Searches what the cannon view shows for the guide's skin and yields its "state" child, or
 * undefined while no such card is there.
 */
const skinButton: Control = () =>
  shownIn(control(CANNONSELECT.name)())
    .find(node => node.getComponent<GearItem>('GearItem')?.pId === GUIDE_SKIN)
    ?.child('state');

const BOSS_SKILLS: ModuleStep = { target: control('bossWarLayout'), touched: next };
const BOSS_FAREWELL: ModuleStep = {
  says: 'npc',
  touched(layer) {
    report(layer);
    close(layer);
  },
};

/** The guides that run on the room's own controls. */
export const ROOM_STEPS: ModuleSteps = {
  // The online reward
  10901: { target: control('activityBtn'), touched: next },
  10902: {
    target: control('onlineBtn'),
    shown(layer) {
      if (!session().bGameOnlineCountDownEnd) return close(layer);
      events.emit(ConstantVals.GAMEACTIVITYEVENT, session().bShowGameActivityList ? { refresh: true } : undefined);
    },
    touched(layer) {
      // Asked again, because the countdown's state may have changed since the step was shown.
      if (!session().bGameOnlineCountDownEnd) return close(layer);
      events.emit(ConstantVals.ONLINEAWARDEVENT);
      next(layer);
    },
  },
  10903: LAST_FRAME,

  // Changing the cannon
  11001: { target: firstOf(control('BOTTOM', 'skins'), control('BOTTOM', 'jifen')), touched: next },
  11002: { ...FRAME, overView: true, shown: () => openBeneath(CANNONSELECT) },
  11003: {
    target: skinButton,
    overView: true,
    shown: () => events.emit(ConstantVals.CANNONSELECTLISTEVENT),
    touched(layer) {
      tellGameServer(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinReq, { skinId: GUIDE_SKIN });
      // A step without target or touch handler takes this one's place, so a second touch during
      // the half second doesn't send the request again.
      layer.show({ overView: true }, '');
      layer.scheduleOnce(() => next(layer), SKIN_CHANGE_SECONDS);
    },
  },
  11004: {
    ...LAST_NPC,
    // Stands after the spread, so it wins over a "shown" of LAST_NPC. It shuts the view that 11002
    // opened.
    shown(layer) {
      closeViews(CANNONSELECT);
      report(layer);
    },
  },

  // Missiles
  11201: { target: control('missilesToggle'), shown: hideLampTip, touched: next },
  11202: useProp('missile', () => MISSILES.find(id => BackpackManager.getUserItemCount(id) > 0)),
  11203: LAST_FRAME,

  // Lamps
  11301: {
    target: control('lampsToggle'),
    shown() {
      hideLampTip();
      // Beside the red envelope's entrance, open missiles hide the lamps' toggle.
      if (session().bGameJDRPOpen)
        events.emit(ConstantVals.SKILL_POPUP_MISSILE_LAMP, { type: 'missile', operation: true });
    },
    touched: next,
  },
  11302: useProp('lamp', () => PropId.LAMP),
  11303: LAST_FRAME,
  11401: {
    target: skillButton(ConstantVals.SKILL_ADVANCEDLAMP),
    // The drawer has to be unfolded before its lamp can be pointed at; without the senior lamp the
    // guide ends.
    shown: layer => (session().bShowSeniorLamp ? unfold('lamp') : close(layer)),
    touched: next,
  },
  11402: LAST_FRAME,

  // The world boss
  11701: NPC,
  11702: { ...FRAME, dims: true },
  11703: BOSS_SKILLS,
  11704: { target: control('stepaward', 'ground'), anywhere: true, touched: next },
  11705: {
    target: control('worldboss_rank_node'),
    shown: () => events.emit(ConstantVals.WORLDBOSSRANKINFOEVENT),
    touched: next,
  },
  11706: BOSS_FAREWELL,

  // The club's boss war
  11801: NPC,
  11802: NPC,
  11803: BOSS_SKILLS,
  11804: {
    target: control('bossRankNode'),
    shown: () => events.emit(ConstantVals.BOSSWARRANKINFOEVENT),
    touched: next,
  },
  11805: BOSS_FAREWELL,
};
