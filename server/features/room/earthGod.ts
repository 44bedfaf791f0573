import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { CatchPlay, catchPlay } from '../../families/catchPlay';
import { feature, Refusal } from '../../feature';

/** The first draw never loses. So a play pays two thirds of the cards' sum on average, which is the fish's worth. */
const CARDS = [10, 15, 20, 30, 50, 100, 0, 0];
const BIG_CARD = 50;
const TURN_DEADLINE = 60;
const ROBOT_SECONDS = 18;

const TALK = {
  opening: '有缘人，头一张包你中！',
  before: ['再挑一张吧！', '好运藏在哪张呢？', '老夫的宝贝多着呢', '别急，想好再翻'],
  won: ['好运气，拿去吧！', '呵呵，财源广进！'],
  wonBig: ['哎哟，压箱底的宝贝！'],
  lost: ['哼，今日到此为止！'],
};

class Blessing extends CatchPlay {
  private won = 0;
  private hasLost = false;

  begin(): void {
    this.seat.push(CmdCode.USER_CATCHED_EARTH_GOD_BLESS_FISH, buildProto.UserCatchedEarthGodBlessFishResp, {
      cannonMulti: this.multiple,
      currentTurn: 1,
      cards: this.world.dice.shuffled(CARDS),
      drawBeforeTip: TALK.opening,
    });
    const player = { chairId: this.seat.chair };
    this.seat.opposite?.push(CmdCode.EARTH_GOD_BLESS_BEGIN_GAME, buildProto.EarthGodBlessEndResp, player);
    this.allow(TURN_DEADLINE);
    this.robotWaits(ROBOT_SECONDS, () => this.end());
  }

  /** Draws a card. A client that missed the end of its play gets the losing card once more. */
  draw() {
    const { dice } = this.world;
    const cardMulti = this.isOver ? 0 : this.turnCard();
    if (cardMulti > 0) this.allow(TURN_DEADLINE);
    else this.end();
    const remarks = cardMulti >= BIG_CARD ? TALK.wonBig : TALK.won;
    return {
      cardMulti,
      leftCards: dice.shuffled(CARDS.toSpliced(CARDS.indexOf(cardMulti), 1)),
      drawAfterTip: dice.pick(cardMulti > 0 ? remarks : TALK.lost),
      nextDrawBeforeTip: dice.pick(TALK.before),
      totalWinScore: this.won,
      accountScore: this.won,
      finalFishScore: this.seat.player.wallet.score,
    };
  }

  /** Draws a play that is cut short to its end. */
  protected settle(): void {
    while (!this.hasLost) this.turnCard();
    this.payWin(this.won);
    this.seat.opposite?.push(CmdCode.EARTH_GOD_BLESS_END_GAME, buildProto.EarthGodBlessEndResp, this.outcome(this.won));
  }

  private turnCard(): number {
    const card = this.world.dice.pick(this.won > 0 ? CARDS : CARDS.filter(Boolean));
    this.won += card * this.multiple;
    this.hasLost = card === 0;
    return card;
  }
}

/** The earth god deals cards until a zero is drawn. */
export const earthGod = feature('earthGod', kit => {
  const playOf = catchPlay(kit, { kind: FISHNAMETYPE.LANDGOD, name: 'earthGod', Play: Blessing });

  kit.onSeat(CmdCode.EARTH_GOD_BLESS_DO_DRAW, { reply: buildProto.EarthGodBlessOpenCardResp }, ({ seat, reply }) => {
    const play = playOf(seat);
    if (!play) throw new Refusal('玩法已结束');
    reply(play.draw());
  });
});
