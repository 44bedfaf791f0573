/*
 * Emits the room's guide events and checks which guide layer is told to show which step. The
 * handlers on the real layers' prototypes are replaced by spies that write to one shared list, so
 * calls to different layers can be compared in order. Each test starts its own room, emits through
 * a helper that also advances the game, and then reads the list or the nodes under `guideNode`.
 */
import { GuideLockNewModuleTipLayer } from '@game/client/handle/NewPlayerGuide/GuideLockNewModuleTipLayer';
import { GuideUseJBPGetProp } from '@game/client/handle/NewPlayerGuide/GuideUseJBPGetProp';
import { ModuleGuideLayerScript } from '@game/client/handle/NewPlayerGuide/ModuleGuideLayerScript';
import { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';
import { type EventArgs, events } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameButtonLayer } from '../btn/GameButtonLayer';

/** What the guides' layers were told to show. None of it is played. */
let shown: string[];

beforeEach(() => {
  shown = [];
  // The main and prop guides take their text from fields set before the call, so these two spies
  // are plain functions with their own `this`. The module guide gets its step as an argument, and
  // an arrow is enough.
  vi.spyOn(NewPlayerGuideLayerScript.prototype, 'onDealGuideType').mockImplementation(function (
    this: NewPlayerGuideLayerScript,
  ) {
    shown.push(`${this.guideTypeID} ${this.tipStr}`);
  });
  vi.spyOn(ModuleGuideLayerScript.prototype, 'onDealGuide').mockImplementation(id => void shown.push(`${id}`));
  vi.spyOn(GuideUseJBPGetProp.prototype, 'onShowGuideLayer').mockImplementation(function (this: GuideUseJBPGetProp) {
    shown.push(this._guideDesc);
  });
});
// The spies sit on prototypes that the tests share, so they would outlast the test that set them.
afterEach(() => void vi.restoreAllMocks());

async function start() {
  const { game } = await startRoom();
  async function emit<Name extends string>(event: Name, ...args: EventArgs<Name>) {
    events.emit(event, ...args);
    // Showing a layer is asynchronous, so the game moves on before the caller looks at the result.
    await game.step(50);
  }
  return { game, emit, guides: game.get('guideNode') };
}

it('hides the main guide between its steps, and lays the prop guide over it', async () => {
  const { game, emit, guides } = await start();
  await emit(ConstantVals.GETSJLQGUIDE, { guideID: 5, tipStr: '领取' });
  await emit(ConstantVals.HALLGUIDETYPE, { guideID: 204, desc: '开炮' });
  const main = game.get(NewPlayerGuideLayerScript);
  await emit(ConstantVals.HIDEGUIDELAYER);
  expect(main.node.active).toBe(false);
  await emit(ConstantVals.HALLGUIDETYPE, { guideID: 205, desc: '捕鱼' });
  // Hiding only switches the node off. Step 205 finds the same layer and switches it on again,
  // which is why `main` is still valid here.
  expect([main.node.active, shown]).toEqual([true, ['领取', '204 开炮', '205 捕鱼']]);
  // The prop guide was called first and is still drawn last, so its place on top doesn't come from
  // the order of the calls.
  expect(guides.drawOrder.map(node => node.getComponent(GuideUseJBPGetProp) !== null)).toEqual([false, true]);
});

it('shows no announcement while the guide speaks', async () => {
  const { game, emit } = await start();
  const isSeen = () => ['lampShows', 'fishTips'].map(name => game.get(name).opacity > 0);
  await emit(ConstantVals.HALLGUIDETYPE, { guideID: 204, desc: '开炮' });
  expect(isSeen()).toEqual([false, false]);
  await emit(ConstantVals.HIDEGUIDELAYER);
  expect(isSeen()).toEqual([true, true]);
});

it('begins after the celebration of a new level', async () => {
  const { game, emit } = await start();
  await game.cue('level up');
  await game.until('LEVELUPVIEW');
  // As each shot does that is fired meanwhile. A task may bring the next step.
  for (const guideID of [203, 204, 204]) await emit(ConstantVals.HALLGUIDETYPE, { guideID, desc: '开炮' });
  // All three calls wait while the celebration is up. A later call for the main guide replaces the
  // one before it, so of 203, 204 and 204 only the last is shown, as one entry and not two.
  expect(shown).toEqual([]);
  await game.until(() => shown.length > 0);
  // Time for a call that has been overtaken to wake from its sleep and add a second entry, if it
  // still could.
  await game.step(200);
  expect([game.find('LEVELUPVIEW'), shown]).toEqual([undefined, ['204 开炮']]);
});

// `as const` keeps the endings as literal method names, which `spyOn` needs as keys of the
// prototype.
it.each([
  [true, 'onJBPUnlockClose'],
  [false, 'onJBPUnlockMove'],
] as const)("with the prize pool's button shown (%s), its unlock tip ends by %s", async (isShown, ending) => {
  const ends = vi.spyOn(GuideLockNewModuleTipLayer.prototype, ending);
  const { game, emit } = await start();
  GameUtil.globalDataInfo.nNewPlayerGuideTypeID = 104;
  game.get(GameButtonLayer).prizePoolBtn.node.active = isShown;
  await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp' });
  await game.step(2100);
  expect(game.get(GuideLockNewModuleTipLayer)).toHaveProperty('_iconName', 'img_jbp');
  expect(ends).toHaveBeenCalledOnce();
});

it('loads the module guide once, and not at all while module guides are skipped', async () => {
  const { emit, guides } = await start();
  const step = (guideID: number) => emit(ConstantVals.MODULEGUIDEEVENT, { guideID, tipStr: '' });
  // Module steps begin at 10000, so 9999 is dropped. 10000 loads the layer, and 10001 still
  // reaches it although skipping has been switched on in between.
  await step(9999);
  await step(10_000);
  await emit(ConstantVals.JUMP_MODULEGUIDE, true);
  await step(10_001);
  expect(shown).toEqual(['10000', '10001']);

  await emit(ConstantVals.ONREMOVEGUIDELAYER);
  // Skipping is still on and the layer is gone, so this step would need a new load, which the flag
  // forbids.
  await step(10_002);
  expect(guides.children).toEqual([]);
});

it('holds the unlock tip back until the guide has come far enough', async () => {
  const { game, emit, guides } = await start();
  const session = GameUtil.globalDataInfo;
  session._newPlayerGuideVersionResp = buildProto.Newbie3GuideStatus.create({ useType: 1 });
  // The call at step 103 must leave nothing behind and the one at 104 must add the tip, so one
  // child is expected after both.
  for (const step of [103, 104]) {
    session.nNewPlayerGuideTypeID = step;
    await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'bpc' });
  }
  expect([guides.children.length, game.get(GuideLockNewModuleTipLayer)._iconName]).toEqual([1, 'img_bpc']);
  await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp', bClose: true });
  expect(guides.children).toEqual([]);
});

it('lets a developer jump to a step of the guide', async () => {
  const { game } = await start();
  await game.open(ViewConstantVals.GUIDETESTNODE);
  await game.type('guideStep', '205');
  await game.tap('确定');
  // The panel stores the step before it closes, so the value is ready once its field has gone.
  await game.until(() => !game.find('guideStep'));
  expect(GameUtil.globalDataInfo.nNewPlayerGuideTypeID).toBe(205);
});
