/*
 * Shows one of three assistants at a time. A page reply goes through initView to
 * updateCurAssistantInfo, which draws everything from the list and `index`; the arrows only change
 * `index` and redraw from the data already held. Hiring and upgrading send the chosen id through
 * `play`, while putting an assistant on show updates the held list itself and tells the hub by an
 * event.
 */
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Assistant } from '@game/common/data/league';
import { buildProto, CmdCode, type LeagueAssistantInfo, type LeagueAssistantPage } from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  events,
  Label,
  Node,
  Prefab,
  ProgressBar,
  RichText,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { Activity427Config, ASSISTANT_COUNT } from '../Activity417Data';
import { ratio, showRole } from '../drawing';
import { LeagueView } from '../LeagueView';
import { views } from '../views';
import { levelText, valuesOf } from './levelText';

/** Pages through the assistants, to hire them, raise them and put one on show. */
export class LeagueAssistant extends LeagueView<LeagueAssistantPage> {
  role = bind(Skeleton);
  roles = bindAll(Prefab);
  avatars = bindAll(SpriteFrame);
  otherNames = bindAll(Label);
  roleName = bind(Label);
  roleTip = bind(Label);
  level = bind(Label);
  costIcons = bindAll(Sprite);
  hireCost = bind(Label);
  hireTime = bind(Label);
  hireBar = bind(ProgressBar);
  upgradeCost = bind(RichText);
  upgradeProgress = bind(Label);
  upgradeBar = bind(ProgressBar);
  upgradeButton = bind(Button);
  debutButton = bind(Node);
  levelRows = bind(Node);
  fundBar = bind(ProgressBar);
  fund = bind(Label);

  protected page = { cmdCode: CmdCode.XXLS_ASSISTANT_PAGE, resp: buildProto.LeagueAssistantPage };
  /** Unless the opener names one, the first reply chooses the one on show. */
  private index?: number;

  /**
   * The choice is made before super.onLoad, so it is settled by the time a page is drawn. `true`
   * or an object without an index means the first assistant; with no data `index` stays unset.
   */
  override onLoad(): void {
    const { data } = PopDataLayer.of(this, views.LeagueMatchAssistant);
    if (data) this.index = data === true ? 0 : (data.index ?? 0);
    super.onLoad();
  }

  /**
   * Going left adds 2 instead of taking away 1, because the remainder of a negative number is
   * negative in JavaScript. From 0 this gives 2 % 3 = 2, and from 2 it gives 4 % 3 = 1.
   */
  readonly onLeftArrowButton = () => this.turn(ASSISTANT_COUNT - 1);
  readonly onRightArrowButton = () => this.turn(1);

  onHireButton(): void {
    void this.play(
      request(CmdCode.XXLS_ASSISTANT_HIRE, buildProto.LeagueHireResp, buildProto.LeagueHireReq, this.chosen),
    );
  }

  onUpgradeButton(): void {
    const [reply, body] = [buildProto.LeagueAssistantLevelUpResp, buildProto.LeagueAssistantLevelUpReq];
    void this.play(request(CmdCode.XXLS_ASSISTANT_UPGRADE, reply, body, this.chosen));
  }

  async onDebutButton(): Promise<void> {
    // `chosen` is read once before the wait, so the event and the list below concern the assistant
    // that was sent, even if the player has turned the page meanwhile.
    const [reply, body, { chosen }] = [buildProto.LeagueAssistantToggleResp, buildProto.LeagueAssistantToggleReq, this];
    // Without a reply nothing changes, neither here nor in the hub.
    if (!(await this.askLoginData(CmdCode.XXLS_ASSISTANT_TOGGLE, reply, body, chosen))) return;
    events.emit(Activity427Config.NOTIFY_CHANGE_ASSISTANT_ROLE, chosen.assistantId - 1);
    this.debutButton.active = false;
    // The held list is brought up to date by hand, so turning the pages afterwards shows the debut
    // button correctly without a new request.
    for (const one of this.data?.assistantList ?? []) one.onShow = one.assistantId === chosen.assistantId;
  }

  updateCurAssistantInfo(list: readonly LeagueAssistantInfo[]): void {
    const onShow = list.findIndex(one => one.onShow);
    // Only the first reply can choose the index; later ones keep the assistant the player has
    // turned to. If none is on show, findIndex gives -1, which becomes 0 here, and the debut
    // button is then visible for everyone.
    const index = (this.index ??= Math.max(0, onShow));
    this.debutButton.active = index !== onShow;
    showRole(this.role, this.roles[index]);
    // The labels name the assistants that follow the chosen one, wrapping at the end: with index 1
    // the first label takes entry 2 and the second entry 0. A missing entry leaves its label
    // empty.
    this.otherNames.forEach((label, step) => (label.string = list[(index + step + 1) % ASSISTANT_COUNT]?.name ?? ''));
    const assistant = list.at(index);
    if (!assistant) return;
    this.showUpgrade(assistant);
    this.showHire(assistant);
    this.showLevels(assistant);
    this.showFund(assistant);
  }

