import { arrangeScreen, showBottomButtons } from '@game/client/handle/hall/hallEvents';
import { placeRoomList } from '@game/client/handle/hall/scene/placeRoomList';
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { onSessionEnd } from '@game/client/util/sessionState';
import { GodWarCampEnum } from '@game/common/data/godWar';
import {
  type Award,
  buildProto,
  CmdCode,
  type GodFightShenQiButtonResp,
  type GodFightWinnerLoginResp,
} from '@game/common/proto';
import { escapeMarkup, type Node, type Point } from '@game/engine';

/** What the hall needs of the god war. */
export const GodWarData = {
  getHllListNode(owner: ResourceKeepComponent, parent: Node, done: () => void): Promise<void> {
    return placeRoomList(owner, 'fish/GodWar/godWarHallRoomView', { parent, name: 'godWarHallRoomView', done });
  },
};

/** The draw of a camp has the page to itself, but for the top bar and the way back. */
export function arrangeGodWarPage(): void {
  const hasCamp = GameUtil.userInfo.Camp !== GodWarCampEnum.NONE;
  arrangeScreen({ bVisible: hasCamp, isSpecView: true });
  showBottomButtons(hasCamp);
}

export { GodWarCampEnum };

export enum GodWarViewEnum {
  ATTACK_DEFENSE,
  RANK,
  TEAM,
  DEFENSE_RECORD,
  ATTACK_RECORD,
}

export const GodWarSubMsgMap = {
  [GodWarViewEnum.ATTACK_DEFENSE]: {
    cmdCode: CmdCode.GOD_FIGHT_FIGHT_PAGE,
    resp: buildProto.GodFightGameFightPageResponse,
  },
  [GodWarViewEnum.RANK]: { cmdCode: CmdCode.GOD_FIGHT_RANK, resp: buildProto.ActRankPage },
  [GodWarViewEnum.TEAM]: { cmdCode: CmdCode.GOD_FIGHT_OFFICER, resp: buildProto.GodFightCampResponse },
  [GodWarViewEnum.DEFENSE_RECORD]: { cmdCode: -1 },
  [GodWarViewEnum.ATTACK_RECORD]: { cmdCode: -1 },
};

export const GodWarOptionConfig: Readonly<Record<GodWarViewEnum, { name: string }>> = {
  [GodWarViewEnum.ATTACK_DEFENSE]: { name: '诸神之战' },
  [GodWarViewEnum.RANK]: { name: '阵营排行' },
  [GodWarViewEnum.TEAM]: { name: '阵营官员' },
  [GodWarViewEnum.DEFENSE_RECORD]: { name: '防守记录' },
  [GodWarViewEnum.ATTACK_RECORD]: { name: '进攻记录' },
};

/** By the layout of a camp: the name of the chosen tab, and those of the others. */
export const GodWarOptionColor: Readonly<Record<string, readonly [chosen: string, other: string]>> = {
  view1: ['#863200', '#FFC291'],
  view2: ['#863200', '#AFDCF6'],
};

/** How the hall's entrance looks. */
export interface GodWarSkinLook {
  bg: string;
  spine: string;
  icon: string;
  campName: string;
  pos?: Point;
}

const SKIN_FOLDER = 'fish/GodWar/skin/';
const skin = (bg: string, camp: 'ad' | 'zs', pos: Point): GodWarSkinLook => ({
  bg: `${SKIN_FOLDER}texture/${bg}`,
  spine: `${SKIN_FOLDER}spine/${camp}_entrance/rk_${camp}`,
  icon: `${SKIN_FOLDER}texture/${camp}`,
  campName: '',
  pos,
});
const ODIN_SKIN = { min: skin('min_bg2', 'ad', { x: 0, y: -85 }), max: skin('bg2', 'ad', { x: 0, y: -185 }) };
const NO_SKIN: GodWarSkinLook = { bg: '', spine: '', icon: '', campName: '' };

/** By camp. */
export const GodWarSkinConfig: Readonly<Partial<Record<number, Record<'min' | 'max', GodWarSkinLook>>>> = {
  [GodWarCampEnum.NONE]: ODIN_SKIN,
  [GodWarCampEnum.AODING]: ODIN_SKIN,
  [GodWarCampEnum.ZHOUSHI]: {
    min: skin('min_bg1', 'zs', { x: -15, y: -85 }),
    max: skin('bg1', 'zs', { x: -30, y: -165 }),
  },
};

/** What the records name of a camp, and the colour that they give it. */
interface Side {
  hall: string;
  weapon: string;
  item: string;
  color: string;
  /** The colour of the plain words that its own players read. */
  ink: string;
}

const ODIN: Side = {
  hall: '【英灵神殿】',
  weapon: '永恒之枪x1',
  item: '寒冰之匣',
  color: '#FFDE00',
  ink: '#FFE7AD',
};
const ZEUS: Side = {
  hall: '【宙斯神宫】',
  weapon: '神王权杖x1',
  item: '宙斯之盾',
  color: '#00F0FF',
  ink: '#B8DAF2',
};
const AMOUNT_COLOR = '#24FF00';

type Segment = string | readonly [text: string | number, color: string];

/** A line of the records, in which what isn't plain has a colour of its own. */
function sentence(camp: number, write: (own: Side, other: Side) => Segment[]): string {
  const [own, other] = camp === GodWarCampEnum.AODING ? [ODIN, ZEUS] : [ZEUS, ODIN];
  return write(own, other)
    .map(segment => (typeof segment === 'string' ? ([segment, own.ink] as const) : segment))
    .map(([text, color]) => `<color=${color}>${text}</c>`)
    .join('');
}

