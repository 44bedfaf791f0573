/*
 * Builds a row for each switch and keeps its state, its stored value and its effect in step.
 * onLoad pairs the option nodes with the configured controls by position and fills
 * `_switchStateMap`. A click arrives as a choice string and changes the entries it concerns;
 * storeAndShow then writes each one and checks its toggle, and EFFECTS applies it to the running
 * game.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { GameControlSwitchEnum as Switch, LocalDataManager } from '@game/client/util/LocalDataManager';
import { SwitchControlConfig } from '@game/client/util/LocalDataManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, type ClickEvent, events, Node } from '@game/engine';
import { SettingRow } from './SettingRow';

interface SwitchState {
  key: string;
  value: boolean;
  row: SettingRow;
}

/** What a change does at once. The room reads the shake's switch when it needs it. */
const EFFECTS: Partial<Record<Switch, (isOn: boolean) => void>> = {
  [Switch.SOUND_MUSIC]: isOn => (isOn ? MusicManger.recoveryBg() : MusicManger.stopBg()),
  [Switch.SOUND_EFFECT]: isOn => (isOn ? MusicManger.recoveryEffect() : MusicManger.stopEffect()),
  [Switch.GAME_EFFECT]: isOn => (ConstantVals.GAMESPECIALEFFECTSWITCH = isOn),
  [Switch.CORONA]: isOn => events.emit(ConstantVals.CORONA, isOn),
};

/** The player's switches. The first sets all the others, but doesn't follow them. */
export class GameSettingView extends ResourceKeepComponent {
  optionNode = bind(Node);

  private readonly _switchStateMap = new Map<Switch, SwitchState>();

  override onLoad(): void {
    const controls = [...SwitchControlConfig.values()];
    for (const [index, node] of this.optionNode.children.entries()) {
      // Spare nodes are hidden. A control beyond the last node would get no row and no entry in
      // the map, and the master switch would then pass it by.
      const control = controls.at(index);
      node.active = control !== undefined;
      if (!control) continue;
      const { id, key, name } = control;
      const row = node.component(SettingRow);
      const state = { key, row, value: LocalDataManager.getSwitchStateByID(id) };
      this._switchStateMap.set(id, state);
      row.title.string = name;
      for (const isOn of [true, false])
        GameUtil.setButtonClickEvent<GameSettingView>(
          row.toggleFor(isOn),
          this,
          'clickOptionCb',
          `${id}_${Number(isOn)}`,
        );
      // Writes back even the value just read, so each switch with a row has its key stored once
      // the view has loaded.
      storeAndShow(state);
    }
  }

  /** `choice` is the switch's id with "_1" for on or "_0" for off. */
  clickOptionCb(_event: ClickEvent, choice: string): void {
    // "3_0" gives id 3 and wanted 0, which means off.
    const [id, wanted] = choice.split('_').map(Number);
    const isOn = wanted === 1;
    // Goes on only if the switch now stands the other way. A tap on the side already chosen ends
    // here, and so does an id without an entry.
    if (this._switchStateMap.get(id)?.value !== !isOn) return;
    for (const [each, state] of this._switchStateMap) {
      // An ordinary switch lets only itself through. The master lets all through, itself included,
      // and those that already stood right have their effect run again.
      if (each !== id && id !== Switch.ONE_KEY_CONTROL) continue;
      state.value = isOn;
      storeAndShow(state);
      EFFECTS[each]?.(isOn);
    }
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}

function storeAndShow({ key, value, row }: SwitchState): void {
  LocalDataManager.setValueByKey(key, value);
  row.toggleFor(value).isChecked = true;
}