  protected initView({ assistantList, rule }: LeagueAssistantPage): void {
    this.rule = rule;
    this.updateCurAssistantInfo(assistantList);
  }

  /**
   * The id is worked out from the position, so the server's list has to be in the order of the
   * ids: index 0 is id 1.
   */
  private get chosen(): { assistantId: number } {
    return { assistantId: (this.index ?? 0) + 1 };
  }

  private turn(steps: number): void {
    // Before the first page there is no list to turn through, and `index` must stay unset for the
    // reply to choose.
    if (!this.data) return;
    this.index = ((this.index ?? 0) + steps) % ASSISTANT_COUNT;
    this.updateCurAssistantInfo(this.data.assistantList);
  }

  private showUpgrade({ name, curAssistantLevel, maxLevel, have, upgradeCost }: LeagueAssistantInfo): void {
    // Keeps the shown level between 1 and the highest, so an assistant at level 0 is presented as
    // level 1.
    const level = Math.min(Math.max(curAssistantLevel, 1), maxLevel);
    const [isTop, isShort] = [level === maxLevel, have < upgradeCost];
    this.level.string = `${level}`;
    this.roleName.string = `${name}（${level}级）`;
    // The button needs both a level left to reach and enough pieces. With 3 of 4 it is grey, the
    // bar stands at 0.75 and the 3 is red; at the top level the bar is full and no cost is shown.
    this.upgradeButton.interactable = !isTop && !isShort;
    GameUtil.setButtonAllChilderGray(this.upgradeButton.node, isTop || isShort);
    this.upgradeBar.progress = isTop ? 1 : ratio(have, upgradeCost);
    this.upgradeProgress.string = isTop ? '已满级' : `${have}/${upgradeCost}`;
    this.upgradeCost.string = isTop
      ? '<color=#BAE5FF>已满级</color>'
      : `<color=${isShort ? '#FF0000' : '#BAE5FF'}>${have}</c><color=#BAE5FF>/${upgradeCost}</color>`;
  }

  private showHire({ name, itemId, have, hireCost, leftHireDays, totalHireDays }: LeagueAssistantInfo): void {
    this.roleTip.string = `雇佣${name}，获得额外助力`;
    this.hireCost.string = `${have}/${hireCost}`;
    this.hireTime.string = leftHireDays === 0 ? '未雇佣' : `${leftHireDays}天`;
    // A total of 0 gives 0 instead of dividing by it; 3 days left of 30 give 0.1.
    this.hireBar.progress = totalHireDays && leftHireDays / totalHireDays;
    for (const icon of this.costIcons) void BackpackManager.setSpriteFrameForItemId(this, itemId, icon);
  }

  private showLevels({ assistantId, curLevelInfo, nextLevelInfo }: LeagueAssistantInfo): void {
    this.levelRows.children.forEach((row, index) => {
      // The first row is for the current level, the other for the next one. Without a next level
      // that row is hidden, so it cannot keep the text of the assistant shown before.
      const [caption, level] = index === 0 ? ['当前等级：', curLevelInfo] : ['下一等级：', nextLevelInfo];
      row.active = index === 0 || level !== null;
      if (!level) return;
      row.get('labTitle', Label).string = `${caption}${level.name}(${level.assistantLevel}级)`;
      row.get('desc', RichText).string = levelText(level);
      row.get('avatar', Sprite).spriteFrame = this.avatars[assistantId - 1] ?? null;
    });
  }

  /**
   * Only the merit assistant has a fund, and only with level data; for the others the bar's whole
   * parent node is hidden. The limit is the second value of the level's awards, so "0.05;2000" and
   * a fund of 500 fill a quarter of the bar.
   */
  private showFund({ assistantId, curLevelInfo, jijin }: LeagueAssistantInfo): void {
    const level = assistantId === Assistant.MERIT && curLevelInfo;
    this.fundBar.node.parent!.active = Boolean(level);
    if (!level) return;
    const { amount } = valuesOf(level);
    this.fundBar.progress = ratio(jijin, amount);
    // The label's font writes the bracket as "豆".
    this.fund.string = `${amountText(jijin)}}/${amountText(amount)}`;
  }
}
