import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';
import { Animation, assets, bind, Component, events, moduleSource, Node, Prefab } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

class ModuleGuideLayerScript extends Component {
  readonly steps: number[] = [];

  onDealGuide(guideID: number): void {
    this.steps.push(guideID);
  }
}

class GuideLockNewModuleTipLayer extends Component {
  btnNode = bind(Node);
  p_animation = bind(Animation);
  _iconName = '';

  async onSetIcon(): Promise<void> {}
}

// The guides' own prefabs, as far as the room knows them.
const STAND_INS = {
  'fish/newPlayerGuide/moduleGuide': async () => (
    <node name="moduleGuide">
      <ModuleGuideLayerScript />
    </node>
  ),
  'fish/unlockNewModule/unLockNewModule': async () => (
    <node name="new_function">
      <GuideLockNewModuleTipLayer btnNode="go" p_animation="." />
      <Animation clips={[{ name: 'in', seconds: 1 }]} />
      <node name="go" />
    </node>
  ),
};
assets.addSource(moduleSource(Prefab, STAND_INS, Prefab.from));

async function start() {
  const { game } = await startRoom();
  async function emit(event: string, payload?: unknown) {
    events.emit(event, payload);
    await game.step(50);
  }
  return { game, emit, guides: game.get('guideNode') };
}

it('loads the module guide once, and not at all while module guides are skipped', async () => {
  const { game, emit, guides } = await start();
  const step = (guideID: number) => emit(ConstantVals.MODULEGUIDEEVENT, { guideID, tipStr: '' });
  await step(9999);
  await step(10_000);
  await emit(ConstantVals.JUMP_MODULEGUIDE, true);
  await step(10_001);
  expect(game.get(ModuleGuideLayerScript).steps).toEqual([10_000, 10_001]);

  await emit(ConstantVals.ONREMOVEGUIDELAYER);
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
  await emit(ConstantVals.LOCKNEWMODULE, { lockType: 'jbp', bClose: true });
  expect(guides.children).toEqual([]);
});

it('lets a developer jump to a step of the guide', async () => {
  const { game } = await start();
  await game.open(ViewConstantVals.GUIDETESTNODE);
  await game.type('guideStep', '205');
  await game.tap('确定');
  await game.until(() => !game.find('guideStep'));
  expect(GameUtil.globalDataInfo.nNewPlayerGuideTypeID).toBe(205);
});
