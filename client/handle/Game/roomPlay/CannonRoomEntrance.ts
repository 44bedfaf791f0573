import { events } from '@game/engine';
import { BADGE_POLLS, type BadgeReply } from './badgePolls';
import { RANK_CHANGE_EVENT, type RankChange, type RoomPlayType } from './RoomPlayConfig';
import { RoomPlayEntrance } from './RoomPlayEntrance';

const DEFAULT_POLL_SECONDS = 5;

/** The entrance of one of the three cannon rooms: it keeps the play's rank indexes and polls for its badge. */
export abstract class CannonRoomEntrance extends RoomPlayEntrance {
  protected abstract readonly play: RoomPlayType;

  private _isOpenRequest = false;

  /** Sends the play's own page red-point request, and gives the rank indexes of its reply. */
  protected abstract fetchRanks(): Promise<RankChange>;

  override onLoad(): void {
    super.onLoad();
    if (!this.openPlay()) return;
    events.on(RANK_CHANGE_EVENT, this.setCurrentRankIndex, this);
    void this.fetchRanks().then(ranks => {
      if (!this.isValid) return;
      this.setCurrentRankIndex(ranks);
      this.initPlaintSystem();
    });
  }

  override setCurrentRankIndex({ dayRank = 0, weekRank = 0 }: RankChange): void {
    Object.assign(BADGE_POLLS[this.play]?.ranks() ?? {}, { day_rank_index: dayRank, week_rank_index: weekRank });
  }

  override initPlaintSystem(): void {
    const poll = BADGE_POLLS[this.play];
    if (poll) this.listen(poll.cmd, poll.reply, this.showBadge);
    this.RoomType = this.play;
    this.requestEntrancePlaintInfo();
  }

  /** What the play listens to and asks before its ranks. False if it can't run in this room. */
  protected openPlay(): boolean {
    return true;
  }

  /** Only the first reply sets the pace of the poll. */
  private showBadge({ mainRp, interval }: BadgeReply): void {
    this.Plaint = mainRp !== 0;
    if (this._isOpenRequest) return;
    this._isOpenRequest = true;
    this.schedule(this.requestEntrancePlaintInfo, interval > 0 ? interval / 1000 : DEFAULT_POLL_SECONDS);
  }
}
