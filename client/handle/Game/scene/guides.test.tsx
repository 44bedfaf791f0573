/*
 * Checks the room's side of the guides without their real layers. Small components with the
 * layers' class names are put into prefabs and registered under the paths that the room loads.
 * Each one records on itself what it was told, so a test sees both the calls and whether the same
 * instance received them. The tests emit events, let the game move on, and read the component or
 * the children of `guideNode`.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';
import { Animation, assets, bind, Component, type EventArgs, events, moduleSource, Node, Prefab } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { GameButtonLayer } from '../btn/GameButtonLayer';

class ModuleGuideLayerScript extends Component {
  readonly steps: number[] = [];

  onDealGuide(guideID: number): void {
    this.steps.push(guideID);
  }
}

/**
 * The room code asks for this layer by its class name as a string, so the name has to stay the
 * same. The same holds for `GuideUseJBPGetProp`.
 */
class NewPlayerGuideLayerScript extends Component {
  guideTypeID = 0;
  tipStr = '';
  readonly dealt: string[] = [];

  onDealGuideType(): void {
    // The entry is built from the fields as they are at the call, so a step set too late would
    // show up as `0` or as the previous one.
    this.dealt.push(`${this.guideTypeID} ${this.tipStr}`);
  }
}

class GuideUseJBPGetProp extends Component {
  _guideDesc = '';
  shown = '';

  onShowGuideLayer(): void {
    // Copied at the call. `shown` stays empty if the layer is loaded but never told to show, or if
    // its text arrives afterwards.
    this.shown = this._guideDesc;
  }
}

/**
 * `ending` tells which of the two ways out the room chose. The three bound members are filled from
 * the prefab below, where `go`, `close` and the animation must exist under those names.
 */
class GuideLockNewModuleTipLayer extends Component {
  btnNode = bind(Node);
  btn_close = bind(Node);
  ending = '';
  p_animation = bind(Animation);
  _iconName = '';

  /**
   * Resolves at once, so loading an icon takes no part in the timing of the tests.
   */
  async onSetIcon(): Promise<void> {}

  onJBPUnlockClose(): void {
    this.ending = 'closes';
  }

  onJBPUnlockMove(): void {
    this.ending = 'flies to the button';
  }
}

// The guides' own prefabs, as far as the room knows them.
const STAND_INS = {
  'fish/newPlayerGuide/newPlayerGuide': async () => (
    <node name="newPlayerGuide">
      <NewPlayerGuideLayerScript />
    </node>
  ),
  'fish/newPlayerGuide/jpbGetGuideProp': async () => (
    <node>
      <GuideUseJBPGetProp />
    </node>
  ),
  'fish/newPlayerGuide/moduleGuide': async () => (
    <node name="moduleGuide">
      <ModuleGuideLayerScript />
    </node>
  ),
  'fish/unlockNewModule/unLockNewModule': async () => (
    <node name="new_function">
      <GuideLockNewModuleTipLayer btnNode="go" btn_close="close" p_animation="." />
      <Animation clips={[{ name: 'in', seconds: 1 }]} />
      <node name="go" />
      <node name="close" />
    </node>
  ),
};
// Runs when the module is loaded, before a test starts a room, so the four paths are known by the
// time a guide is called for.
assets.addSource(moduleSource(Prefab, STAND_INS, Prefab.from));

async function start() {
  const { game } = await startRoom();
  async function emit<Name extends string>(event: Name, ...args: EventArgs<Name>) {
    events.emit(event, ...args);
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
  // Both steps are in the record of one instance, so the layer was hidden and reused, not built
  // anew. The prop guide's text is missing from it because that event goes to another layer.
  expect([main.node.active, main.dealt]).toEqual([true, ['204 开炮', '205 捕鱼']]);
  // The main guide has no such component and gives `undefined`. The prop guide follows it, which
  // puts it on top.
  expect(guides.drawOrder.map(node => node.getComponent(GuideUseJBPGetProp)?.shown)).toEqual([undefined, '领取']);
});

it.each([
  [true, 'closes'],
  [false, 'flies to the button'],
])("with the prize pool's button shown (%s), its unlock tip %s", async (isShown, ending) => {
  const { game, emit } = await start();
  GameUtil.globalDataInfo.nNewPlayerGuideTypeID = 104;
  game.get(GameButtonLayer).prizePoolBtn.node.active = isShown;
  await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp' });
  // Nothing is tapped: the tip has to reach its ending by itself in this time.
  await game.step(2100);
  expect(game.get(GuideLockNewModuleTipLayer)).toMatchObject({ _iconName: 'img_jbp', ending });
});

it('loads the module guide once, and not at all while module guides are skipped', async () => {
  const { game, emit, guides } = await start();
  const step = (guideID: number) => emit(ConstantVals.MODULEGUIDEEVENT, { guideID, tipStr: '' });
  await step(9999);
  await step(10_000);
  await emit(ConstantVals.JUMP_MODULEGUIDE, true);
  await step(10_001);
  // Step 9999 lies below the first module step and leaves no trace. That 10000 and 10001 are on
  // the same component shows that the second didn't load another layer.
  expect(game.get(ModuleGuideLayerScript).steps).toEqual([10_000, 10_001]);

  await emit(ConstantVals.ONREMOVEGUIDELAYER);
  // With the layer destroyed and skipping still on, nothing may be loaded for this step.
  await step(10_002);
  expect(guides.children).toEqual([]);
});

it('holds the unlock tip back until the guide has come far enough', async () => {
  const { game, emit, guides } = await start();
  const session = GameUtil.globalDataInfo;
  session._newPlayerGuideVersionResp = buildProto.Newbie3GuideStatus.create({ useType: 1 });
  for (const step of [103, 104]) {
    session.nNewPlayerGuideTypeID = step;
    await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'bpc' });
  }
  expect([guides.children.length, game.get(GuideLockNewModuleTipLayer)._iconName]).toEqual([1, 'img_bpc']);
  // With `bClose` the same event takes the tip away, and the `lockType` differs from that of the
  // tip on show.
  await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp', bClose: true });
  expect(guides.children).toEqual([]);
});

it('lets a developer jump to a step of the guide', async () => {
  const { game } = await start();
  await game.open(ViewConstantVals.GUIDETESTNODE);
  await game.type('guideStep', '205');
  await game.tap('确定');
  await game.until(() => !game.find('guideStep'));
  // The typed text is parsed to a number before it is stored, so the comparison is with 205 and
  // not with a string.
  expect(GameUtil.globalDataInfo.nNewPlayerGuideTypeID).toBe(205);
});
