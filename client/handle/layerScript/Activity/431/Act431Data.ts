import type { PassTipsData } from '@game/client/handle/layerScript/Activity/kit/ActivityBattlePassTips';
import type { Message } from '@game/client/handle/layerScript/Activity/kit/MessageBox';
import { GameUtil } from '@game/client/util/GameUtil';
import { sessionState } from '@game/client/util/sessionState';
import type { QueueFlags } from '@game/client/util/views/DestroyUnLockPopViewList';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { CRICKETS, TEAM_SIZE } from '@game/common/data/crickets';
import { props } from '@game/common/props/activity431';
import type { Jqcz16FightPage, JqczChallengeInfoPush, JqczFightStateResp, JqczQuQuInfo } from '@game/common/proto';
import { host } from '@game/engine';

/** The three places of a line-up. Who edits one shares it with the picker, which empties places in it. */
export type Slots = (JqczQuQuInfo | undefined)[];

export interface PickerData {
  isBattleView: true;
  myBattleHeroData: Slots;
  /** The place that is to be filled. */
  selectId?: number;
}

interface TeamData {
  data: readonly JqczQuQuInfo[];
  /** Called when the line-up has been sent. */
  call?(): void;
}

export interface BattleData {
  recoderResp: JqczChallengeInfoPush;
  /** That of the tower on which the battle is fought. */
  floor?: number;
}

const single = <Data = undefined>(name: string, file: string) => typed<Data>({ name: `ACTIVITY_431_${name}`, file });

export const Activity431Config = {
  ACTIVITY_CODE: 431,
  ViewConfig: viewsIn('fish/activity/431', {
    RULE: single<string | { str: string }>('RULE', 'rule'),
    TASK: single<string | undefined>('TASK', 'task'),
    SIGN: single('SIGN', 'sign'),
    RANK: single('RANK', 'rank'),
    GIFT: single('GIFT', 'gift'),
    MyHero: single('MyHero', 'myHero'),
    MyHeroSelect: single<PickerData>('MyHero_Select', 'myHeroSelect'),
    /** Nothing opens this one, nor `CHALLENGE`. */
    RESETPOWERTIPS: single('RESETPOWERTIPS', 'resetPowerTips'),
    CATCHINSECT: single<QueueFlags>('CATCHINSECT', 'catchInsect'),
    EXCHANGE: single('EXCHANGE', 'exchange'),
    BATTLEPASS: single('BATTLEPASS', 'battlePass'),
    BATTLEPASSTIPS: typed<PassTipsData>({ name: 'BATTLEPASSTIPS', file: 'battlePassTips' }),
    CHALLENGE: single('CHALLENGE', 'challenge'),
    CHALLENGERESULTTIPS: single<{ nickName: string }>('CHALLENGERESULTTIPS', 'challengeResultTips'),
    ATTACK: single<BattleData>('ATTACK', 'attack'),
    TIPS: { ...single<Message>('TIPS', 'tipsNode'), isNotice: true },
    MATCH: single('MATCH', 'match'),
    BLESSING: single<{ data: JqczFightStateResp; recordId: number }>('MATCHBLESSING', 'blessing'),
    TRIALS: single('TRIALS', 'trials'),
    SLECTTEAM: single<TeamData>('SLECTTEAM', 'tipsSelectTeam'),
    MATCHAWARDSHOW: single<Jqcz16FightPage['rankAwards']>('RANKAWARDSHOW', 'matchAwardShow'),
  }),
  Notify431SelctHero: 'Notify431SelctHero',
  PROP_BUCHONGWANG: props.NET.id,
  PROP_CUZHIDOUHUN: props.SOUL.id,
  PROP_CUZHIYAOSHUI: props.POTION.id,
  LOACLDATAKEY: '431LOCLDATAHERO',
  ATTACKHEROCOUNT: TEAM_SIZE,
  HEROCONFIG: CRICKETS,
} as const;

/** By the hub's buttons. */
export const Activity431RedType = Array.from({ length: 8 }, (_, index) => `ACT_431:rp${index}`);

/** What the last main page said, for the views that are opened from the hub. */
export const Activity431Texts = sessionState(() => ({ Activity431Time: '', Activity431Rule: '' }));

/** Keeps on this device who fought last; without a team, forgets it. */
export function keepTeam(team: Slots = []): void {
  const { LOACLDATAKEY, ATTACKHEROCOUNT } = Activity431Config;
  for (let slot = 0; slot < ATTACKHEROCOUNT; slot++) {
    const hero = team[slot];
    host.storage.setItem(`${LOACLDATAKEY}${GameUtil.userInfo.dwUserID}${slot}`, hero ? JSON.stringify(hero) : '');
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    /** Whom the player has put into the place that is edited; nobody, if he has taken one out. */
    [Activity431Config.Notify431SelctHero]: [hero?: JqczQuQuInfo];
  }
}
