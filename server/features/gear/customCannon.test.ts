/*
 * Checks through real commands that building a cannon from another barrel doesn't take away the
 * earlier ones. It builds one cannon for each barrel, grants the other skins directly, and then
 * expects the artifact page to list a complete collection.
 */
import { MOON_ARTIFACTS } from '@game/common/data/artifacts';
import { BARRELS } from '@game/common/data/cannonParts';
import { EquipOption } from '@game/common/data/gearCodes';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { CANNON_STOCK } from '../../families/gearStock';
import { grant } from '../../families/wardrobe';
import { TestServer } from '../../testing/TestServer';

it('keeps each cannon that is built, so that a collection can be complete', () => {
  const server = new TestServer();
  const ann = server.guest();
  const { world } = server.game;
  world.scenarios.cue('activate every cannon part', ann.player);
  for (const { id, cannonID } of BARRELS) {
    const [base, bullet, net] = [4, 7, 12];
    ann.send(CmdCode.CANNON_CUSTOM_BUILD, buildProto.CannonCustomBuildReq, { ids: [id, base, bullet, net] });
    expect(ann.player.record.cannonSkin).toBe(`PT${cannonID}`);
  }
  const isBuilt = (skinId: string) => BARRELS.some(({ cannonID }) => skinId === `PT${cannonID}`);
  // Built skins are left out of the grants, so the count below is complete only if every build was
  // kept.
  for (const { id } of CANNON_STOCK) if (!isBuilt(id)) grant(world, ann.player, id);
  const page = ann
    .send(CmdCode.SHEN_QI_CW_PAGE, buildProto.ShenQiPageReq, { sqId: MOON_ARTIFACTS[0] })
    .take(CmdCode.SHEN_QI_CW_PAGE, buildProto.ShenQiCannonWingPage);
  expect(page.cwList).toHaveLength(page.totalEq);

  const first = { opt: EquipOption.PUT_ON, id: 'PT42' };
  const worn = ann
    .send(CmdCode.CANNON_WING_ONOFF, buildProto.CannonWingOnOffReq, first)
    .take(CmdCode.CANNON_WING_ONOFF, buildProto.UseCannonSkinResp);
  // PT42 must come back with barrel 1 and the shared base, bullet and net, although the loop went
  // on to other barrels after it.
  expect(worn.skins).toEqual(['1', '4', '7', '12']);
});
