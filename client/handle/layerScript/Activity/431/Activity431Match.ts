/*
 * Draws the bracket from the page the server sends and keeps it up to date. Loading sorts the
 * nodes of both halves into arrays by stage and place, the same two indexes that find a record in
 * the page's rounds. Each page that arrives redraws fighters, buttons and lines and restarts the
 * countdown, whose end asks for the next page. A touch is turned back into stage and place, and
 * the fight's present state is asked for before a view is opened.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Result, Round } from '@game/common/data/activity431';
import { buildProto, CmdCode, type Jqcz16FightPage } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, Node, rgb, Sprite, SpriteFrame } from '@game/engine';
import { Activity431Config } from './Act431Data';

const { ViewConfig } = Activity431Config;

/**
 * Turns a result into its place in p_nameBgSpf, so the order of the frames doesn't depend on the
 * enum's values.
 */
const GROUNDS = { [Result.NORMAL]: 0, [Result.WIN]: 1, [Result.LOSE]: 2 };
const [OUT, IN] = [rgb(54, 7, 0), rgb(138, 18, 0)];

/** In each half of the bracket, the nodes of the four stages. */
const STAGE_NODES = ['fourNode', 'twoNode', 'oneNode', 'zeorNode'];
/**
 * Sixteen fighters make 8, 4, 2 and 1 fights in stages 0 to 3, so the final is stage 3.
 */
const FINAL = STAGE_NODES.length - 1;
const ASK_AGAIN_SECONDS = 1.5;

/**
 * Buttons lie among the slots and lines in the same groups, and only their names tell them apart.
 */
const isButton = ({ name }: Node) => name.includes('btn');

/** The bracket of sixteen fighters. A touch on a fight leads to its blessing, or replays it. */
export class Activity431Match extends WebsocketComponent {
  p_lb = bind(Label);
  p_lNameNode = bind(Node);
  p_rNameNode = bind(Node);
  /** Dark and lit. */
  p_lineSpf = bindAll(SpriteFrame);
  p_specialLineSpf = bindAll(SpriteFrame);
  /** By round. */
  p_btnSpf = bindAll(SpriteFrame);
  /** Undecided, still in, out. */
  p_nameBgSpf = bindAll(SpriteFrame);
  p_useNode = bind(AwardIconComponent);

  /**
   * The index of a slot is the index of its fighter in the page.
   */
  private slots: Node[] = [];
  /** By stage, from the left half's top to the right half's bottom. */
  private lines: Node[][] = [];
  private buttons: Node[][] = [];
  private page?: Jqcz16FightPage;

  override onLoad(): void {
    this.timeBox.active = false;
    // The node arrays must be filled before a page arrives, since mainPageData walks through them.
    this.init();
    this.listen(CmdCode.JQCZ_CUZHI_FIGHT_PAGE, buildProto.Jqcz16FightPage, this.mainPageData);
    this.sendLoginMsg(CmdCode.JQCZ_CUZHI_FIGHT_PAGE);
    this.sendLoginMsg(CmdCode.JQCZ_MAIN_PAGE);
  }

  async onSmallBtn({ target }: ClickEvent): Promise<void> {
    const [stage, place] = placeOf(this.buttons, target);
    const record = this.page?.rounds[stage]?.records[place];
    // A fight under way has neither a blessing to give nor a replay to show.
    if (!record || record.roundState === Round.FIGHTING) return;
    const state = await this.askLoginData(
      CmdCode.JQCZ_CUZHI_FIGHT_STATE,
      buildProto.JqczFightStateResp,
      buildProto.CmOneIntParamReq,
      { param: record.id },
    );
    // The fight may have gone on since the page was drawn.
    if (state?.roundState === Round.BLESSING) {
      // The bracket closes for the blessing but stays open when a replay is shown.
      open(ViewConfig.BLESSING, { data: state, recordId: record.id });
      this.onClose();
    } else if (state?.roundState === Round.FINISHED && state.record) {
      open(ViewConfig.ATTACK, { recoderResp: state.record });
    }
  }

  onShowAward(): void {
    if (this.page) open(ViewConfig.MATCHAWARDSHOW, this.page.rankAwards);
  }

