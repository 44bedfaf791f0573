/*
 * Checks the lookups and text helpers of `GameUtil` against exact results. The pure ones share a
 * table of calls and need no game. Those that read state start a game first, then put replies as
 * the server would send them straight into the fields of `GameUtil`, so no request has to be
 * answered. The guide tests go on to look at what was sent or shown.
 */
import { startGame } from '@game/tests/harness';
import { Act445DiyEnum } from '@game/common/data/cannonParts';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, test, vi } from 'vitest';
import { ConstantVals } from '../ConstantVals';
import { GameUtil as G } from '../GameUtil';

// Each row holds a function, so its lookup runs inside its own test. In the sorting row the tasks
// 0 to 3 have the states 2, 0, 1, 0: state 1 comes first, then both of state 0 in their old order,
// then state 2, which gives 2, 1, 3, 0. The fish in the names row show that a name is cut by whole
// characters, since half a surrogate pair would be unreadable.
test.each<[() => unknown, unknown]>([
  [
    () => ['a', 'ab', 'abc', 'abcdefg', 'abcdefghij', '🐟🐠🐡'].map(name => G.onDealNickNameAddStar(null, name)),
    ['a***a', 'a*', 'a*c', 'ab****g', 'ab****ij', '🐟*🐡'],
  ],
  [() => G.maskName('\u200b12\u200c'), '1*'],
  [() => G.onDealPhoneNum('13812345678'), '138****5678'],
  [() => ['13812345678', '12812345678', '1381234567'].map(G.checkPhoneNumber), [true, false, false]],
  [() => G.setRichStrColor(null, '第3关', '#f00', '#fff'), '<color=#fff>第<color=#f00>3</c>关</c>'],
  [() => G.onGetRichText('<div fontcolor=#f00>红<</div>'), '<color=#f00>红</c>'],
  [() => G.replacepos('a<=b', 2, 2, '&lt;='), 'a&lt;=b'],
  [() => G.formatNumberThousands('-1234567.8901'), '-1,234,567.8901'],
  [() => G.SortByState([2, 0, 1, 0].map((state, id) => ({ state, id }))).map(task => task.id), [2, 1, 3, 0]],
  [() => [G.getMissilePropId(ConstantVals.SKILL_LOCKFISH), G.getSkillPropId(ConstantVals.SKILL_LOCKFISH)], [0, 100202]],
  [() => G.getIsUnclearMissile(-G.getMissileSkillId(100269)), true],
])('%s is %j', (call, expected) => expect(call()).toEqual(expected));

test('a cannon has default speeds until the skin list tells its own', async () => {
  await startGame();
  expect(G.getCannonQuickFireSpeed(7)).toEqual({ normalSpeed: 200, fastSpeed: 100 });
  // The list names skins by text while the lookup takes a number: 7 has to find 'PT07', padding
  // included.
  G.cannonSkinList = buildProto.CannonSkinListResp.create({
    items: [{ skinId: 'PT07', cannonSpeedInfos: { speed: 150, fastSpeed: 80 } }],
  });
  expect(G.getCannonQuickFireSpeed(7)).toEqual({ normalSpeed: 150, fastSpeed: 80 });
});

test('a custom cannon’s parts are told apart by kind', async () => {
  await startGame();
  G.globalDataInfo.siteDownRespInfo.set(1, buildProto.GameServerEnterRoomResp.create({ customSkins: ['1', '9'] }));
  // A part id is made and read back with the same kind, so the two results differ by kind alone.
  const cannonOf = (kind: Act445DiyEnum) => G.getCustomBuildCannonID(kind, G.getCustomBuildCannonPartID(42, kind, 1));
  expect([Act445DiyEnum.PD, Act445DiyEnum.NET].map(cannonOf)).toEqual([44, -1]);
});

test('activities are found on both sides', async () => {
  await startGame();
  const side = (...icons: { id: number; type: number }[]) => buildProto.LoginServerSideIconsResp.create({ icons });
  G._activityIconList = side({ id: 1, type: 425 }, { id: 2, type: 425 }).icons;
  G.globalDataInfo.leftRightActResp.left = side({ id: 3, type: 425 }, { id: 4, type: 7 });
  // The order of the types asked for comes first, so id 4 of type 7 leads. Type 425 then gives one
  // icon from each side, 1 and 3, and the second on the same side, 2, is left out.
  expect(G.getActInfoByType([7, 425]).map(icon => icon.id)).toEqual([4, 1, 3]);
  // This lookup keeps every match, so 2 is here as well.
  expect(G.getActInfo([{ type: 425, viewName: 'A' }]).map(({ data }) => data.id)).toEqual([1, 2, 3]);
});

test('a guide step is reported in the way of the account’s guide', async () => {
  const game = await startGame();
  await game.login();
  // Mind the numbers: `useType` 2 goes with the NEWBIE3 message, and the NEWBIE2 one must not be
  // sent.
  G.globalDataInfo._newPlayerGuideVersionResp = { useType: 2 };
  G.onSendNewPlayerGuideDone(1, 206);
  expect(G.globalDataInfo.nNewPlayerGuideTypeID).toBe(206);
  expect(game.sent(CmdCode.NEWBIE3_GUIDE_UPDATE, buildProto.Newbie3GuideUpdate)).toEqual([{ guideId: 206 }]);
  expect(game.sent(CmdCode.NEWBIE2_GUIDE_UPDATE)).toEqual([]);
});

test('prop guides that are due show one after another, and never wait behind the new-player guide', async () => {
  await startGame();
  const shown = vi.spyOn(LoginManger, 'onDealPropGuide').mockImplementation(() => {});
  // Index, prop and guide run together: props 0, 1 and 2 have guides 10, 11 and 12. Only prop 0
  // has `currId` -1, and its guide is never shown.
  const groupList = [-1, 0, 0].map((currId, propId) => ({ currId, itemList: [{ propId, guideId: 10 + propId }] }));
  G.globalDataInfo._propGuideList = buildProto.Newbie2PropsInfoResp.create({ groupList });
  G.globalDataInfo.bNewPlayerGuide = true;
  // Asked for during the new-player guide, this one is dropped, not queued. Otherwise guide 12
  // would come up too early or twice below.
  G.onCheckPropGuide(2);
  G.globalDataInfo.bNewPlayerGuide = false;
  for (const propId of [0, 1, 2]) G.onCheckPropGuide(propId);
  expect(shown.mock.calls).toEqual([[11]]);
  // The spy closes nothing, so this call stands for the end of guide 11 and lets 12 follow.
  G.onDealNextPropGuide();
  expect(shown.mock.calls).toEqual([[11], [12]]);
});
