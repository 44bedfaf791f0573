/*
 * Shows the days of the sign page as rows and signs with the blessing whose id is kept in
 * `blessing`. Lines for the screen wait in `_tvData`, which is fed by each page and by the
 * player's own signing. A timer takes them from the front one by one, and each crosses the screen
 * in one of four lanes and is then destroyed. A line carries only the blessing's id, and its text
 * is looked up in the page when it starts.
 */
import { ConstantVals, SignComponentState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import {
  buildProto,
  CmdCode,
  type CmSignDay,
  type DragonBless,
  type DragonNewYearSignPageRes,
} from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  type ClickEvent,
  events,
  Font,
  Label,
  Layout,
  Node,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity447Config } from './Activity447Data';
import { dragonOption } from './dragonOption';

/** Another player's blessing, or the player's own. */
enum Sender {
  OTHER,
  SELF,
}

interface Line {
  type: Sender;
  /** A blessing's id, and who has sent it. */
  data: DragonBless;
}

const LINE_SECONDS = 0.3;
const LINE_INKS = { [Sender.OTHER]: '#f4dabd', [Sender.SELF]: '#f8eee3' };
/** Where lines begin and end, and the lanes that they take in turn. */
const _pos = { r: 800, l: -730, s: 60, offSet: 40, perCharacter: 50, speed: 180, gap: 16 };

/** The player signs for the day with a blessing, and everybody's blessings run across the screen. */
export class Activity447Sign extends ListPage<DragonNewYearSignPageRes, CmSignDay> {
  p_myUseLb = bind(Label);
  p_pmdNode = bind(Node);
  p_pmdPre = bind(Prefab);
  /** The blessings to choose from, in a layout. */
  p_blessingNode = bind(Node);
  p_upNode = bind(Node);
  p_blessingLb = bind(Label);
  p_blessingItemNode = bind(Prefab);
  /** These three go by the state of a day. */
  p_itemBgArySpf = bindAll(SpriteFrame);
  p_itemDayBgArySpf = bindAll(SpriteFrame);
  p_itemDayFontAry = bindAll(Font);
  /** For the counts of a day to come, and of any other. */
  p_itemAwardLbFontAry = bindAll(Font);
  /** By `Sender`. */
  p_pmdBgAray = bindAll(SpriteFrame);

  protected page = { cmdCode: CmdCode.DRAGON_SIGN_PAGE, resp: buildProto.DragonNewYearSignPageRes };
  protected override afterClose = [CmdCode.DRAGON_MAIN_PAGE];

  /**
   * The lines that wait: those of a page join at the back, the player's own goes to the front.
   */
  private readonly _tvData: Line[] = [];
  private _lastPos = _pos.s;
  /**
   * The line that began last in each lane, by the lane's y. An entry stays until the next line of
   * that lane replaces it.
   */
  private readonly lastInLane = new Map<number, Node>();
  /**
   * Undefined until a page has brought blessings to choose from, and until then `onSing` does
   * nothing.
   */
  private blessing?: number;

  override onLoad(): void {
    this.schedule(this.timerTv, LINE_SECONDS);
    events.on(ConstantVals.UPDATEUSERINFO, this.showTickets, this);
    super.onLoad();
  }

  onSing(): void {
    if (this.blessing === undefined) return;
    void this.play(dragonOption(Activity447Config.OPTID447.SIGN, this.blessing), {
      show: ({ params }) => {
        const desc = GameUtil.maskName(GameUtil.userInfo.szNickName);
        // Here `desc` is the sender's name, masked, and not the text of the blessing.
        this._tvData.unshift({ type: Sender.SELF, data: { id: params, desc } });
      },
    });
  }

  onUp(): void {
    // Each call turns the node over and toggles the choices, so the two have to start out in
    // agreement.
    this.p_upNode.scaleY *= -1;
    this.p_blessingNode.active = !this.p_blessingNode.active;
  }

  onSelectBlessing({ target }: ClickEvent): void {
    // `initBlessing` has given each option its blessing's id as the node's name.
    this.setCurrenBlessing(Number(target.name));
    this.onUp();
  }

  onMore(): void {
    GameUtil.openMallFor(PropId.TICKET);
  }

  protected rowsOf({ page }: DragonNewYearSignPageRes) {
    return page?.signInfo ?? [];
  }

  protected override initView(data: DragonNewYearSignPageRes): void {
    this.initBlessing(data);
    this.showTickets();
    super.initView(data);
    // Points to the last day in state `YLJ`: if days 1 and 2 are in it and day 3 is not, that is
    // index 1. Without such a day the search gives -1, which becomes 0.
    this.list.pointOut(
      Math.max(
        0,
        this.rows.findLastIndex(({ state }) => state === SignComponentState.YLJ),
      ),
    );
  }

