/*
 * Runs the pick of one card from start to end. A countdown and the cards' clicks both lead to
 * pick, which sends the choice once and has the answer played as a turn. The answer tells the type
 * of the picked card, and the types of the others are worked out from it. After the cards are
 * turned, a second countdown or a touch beside the cards closes the view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { rankArray, rnd } from '@game/client/util/math/draws';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { CmdCode, type YuRenJieClownAward, type YuRenJieOptRes } from '@game/common/proto';
import { act, bind, bindAll, contains, Label, Node, Sprite, SpriteFrame, type TouchEvent } from '@game/engine';
import { Activity416SubViewConfig, option, Option, playSound } from './Activity416Data';

const SECONDS_TO_PICK = 5;
const SECONDS_TO_CLOSE = 5;
const QUARTER_TURN = 0.25;

const secondsText = (seconds: number) => `( ${seconds}s )`;
/**
 * Gains get a plus sign and losses keep their minus: 5 gives "+5积分" and -3 gives "-3积分". A type
 * without an award gives an empty text.
 */
const scoreText = (award?: YuRenJieClownAward) =>
  award ? `${award.rankScore >= 0 ? '+' : ''}${award.rankScore}积分` : '';

/** Three cards lie face down, and the player has five seconds to pick one. */
export class Activity416Select extends WebsocketComponent {
  /** Once all is shown, a touch on it beside the `selectArea` closes the view. */
  mask = bind(Node);
  selectArea = bind(Node);
  selectTips = bind(Node);
  closeTips = bind(Node);
  /** Holds the cards 1 to 3. */
  jokerNode = bind(Node);
  selectTime = bind(Label);
  closeTime = bind(Label);
  /** Faces and badges, by joker type. */
  jokerSp = bindAll(SpriteFrame);
  jokerType = bindAll(SpriteFrame);

  /**
   * The awards by joker type, counted from 0 like the faces and badges.
   */
  private types: readonly YuRenJieClownAward[] = [];
  /**
   * The number of the picked card; 0 means none yet, which works because the cards count from 1.
   */
  private picked = 0;
  private stopCount?: () => void;

  override onLoad(): void {
    this.types = PopDataLayer.of(this, Activity416SubViewConfig.JOKER_SELECT).data ?? [];
    this.stopCount = countDown(this, {
      from: SECONDS_TO_PICK,
      to: 1,
      show: left => (this.selectTime.string = secondsText(left)),
      // A player who lets the time run out gets a random card, sent in the same way as a click.
      onEnd: () => void this.pick(rnd(1, this.jokerNode.children.length)),
    });
  }

  clickSelectJoker(_event: unknown, card: string): void {
    void this.pick(Number(card));
  }

  /** Only one pick is ever sent. Without an answer there is nothing to turn over, so the view closes. */
  private async pick(card: number): Promise<void> {
    // The number is stored before the first await, so a click or a countdown that comes while the
    // answer is pending stops here.
    if (this.picked) return;
    this.picked = card;
    this.stopCount?.();
    this.selectTips.active = false;
    const reply = await playTurn(this, option(Option.PICK, card), {
      show: answer => this.showWhoIsJoker(answer),
      // When an answer comes, Activity416Guess hears it too and asks for both pages while it is
      // active, so this asks only when there was none.
      refresh: wasAnswered => wasAnswered || ask(CmdCode.YRJ_CLOWN_PAGE, CmdCode.YRJ_MAIN_PAGE),
    });
    if (!reply) return this.close();
    await this.wait(1);
    this.offerToClose();
  }

  /** The picked card first, and then the two others with the types that are left. */
  private async showWhoIsJoker({ choose }: YuRenJieOptRes): Promise<void> {
    // Cards count from 1 and children from 0.
    const picked = this.jokerNode.children[this.picked - 1];
    const others = this.jokerNode.children.filter(card => card !== picked);
    // The picked type counts from 1 in choose, so the remainders give the other two, counted from
    // 0. With choose 2 the picked type is 1, and (2 + 0) % 3 and (2 + 1) % 3 give 2 and 0.
    const otherTypes = rankArray(others.map((_, index) => (choose + index) % (others.length + 1)));
    // All faces are set before any card turns, so each one is ready when it comes into sight.
    this.setFace(picked, choose - 1);
    others.forEach((card, index) => this.setFace(card, otherTypes[index]));

    // The others wait until the picked card has turned and its effect is on, and then turn
    // together.
    await this.turnJokerAnimation(picked);
    picked.get('eff').active = true;
    await Promise.all(others.map(card => this.turnJokerAnimation(card)));
  }

  private setFace(card: Node, type: number): void {
    // A type without a frame clears the sprite.
    card.get('icon/icon', Sprite).spriteFrame = this.jokerSp[type] ?? null;
    card.get('type/icon', Sprite).spriteFrame = this.jokerType[type] ?? null;
    card.get('result', Label).string = scoreText(this.types[type]);
  }

  private async turnJokerAnimation(card: Node): Promise<void> {
    const [board, face] = [card.get('icon/board'), card.get('icon/icon')];
    playSound('flip');
    // The board narrows to nothing and then leans by -10 while it has no width. The face starts
    // from that same width and lean, so the two look like one card that turns. The three steps run
    // one after another and take 0.25 each, 0.75 in all.
    await board.perform(act.scaleTo(QUARTER_TURN, { x: 0, y: board.scaleY }));
    await board.perform(act.skewTo(QUARTER_TURN, { x: 0, y: -10 }));
    face.active = true;
    face.setScale(0, 1);
    face.skew = { x: 0, y: -10 };
    await face.perform(act.parallel(act.scaleTo(QUARTER_TURN, 1), act.skewTo(QUARTER_TURN, { x: 0, y: 0 })));
    card.get('type').active = true;
    card.get('result').active = true;
  }

  private offerToClose(): void {
    this.closeTips.active = true;
    countDown(this, {
      from: SECONDS_TO_CLOSE,
      to: 1,
      show: left => (this.closeTime.string = secondsText(left)),
      onEnd: () => this.close(),
    });
    // The touch is listened for only from here on, so one during the pick or the turning can't
    // close the view.
    this.mask.on('touchEnd', this.closeIfBeside, this);
  }

  private closeIfBeside({ point }: TouchEvent): void {
    if (!contains(this.selectArea.worldBox, point)) this.close();
  }

  private close(): void {
    PopDataLayer.of(this).close();
  }
}
