import { onSessionEnd } from '@game/client/util/sessionState';

export interface NobleInfo {
  name: string;
  /** The paths of the badge, of the written name, and of the heading of the privileges. */
  icon: string;
  display: string;
  title: string;
}

const FOLDER = 'fish/HonourNoble/image/';
/** The nobles' titles, by rank. */
const NAMES = ['平民', '骑士', '子爵', '伯爵', '公爵', '国王', '皇帝'];

export class HonourNobleUtil {
  /** The server has said that the noble feature shows. */
  static NobleEntranceState = false;

  /** All texts are empty for a rank that doesn't exist. */
  static getNobleInfoByLv(level: number): NobleInfo {
    const name = NAMES[level];
    if (!name) return { name: '', icon: '', display: '', title: '' };
    return {
      name,
      icon: `${FOLDER}icon${level}`,
      display: `${FOLDER}lv${level}`,
      title: `${FOLDER}title_lv${Math.max(1, level)}`,
    };
  }
}

onSessionEnd(() => (HonourNobleUtil.NobleEntranceState = false));
