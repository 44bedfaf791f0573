/*
 * Shows the kites' days on one scrolling track and their awards on another, and claims what is
 * due. Each call of initView rebuilds both tracks from scratch, then marks the current day and
 * scrolls both towards it. A card's button calls back with its index as a string, and a claim ends
 * by refreshing this page and the hub's red points.
 */
import { request } from '@game/client/util/Components/turn/request';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type KiteDay, type PaperKiteGiftPageResp } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab, ScrollView } from '@game/engine';
import { DWAwardState, DWSubContentIndex, DWSubMsgMap } from './DuanWuConstanVals';
import { DWSubContent } from './DWSubContent';
import { scrollToShare } from './scrollToShare';

const SCROLL_SECONDS = 0.1;
const MARKER_RISE = 10;
const TRACK_MARGIN = 50;
const CARD_GAP = 20;
const STRIP_MARGIN = 30;

/**
 * ALREADY_GET has no entry, and initAward falls back to 'already' for it.
 */
const STATE_LOOKS: Partial<Record<number, string>> = {
  [DWAwardState.CAN_GET]: 'get',
  [DWAwardState.NOT_ENOUGH]: 'unget',
};

/** A kite for each day on a string, and below it what the days bring. */
export class DWKite extends DWSubContent<PaperKiteGiftPageResp> {
  /** Marks the current day. */
  shark = bind(Node);
  dayTrack = bind(ScrollView);
  awardTrack = bind(ScrollView);
  /** As many "days" as it holds, and the "lines" that lead on from each. */
  dayGroup = bind(Prefab);
  awardCard = bind(Prefab);

  protected page = DWSubMsgMap[DWSubContentIndex.KITE];

  /** Claims all that is due, so the day only tells whether anything is. */
  getAwardByDay(_event: unknown, index: string): void {
    // Every card's button has this handler, whatever its state, so a card that is not due has to
    // stop here.
    if (this.data?.gifts[Number(index)].state !== DWAwardState.CAN_GET) return;
    void this.play(request(CmdCode.DUAN_WU_PAPER_KITE_AWARD2, buildProto.PaperKiteAwardResp), {
      refresh: () => {
        this.refresh();
        this.hub?.refreshRedPoints();
      },
    });
  }

  protected initView({ gifts, curDay }: PaperKiteGiftPageResp): void {
    const days = this.initActDays(gifts);
    this.initAwards(gifts);
    const today = days.at(curDay - 1);
    // A curDay of 0 would make at(-1) return the last day, hence the check on curDay itself as
    // well as on the result.
    if (curDay < 1 || !today) return;
    this.setSharkPos(today);
    if (curDay === 1) return;
    scrollToShare(this.dayTrack, today.x / this.dayTrack.content.width, SCROLL_SECONDS);
    // Day 3 of 7 asks for a share of 3/7, about 0.43.
    scrollToShare(this.awardTrack, curDay / gifts.length, SCROLL_SECONDS);
  }

  /** Gives the days' places along the track. */
  private initActDays(gifts: readonly KiteDay[]): { x: number; cell: Node }[] {
    const holder = this.dayTrack.content.get('days');
    holder.destroyAllChildren();
    const places: { x: number; cell: Node }[] = [];
    let end = 0;
    // Adds whole groups until each gift has a cell, so the prefab needs at least one cell. With
    // groups of 3, 7 gifts would take 3 groups and hide the last 2 cells.
    while (places.length < gifts.length) {
      const group = holder.addChild(this.dayGroup.instantiate());
      const start = places.length;
      group.x = end;
      end += group.width;
      group.get('days').children.forEach((cell, place) => {
        const gift = gifts.at(start + place);
        cell.active = gift !== undefined;
        if (!gift) return;
        // A cell's x starts anew in each group, so the group's own offset is added.
        places.push({ x: group.x + cell.x, cell });
        showOnly(cell, gift.state === DWAwardState.ALREADY_GET ? 'already_get' : 'get');
        for (const look of cell.children) look.get('day', Label).string = `第${gift.day}天`;
      });
      group.get('lines').children.forEach((line, place) => (line.active = start + place < gifts.length - 1));
    }
    this.dayTrack.content.width = (places.at(-1)?.x ?? 0) + TRACK_MARGIN;
    return places;
  }

  private setSharkPos({ cell }: { cell: Node }): void {
    // The cell hangs inside a group, so its position goes through world space into that of the
    // marker's parent.
    const { x, y } = this.shark.parent!.fromWorld(cell.worldPosition);
    this.shark.setPosition(x, y + MARKER_RISE);
  }

  private initAwards(gifts: readonly KiteDay[]): void {
    const holder = this.awardTrack.content.get('award');
    holder.destroyAllChildren();
    let end = 0;
    gifts.forEach((gift, index) => {
      const card = holder.addChild(this.awardCard.instantiate());
      card.x = end;
      end += card.width + CARD_GAP;
      this.initAward(card, gift, index);
    });
    // The end already includes the gap after the last card, so the strip exceeds that card by 20 +
    // 30.
    this.awardTrack.content.width = end + STRIP_MARGIN;
  }

  private initAward(card: Node, { day, state, awards }: KiteDay, index: number): void {
    const button = card.get('state');
    GameUtil.setAwardIconComponent(card.get('awards').children, awards);
    showOnly(button, STATE_LOOKS[state] ?? 'already');
    const text = { [DWAwardState.CAN_GET]: '点击领取', [DWAwardState.NOT_ENOUGH]: `第${day}天领取` }[state] ?? '';
    for (const look of button.children) look.get('label', Label).string = text;
    GameUtil.setButtonClickEvent<DWKite>(button.component(Button), this, 'getAwardByDay', String(index));
  }
}
