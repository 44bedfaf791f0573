/*
 * Checks how the award pop-up adapts to the event open behind it: which picture and figure it
 * wears, and where its small plate lies. Awards come from a real claim or from GameUtil.showAward,
 * and the tests look into the EventBand of the open view.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { Animation, Sprite } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { EventBand } from './EventBand';

it('wears the colours of the open event, whose figure nods at a claim and hops at a win', async () => {
  const game = await startInHall({ scenario: '440' });
  const band = () => PopLayerManger.getPopView(Views.OPENAWARDLAYER)?.getComponentInChildren(EventBand);
  // Reads whichever parts are in use. With the small plate out, the band's own figure is hidden,
  // so the hub's figure is the one whose movement counts.
  async function look() {
    const { cloth, plate, figure } = await game.until(band);
    // Gives the pictures time to load and the view time to spring open before anything is read.
    await game.step(400);
    const own = game.get('hub').get('place/figure', Animation);
    const stands = figure.activeInHierarchy ? figure.component(Animation) : own;
    const ground = plate.active ? plate.get('board', Sprite) : cloth;
    return [ground.spriteFrame?.path, plate.active, stands.currentClip?.name];
  }
  await game.open(Views.ACTIVITY_440);
  await game.tap('每日签到');
  await game.quiet();
  await game.tap('签到');
  expect(await look(), 'a single prize leaves the hub in sight').toEqual(['fish/activity/440/look/band', true, 'nod']);
  PopLayerManger.closeView(Views.OPENAWARDLAYER);
  // Otherwise the next look could still find the band of the closed award.
  await game.until(() => !band());

  // Two prizes don't fit the small plate, so the full stage with its own hopping figure is
  // expected.
  const prizes = [PropId.LOCK, PropId.FREEZE].map(id => ({ id, count: 1 }));
  GameUtil.showAward(prizes, true);
  expect(await look()).toEqual(['fish/activity/440/look/band', false, 'hop']);
});

it('hangs a single prize over the name of the panel in front, not of the hub beneath it', async () => {
  const game = await startInHall({ scenario: '427' });
  await game.open(Views.ACTIVITY_427);
  // Opened on top of the hub, so two names are on the screen and the front one must win.
  await game.open(Views.leagueOfImmortal, 3);
  const title = await game.until(() => game.find('panel/title'));
  GameUtil.showAward([{ id: PropId.LOCK, count: 1 }], true);
  const { strip } = await game.until(() =>
    PopLayerManger.getPopView(Views.OPENAWARDLAYER)?.getComponentInChildren(EventBand),
  );
  await game.step(400);
  expect(strip.active).toBe(true);
  const [at, name] = [strip.worldPosition, title.worldPosition];
  // Allows less than two units between the centres, for rounding in the conversion of positions.
  expect(Math.hypot(at.x - name.x, at.y - name.y)).toBeLessThan(2);
});
