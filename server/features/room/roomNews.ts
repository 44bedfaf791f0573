import { MESSAGE_TYPE } from '@game/common/data/marquee';
import { BOSS_SPECIES, SPECIES, type Species } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { Allowance } from '../../core/Allowance';
import { colored, gold } from '../../core/markup';
import { feature } from '../../feature';

const NEWSWORTHY_WORTH = 50;
/** A marquee runs four lines a minute. More would be late, and hold up the operator's announcements. */
const LINES = { atOnce: 3, perSecond: 1 / 20 };

const isNewsworthy = ({ worth }: Species) => worth >= NEWSWORTHY_WORTH;

function templatesFor({ name }: Species): string[] {
  const [player, fish, score] = [colored('#8be95a', '{username}'), gold(name), gold('{gamescore}')];
  return [
    `恭喜 ${player} 在{roomName}捕获 ${fish}，获得 ${score} 幸运豆！`,
    `${player} 在{roomName}一炮拿下 ${fish}，${score} 幸运豆到手！`,
  ];
}

const FISH_TEMPLATES = [...SPECIES.values()]
  .filter(isNewsworthy)
  .map(species => ({ fishId: species.kind, msgList: templatesFor(species) }));

/** Tells everybody who is fishing of big catches: in the marquee, and of a boss also with a banner. */
export const roomNews = feature('roomNews', ({ when, world }) => {
  when('configure', config => (config.pao_ma_deng_config ??= { fishConfig: { itemList: FISH_TEMPLATES } }));

  const lines = new Allowance(world.clock, LINES);
  when('caught', ({ player, room }, { fish: [first] }) => {
    // A fish that begins a play has paid nothing yet.
    if (!first?.score || !isNewsworthy(first.fish.species)) return;
    const { species } = first.fish;
    const { nickname } = player.record;
    const line = {
      msgType: MESSAGE_TYPE.FISH_DEAD,
      nickname,
      msgParams: [`${species.kind}`, room.kind.name, `${first.score}`],
    };
    const kill = { killerName: nickname, fishType: species.kind, fishScore: first.score };
    const isTold = lines.take();
    for (const seat of world.rooms.seated) {
      if (isTold) seat.player.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, line);
      if (BOSS_SPECIES.includes(species)) seat.push(CmdCode.JI_SHA_HENG_FU, buildProto.JiShaHengFuResp, kill);
    }
  });
});
