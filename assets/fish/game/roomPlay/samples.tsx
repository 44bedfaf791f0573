/*
 * Previews the room play panel in its two forms by mounting it in the game scene's real host and
 * switching that host.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { call, Prefab, scenes } from '@game/engine';
import { PANEL_NODES, PlayPanel } from './parts/PlayPanel';

/** The panel after its host has switched its form that often. */
const panel = (switches: number): Sample => ({
  loggedIn: true,
  scene: 'Game',
  async show() {
    const prefab = await Prefab.from(
      <node name="entrance">
        <RoomPlayEntrance {...PANEL_NODES} />
        <PlayPanel title="房间玩法" picture="theme/gem" tone="purple" onOpen={call(RoomPlayEntrance, 'onSwitched')} />
      </node>,
    );
    // Without a scene, button layer or host, the chains below stop quietly and nothing is mounted.
    const host = scenes.current?.getComponentInChildren(GameButtonLayer)?.roomPlay;
    // The panel is mounted before the switches, so it is there when the host changes state.
    const entrance = host?.initRoomPlayeNode().addChild(prefab.instantiate()).component(RoomPlayEntrance);
    if (entrance) entrance.Plaint = entrance.RedPoint = true;
    for (let done = 0; done < switches; done++) host?.switchState();
  },
});

/**
 * One switch leads to the big form, a second back to the small one.
 */
export const samples: Samples = { roomPlayBig: panel(1), roomPlaySmall: panel(2) };
