/*
 * Draws one stage and claims the love of its tasks. `WorshipLevel` passes the stage's details to
 * `initView`, which fills the boss, the awards, the line of love and the task list. A click on a
 * task goes through `getTaskAward`, and `onClaimed` acts on the outcome that the reply names.
 * Nothing is counted up here after a claim: the page is asked for again, and its reply makes
 * `WorshipLevel` fetch the stage anew. The boss is loaded apart from the rest and may appear
 * later.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { showFishCopy } from '@game/client/handle/Game/fishKinds/fishCopy';
import { blockUntilReply } from '@game/client/net/blockUntilReply';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { AiShenLvTaskEnum, ALL_PASSED, ClaimOutcome, StageMark } from '@game/common/data/worship';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import type { ChallengeAward, ChallengeInfoResp, ChallengeTask, ChallengeTaskResp } from '@game/common/proto';
import { buildProto } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  type ClickEvent,
  events,
  Label,
  List,
  Node,
  type Point,
  Prefab,
  ProgressBar,
  RichText,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import type { Edition } from './Edition';

/**
 * The child of "state" to show for a task. A status that isn't listed here shows "exchange".
 */
const FACES: Record<number, string | undefined> = {
  [AiShenLvTaskEnum.UN_SING]: 'un_exchange',
  [AiShenLvTaskEnum.ALREADY_SIGN]: 'already',
  [AiShenLvTaskEnum.OVER]: 'over',
};

/** One stage: its boss, its line of love with the awards along it, and the tasks that give love. */
export abstract class WorshipStage extends WebsocketComponent {
  bossNode = bind(Node);
  bossName = bind(Label);
  bossRate = bind(Label);
  bossLock = bind(Node);
  taskLock = bind(Node);
  /** Slots, each with "award" and "choose", and a mark on the line for each. */
  awardList = bind(Node);
  lines = bind(Node);
  lvProgerss = bind(ProgressBar);
  aiShenValue = bind(RichText);
  taskList = bind(List);
  /** The icon of a lifelong task, and that of a daily one. */
  taskIcon = bindAll(SpriteFrame);
  loveIcon = bind(Prefab);
  loveEff = bind(Prefab);

  protected abstract readonly edition: Edition;
  protected readonly bossScale: number = 0.9;
  /** Off, the queen is as large as in the room, whatever the boss's place holds. */
  protected readonly fitsQueen: boolean = false;

  /** Called once the tip about the last stage is closed. */
  protected onFarewell?(): void;

  /**
   * Holds the promise and not the node, so that two quick requests for one boss share a single
   * load.
   */
  private readonly _bossObj = new Map<string, Promise<Node | null>>();
  private shownBoss = '';
  private _taskInfoList: readonly ChallengeTask[] = [];

  /** Where love flies to, in the world. */
  protected get _targetWorldPos(): Point {
    const { node } = this.lvProgerss;
    return node.toWorld({ x: node.width * (1 - node.anchorX), y: 0 });
  }

  set BossName(name: string) {
    this.bossName.string = name;
  }

  set BossRate(rate: number) {
    this.bossRate.string = `最高${rate}倍`;
  }

  set LvLock(isLocked: boolean) {
    this.bossLock.active = this.taskLock.active = isLocked;
  }

  initView({ bossId, bossName, bossRate, awards, need, schedule, taskList, rp }: ChallengeInfoResp): void {
    this.BossName = bossName;
    this.BossRate = bossRate;
    // Not awaited, so the rest of the stage is filled while the boss loads.
    void this.initBoss(bossId);
    this.initPassAward(awards, need);
    this.initAiShenValueInfo(schedule, need);
    this.initTask(taskList);
    this.LvLock = rp === StageMark.locked;
  }

  initTask(rows: readonly ChallengeTask[]): void {
    // Stored before the list gets its length, because `listCall` reads the rows from here.
    this._taskInfoList = rows;
    this.taskList.numItems = rows.length;
  }

