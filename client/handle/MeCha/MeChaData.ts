/*
 * Holds the fixed tables of the mecha campaign and the one request that its operations share. The
 * tables tell which command and decoder belong to each tab, and which pictures, models, clips,
 * events and views there are. Pictures are stored as bare names, and the lookups in `MeChaConfig`
 * put the folder in front. The event names also serve as keys of the engine's event types, so
 * names and arguments are checked together.
 */
import { request } from '@game/client/util/Components/turn/request';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * The values count from 0 to 5 in this order, so a member put in between would shift the ones
 * after it.
 */
export enum MeChaSubViewEnum {
  /** The fight, and its map. */
  BWZZ,
  /** Tasks. */
  JTHD,
  /** Packs. */
  ZZBJ,
  /** Employment. */
  ZSQL,
  /** The rank. */
  ZZPH,
  /** The factory. */
  JJGC,
}

/**
 * The key is the tab, so a new tab needs an entry here with both its command and the decoder of
 * the reply.
 */
export const MeChaSubMsgMap = {
  [MeChaSubViewEnum.BWZZ]: { cmdCode: CmdCode.MECHA_MONSTER_INFO_PAGE, resp: buildProto.MechaMonsterInfoPageRes },
  [MeChaSubViewEnum.JTHD]: { cmdCode: CmdCode.MECHA_TASK_PAGE, resp: buildProto.MechaTaskPageRes },
  [MeChaSubViewEnum.ZZBJ]: { cmdCode: CmdCode.MECHA_LIBAO_PAGE, resp: buildProto.MechaLibaoPageRes },
  [MeChaSubViewEnum.ZSQL]: { cmdCode: CmdCode.MECHA_EMPLOY_PAGE, resp: buildProto.MechaEmployPageRes },
  [MeChaSubViewEnum.ZZPH]: { cmdCode: CmdCode.MECHA_RANK_PAGE, resp: buildProto.ActRankPage },
  [MeChaSubViewEnum.JJGC]: { cmdCode: CmdCode.MECHA_FACTORY_PAGE, resp: buildProto.MechaFactoryPageRes },
};

const IMAGES = 'fish/MeCha/image/';
const MONSTERS = 'fish/MeCha/monster/';

/**
 * The model's number makes up three names: 181 gives the prefab `fish/MeCha/mecha/fish181` and the
 * clips `fish181attack` and `fish181idle`.
 */
const mecha = (name: string, newName: string, icon: string, model: number, delaytime: number) => ({
  name,
  newName,
  icon,
  prefab: `fish/MeCha/mecha/fish${model}`,
  action: {
    attack: `fish${model}attack`,
    /** Seconds from the start of the attack until it lands. */
    delaytime,
    idle: `fish${model}idle`,
  },
});

/** By id, which does not follow the number of the model. */
export const MeChaMap = new Map([
  [1, mecha('name_hong', 'name_red', 'hong', 181, 1.8)],
  [3, mecha('name_lan', 'name_blue', 'lan', 182, 1.7)],
  [2, mecha('name_huang', 'name_yellow', 'huang', 183, 1.5)],
]);

/**
 * `as const` keeps each pair a tuple, as the `Map` constructor needs. Id 3 gets `m3`, `body3` and
 * `Monster_3`.
 */
export const MonsterMap = new Map(
  [1, 2, 3, 4, 5, 6, 7].map(
    id => [id, { name: '', icon: `m${id}`, body: `body${id}`, prefab: `Monster_${id}` }] as const,
  ),
);

/**
 * Already in the shared table; they are listed below beside the campaign's own views.
 */
const { FISH181_FINALRESULT, FISH182_FINALRESULT, FISH183_FINALRESULT } = ViewConstantVals;

export const MeChaConfig = {
  /** Seconds until the tasks start afresh, as they were last told. */
  actTime: 1,

  event: {
    CHANGE_TAG: 'mechaAct_changeTag',
    UPDATE_RP: 'update_mecha_rp',
    LOTTLY_OVER: 'mecha_lottly_over',
    UPDATE_ACTTIME: 'update_act_time',
    PASSCARD_RP: 'mecha_passcard_rp',
    FIGHT_NEXT: 'mecha_fight_next',
    FIT_EVENT: 'fit_event',
  } as const,

  subViewConfing: {
    ...viewsIn('fish/MeCha', {
      FIT: { file: 'mechaFitView', name: 'MECHA_FIT_VIEW' },
      KILL_GIFT: { file: 'MeChaMsGift', name: 'MECHA_KILL_GIFT' },
      PASS_CARD: { file: 'mechaPassCard', name: 'MECHA_PASS_CARD' },
      WORLD_MAP: { file: 'mechaWorldMap', name: 'MECHA_WORLD_MAP' },
      RULE: typed<string>({ file: 'mechaRule', name: 'MECHA_RULE' }),
      LOTTLY: typed<{ result: number }>({ file: 'mechaLottly', name: 'MECHA_LOTTLY' }),
    }),
    FISH181_FINALRESULT,
    FISH182_FINALRESULT,
    FISH183_FINALRESULT,
  },

  /** The pictures and the model of a mecha; nothing for an unknown id. */
  getMeChaInfoByID(id: number) {
    const row = MeChaMap.get(id);
    // The strings can be read without a check, but `action` is null here and must be tested before
    // a clip is played.
    if (!row) return { name: '', newName: '', icon: '', prefab: '', action: null };
    const { name, newName, icon, prefab, action } = row;
    // `prefab` already holds its whole path and gets no folder. Id 1 gives the icon
    // `fish/MeCha/image/hong`.
    return { name: IMAGES + name, newName: IMAGES + newName, icon: IMAGES + icon, prefab, action };
  },

  getMonsterInfoByID(id: number) {
    const row = MonsterMap.get(id);
    if (!row) return { name: '', icon: '', body: '', prefab: '' };
    const { name, icon, body, prefab } = row;
    // A monster's prefab is stored as a bare name, unlike a mecha's, so it gets the folder too:
    // `fish/MeCha/monster/Monster_3`.
    return { name: MONSTERS + name, icon: MONSTERS + icon, body: MONSTERS + body, prefab: MONSTERS + prefab };
  },
};

/** One of the campaign's operations. Several pages share the command. */
export const option = (opt: number, params = 0) =>
  request(
    CmdCode.MECHA_OPT,
    buildProto.MechaOptRes,
    buildProto.MechaOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt, onGameChannel: true },
  );

declare module '@game/engine' {
  // The keys can be computed because `event` is `as const`, which keeps each name a literal type.
  // A new event needs its arguments listed here.
  interface GlobalEvents {
    [MeChaConfig.event.CHANGE_TAG]: [tab: number];
    [MeChaConfig.event.UPDATE_RP]: [];
    [MeChaConfig.event.LOTTLY_OVER]: [];
    [MeChaConfig.event.UPDATE_ACTTIME]: [seconds: number];
    [MeChaConfig.event.PASSCARD_RP]: [isShown: boolean];
    [MeChaConfig.event.FIGHT_NEXT]: [face: number];
    [MeChaConfig.event.FIT_EVENT]: [];
  }
}
