import type { Player } from '@game/server/accounts/Player';
import type { Seat } from '@game/server/room/Seat';
import type { Site } from '@game/tools/site/serve';
import { expect, vi } from 'vitest';
import type { GamePage } from './GamePage';

/** A touch is made again only after this time: a view that opened by itself may have taken the first. */
const RETRY = { timeout: 5000 };
const MOST_TOUCHES = 8;
const OWN_SEAT = 'BOTTOM/seat';
const OTHER_SEAT = 'TOP/seat';

/** A guest who plays in a real browser, beside what the server knows of them. */
export class Visitor {
  private constructor(
    readonly game: GamePage,
    readonly player: Player,
    private readonly world: Site['server']['world'],
  ) {}

  /** From the login view, by way of the agreement, into the hall. */
  static async logIn(game: GamePage, { server: { world } }: Site): Promise<Visitor> {
    await game.tap('check_box');
    await game.tap('快速开始');
    await game.waitForReach('classic');
    const id = await game.evaluate(probe => probe.services.GameUtil.userInfo.dwUserID);
    const player = world.accounts.online.find(each => each.id === id);
    if (!player) throw new Error(`The server knows no player ${id}`);
    return new Visitor(game, player, world);
  }

  get seat(): Seat | undefined {
    return this.world.rooms.seatOf(this.player);
  }

  async enterNewbieRoom(): Promise<void> {
    // After a room, the hall shows the room list again by itself.
    if (await this.reaches('classic')) await this.game.tap('classic');
    await this.game.tap('xinshou');
    await this.game.waitForReach('rBtn');
    expect(this.seat?.room.kind.name).toBe('新手房');
  }

  /** Fires at fish until the server grants one and the score on the seat has risen. */
  async catchAFish(): Promise<void> {
    let hasCaught = false;
    this.world.hooks.on('caught', ({ player }) => (hasCaught ||= player === this.player));
    let lowest = Infinity;
    await expect
      .poll(async () => {
        if (!hasCaught) await this.fireAtAFish();
        const score = await this.shownScore();
        lowest = Math.min(lowest, score);
        return { hasCaught, hasRisen: score > lowest };
      })
      .toEqual({ hasCaught: true, hasRisen: true });
    await this.agreesOnScore();
  }

  /** One tap on the smallest fish in the open sea. */
  async fireAtAFish(): Promise<void> {
    const { x, y } = await this.game.evaluate(({ find, display }) => {
      const places = (find('fishLayer')?.child('fishNode')?.children ?? [])
        .toSorted((a, b) => a.width - b.width)
        .map(fish => fish.worldPosition);
      const isInOpenSea = (at: { x: number; y: number }) => Math.abs(at.x - 568) < 260 && Math.abs(at.y - 320) < 170;
      return display.fromWorld(places.find(isInOpenSea) ?? { x: 568, y: 320 });
    });
    await this.game.tapAt(x, y);
  }

  async raiseTheMultiple(): Promise<void> {
    const before = this.seat?.multiple ?? Infinity;
    await this.tapUntil('rBtn', () => expect(this.seat?.multiple).toBeGreaterThan(before));
    await expect.poll(() => this.textsOf(OWN_SEAT, 'jifen')).toEqual([String(this.seat?.multiple)]);
  }

  async leaveForTheHall(): Promise<void> {
    await this.tapUntil('settingBtn', async () => expect(await this.reaches('backBtn')).toBe(true));
    await this.tapUntil('backBtn', async () => expect(await this.reaches('ExitLayer/leave')).toBe(true));
    await this.tapUntil('ExitLayer/leave', () => expect(this.seat).toBeUndefined());
    await this.game.waitFor('xinshou');
    const digits = ([text = '']: string[]) => text.replaceAll(',', '');
    await expect.poll(() => this.textsOf('top_bg', 'score').then(digits)).toBe(String(this.player.wallet.score));
  }

  /** Waits for the last coins to land. */
  async agreesOnScore(): Promise<void> {
    await expect.poll(async () => (await this.shownScore()) - this.player.wallet.score).toBe(0);
  }

  async shownScore(): Promise<number> {
    return Number(await this.textsOf(OWN_SEAT, 'score'));
  }

  /** All that the seat opposite shows. */
  otherSeat(): Promise<string[]> {
    return this.textsOf(OTHER_SEAT);
  }

  private textsOf(target: string, part?: string): Promise<string[]> {
    return this.game.evaluate(
      (probe, names) => {
        const whole = probe.find(names.target);
        const node = names.part ? whole?.subtree().find(({ name }) => name === names.part) : whole;
        return node ? probe.texts(node) : [];
      },
      { target, part },
    );
  }

  private reaches(target: string): Promise<boolean> {
    return this.game.evaluate((probe, name) => probe.reaches(name), target);
  }

  private async tapUntil(target: string, check: () => unknown, touchesLeft = MOST_TOUCHES): Promise<void> {
    await this.game.waitForReach(target);
    await this.game.tap(target);
    try {
      await vi.waitFor(check, RETRY);
    } catch (error) {
      if (touchesLeft === 1) throw error;
      await this.tapUntil(target, check, touchesLeft - 1);
    }
  }
}