  /** To where blessings are won. */
  onAdd(): void {
    open(ViewConfig.TRIALS);
    this.onClose();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private get timeBox(): Node {
    return this.p_lb.node.parent ?? this.p_lb.node;
  }

  private init(): void {
    const groupsOf = (half: Node, stage: number) => half.get(STAGE_NODES[stage]).children.flatMap(it => it.children);
    const halves = [this.p_lNameNode, this.p_rNameNode];
    const nodesOf = (stage: number) => halves.flatMap(half => groupsOf(half, stage));
    this.slots = nodesOf(0).filter(node => !isButton(node));
    this.lines = STAGE_NODES.map((_, stage) => nodesOf(stage).filter(node => !isButton(node)));
    // The lines of stage 0 sit inside the slots as their first child, so they replace what the
    // step above gathered for that stage.
    this.lines[0] = this.slots.map(slot => slot.children[0]);
    this.buttons = STAGE_NODES.map((_, stage) => nodesOf(stage).filter(isButton));
    // The final's button belongs to neither half and is fetched from the view's own node.
    this.buttons[FINAL] = [this.node.get('btn')];
  }

  private mainPageData(page: Jqcz16FightPage): void {
    // Stored first, because the drawing methods below read this.page and not the argument.
    this.page = page;
    this.slots.forEach((slot, index) => this.showFighter(slot, page.fighters[index]));
    this.buttons.forEach((buttons, stage) => buttons.forEach((button, place) => this.showFight(button, stage, place)));
    this.lines.forEach((lines, stage) => lines.forEach((line, place) => this.showLine(line, stage, place)));
    this.p_useNode.setIcon(page.tickets?.id, page.tickets?.count);
    this.timeBox.active = true;
    this.countDown(page.leftSeconds);
  }

  private showFighter(slot: Node, fighter?: Jqcz16FightPage['fighters'][number]): void {
    const isOut = fighter?.userState.includes(Result.LOSE);
    const isIn = fighter && (this.page?.fightState ?? 0) > 0;
    // One loss in any stage outweighs all else. Without a loss, a fighter counts as still in only
    // from fightState 1 on; at 0 or below the plate stays undecided.
    const result = isOut ? Result.LOSE : isIn ? Result.WIN : Result.NORMAL;
    slot.get('nameBg', Sprite).spriteFrame = this.p_nameBgSpf[GROUNDS[result]];
    const name = slot.get('name', Label);
    name.string = fighter?.nick ?? '虚位以待';
    name.node.color = isOut ? OUT : IN;
  }

  private showFight(button: Node, stage: number, place: number): void {
    const record = this.page?.rounds[stage]?.records[place];
    const { fightState } = this.page ?? { fightState: -1 };
    // fightState is the index of the current round and is negative before the match. At 1, the
    // fights of stages 0 and 1 can be touched and those of stages 2 and 3 can't.
    button.component(Button).interactable = record !== undefined && stage <= fightState;
    if (record) button.component(Sprite).spriteFrame = this.p_btnSpf[record.roundState];
  }

  /** Lit if one of the fighters who lead to it has won that stage. */
  private showLine(line: Node, stage: number, place: number): void {
    // A line at a given stage stands for 2 ** stage neighbouring fighters. At stage 2, place 1
    // covers the fighters 4 to 7.
    const block = 2 ** stage;
    const fighters = this.page?.fighters.slice(place * block, (place + 1) * block) ?? [];
    const isLit = fighters.some(({ userState }) => userState[stage] === Result.WIN);
    const frames = stage === FINAL ? this.p_specialLineSpf : this.p_lineSpf;
    line.component(Sprite).spriteFrame = frames[Number(isLit)];
  }

  private roundText({ fightState, rounds }: Jqcz16FightPage): string {
    if (fightState < 0) return '距离比赛开始还有:';
    // The round's first fight speaks for the whole round.
    const round = rounds[fightState]?.records[0]?.roundState;
    if (round === Round.BLESSING) return '距离祝福结束还有:';
    if (round === Round.FIGHTING) return '距离战斗结束还有:';
    return fightState >= FINAL ? '比赛结束' : '本轮已结束';
  }

  private countDown(seconds: number): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    // The timer component is reused from page to page, so the earlier count is stopped before its
    // callbacks are replaced.
    timer.stopTimer();
    timer.secondCallBack = left => this.showTime(left);
    // The page that answers comes back through mainPageData to countDown, so the view follows the
    // match from round to round.
    timer.timeOverCallBack = () =>
      this.scheduleOnce(() => this.sendLoginMsg(CmdCode.JQCZ_CUZHI_FIGHT_PAGE), ASK_AGAIN_SECONDS);
    // Shown at once, because a page with 0 seconds starts no timer and would otherwise keep the
    // old text.
    this.showTime(seconds);
    if (seconds > 0) timer.startTimer(seconds);
  }

  private showTime(seconds: number): void {
    if (this.page) this.p_lb.string = this.roundText(this.page) + (seconds > 0 ? converCutDownToDHMS(seconds) : '');
  }
}

/**
 * Gives [-1, -1] for a node that is not among the buttons. Stage -1 finds no round, so the touch
 * is ignored.
 */
function placeOf(stages: readonly (readonly Node[])[], button: Node): [stage: number, place: number] {
  const stage = stages.findIndex(buttons => buttons.includes(button));
  return [stage, stages[stage]?.indexOf(button) ?? -1];
}
