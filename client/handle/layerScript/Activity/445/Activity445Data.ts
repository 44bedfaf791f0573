/** The parts of a custom-built cannon: barrel, base, bullet and net. */
export enum Act445DiyEnum {
  PT = 1,
  PZ,
  PD,
  NET,
}

const resoursePath = 'fish/activity/445/image/';

/** Each kind offers one part of each of these cannons, in this order. */
const THEMED_CANNONS = [42, 43, 44];

const PARTS = [
  { kind: Act445DiyEnum.PT, icon: 'icon_pt', names: ['冰雪精灵', '幸运麋鹿', '打上花火'] },
  { kind: Act445DiyEnum.PZ, icon: 'icon_pz', names: ['雪夜温馨', '好运之夜', '星灯遥寄'] },
  { kind: Act445DiyEnum.PD, icon: 'icon_pd', names: ['欢快雪球', '圣诞雪松', '幸运花炮'] },
  { kind: Act445DiyEnum.NET, icon: 'icon_yw', names: ['雪花六出', '圣诞老人', '元旦烟花'] },
].flatMap(({ kind, icon, names }) =>
  names.map((name, index) => ({
    kind,
    name,
    iconPath: `${resoursePath}${icon}${index + 1}`,
    cannonID: THEMED_CANNONS[index],
  })),
);

export const Activity445Config = {
  resoursePath,

  /** Part ids count from 1 through all kinds. `id` and `cannonID` are -1 unless the part is of that kind. */
  getDiyInfo(kind: Act445DiyEnum, id: number) {
    const part = PARTS[id - 1];
    if (part?.kind !== kind) return { id: -1, name: '', iconPath: '', namePath: '', cannonID: -1 };
    return { id, name: part.name, iconPath: part.iconPath, namePath: '', cannonID: part.cannonID };
  },
};
