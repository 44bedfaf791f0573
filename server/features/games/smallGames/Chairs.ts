/*
 * Keeps who sits at one table and tells the real players there of each change. Real and made-up
 * players share one list and differ only in whether `player` is set. Messages leave out the sitter
 * they are about, who is answered elsewhere.
 */
import { CHAIRS } from '@game/common/data/fruitSlot';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import { type Profile, profileOf } from '../../../company/Profile';
import type { Parlour } from '../../../room/Parlour';

export interface Sitter {
  /**
   * Counted from 0 and unique at the table.
   */
  chair: number;
  profile: Profile;
  /**
   * For a real player this is his wallet itself, so the score read here is his present one.
   */
  purse: { score: number };
  /** Not set for a made-up player. */
  player?: Player;
}

export const describeSitter = ({ chair, profile, purse }: Sitter) => ({
  userInfo: {
    wChairID: chair,
    dwUserID: profile.userId,
    szNickName: profile.nickname,
    wFaceID: profile.faceId,
    lScore: purse.score,
  },
});

/** A table of the fruit slot. The others hear of everybody who comes, goes or spins. */
export class Chairs {
  /**
   * In the order of arrival. Leaving replaces the array, so don't hold on to an old one.
   */
  sitters: Sitter[] = [];

  constructor(private readonly parlour: Parlour) {}

  get madeUp(): Sitter[] {
    return this.sitters.filter(({ player }) => !player);
  }

  get players(): Sitter[] {
    return this.sitters.filter(({ player }) => player);
  }

  /** Whether a player can sit down. Made-up players give up their chairs for him. */
  get hasRoom(): boolean {
    return this.players.length < CHAIRS;
  }

  /**
   * Call it only while `hasRoom` is true, or no chair is left to give. At a full table the made-up
   * player who has sat longest leaves first, and the newcomer gets that chair.
   */
  seatPlayer(player: Player): Sitter {
    const [spare] = this.madeUp;
    if (spare && this.sitters.length === CHAIRS) this.vacate(spare);
    return this.seat({ player, profile: profileOf(player), purse: player.wallet });
  }

  seat(newcomer: Omit<Sitter, 'chair'>): Sitter {
    // Picks the lowest free chair: with 0, 1 and 3 taken, it is 2.
    const [chair] = range(0, CHAIRS - 1).filter(free => !this.sitters.some(({ chair }) => chair === free));
    const sitter = { ...newcomer, chair };
    this.tellOthers(
      sitter,
      CmdCode.LITTLE_GAME_OTHER_SITDOWN,
      buildProto.GameServerSitdownCommonResp,
      describeSitter(sitter),
    );
    this.sitters.push(sitter);
    return sitter;
  }

  /**
   * Removes the sitter before telling, so the list already shows who remains.
   */
  vacate(sitter: Sitter): void {
    this.sitters = this.sitters.filter(other => other !== sitter);
    this.tellOthers(sitter, CmdCode.GAMESERVER_LIVEROMM, buildProto.GameServerStandUpResp, { chairid: sitter.chair });
  }

  tellScore(sitter: Sitter): void {
    const news = { chairId: sitter.chair, tr: { score: sitter.purse.score } };
    this.tellOthers(sitter, CmdCode.FRUIT_OTHER_AWARD_INFO, buildProto.GameServerFruitResultForOtherResp, news);
  }

  /**
   * Made-up players get no messages. News about one of them reaches all real players, since
   * `about.player` is then undefined and matches nobody.
   */
  private tellOthers<T>(about: Sitter, cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    for (const { player } of this.sitters)
      if (player && player !== about.player) this.parlour.push(player, cmd, type, body);
  }
}
