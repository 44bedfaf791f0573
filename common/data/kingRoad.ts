/** Those who are met on the king road, by hero id from 1. The first five can be won for the player's own side. */
export const ROAD_HEROES = [
  ['曹操', 'WARRIOR'],
  ['郭嘉', 'SHOOTER'],
  ['司马懿', 'SHOOTER'],
  ['典韦', 'TANK'],
  ['许褚', 'WARRIOR'],
  ['陈太丘', 'TANK'],
  ['陈蕃', 'WARRIOR'],
  ['桥玄', 'SHOOTER'],
  ['许靖', 'SHOOTER'],
  ['许劭', 'WARRIOR'],
  ['梁鹄', 'SHOOTER'],
  ['司马防', 'SHOOTER'],
  ['蹇图', 'SHOOTER'],
  ['蹇硕', 'SHOOTER'],
  ['常侍段珪', 'TANK'],
  ['常侍张让', 'WARRIOR'],
  ['常侍孙璋', 'SHOOTER'],
  ['常侍高望', 'TANK'],
  ['常侍赵忠', 'WARRIOR'],
  ['常侍韩悝', 'SHOOTER'],
  ['常侍宋典', 'TANK'],
  ['常侍夏恽', 'WARRIOR'],
  ['常侍毕岚', 'SHOOTER'],
  ['常侍粟嵩', 'TANK'],
  ['董卓', 'WARRIOR'],
  ['李儒', 'SHOOTER'],
  ['吕布', 'WARRIOR'],
  ['李榷', 'WARRIOR'],
  ['郭汜', 'WARRIOR'],
  ['华雄', 'TANK'],
  ['袁绍', 'WARRIOR'],
  ['刘备', 'WARRIOR'],
  ['张绣', 'SHOOTER'],
  ['马腾', 'WARRIOR'],
  ['孙策', 'WARRIOR'],
  ['袁术', 'WARRIOR'],
  ['汉献帝', 'SHOOTER'],
  ['孙权', 'SHOOTER'],
  ['周瑜', 'SHOOTER'],
  ['诸葛亮', 'SHOOTER'],
  ['关羽', 'WARRIOR'],
  ['张飞', 'TANK'],
  ['赵云', 'WARRIOR'],
  ['盾牌手', 'TANK'],
  ['刀斧手', 'WARRIOR'],
  ['弓箭手', 'SHOOTER'],
  ['游侠', 'WARRIOR'],
  ['游击将军', 'WARRIOR'],
  ['牙门将军', 'WARRIOR'],
] as const;

export type HeroKind = (typeof ROAD_HEROES)[number][1];

/** The ids of those who can be won. */
export const OWN_HEROES = [1, 2, 3, 4, 5];

/** The places of a formation: the centre, the left and right vanguard, and the left and right guard. */
export const PLACES = [1, 2, 3, 4, 5];

/** What is done with the heroes. To fill is to send the strongest to the free places. */
export const RosterOption = { STATION: 1, RAISE: 2, FILL: 3 } as const;
