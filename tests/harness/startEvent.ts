import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import type { Award } from '@game/common/data/props';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { stage } from '@game/engine';
import { expect } from 'vitest';
import type { Game } from './Game';
import { startInHall } from './startInHall';

/** A veteran in the hall while that activity runs, with these props and after these cues. */
export async function startEvent(type: number, held: readonly Award[] = [], cues: Record<string, number> = {}) {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [type], props: held } });
  for (const [cue, value] of Object.entries(cues)) await game.cue(cue, value);
  /** A touch, and time for what it sets off. */
  async function press(target: Parameters<Game['tap']>[0]): Promise<void> {
    await game.tap(target);
    await game.step(1100);
  }
  const icon = () => stage.root.getComponentsInChildren(HallActIconListScript).find(({ actType }) => actType === type);
  return {
    game,
    press,
    /** A touch on the event's icon in a side column. */
    pressIcon: async () => press((await game.until(icon)).node),
    /** Touches the event's icon in a room, which keeps its icons in a folded list. */
    pressIconInRoom: async () => {
      await game.enterRoom();
      await press('activityBtn');
      await press(`act_${type}`);
    },
    isOpen: (view: ViewDescriptor) => PopLayerManger.getPopView(view) !== null,
    count: ({ id }: { id: number }) => game.player.wallet.count(id),
  };
}

/** Two touches on a button whose reply gets lost must ask once, and in the end change what `look` sees. */
export async function expectCatchUp(game: Game, button: string, command: number, look: () => unknown): Promise<void> {
  const before = look();
  game.world.faults.add({ kind: 'mute', command, times: 1 });
  await game.tap(button);
  await game.tap(button);
  await game.step(12_000);
  expect(game.sent(command)).toHaveLength(1);
  expect(look()).not.toEqual(before);
}
