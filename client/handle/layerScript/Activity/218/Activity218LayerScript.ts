/*
 * Shows the phases of the gift as tabs and loads the panel of the chosen one. mainInfoResp()
 * stores the page, draws the tabs and may call showPanel(), which gives the new panel its part of
 * that page. Clicks inside a panel arrive as events and become claims: an experience claim asks
 * for the page again, while a login claim marks the day itself. Since panels load slowly and
 * replace each other, they are looked up when needed and not kept.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ThreefoldStatus } from '@game/common/data/centre';
import {
  type Award,
  buildProto,
  CmdCode,
  type CodeAndMessageResp,
  type ThreefoldGiftResp,
  type ThreefoldLoginDay,
} from '@game/common/proto';
import { bind, bindAll, Button, events, Label, Node, Prefab, Sprite } from '@game/engine';
import { Activity218BulletLayerScript } from './Activity218BulletLayerScript';
import { Activity218giftAwardScript } from './Activity218giftAwardScript';
import { Activity218LoginAwardScript } from './Activity218LoginAwardScript';
import { FOLDER, statusOf } from './phases';

const ACT_TYPE = 218;
const SUCCESS = 1;

/**
 * Ties each part of the page to its tab picture and its panel's prefab. The place among the tabs
 * comes from the phase's order, not from this list.
 */
const PHASES = [
  { key: 'bullet', picture: '02', panel: 'expNode' },
  { key: 'login', picture: '03', panel: 'loginAwardNode' },
  { key: 'sail', picture: '01', panel: 'giftNode' },
] as const;

/**
 * The default lets a phase that the page lacks count as having nothing to claim.
 */
const isDue = (rows: readonly { awardStatus: number }[] = []) =>
  rows.some(({ awardStatus }) => awardStatus === ThreefoldStatus.CLAIMABLE);

/** The replies name no awards, so a claim that succeeds brings those that its panel has listed. */
const paying = (awards: readonly Award[]) => ({
  awardsOf: ({ code }: CodeAndMessageResp) => (code === SUCCESS ? awards : []),
});

const bulletAwardResp = ({ code, message }: CodeAndMessageResp) => code === SUCCESS || tell(message);

/** A new player's threefold gift: a tab for each phase, in the server's order. */
export class Activity218LayerScript extends WebsocketComponent {
  leftBtnNodeArr = bindAll(Node);
  selectSp = bind(Node);
  rightNode = bind(Node);

  private page?: ThreefoldGiftResp;
  /**
   * Counts from 0, whereas a phase's order counts from 1.
   */
  private shownTab = 0;
  /** Counts the tabs chosen, so that a panel that loads slowly knows it is no longer wanted. */
  private choices = 0;

  /**
   * Null unless the login panel is on show. It is looked up each time, because showPanel()
   * destroys the old children and a kept reference would point to a dead panel.
   */
  private get loginPanel(): Activity218LoginAwardScript | null {
    return this.rightNode.child('loginAwardNode')?.component(Activity218LoginAwardScript) ?? null;
  }

  override start(): void {
    // Listening starts before the page is asked for, so the reply cannot be missed.
    this.listen(CmdCode.THREEFOLD_PAGE, buildProto.ThreefoldGiftResp, this.mainInfoResp);
    events.on(ConstantVals.ACTIVITY218BULLETITEMCLICK, this.onClickBulletAwardGet, this);
    events.on(ConstantVals.ACTIVITY218LOGINJIAOBTNCLICK, this.onClickLoginJiaoBtn, this);
    events.on(ConstantVals.ACTIVITY218LOGINGETBTNCLICK, this.onClickLoginGetBtn, this);
    ask(CmdCode.THREEFOLD_PAGE);
  }

  onClickLeftBtn(_event: unknown, tab: string): void {
    void this.showPanel(Number(tab));
  }

  onClickClose(): void {
    // Claims made here may have changed the red point, so it is asked for again on the way out.
    GameUtil.sendNewRedPointReq(ACT_TYPE);
    PopDataLayer.of(this).close();
  }

  private mainInfoResp(page: ThreefoldGiftResp): void {
    this.page = page;
    const dues = { bullet: isDue(page.bullet?.taskList), login: isDue(page.login?.awardList), sail: false };
    for (const { key, picture } of PHASES) {
      // A phase missing from the page gets order 0, looks for a tab at index -1, finds none and is
      // passed over.
      const { order = 0, timeLeftMinutes = 0 } = page[key] ?? {};
      const tab = this.leftBtnNodeArr[order - 1] as Node | undefined;
      if (tab) this.showTab(tab, picture, timeLeftMinutes, dues[key]);
    }
    // Once a panel has been asked for, a new page draws the same tab again, which is how an
    // experience claim shows its result.
    const hasChosen = this.choices > 0;
    if (hasChosen || this.shownTab + 1 !== page.login?.order) void this.showPanel(this.shownTab);
  }

