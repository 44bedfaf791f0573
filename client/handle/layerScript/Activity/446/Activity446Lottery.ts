/*
 * Shows the lottery's reel and draws from it once or ten times. The hub hands over its hall page
 * on opening; onLoad takes it and start builds the reel from it. A draw goes through playTurn, and
 * its answer rolls the reel only for a single draw with the skip switched off. Each draw also has
 * the hall page asked for again. The hub receives that page and passes the new holdings back
 * through SET_COST_ASSETS to showHeld.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { rolling_lottery } from '@game/client/util/Components/reel/rolling_lottery';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type Award, CmdCode, type KhznqMainHallPageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, host, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { Activity446Config } from './Activity446Data';
import { paramOption, ParamOption } from './options';

const { SET_COST_ASSETS, SKIP_ANIMATE } = Activity446Config.Event;

/** Only the single draw rolls the reel. */
export const DrawKind = { ONE: '1', TEN: '10' };

const CELL = 100;
const LONGEST_REEL = 625;
const SPEED_SPREAD = 5;
const SPECIAL_AWARD = 1;

export class Activity446Lottery extends WebsocketComponent {
  lotteryPool = bind(Node);
  lotteryItem = bind(Prefab);
  maskNode = bind(Node);
  costAssets = bind(AwardIconComponent);
  onceCost = bind(AwardIconComponent);
  dhIcon = bind(Node);
  selectEff = bind(Node);
  eff2 = bind(Node);
  /** The frame of an ordinary award, and that of a special one. */
  awardSp = bindAll(SpriteFrame);

  private _data!: KhznqMainHallPageResp;
  /**
   * Read from storage on loading and written back only on destruction; a tap in between changes
   * just this field and the icon.
   */
  private _curSkipState = false;

  override onLoad(): void {
    this._data = PopDataLayer.of(this, Activity446Config.SubView.LOTTERY).data;
    this.reel.reset();
    this.maskNode.active = false;
    this.showEffects(false);
    // A first visit finds no entry and starts with the animation on.
    if (host.storage.getItem(SKIP_ANIMATE) === null) host.storage.setItem(SKIP_ANIMATE, '0');
    this._curSkipState = host.storage.getItem(SKIP_ANIMATE) === '1';
    this.dhIcon.active = this._curSkipState;
    events.on(SET_COST_ASSETS, this.showHeld, this);
  }

  override start(): void {
    const { have, lotCost } = this._data;
    this.buildReel();
    this.costAssets.setIconCustomCountPrefix(have?.id, have?.count, { prefix: 'x' });
    this.onceCost.setIconCustomCountPrefix(lotCost?.id, lotCost?.count, { prefix: 'x' });
  }

  override onDestroy(): void {
    host.storage.setItem(SKIP_ANIMATE, this._curSkipState ? '1' : '0');
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickSkipAnimation(): void {
    this._curSkipState = !this._curSkipState;
    this.dhIcon.active = this._curSkipState;
  }

  /**
   * The kind is both compared with DrawKind and sent as a number.
   */
  clickLotteryCb({ target }: ClickEvent, kind: string): void {
    GameUtil.unMadClick(target);
    const askForHall = () => this.sendLoginMsg(CmdCode.KHZNQ_HALL_PAGE);
    void playTurn(this, paramOption(ParamOption.DRAW, Number(kind)), {
      show: ({ param }) => {
        // Asked for before the reel rolls, so the new holdings may show while it still turns.
        askForHall();
        if (this._curSkipState) this.showEffects(false);
        else if (kind === DrawKind.ONE) return this.playLottery(param);
      },
      // An answered draw has asked for the hall page in show already, so only an unanswered one
      // asks here.
      refresh: wasAnswered => wasAnswered || askForHall(),
    });
  }

  private get reel(): rolling_lottery {
    return this.lotteryPool.component(rolling_lottery);
  }

  /** The whole reel lies on its side, so each cell is turned back upright. */
  private buildReel(): void {
    const { lotAwards } = this._data;
    // Eight awards make a lap of 800, of which the pool shows 625. With cells 100 wide they are
    // centred on the pool: the first lies at 50 - 400 = -350, the last at 350.
    const lap = CELL * lotAwards.length;
    this.lotteryPool.height = Math.min(lap, LONGEST_REEL);
    lotAwards.forEach(({ i1: id, i2: count, i3: kind }, index) => {
      const cell = this.lotteryItem.instantiate();
      // playLottery finds the winning cell by this name.
      cell.name = `item_${index}`;
      cell.angle = 90;
      this.lotteryPool.addChild(cell);
      cell.position = { x: 0, y: (index + 0.5) * cell.width - lap / 2 };
      const award = cell.get('award');
      // Kind 1 picks the second frame, any other the first.
      award.component(Sprite).spriteFrame = this.awardSp[Number(kind === SPECIAL_AWARD)];
      award.component(AwardIconComponent).setIcon(id, count);
    });
    this.reel.Laplen = lap;
  }

  private showHeld({ id, count }: Award): void {
    this.costAssets.setIconCustomCountPrefix(id, count, { prefix: 'x' });
  }

  private showEffects(areShown: boolean): void {
    this.selectEff.active = this.eff2.active = areShown;
  }

  /**
   * Rolls to the award whose place in lotAwards the answer names. The mask stays up until the reel
   * has come to rest, and only then do the effects show.
   */
  private async playLottery(prize: number): Promise<void> {
    const { reel } = this;
    const topSpeed = reel.max_speed_n;
    this.maskNode.active = true;
    this.showEffects(false);
    // The speed varies by up to 5 from draw to draw. It is put back after the roll, or the changes
    // would add up.
    reel.max_speed_n += rnd(-SPEED_SPREAD, SPEED_SPREAD);
    const position = this.lotteryPool.children.findIndex(({ name }) => name === `item_${prize}`);
    // The reel reports its end through a callback, here turned into a promise to wait for.
    await new Promise<void>(resolve => reel.scroll(position, { rebound_finish_cb_f: resolve }));
    reel.max_speed_n = topSpeed;
    this.maskNode.active = false;
    this.showEffects(true);
  }
}
