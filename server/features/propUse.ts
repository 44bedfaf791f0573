/*
 * Turns usable props into their contents. A request names a prop and a count; the pieces leave the
 * wallet, the contents multiplied by the count enter it, and the reply reports both the gains and
 * the new totals. A new usable prop needs only an entry in the table.
 */
import { type Award, PropId, USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature, Refusal } from '../feature';

/** What one piece of each usable prop holds. */
const CONTENTS = new Map<number, { beans: number; props: Award[] }>([
  [
    PropId.LUCKY_CHEST,
    {
      beans: 20_000,
      props: [
        { id: PropId.DIAMOND, count: 10 },
        { id: PropId.LOCK, count: 5 },
        { id: PropId.FREEZE, count: 3 },
      ],
    },
  ],
]);

/** Opens chests. */
export const propUse = feature('propUse', ({ onPlayer }) => {
  const messages = { request: buildProto.LoginServerPackageReq, reply: buildProto.LoginServerPackageResp };
  onPlayer(CmdCode.LOGIN_PACK_ITEM_OPT, messages, ({ player: { wallet }, request, reply }) => {
    const { itemid, operation, count } = request;
    const contents = CONTENTS.get(itemid);
    // Stops zero and negative counts before they reach the wallet.
    if (operation !== USE_OPERATION || !contents || count < 1) throw new Refusal('该道具不能这样使用');
    wallet.take({ id: itemid, count });
    // Three lucky chests give 60,000 beans, 30 diamonds, 15 locks and 9 freezes.
    const addScore = contents.beans * count;
    const items = contents.props.map(prop => ({ id: prop.id, count: prop.count * count }));
    wallet.give({ id: PropId.SCORE, count: addScore }, ...items);

    const { score } = wallet;
    // Holds what the player has left of each prop, the chest included, while items holds what he
    // gained. It must be read after take and give.
    const toolsChange = [itemid, ...items.map(({ id }) => id)].map(id => ({ id, count: wallet.count(id) }));
    reply({ type: operation, itemid, addScore, score, items, treasureUpdate: { score, toolsChange } });
  });
});
