/*
 * Gives the engine's global events their argument types for the room's layers, so that the
 * compiler checks emitters and listeners against each other. It merges into the engine's
 * GlobalEvents interface and has no effect at run time, as the imports are types too. A tuple
 * lists what follows the event's name in a call to emit. A changed entry therefore has to be
 * matched wherever that event is sent or heard.
 */
import type { ConstantVals, PauseFishRunType, WORLD_BOSS_STATUS } from '@game/client/util/ConstantVals';
import type { Point } from '@game/engine';
import type { NetEvent } from './bullet/FishNetLayer';
import type { MissileTouch, MissileUse } from './catch/missiles';
import type { SkillTick } from './catch/SkillCatches';
import type { Fish } from './fish/Fish';
import type { GameSceneHandle } from './GameSceneHandle';
import type { ShakeRequest } from './scene/shakes';
import type { Unlock } from './scene/unlockTip';
import type { WingKill } from './wing/WingConstanVals';

// What the events between the room's layers carry. Those of the seats are in `cannon/seatEvents.ts`.

declare module '@game/engine' {
  // Merging only adds: a name that is declared elsewhere with another type is a compile error.
  interface GlobalEvents {
    // The scene
    [ConstantVals.ENTERGAMESCENEEVENT]: [GameSceneHandle];
    /**
     * The question mark allows an emit with the name alone, so a listener has to cope with
     * undefined.
     */
    GAME_SCENE_SHAKE: [request?: ShakeRequest];
    NOTIFY_CHANGE_BACKGROUND: [index: number];
    LOCKNEWMODULE: [Unlock];
    CANNON_IN_EXTRA: [isInside: boolean];

    // Fish and catches
    ADDFISHNET: [NetEvent];
    REMOVEFISHEVENT: [{ fishid: number }];
    /**
     * True holds the fish and false lets them go. The type names the reason, and a release counts
     * only for that reason: fish held as FROZEN and as WING stay still until both are released.
     */
    OPERATION_ALL_FISH_RUNING: [{ value: boolean; type?: PauseFishRunType }];
    LOCKING_FISH_CREATE_LOCKING_CIRCLE: [{ fishId: number; chairId: number }];
    LOCKING_FISH_CREATE_MISSILE_CIRCLE: [{ skillId: number; fishType: number }];
    SKILL_LOCKFISH_STOP_NOTIFY: [chairId: number];
    CHECK_TOUCH_HIT_FISH: [MissileTouch];
    PAOTAI_SKILL_CATCH_FISH: [SkillTick];
    SKILL_MISSILE_FIRE_FISH_SEND: [MissileUse];
    SKILL_MISSILE_FIRE_PLAYANIM: [{ fish: Fish; call?: () => void; chairId: number }];
    /**
     * The seat may be undefined but can't be left out, since the fish and the bullet follow it.
     */
    notifyWingAssistBulletPlay: [chairId: number | undefined, fish: Fish, bulletId: number];
    notifyWingoOneKillPlay: [chairId: number, fish: Fish, kill: WingKill];
    CONTINUEMISSILE_NOTIFY_SHOW_NORMALAWARD: [{ score: number; skillId: number }];
    REFRESH_BOSS_SHIP_MOVETIME: [{ moveTime: number }];
    WORLD_BOSS_CHANGE_STATUS: [WORLD_BOSS_STATUS];
    NOTIFYBOSSWARNING: [kind: number];
    GAME_BOSS_WEAK_NOTIFY: [{ pos: number; status: boolean }];
    WORLD_BOSS_CIRCLE_CHANGE: [aimGroup: number];
    WORLD_BOSS_CIRCLE_VISIBLE: [opacity: number];

    // Effects
    NOTIFY_SHOW_BOMCOINEFFECT: [score: number, at: Point, chairId: number];
    /**
     * Carries no score, unlike the event above. The booms send it once for each coin, with a count
     * of 1.
     */
    NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN: [at: Point, chairId: number, count: number, mode?: number];
    /**
     * Takes two places, and the seat comes after the count here, so the arguments can't be carried
     * over from the event above.
     */
    NOTIFY_SHOW_BOMCOINEFFECT_TO_TARGETPOS: [from: Point, to: Point, count: number, chairId?: number, mode?: number];
    NOTIFY_CLEAN_ALLCOIN: [really?: boolean];
    NOTIFY_SHOW_BURSTMONEY: [score: number, fishType?: number];
    NOTIFY_SHOW_LUCKYCARPBUSTRMONEY: [score: number];
    NOTIFY_SHOW_VERYGOOD: [score: number, force?: boolean, fishType?: number];
    /**
     * Score and kind may come as text, so a listener must convert them before it calculates.
     */
    NOTIFY_SHOW_TURNTABLE: [score: number | string, fishType: number | string, chairId: number];
    NOTIFY_SHOW_CUSTOMBULELIGHTEFFECT: [bomName: string, at: Point, chairId: number];
    GAME_HIDE_LAMP_TIPS: [isOpen: boolean];
    WINRED100_HIDE_AWARDDETAILS: [boolean];

    // Buttons, notices and chat
    PUREMODE: [isShown: boolean];
    CORONA: [isOn: boolean];
    NOTIFY_RIGHT_SKILL_BAN: [isBanned: boolean];
    ACTHIDEORSHOW: [index: number, isShown?: boolean];
    GAME_ACTIVITY_LISTVIEW_HIDE: [{ visible: boolean }];
    GAMEACTIVITYEVENT: [request?: { refresh?: boolean }];
    CLOSEAISHENLV: [type: number];
    /**
     * The type may be null as well as left out, which lets a sender pass options without naming an
     * ended type.
     */
    NOTIFY_REFRESHGAMEACTIVITYICONA: [endedType?: number | null, options?: { callBack?: () => void }];
    UPDATEGAMETASKINFO: [{ taskID: number; doneCount?: number }];
    GAME_NOTIFY_ADD_ICON: [{ name: string; data?: unknown }];
    GAME_NOTIFY_DELETE_ICON: [{ name: string }];
    GAME_NOTIFY_ICON_REMOVE_ARRAY: [{ name: string }];
    NOTIFY_GAME_REDPACK_CHANGE_NUM: [change?: number];
    GAME_CHAT_SELECT_EMOJI: [{ data: string }];
  }
}
