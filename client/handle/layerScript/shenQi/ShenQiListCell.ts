/*
 * Draws one artifact's entry and answers the taps on it. `refreshNode` keeps the entry and the
 * callback that asks for the list, and the tap handlers read them later. A cell may be given
 * another artifact at any refresh, so each refresh sets the visible parts anew. A negative
 * `currStar` means that the artifact is not active: its page stays shut, and only the state
 * `Dormant.kjh` lets a tap send the activation.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { converCutDownToDH } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Dormant, MOON_ARTIFACTS, Upgrade } from '@game/common/data/artifacts';
import { buildProto, CmdCode, type ShenQiListItem } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { SQConstanVals } from './ShenQiConstanvals';
import { StarRow } from './StarRow';

/**
 * The lazy match ends each amount at the nearest percent sign: "A+5% B+10%" yields "+5%" and
 * "+10%", not one long piece. As the dot does not cross line breaks, an amount has to lie on one
 * line.
 */
const AMOUNT = /\+.*?%/g;
const MOST_LINES = 3;

const withoutTags = (text: string) => text.replace(/<[^>]*>/g, '');

/** The names of an artifact's bonuses, and beside them their amounts. */
export function bonusColumns(buffDesc: string): [names: string, amounts: string] {
  const text = withoutTags(buffDesc);
  const amounts = text.match(AMOUNT) ?? [];
  const names = text.replace(AMOUNT, '');
  // Four lines "A+1%" to "D+4%" give the names A, B, C and a line of dots, beside the first three
  // amounts. Up to three amounts leave the names whole, including what follows a blank line.
  const firstNames = names.split('\n\n')[0].split('\n').slice(0, MOST_LINES);
  return [
    amounts.length > MOST_LINES ? [...firstNames, '......'].join('\n') : names,
    amounts.slice(0, MOST_LINES).join('\n'),
  ];
}

/** One artifact of the list. */
export class ShenQiListCell extends ResourceKeepComponent {
  stars = bind(StarRow);
  moons = bind(Node);
  moonCount = bind(Label);
  sqName = bind(Sprite);
  level = bind(Label);
  jcNameLb = bind(Label);
  jcShuLb = bind(Label);
  icon = bind(Node);
  /** With its glow and its pointing hand. */
  activityTips = bind(Node);
  wjhTips = bind(Node);
  lock = bind(Node);
  activateDesc = bind(Label);
  red_point = bind(Node);
  leftTime = bind(Label);

  /**
   * An empty entry gives the handlers fields to read before the first refresh.
   */
  private entry = buildProto.ShenQiListItem.create({});
  private askList = () => {};

  refreshNode(entry: ShenQiListItem, askList: () => void): void {
    this.askList = askList;
    const { sqId, currStar, currLevel, buffDesc, expireSeconds } = (this.entry = entry);
    const isMoon = MOON_ARTIFACTS.includes(sqId);
    this.stars.node.active = !isMoon;
    this.stars.show(currStar);
    this.moons.active = isMoon;
    // For a moon artifact the level is the number of moons; a negative one shows as x0.
    this.moonCount.string = `x${Math.max(0, currLevel)}`;
    this.level.string = `等级:  ${currLevel}`;
    [this.jcNameLb.string, this.jcShuLb.string] = isMoon ? [withoutTags(buffDesc), ''] : bonusColumns(buffDesc);
    this.activityTips.active = currStar === Dormant.kjh;
    this.wjhTips.active = currStar === Dormant.wjh;
    this.activateDesc.node.active = this.lock.active = currStar < 0;
    this.activateDesc.string = entry.activateDesc;
    this.red_point.active = entry.rp === 1;
    this.leftTime.node.active = expireSeconds >= 1;
    this.leftTime.string = `${converCutDownToDH(expireSeconds)}后过期`;
    void this.loadSpriteFrame(SQConstanVals.getSQNamePath(sqId), this.sqName);
    // Both calls of `showFigure` are needed. `addSqPreToNode` returns without calling back if the
    // figure is already a child, so the direct call below switches to it; a newly loaded figure is
    // only there when the callback runs.
    void SQConstanVals.addSqPreToNode(this, this.icon, sqId, { call: () => this.showFigure() });
    this.showFigure();
  }

  clickMore(): void {
    const { sqId, currStar } = this.entry;
    if (currStar < 0) return this.tellDormant();
    open(MOON_ARTIFACTS.includes(sqId) ? ViewConstantVals.SHENQIMOONVIEW : ViewConstantVals.SHENQIMAINVIEW, sqId);
  }

  onClickActivity(): void {
    const { sqId, currStar } = this.entry;
    // One state gets a hint and the other goes on to the request; an active artifact does nothing
    // here.
    if (currStar === Dormant.wjh) this.tellDormant();
    if (currStar !== Dormant.kjh) return;
    const body = { sqId, propId: Upgrade.activate };
    void playTurn(
      this,
      request(CmdCode.SHEN_QI_UPGRADE, buildProto.ShenQiUpgradeResp, buildProto.ShenQiUpgradeReq, body),
      {
        show: () => open(ViewConstantVals.SHENQITIPSVIEW, { type: SQConstanVals.tipsTypeList.activeSucess }),
        // The list hears a reply by itself. Without one, the artifact may be active all the same.
        refresh: wasAnswered => wasAnswered || this.askList(),
      },
    );
  }

  /** The cell keeps the figures that it has shown before, and one may arrive late. */
  private showFigure(): void {
    // Compares with the current entry, not the one that asked for the figure, so a late arrival
    // for an earlier artifact is hidden instead of covering the present one.
    for (const figure of this.icon.children) {
      figure.active = figure.name === `${this.entry.sqId}`;
      figure.get('glow').active = this.entry.currStar >= 0;
    }
  }

  private tellDormant(): void {
    void ResourceLoadUtil.openTipsSml('该神器暂未激活', { time: 1, isShielding: false });
  }
}