  protected showRow(row: Node, { day, state, awards }: CmSignDay): void {
    const cells = row.get('bg/useNode');
    const [isToCome, dayLabel] = [state === SignComponentState.WWC, row.get('bg/day', Label)];
    // The state itself is the index, so the frames and fonts have to be in the order of the values
    // of `SignComponentState`.
    row.get('bg', Sprite).spriteFrame = this.p_itemBgArySpf[state];
    row.get('bg/dayBg', Sprite).spriteFrame = this.p_itemDayBgArySpf[state];
    row.get('bg/ylq').active = state === SignComponentState.YLJ;
    row.get('bg/wwc').active = isToCome;
    row.get('bg/getLight').active = state === SignComponentState.LKJ;
    dayLabel.string = String(day);
    dayLabel.font = this.p_itemDayFontAry[state];
    for (const label of cells.getComponentsInChildren(Label)) label.font = this.p_itemAwardLbFontAry[isToCome ? 0 : 1];
    // The flag is passed for other days too, so that a row which was grey before gets its colours
    // back.
    void GameUtil.setAwardAwaitIconComponent(cells.children, awards, false, () =>
      GameUtil.setButtonAllChilderGray(cells, isToCome),
    );
  }

  private showTickets(): void {
    this.p_myUseLb.string = String(GameUtil.userInfo.giftCount);
  }

  private initBlessing({ playerBless, blessCfg }: DragonNewYearSignPageRes): void {
    // Every page adds its lines to the queue, whereas the options below are built once.
    this._tvData.push(...playerBless.map(data => ({ type: Sender.OTHER, data })));
    const options = this.p_blessingNode.getComponentInChildren(Layout)!.node;
    // Later pages leave the options alone, and with them the player's choice.
    if (options.children.length > 0) return;
    for (const { id, desc } of blessCfg) {
      const option = this.p_blessingItemNode.instantiate();
      option.name = String(id);
      option.get('lb', Label).string = desc;
      options.addChild(option);
    }
    // The first blessing is chosen beforehand, so the player can sign without opening the choices.
    if (blessCfg.length > 0) this.setCurrenBlessing(blessCfg[0].id);
  }

  private setCurrenBlessing(id: number): void {
    this.blessing = id;
    this.p_blessingLb.string = this.getBlessing(id) ?? '';
  }

  private getBlessing(id: number): string | undefined {
    return this.data?.blessCfg.find(blessing => blessing.id === id)?.desc;
  }

  /**
   * Starts at most one line at each tick and doesn't wait for it to arrive, so many lines can be
   * under way together.
   */
  private timerTv(): void {
    const next = this._tvData.shift();
    if (next) void this.moveBulletScreenTV(next);
  }

  private async moveBulletScreenTV({ type, data: { id, desc } }: Line): Promise<void> {
    const blessing = this.getBlessing(id);
    // A blessing that the page doesn't know is dropped before it takes up a lane.
    if (blessing === undefined) return;
    // The lanes follow each other as 60, 20, -20, -60 and then 60 again. As `_lastPos` begins at
    // 60, the first line of all runs at 20.
    this._lastPos = this._lastPos > -_pos.s ? this._lastPos - _pos.offSet : _pos.s;
    const text = `${desc}:${blessing}`;
    const line = this.p_pmdPre.instantiate();
    line.component(Sprite).spriteFrame = this.p_pmdBgAray[type];
    line.get('lb', Label).string = text;
    line.get('lb').color = LINE_INKS[type];
    // All lines run at one speed, so a line that begins behind a long one never catches up with it.
    const ahead = this.lastInLane.get(this._lastPos);
    // If the line ahead is at 700 and 300 wide, this one starts at 700 + 300 + 16 = 1016. If that
    // line has got to 400, the sum is 716 and the usual 800 holds.
    const start = Math.max(_pos.r, ahead ? ahead.x + ahead.width + _pos.gap : 0);
    line.position = { x: start, y: this._lastPos };
    this.lastInLane.set(this._lastPos, line);
    this.p_pmdNode.addChild(line);
    // The end lies further left for a longer text: 12 characters give -730 - 600 = -1330. From 800
    // that is a way of 2130, which takes about 11.8 seconds at a speed of 180.
    const end = _pos.l - _pos.perCharacter * text.length;
    await line.perform(act.moveTo((start - end) / _pos.speed, { x: end, y: this._lastPos }));
    line.destroy();
  }
}