  listCall(row: Node, index: number): void {
    const { lifelong, energy, task } = this._taskInfoList[index];
    if (!task) return;
    const desc = row.get('desc', Label);
    desc.string = task.name;
    // The label already holds this task's name when its multiplier is asked for. Both counts are
    // scaled by it: a rate of 0.5 turns 10 and 40 into 5 and 20. The bar below uses the raw
    // counts, as the ratio is the same.
    const rate = PropmultManager.getLabelOrRichTextMult(desc);
    const counts = [task.doneCount, task.needCount].map(count => MathUtil.getNumStrKeepPointTwo(count * rate));
    row.get('progress', Label).string = counts.join('/');
    row.get('time', Sprite).spriteFrame = this.taskIcon[lifelong ? 0 : 1];
    row.get('love_value', Label).string = `${energy}`;
    // The bar is optional in a row, so it is looked up without insisting on it.
    const bar = row.child('ProgressBar')?.component(ProgressBar);
    if (bar) bar.progress = task.doneCount / task.needCount;
    showOnly(row.get('state'), FACES[task.status] ?? 'exchange');
  }

  clickTaskCb({ target }: ClickEvent): void {
    const { task } = this._taskInfoList[this.taskList.indexOf(target)];
    // The place of the click is taken now, before the reply, as the start of the love icon's
    // flight. A task that is over ignores the click.
    if (task && task.status !== AiShenLvTaskEnum.OVER) this.getTaskAward(task.taskId, target.worldPosition);
  }

  getTaskAward(taskId: number, origin: Point): void {
    const claim = request(
      this.edition.commands.task,
      buildProto.ChallengeTaskResp,
      buildProto.ChallengeTaskReq,
      { taskId },
      { onGameChannel: true },
    );
    void playTurn(this, claim, {
      present: (awards, reply) => {
        GameUtil.showAward(awards);
        this.onClaimed(reply, origin);
      },
      // After an answer `onClaimed` has already asked for what it needs, so catching up is left to
      // a lost reply.
      refresh: wasAnswered => wasAnswered || this.catchUp(),
    });
  }