const attackerOf = ({ hall, color }: Side, nickName: string): Segment[] => [
  '受到来自',
  [hall, color],
  '阵营的',
  [escapeMarkup(nickName), color],
];
const nameOf = (id: number) =>
  id === ConstantVals.PROPDATA_LUCKYSCORE ? '奖池幸运豆' : BackpackManager.getPropNameForId(id);

const IMAGES = 'fish/GodWar/image/';
const weapon = (name: string) => ({ icon: name, name: `name_${name}` });
const campPosConfig = {
  LORD: 'lord',
  KING: 'king',
  MAIN: 'zhushen',
  NORMAL: 'shangshen',
  SECOND: 'cishen',
  MIN: 'xiaoshen',
};
const weaponConfig = {
  SWQZ: weapon('swqz'),
  ZSZD: weapon('zszd'),
  YHZQ: weapon('yhzq'),
  HBZY: weapon('hbzx'),
};
const WEAPONS: Readonly<Partial<Record<number, { icon: string; name: string }>>> = {
  100948: weaponConfig.YHZQ,
  100949: weaponConfig.HBZY,
  100950: weaponConfig.SWQZ,
  100951: weaponConfig.ZSZD,
};

/** By their last place, the lowest first. */
const OFFICES: readonly [lastPlace: number, image: string][] = [
  [3, campPosConfig.MAIN],
  [10, campPosConfig.NORMAL],
  [20, campPosConfig.SECOND],
];

function officeAt(place: number): string {
  if (place === 1) return GameUtil.userInfo.Camp === GodWarCampEnum.AODING ? campPosConfig.LORD : campPosConfig.KING;
  return (place > 0 && OFFICES.find(([lastPlace]) => place <= lastPlace)?.[1]) || campPosConfig.MIN;
}

/** What the god war's views share with the room and the hall. */
export const GodWarDataConfig = {
  /** The seconds for which a sliding banner stands still. */
  ShowTime: 2,
  /** A task entrance is in the room, or on its way there. */
  taskEntranceState: false,
  /** The texts of the records. `camp` is the reader's. */
  recordTipsConfig: {
    Defense: {
      getWinContent: (camp: number, nickName: string) =>
        sentence(camp, (_own, other) => [
          ...attackerOf(other, nickName),
          '的进攻,成功防守住此次进攻,奖池幸运豆未遭受损失',
        ]),
      getLoseContent: (camp: number, nickName: string, loot: Award) =>
        sentence(camp, (_own, other) => [
          ...attackerOf(other, nickName),
          '的进攻,损失',
          [shownCount(loot), AMOUNT_COLOR],
          nameOf(loot.id),
        ]),
    },
    Attack: {
      getWinContent: (camp: number, loot: Award) =>
        sentence(camp, (own, other) => [
          '消耗',
          [own.weapon, own.color],
          '进攻',
          [other.hall, other.color],
          '成功,获得',
          [shownCount(loot), AMOUNT_COLOR],
          nameOf(loot.id),
        ]),
      getLoseContent: (camp: number) =>
        sentence(camp, (own, other) => [
          '消耗',
          [own.weapon, own.color],
          '进攻',
          [other.hall, other.color],
          '被对方使用',
          [other.item, other.color],
          '拦截,未获得奖励',
        ]),
    },
  },
  event: {
    ChangeCamp: 'change_camp',
    WinnerLoginOrEnterRoom: 'winner_login_or_room',
    GodWarFishScoreUpdate: 'godWarFishDieScoreUpdate',
  } as const,
  winnerTips: { ONLINE: 'fish/GodWar/welcomOnline', ENTER_ROOM: 'fish/GodWar/welcomEnterRoom' },
  fightTipConfig: {
    ATTACK_SUCCESS: '恭喜进攻成功,为我方奖池幸运豆',
    ATTACK_FAILED: '可惜,此次进攻失败',
    DEFENSE_SUCCESS: '恭喜,成功防守敌方阵营进攻',
    DEFENSE_FAILED: '可惜,本次奖池幸运豆',
  },
  campPosConfig,
  weaponConfig,

  /** The pictures of a weapon and of its name; empty for any other prop. */
  getWeaponUrlByID(id: number): { icon: string; name: string } {
    const found = WEAPONS[id];
    return found ? { icon: IMAGES + found.icon, name: IMAGES + found.name } : { icon: '', name: '' };
  },
  /** The picture of the office that a place on the ranking earns. */
  getGodPosByIndex: (place: number): string => IMAGES + officeAt(place),
  /** Shows the layout of that camp alone, and gives it. */
  showViewByType(node: Node, camp: number): Node | null {
    if (!node.isValid) return null;
    showOnly(node, `view${camp}`);
    return node.child(`view${camp}`);
  },
  getSkinByCamp: (camp: number) => GodWarSkinConfig[camp] ?? { min: NO_SKIN, max: NO_SKIN },
  getTokenEntrancePath: () => 'fish/GodWar/godWarTokenEntrance',
  getTaskEntrancePath: () => 'fish/GodWar/godWarTaskEntrance',
};

declare module '@game/engine' {
  interface GlobalEvents {
    [GodWarDataConfig.event.ChangeCamp]: [camp: number];
    [GodWarDataConfig.event.WinnerLoginOrEnterRoom]: [GodFightWinnerLoginResp];
    [GodWarDataConfig.event.GodWarFishScoreUpdate]: [GodFightShenQiButtonResp];
  }
}

onSessionEnd(() => (GodWarDataConfig.taskEntranceState = false));
