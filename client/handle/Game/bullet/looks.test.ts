/*
 * Checks which bullet picture and which net each kind of cannon gets, by stage and seat, at level
 * 2. The seat data below is set up once, before the cases run.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto } from '@game/common/proto';
import { expect, it } from 'vitest';
import { CannonData } from '../cannon/CannonData';
import { _allCannonType } from '../cannon/skinPaths';
import { bulletKindOf, bulletPicture, netKey } from './looks';

const [MINE, OTHER] = [1, 0];
const STAGED = _allCannonType.YHNL;
/**
 * For the player it borrows both parts; the other chair has no skins on record here, so the cannon
 * keeps its own number.
 */
const CUSTOM_BUILT = 42;

GameUtil.userInfo.chairId = MINE;
// The bullet of cannon 43 and the net of cannon 44.
const seat = buildProto.GameServerEnterRoomResp.create({ customSkins: ['8', '12'] });
GameUtil.globalDataInfo.siteDownRespInfo.set(MINE, seat);

it.each([
  [1, 1, MINE, '0_2', '1_2'],
  [1, 1, OTHER, '1_2', '1_2'],
  [2, 1, MINE, '2_2', '2'],
  [STAGED, 1, MINE, `${STAGED}_2`, `${STAGED}`],
  [STAGED, 2, MINE, `${STAGED}_2_2`, `${STAGED}_2`],
  [CUSTOM_BUILT, 1, MINE, '43_2', '44'],
  [CUSTOM_BUILT, 1, OTHER, '42_2', '42'],
])(
  'cannon %i at stage %i in chair %i fires the bullet %s and casts the net %s',
  (type, cannonStage, chairId, bullet, net) => {
    const picture = bulletPicture({ cannonType: bulletKindOf(type, chairId), cannonStage, cannonLevel: 2, chairId });
    // The fallback text makes a case fail when the table lacks the expected key, instead of
    // letting undefined match undefined.
    expect(picture).toBe(CannonData.instance.bullet[bullet] ?? 'a picture');
    expect(netKey(type, cannonStage, 2, chairId)).toBe(net);
  },
);