  /** After a lost reply. If the claim was the last, the event is over for this player, and the server says so. */
  catchUp(): void {
    const { commands, config, levelView } = this.edition;
    const onRefused = () => {
      events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, config.ACTIVITY_CODE);
      closeViews(levelView);
    };
    // The wait is set up before the page is asked for. A refusal tells the activity's icon and
    // closes the level view.
    void blockUntilReply(this, commands.page, buildProto.ChallengePageResp, { onRefused });
    this.askPage();
  }

  /** What comes with the last stage is credited and told at once, since the tip may never be answered. */
  protected onAllPassed({ finalAwards }: ChallengeTaskResp): void {
    // Credited before the tip is opened, so the awards don't depend on the player's "OK".
    for (const { id, count } of finalAwards) BackpackManager.addBackPackCountAndRefresh(id, count);
    void ResourceLoadUtil.openTips({ str: this.edition.allPassedTip, okCall: () => this.onFarewell?.(), cannel: true });
    GameUtil.tellAwards(finalAwards);
    this.afterLastStage();
  }

  /**
   * A hook for editions that do something else than fetch the page once more.
   */
  protected afterLastStage(): void {
    this.askPage();
  }

  private askPage(): void {
    // The view may have been closed while a tip was open, and then nothing is sent.
    if (this.isValid) this.sendGameMsg(this.edition.commands.page);
  }

  private onClaimed(reply: ChallengeTaskResp, origin: Point): void {
    const { state, index, tips } = reply;
    // The last stage is told apart first, since it shares the outcome `passed` with the others. It
    // returns early, so no love icon flies.
    if (state === ClaimOutcome.passed && index === ALL_PASSED) return this.onAllPassed(reply);
    // A refusal leads to the packs when the tip is confirmed. No page is asked for and no icon
    // flies.
    if (state === ClaimOutcome.refused) {
      return void ResourceLoadUtil.openTips({ str: tips, okCall: () => open(this.edition.giftView) });
    }
    if (state === ClaimOutcome.loved) this.askPage();
    else {
      const str = tips || '您已成功通关,快去挑战下一关吧!';
      // For a stage passed, the page waits until the tip is confirmed, so the next stage doesn't
      // come to the front beneath it.
      void ResourceLoadUtil.openTips({ str, hideClose: true, okCall: () => this.askPage() });
    }
    if (this.isValid) void this.moveLoveIcon(origin, this._targetWorldPos);
  }

  /** Each boss is loaded once. Whenever one arrives, the last that was asked for shows. */
  private async initBoss(key: string): Promise<void> {
    // Written before the wait and read after it. If boss A is asked for, then B, and A arrives
    // last, B is still the one shown.
    this.shownBoss = key;
    if (!this._bossObj.has(key)) this._bossObj.set(key, this.loadBoss(key));
    // A load that gave no boss is forgotten, so that the next request tries again.
    if (!(await this._bossObj.get(key))) this._bossObj.delete(key);
    else if (this.isValid) showOnly(this.bossNode, this.shownBoss);
  }

  private async loadBoss(key: string): Promise<Node | null> {
    // The kind is the number after the first four characters: a key like "abcd12" gives 12.
    const kind = parseInt(key.slice(4), 10);
    const boss = await showFishCopy(this, kind, this.bossNode);
    const isWhole = kind === FISHNAMETYPE.BINGXUENVHUANG && !this.fitsQueen;
    // The key becomes the node's name, by which `showOnly` finds it. A boss is never enlarged
    // beyond `bossScale`: at 0.9, a scale of 0.5 gives 0.45 and one of 1.4 gives 0.9. The queen
    // skips the fitting unless `fitsQueen` is on.
    return boss && Object.assign(boss, { name: key, scale: this.bossScale * (isWhole ? 1 : Math.min(1, boss.scale)) });
  }

  private initPassAward(passAwards: readonly ChallengeAward[], need: number): void {
    // Sorted by key in a copy, so that slots run from left to right and the reply stays as it
    // came.
    const sorted = passAwards.toSorted((a, b) => a.key - b.key);
    this.awardList.children.forEach((slot, index) => {
      const [pass, line] = [sorted.at(index), this.lines.children[index]];
      slot.active = line.active = pass !== undefined;
      if (!pass) return;
      const award = pass.awards.at(0);
      slot.get('award', AwardIconComponent).setIcon(award?.id, award?.count);
      slot.get('choose').active = pass.awardState === 1;
      // Placed by its share of the love needed: on a list 500 wide, key 30 of 100 stands at 150. A
      // need of 0 is taken as 100 to avoid dividing by zero.
      slot.x = line.x = (this.awardList.width * pass.key) / (need || 100);
    });
  }

  private initAiShenValueInfo(gathered: number, need: number): void {
    // Without a need there is no ratio, so text and bar stay as they were.
    if (need === 0) return;
    const { loveColours } = this.edition;
    // The order matches `loveColours`: gathered, slash, needed.
    this.aiShenValue.string = [gathered, '/', need]
      .map((text, index) => `<color=${loveColours[index]}>${text}</c>`)
      .join('');
    this.lvProgerss.progress = gathered / need;
  }

  private async moveLoveIcon(from: Point, to: Point): Promise<void> {
    const icon = this.node.addChild(this.loveIcon.instantiate());
    // Both points are given in the world and turned into this node's own space, where the icon is
    // a child.
    icon.position = this.node.fromWorld(from);
    await icon.perform(act.moveTo(0.5, this.node.fromWorld(to)));
    const burst = this.node.addChild(this.loveEff.instantiate());
    // The burst takes the icon's final position, so this comes before the icon is destroyed.
    burst.position = icon.position;
    icon.destroy();
    await burst.component(Animation).perform();
    burst.destroy();
  }
}
