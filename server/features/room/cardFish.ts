import { score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

const { CARDFISH } = FISHNAMETYPE;
/** In multiples of the cannon. The zero ends the game and takes all. */
const DECK = [10, -5, 40, 0, 20, -10];
const STAKE = 20;
/** About what a game pays to a player who stops in time. */
const USUAL_WIN = 32;

/** The catch of a card fish deals a game. It is paid once: at a quit, or when its player goes. */
export const cardFish = feature('cardFish', ({ world, state, when, onSeat }) => {
  const gameOf = state(() => ({ deck: [] as number[], running: 0 }));

  function settle(player: Player) {
    const game = gameOf(player);
    const getScore = game.running;
    Object.assign(game, { deck: [], running: 0 });
    if (getScore > 0) player.wallet.give(score(getScore));
    return { getScore, userScore: player.wallet.score };
  }

  world.rooms.guests.add({ kinds: [CARDFISH] });
  when('hitting', (_seat, hit) => {
    const { kind, worth } = hit.fish.species;
    if (kind === CARDFISH) hit.luck *= worth / (worth + USUAL_WIN);
  });

  when('caught', (seat, { fish, bullet, right }) => {
    if (fish[0]?.fish.species.kind !== CARDFISH || right) return;
    const game = gameOf(seat.player);
    const cards = DECK.map(value => value * bullet.multiple);
    // A second catch, by a bullet that was on its way, raises the stake of the open game.
    if (game.deck.length === 0) game.deck = world.dice.shuffled(cards);
    game.running += STAKE * bullet.multiple;
    world.rooms.skills.giveBack(seat, () => game.deck.length > 0);
    seat.push(CmdCode.CARD_FISH_BEGIN, buildProto.CardFishBeginResp, {
      cardList: cards.map(String),
      userScore: game.running,
    });
  });

  onSeat(CmdCode.CARD_FISH_USER_DRAW, { reply: buildProto.OpenCardResp }, ({ seat, player, reply }) => {
    const game = gameOf(player);
    const card = game.deck.pop();
    if (card === undefined) return seat.push(CmdCode.CARD_FISH_CACHED, buildProto.UserQuitResp, settle(player));
    game.running = card === 0 ? 0 : game.running + card;
    if (card === 0) settle(player);
    reply({ card: String(card), userScore: game.running });
  });

  onSeat(CmdCode.CARD_FISH_QUIT, { reply: buildProto.UserQuitResp }, ({ player, reply }) => reply(settle(player)));
  when('leaveRoom', ({ player }) => void settle(player));
  when('logout', player => void settle(player));
});
