import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { Timers } from '../../core/Timers';
import { feature } from '../../feature';
import { payPlayWin } from '../../families/playWin';
import { mayBeginPlay } from '../../room/Haul';
import type { Seat } from '../../room/Seat';

const { CARDFISH } = FISHNAMETYPE;
/** The cards in multiples of the cannon. The zero ends the game and takes everything. */
const DECK = [10, -5, 40, 0, 20, -10];
const STAKE = 20;
/** About what a game pays to a player who stops in time. */
const USUAL_WIN = 32;
/** How long a player may think about each card. One who fires automatically and looks away has asked for no game. */
const PATIENCE_MS = 30_000;

interface Game {
  deck: number[];
  running: number;
  deadline: Timers;
}

/** The catch of a card fish deals a game. It is paid when the player quits or leaves, or thinks for too long. */
export const cardFish = feature('cardFish', ({ world, when, onSeat }) => {
  const games = new WeakMap<Seat, Game>();

  function settle(seat: Seat) {
    const game = games.get(seat);
    const getScore = game?.running ?? 0;
    if (game) {
      game.deadline.cancelAll();
      games.delete(seat);
      seat.holds.release('table');
    }
    payPlayWin(seat, getScore, CARDFISH);
    return { getScore, userScore: seat.player.wallet.score };
  }

  function awaitCard(seat: Seat, { deadline }: Game): void {
    deadline.cancelAll();
    // On this push, the client shows what the player has won.
    deadline.after(PATIENCE_MS, () => seat.push(CmdCode.CARD_FISH_QUIT, buildProto.UserQuitResp, settle(seat)));
  }

  world.rooms.guests.add({ kinds: [CARDFISH] });
  when('hitting', (seat, hit) => {
    const { kind, worth } = hit.fish.species;
    if (kind === CARDFISH && !seat.holds.isBusy) hit.luck *= worth / (worth + USUAL_WIN);
  });

  when('catching', (seat, haul) => {
    const { fish, bullet } = haul;
    if (fish[0].fish.species.kind !== CARDFISH || !mayBeginPlay(seat, haul)) return;
    const cards = DECK.map(value => value * bullet.multiple);
    const game = {
      deck: world.dice.shuffled(cards),
      running: STAKE * bullet.multiple,
      deadline: new Timers(world),
    };
    games.set(seat, game);
    seat.holds.take('table');
    awaitCard(seat, game);
    seat.push(CmdCode.CARD_FISH_BEGIN, buildProto.CardFishBeginResp, {
      cardList: cards.map(String),
      userScore: game.running,
    });
  });

  onSeat(CmdCode.CARD_FISH_USER_DRAW, { reply: buildProto.OpenCardResp }, ({ seat, reply }) => {
    const game = games.get(seat);
    const card = game?.deck.pop();
    if (!game || card === undefined) return seat.push(CmdCode.CARD_FISH_CACHED, buildProto.UserQuitResp, settle(seat));
    game.running = card === 0 ? 0 : game.running + card;
    if (card === 0) settle(seat);
    else awaitCard(seat, game);
    reply({ card: String(card), userScore: game.running });
  });

  onSeat(CmdCode.CARD_FISH_QUIT, { reply: buildProto.UserQuitResp }, ({ seat, reply }) => reply(settle(seat)));
  when('leaveRoom', seat => void settle(seat));
  when('logout', player => {
    const seat = world.rooms.seatOf(player);
    if (seat) settle(seat);
  });
});