  private showTab(tab: Node, picture: string, minutes: number, hasAward: boolean): void {
    const status = statusOf(minutes);
    const label = tab.get('statusLab', Label);
    void this.loadSpriteFrame(FOLDER + picture, tab.component(Sprite));
    void this.loadSpriteFrame(FOLDER + status.picture, tab.get('end', Sprite));
    label.string = status.text;
    label.node.color = status.ink;
    // The point needs a time below 0: at -5 a claimable award lights it, at 5 the same award does
    // not yet. At exactly 0 the tab cannot even be pressed.
    tab.get('red_point').active = minutes < 0 && hasAward;
    tab.component(Button).interactable = minutes !== 0;
  }

  /**
   * Moves the marker at once but leaves the old panel standing until the prefab has loaded or
   * failed. A tab that no phase claims ends with an empty right side.
   */
  private async showPanel(tab: number): Promise<void> {
    const { page } = this;
    const choice = ++this.choices;
    this.shownTab = tab;
    const phase = PHASES.find(({ key }) => page?.[key]?.order === tab + 1);
    this.selectSp.position = this.leftBtnNodeArr[tab].position;
    const prefab = phase && (await this.load(FOLDER + phase.panel, Prefab));
    // During the load the layer may have been destroyed or another tab chosen. The older call ends
    // here, or its panel would replace the newer one.
    if (!this.isValid || choice !== this.choices) return;
    const last = this.loginPanel;
    // Has to be read before the children are destroyed. A redraw on the same day keeps the days
    // where the player had turned them, while a new day starts afresh.
    const day = last?.today === page?.login?.dayIndex ? last?.rotation : undefined;
    this.rightNode.destroyAllChildren();
    // The retry checks the count again when it is pressed, so it does nothing once another panel
    // has been asked for.
    if (phase && !prefab) ResourceLoadUtil.offerRetry(() => choice === this.choices && void this.showPanel(tab));
    if (!prefab || !page) return;
    const panel = this.rightNode.addChild(prefab.instantiate());
    // getComponent() gives null for a script the panel lacks, so only the one it carries is
    // filled, whichever phases the page holds.
    if (page.bullet) panel.getComponent(Activity218BulletLayerScript)?.show(page.bullet);
    if (page.login) panel.getComponent(Activity218LoginAwardScript)?.show(page.login, day);
    if (page.sail) panel.getComponent(Activity218giftAwardScript)?.show(page.sail);
  }

  private onClickBulletAwardGet({ exp: taskExp }: { exp: number }): void {
    const bullet = this.page?.bullet;
    // The experience serves as the task's key, both here and in the request, so two targets must
    // not share a value. 0 is what a row holds before it is filled, and it is turned away below.
    const target = bullet?.taskList.find(task => task.taskExp === taskExp);
    if (!taskExp || !bullet || !target) return;
    void playTurn(
      this,
      request(
        CmdCode.THREEFOLD_BULLET_AWARD,
        buildProto.CodeAndMessageResp,
        buildProto.ThreefoldGetBulletAwardReq,
        { taskExp },
        paying(target.awards),
      ),
      {
        show: bulletAwardResp,
        present: GameUtil.GetReward,
        // The new page comes to mainInfoResp(), which redraws the tabs and the panel with the
        // target's new status.
        refresh: () => ask(CmdCode.THREEFOLD_PAGE),
      },
    );
  }

  private onClickLoginJiaoBtn({ type }: { type: string }): void {
    // A type other than 'right' turns the days back.
    this.loginPanel?.turn(type === 'right' ? 1 : -1);
  }

  private onClickLoginGetBtn(): void {
    const [login, day] = [this.page?.login, this.loginPanel?.firstDay];
    // Without a login phase or its panel there is no day to claim, so no request goes out.
    if (!login || !day) return;
    const reading = paying([{ id: day.itemId, count: day.itemCount }]);
    void playTurn(
      this,
      request(CmdCode.THREEFOLD_LOGIN_AWARD, buildProto.CodeAndMessageResp, null, undefined, reading),
      {
        // The tab and the day are taken before the request, so the reply marks the day that was
        // claimed even if the player has moved on. An order of 2 means the tab at index 1.
        show: reply => this.loginAwardResp(reply, login.order - 1, day),
        present: GameUtil.GetReward,
      },
    );
  }

  /**
   * No new page is asked for after this claim, so the tab's red point and the day's status are
   * changed here by hand. A refusal returns first and leaves both as they were.
   */
  private loginAwardResp({ code, message }: CodeAndMessageResp, tab: number, day: ThreefoldLoginDay): void {
    if (code !== SUCCESS) return tell(message);
    this.leftBtnNodeArr[tab].get('red_point').active = false;
    day.awardStatus = ThreefoldStatus.CLAIMED;
    // Comes after the new status is set, and turns by 0 so that the days stay in place.
    this.loginPanel?.turn(0);
  }
}
