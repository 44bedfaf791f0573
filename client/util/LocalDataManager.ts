/*
 * Keeps values as JSON in the host's local storage and answers what each of the player's switches
 * is set to. One table of switches drives the lookup by id, the reset and the initialisation, so a
 * new switch needs a row there. A switch is read from storage at each call and falls back to its
 * default when nothing is stored. At a start, the reset has to run before the initialisation,
 * which makes the values then in effect explicit.
 */
import { host } from '@game/engine';
import { ConstantVals } from './ConstantVals';

export enum GameControlSwitchEnum {
  ONE_KEY_CONTROL = 1,
  SOUND_MUSIC,
  SHAKE,
  CORONA,
  SOUND_EFFECT,
  GAME_EFFECT,
  /**
   * No row of the table has this id, so `getSwitchStateByID` answers false for it.
   */
  PURE_MODE,
}

export interface SwitchControl {
  id: GameControlSwitchEnum;
  name: string;
  /** Where local storage keeps it. */
  key: string;
  defaultState: boolean;
}

const SWITCHES = [
  { id: GameControlSwitchEnum.ONE_KEY_CONTROL, name: '一键开关', key: ConstantVals.ONEKEYCONTROL },
  { id: GameControlSwitchEnum.SOUND_MUSIC, name: '背景音乐', key: ConstantVals.MUSICSET },
  { id: GameControlSwitchEnum.SHAKE, name: '震屏特效', key: ConstantVals.ZHENPINGSET },
  { id: GameControlSwitchEnum.CORONA, name: '游戏轮盘', key: ConstantVals.CORONA },
  { id: GameControlSwitchEnum.SOUND_EFFECT, name: '游戏音效', key: ConstantVals.EFFECTSET },
  { id: GameControlSwitchEnum.GAME_EFFECT, name: '游戏特效', key: ConstantVals.TEXIAOSET },
];

/** The player's switches in the order in which the settings show them. The first sets all the others. */
export const SwitchControlConfig: ReadonlyMap<GameControlSwitchEnum, SwitchControl> = new Map(
  SWITCHES.map(row => [row.id, { ...row, defaultState: true }]),
);

const RESET_MARKER = 'reset_pure_mode';

/** Values kept between runs, as JSON, and the player's switches among them. */
export class LocalDataManager {
  static readonly PureMode = true;

  /** Null when nothing, or the empty text, is stored. */
  static getValueByKey(key: string, parse: false): string | null;
  static getValueByKey<T = unknown>(key: string, parse?: true): T | null;
  static getValueByKey(key: string, parse = true): unknown {
    const text = host.storage.getItem(key);
    if (!text) return null;
    // Unparsed, a string that `setValueByKey` stored still has its JSON quotes. Parsing throws on
    // text that isn't JSON.
    return parse ? JSON.parse(text) : text;
  }

  static setValueByKey(key: string, value: unknown): void {
    host.storage.setItem(key, JSON.stringify(value));
  }

  static removeValueByKey(key: string): void {
    host.storage.removeItem(key);
  }

  static getSwitchStateByID(id: GameControlSwitchEnum): boolean {
    const control = SwitchControlConfig.get(id);
    if (!control) return false;
    // With `??` a stored false wins over the default of true; `||` would turn every switch on
    // again.
    return LocalDataManager.getValueByKey<boolean>(control.key) ?? control.defaultState;
  }

  static get OneKeyControl(): boolean {
    return LocalDataManager.getSwitchStateByID(GameControlSwitchEnum.ONE_KEY_CONTROL);
  }

  static get SoundMusic(): boolean {
    return LocalDataManager.getSwitchStateByID(GameControlSwitchEnum.SOUND_MUSIC);
  }

  static get Shake(): boolean {
    return LocalDataManager.getSwitchStateByID(GameControlSwitchEnum.SHAKE);
  }

  static get Corona(): boolean {
    return LocalDataManager.getSwitchStateByID(GameControlSwitchEnum.CORONA);
  }

  static get SoundEffect(): boolean {
    return LocalDataManager.getSwitchStateByID(GameControlSwitchEnum.SOUND_EFFECT);
  }

  static get GameEffect(): boolean {
    return LocalDataManager.getSwitchStateByID(GameControlSwitchEnum.GAME_EFFECT);
  }

  /** Gives every switch an explicit value. */
  static initSwitchControl(): void {
    // A stored false is written back as false, and a missing value becomes true.
    for (const { id, key } of SWITCHES) LocalDataManager.setValueByKey(key, LocalDataManager.getSwitchStateByID(id));
    // This copy is taken after the loop and doesn't follow later writes to storage by itself.
    ConstantVals.GAMESPECIALEFFECTSWITCH = LocalDataManager.GameEffect;
  }

  /** Returns all switches to their defaults, once per installation. */
  static resetSwitchControl(): void {
    if (LocalDataManager.getValueByKey(RESET_MARKER) !== null) return;
    // Removing is enough, since a switch without a stored value reads as its default.
    for (const { key } of SWITCHES) LocalDataManager.removeValueByKey(key);
    // Written last, so that a reset that was cut short runs again at the next start.
    LocalDataManager.setValueByKey(RESET_MARKER, 1);
  }
}
