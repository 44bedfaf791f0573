import { TagList } from '@game/client/util/Components/tabs/TagList';
import { buildProto, CmdCode, type MatchRank, type MatchRankResp } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { RankPage } from '../kit/RankPage';
import { Activity441Config } from './Activity441Data';

const NO_SHARE = '0.0';

/** The best supporters of each boat. It asks by itself, each time that it comes into sight. */
export class Activity441Rank extends RankPage<MatchRankResp, MatchRank> {
  myRank = bind(Node);
  p_tagList = bind(TagList);
  /** In the place of the own line on other boats' lists. */
  tips = bind(Node);
  /** For each boat, its title and that of the chosen one. */
  titlesSpArray = bindAll(SpriteFrame);

  protected page = { cmdCode: CmdCode.DWZB_MATCH_RANK, resp: buildProto.MatchRankResp };

  private myTeam = 0;
  private shownTeam = 0;

  override onLoad(): void {
    super.onLoad();
    this.listen(this.page.cmdCode, this.page.resp, this.initView);
  }

  override onEnable(): void {
    this.myTeam = Activity441Config.MY_TEAM;
    this.p_tagList.setTagSelectEvent((_tab, index) => this.showTeam(index + 1), Math.max(0, this.myTeam - 1));
    this.sendLoginMsg(this.page.cmdCode, buildProto.MatchRankReq, {});
  }

  /** The hub has nothing to say: the tab is a local one. */
  override setData(): void {}

  protected get ownLine() {
    return this.myRank;
  }

  protected rowsOf({ ranks }: MatchRankResp) {
    return ranks;
  }

  protected ownOf({ myRank }: MatchRankResp) {
    return this.myTeam === this.shownTeam ? myRank : null;
  }

  protected override initView(data: MatchRankResp): void {
    super.initView(data);
    this.tips.active = !this.ownLine.active;
  }

  protected override showRecord(node: Node, record: MatchRank, isOwn: boolean): void {
    super.showRecord(node, record, isOwn);
    const share = node.get('awardLayout/jiangchi');
    share.active = record.rate !== NO_SHARE;
    share.get('num', Label).string = `${Number(record.rate).toFixed(2)}%`;
  }

  private showTeam(team: number): void {
    this.shownTeam = team;
    this.sendLoginMsg(this.page.cmdCode, buildProto.MatchRankReq, { team });
    this.p_tagList.getTagNodes().forEach((tab, index) => {
      const frame = this.titlesSpArray[2 * index + Number(index === team - 1)];
      tab.get('title', Sprite).spriteFrame = frame;
    });
  }
}
