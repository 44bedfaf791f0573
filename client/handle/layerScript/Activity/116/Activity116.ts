/*
 * Draws one room's fish targets and box reward out of rooms, with tab remembering which room is on
 * view. start subscribes to the rows' events and chooses the first tab, and showItemByIndex
 * rebuilds the rows, tab buttons and box together. Row claims arrive as events and box claims as a
 * button click; both meet in claim, which marks the claimed entry and draws the same tab again.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Allow } from '@game/common/data/centre';
import { ROOM_NAMES } from '@game/common/data/rooms';
import { bind, bindAll, Button, events, Label, Node, Prefab, ProgressBar, SpriteFrame } from '@game/engine';
import { addRow } from '../centre/addRow';
import { Activity116Item, awardName, showClaimState } from './Activity116Item';
import { BOX, claimedIn, collectionClaim, hasTaskDue, type RoomEntry } from './collection';

/** This page has no tab for the beginners' room. */
const ROOMS = ROOM_NAMES.slice(1);
/**
 * The order must match boxPictures: the place of a state here is the index of its picture there.
 */
const BOX_PICTURES: number[] = [Allow.UNREACHED, Allow.CLAIMABLE, Allow.CLAIMED];

/** The fish collection's older page. It is given its `rooms` before it starts, and only sends claims. */
export class Activity116 extends WebsocketComponent {
  tabBtns = bindAll(Button);
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  boxProgress = bind(ProgressBar);
  greenDots = bindAll(Node);
  boxAwardBtn = bind(Button);
  boxBtn = bind(Button);
  boxPictures = bindAll(SpriteFrame);
  bubble = bind(Node);
  bubbleLab = bind(Label);
  rooms: RoomEntry[] = [];

  private tab = 0;

  override start(): void {
    events.on(ConstantVals.ACTIVITYBGCLICK, () => (this.bubble.active = false), this);
    // Rows send their target with lower-case keys, which are renamed here to the ones a claim
    // uses.
    events.on(
      ConstantVals.ACTIVITY116ITEMCLICK,
      it => this.claim({ fishType: it.fishtype, fishCount: it.fishcount }),
      this,
    );
    this.tabBtns.forEach(({ node }, tab) => (node.active = this.entryOf(tab) !== undefined));
    // Prefers the first tab; if its room is absent, takes the first entry that has a tab. With
    // neither, nothing is drawn.
    const first = this.entryOf(0) ?? this.rooms.find(({ name }) => ROOMS.includes(name));
    if (first) this.showItemByIndex(ROOMS.indexOf(first.name));
  }

  onClickTab(_event: unknown, tab: string): void {
    this.bubble.active = false;
    this.showItemByIndex(Number(tab));
  }

  onClickBox(): void {
    this.bubble.active = true;
  }

  onClickGetBoxAward(): void {
    this.claim(BOX);
  }

  private entryOf(tab: number): RoomEntry | undefined {
    // Matches by name, so the order of rooms need not follow the tabs; a tab without an entry
    // gives undefined and start hides its button.
    return this.rooms.find(({ name }) => name === ROOMS[tab]);
  }

  private showItemByIndex(shownTab: number): void {
    const entry = this.entryOf(shownTab);
    // Leaves before tab changes, so a later claim still belongs to the room on view.
    if (!entry) return;
    this.tab = shownTab;
    this.tabBtns.forEach((button, tab) => {
      button.interactable = tab !== shownTab;
      button.node.get('red_point').active = hasTaskDue(this.entryOf(tab));
    });
    this.itemLay.destroyAllChildren();
    for (const target of entry.loginServerNQZDYRoomItems)
      addRow(this.itemLay, this.itemPre, Activity116Item).show(target);
    this.showBox(entry);
  }

  private showBox({ allow, toolItems, loginServerNQZDYRoomItems: targets }: RoomEntry): void {
    const completed = targets.filter(({ totalCount, fishCount }) => totalCount === fishCount).length;
    // The bar is measured in dots, so that both agree: with five dots and two targets completed,
    // it stands at 0.4 and the first two dots are lit.
    this.boxProgress.progress = completed / this.greenDots.length;
    this.greenDots.forEach((dot, index) => (dot.active = index < completed));
    showClaimState(this.boxAwardBtn, allow);
    // An unlisted state gives index -1, which finds no picture, so the sprite becomes null.
    this.boxBtn.normalSprite = this.boxPictures[BOX_PICTURES.indexOf(allow)] ?? null;
    this.bubbleLab.string = toolItems.map(({ id, count }) => `${awardName(id)}*${awardCountText(id, count)}`).join('');
  }

  private claim(target: typeof BOX): void {
    const claim = { type: this.entryOf(this.tab)?.type ?? 0, ...target };
    const claimed = claimedIn(this.rooms, claim);
    void playTurn(this, collectionClaim(claim, claimed?.toolItems), {
      show: () => {
        // The mark must come before the redraw, which takes the button states from the entries'
        // allow.
        if (claimed) claimed.allow = Allow.CLAIMED;
        this.showItemByIndex(this.tab);
      },
      present: GameUtil.GetReward,
    });
  }
}
