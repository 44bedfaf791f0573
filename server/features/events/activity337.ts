import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { feature } from '../../feature';

const GIFT = [score(30_000), diamonds(20), lamps(2), locks(5), freezes(5)];

/** The offer of a new version of the client. There is none but the one that runs, so only its scenario lists it. */
export const activity337 = feature('activity337', kit => {
  const event = kit.activity({
    type: 337,
    name: '新版下载',
    runs: 'always',
    side: 'right',
    greets: true,
    isFor: () => !kit.world.scenarios.isEveryday,
  });
  const { onPlayer } = kit.during(event);

  onPlayer(CmdCode.CLIENT_UPGRADE_PAGE, { reply: buildProto.ClientUpgradePageResp }, ({ reply }) =>
    reply({ awards: GIFT, downloadUrl: 'https://example.com/download' }),
  );
});
