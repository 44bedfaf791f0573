/*
 * Shows in which region the monster waits, and sends the player there. A map page passes through
 * initView, which places the info and the monster and leaves one region open to touch. A touch on
 * it asks the server to go, and only a reply turns the fight page to its fight face.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { showOnly } from '@game/client/util/Components/showOnly';
import { conveTimeToZh } from '@game/client/util/pure/durations';
import { setTargetByUrl } from '@game/client/util/pure/nodes';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type MechaMapPage } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { MeChaConfig, option } from './MeChaData';

/** The two faces of the fight page. */
export enum FightFace {
  FIGHT = 1,
  MAP,
}

/** The regions of the world, in one of which the monster waits. */
export class MeChaWorldMap extends WebsocketComponent {
  infoNode = bind(Node);
  placeLab = bind(Label);
  /** Its faces are "simple" and "hard". */
  stateNode = bind(Node);
  /** The regions' places, and what is touched there. */
  areaNode = bind(Node);
  areaClickNode = bind(Node);
  leftTime = bind(Label);
  monsterName = bind(Label);
  /** The monster on its region, as the sprite "body". */
  monster = bind(Node);

  /**
   * The server's area is an index into this list, and the children of areaNode and areaClickNode
   * must stand in the same order.
   */
  private _areaConfig = ['北美', '南美', '澳洲', '欧洲', '非洲'];

  set ActTime(seconds: number) {
    const { hour_str, min_str, second_str } = conveTimeToZh(seconds);
    this.leftTime.string = `剩余时间:${hour_str}小时${min_str}分${second_str}秒`;
  }

  initView({ area, monterName, monsterId, remainSeconds, level }: MechaMapPage): void {
    // Areas 0 to 4 are known; a 7, for example, falls back to region 0, so the children looked up
    // below exist.
    const region = area in this._areaConfig ? area : 0;
    this.placeLab.string = this._areaConfig[region];
    this.monsterName.string = monterName || '哥斯拉';
    this.infoNode.position = this.areaNode.children[region].position;
    this.monster.position = this.areaClickNode.children[region].position;
    this.ActTime = remainSeconds;
    // Level 1 shows "simple", level 2 and above "hard".
    showOnly(this.stateNode, level > 1 ? 'hard' : 'simple');
    // Only the monster's own region can be touched.
    this.areaClickNode.children.forEach((place, index) => (place.active = index === region));
    const { icon, body } = MeChaConfig.getMonsterInfoByID(monsterId);
    // Without an icon the old pictures stay, though texts and places have been set by now.
    if (!icon) return;
    void setTargetByUrl({ url: icon, target: this.node.get('info/icon/icon_mask/icon') }, this);
    void setTargetByUrl({ url: body, target: this.monster.get('body') }, this);
  }

  async clickAreaCb(): Promise<void> {
    const reply = await playTurn(this, option(buildProto.MechaOperation.GO_TO_MONSTER), {
      // Only a turn that got no answer asks for the monster's page, to learn how things stand.
      refresh: wasAnswered => wasAnswered || this.sendGameMsg(CmdCode.MECHA_MONSTER_INFO_PAGE),
    });
    // Without a reply the map stays as it is, since the march to the monster isn't certain.
    if (reply) events.emit(MeChaConfig.event.FIGHT_NEXT, FightFace.FIGHT);
  }

  clickCloseCb(): void {
    closeViews(MeChaConfig.subViewConfing.WORLD_MAP);
  }
}
