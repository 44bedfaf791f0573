/*
 * Shows the packs as pages of three, through which the arrows go round in a circle. The first data
 * lays out the pages, and the base class then fills their slots; the layout has to come first,
 * since the slots are the children of those pages. Later data refills the slots that are there.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { type CmLibao, type TicketMallGoodsInfo, type ZiboLibaoPageResp } from '@game/common/proto';
import { bind, Node, PageView, Prefab, Sprite } from '@game/engine';
import { CartPackPage } from '../dragonBoats/CartPackPage';
import { Activity422SubMsgMap, Activity422ViewEnum } from './Activity422Data';

const PACKS_A_PAGE = 3;
const TURN_SECONDS = 0.3;

/** The food cart, which calls at one stop after another. */
export class Activity422LongZhouCar extends CartPackPage {
  p_pageView = bind(PageView);
  /** A stop, whose children are its packs. */
  p_pagePre = bind(Prefab);
  /** Keeps the buttons from being touched until the packs are there. */
  p_blockNode = bind(Node);

  protected page = Activity422SubMsgMap[Activity422ViewEnum.CAR];

  onClickLeft(): void {
    this.travel(-1);
  }

  onClickRight(): void {
    this.travel(1);
  }

  protected get slots() {
    // Counts through all pages: with three packs on each, slot 4 is the second child of the second
    // page.
    return this.p_pageView.pages.flatMap(page => page.children);
  }

  protected limitText({ bought, limit }: CmLibao) {
    return `每日限购${bought}/${limit}`;
  }

  protected override showSlot(slot: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    super.showSlot(slot, pack, entry);
    void this.loadSpriteFrame(`fish/activity/422/dish${slot}`, this.slots[slot].get('icon', Sprite));
  }

  protected override pictureOf() {
    return SPECIALSHOPICONPATH.zongzi;
  }

  protected override initView(data: ZiboLibaoPageResp): void {
    if (this.p_pageView.pages.length === 0) this.layOut(data);
    super.initView(data);
    this.p_blockNode.active = false;
  }

  /** Once, and then goes to the first stop where something is left. */
  private layOut({ libaos }: ZiboLibaoPageResp): void {
    // The last page may be partly used: 7 packs make 3 pages.
    for (let packs = 0; packs < libaos.length; packs += PACKS_A_PAGE)
      this.p_pageView.addPage(this.p_pagePre.instantiate());
    // When everything is bought, findIndex gives -1, which becomes 0 and so the first stop. If
    // pack 4 is the first one left, the cart goes to page 1.
    const firstLeft = Math.max(
      0,
      libaos.findIndex(({ bought, times }) => bought < times),
    );
    this.p_pageView.scrollToPage(Math.floor(firstLeft / PACKS_A_PAGE), TURN_SECONDS);
  }

  private travel(stops: number): void {
    const { pages, currentPage } = this.p_pageView;
    if (!this.data || pages.length === 0) return;
    // Adding the page count keeps the remainder from going below 0: one step left from page 0 of 3
    // gives (0 - 1 + 3) % 3 = 2.
    this.p_pageView.scrollToPage((currentPage + stops + pages.length) % pages.length, TURN_SECONDS);
  }
}
