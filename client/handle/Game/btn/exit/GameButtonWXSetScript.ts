import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Button } from '@game/engine';
import { type Blade, FanMenu } from './FanMenu';

/** The jump codes of rooms that their type doesn't tell apart, by a part of their name. */
const JUMP_CODES: [namePart: string, code: number][] = [
  ['赛季高级场', 17],
  ['赛季初级场', 16],
  ['BOSS狂欢场', 15],
  ['青龙', 13],
  ['玄鸟', 14],
  ['竞技', -2],
];

/** The room's set menu: back, fish map, customer service and settings. */
export class GameButtonWXSetScript extends FanMenu {
  yuPuBtn = bind(Button);
  soundBtn = bind(Button);
  changeBtn = bind(Button);

  protected readonly restMs = 300;

  protected get blades(): Blade[] {
    return [
      [this.backBtn, 1070, 190, 0.6],
      [this.yuPuBtn, 1005, 165, 0.65],
      [this.helpBtn, 960, 115, 0.7],
      [this.soundBtn, 945, 50, 0.65],
    ];
  }

  override helpEvent(): void {
    if (GameUtil.bWXApp()) MySdk.ins.wxService();
    else super.helpEvent();
  }

  musicEvent(): void {
    void PopLayerManger.popView(ViewConstantVals.SETTINGVIEW);
  }

  onClickYP(): void {
    void PopLayerManger.popView(ViewConstantVals.FISHMAP);
  }

  /** Enters another room of the same kind. */
  changeEvent(): void {
    const code = JUMP_CODES.find(([namePart]) => GameUtil._gameRoomFullName.includes(namePart))?.[1];
    GameUtil.gotoRoom(code ?? Number(GameUtil._currRoomType), null, true);
  }

  protected askToLeave(): void {
    void PopLayerManger.popView(ViewConstantVals.EXIT_GAME_ROOM);
  }
}
