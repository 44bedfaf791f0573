/*
 * Draws one entry of the fragment mall and reports a tap on its button. show sets the prices, the
 * free exchanges and the count left from the server's entry; a tap sends no request itself but
 * emits an event with the entry's index and item count, for a listener to act on.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { FragmentMallProp } from '@game/common/proto';
import { bind, Button, events, Label, Node, RichText, Sprite } from '@game/engine';
import { shownCount } from '../../Activity/awardText';

const colored = (color: string, text: string | number) => `<color=${color}>${text}</c>`;
const yellow = (text: string | number) => colored('#fff000', text);

/** A cell of the older layer's fragment mall. */
export class FragmentItemScript extends ResourceKeepComponent {
  iconNameLab = bind(Label);
  iconSp = bind(Sprite);
  topFrameNode = bind(Node);
  topFrameRich = bind(RichText);
  botFrameNode = bind(Node);
  botFrameRich = bind(RichText);
  leftExchangeNode = bind(Node);
  leftExchangeRich = bind(RichText);
  exchangeBtn = bind(Button);

  /** Its place in the server's list. */
  index = 0;
  private itemCnt = 0;

  show(entry: FragmentMallProp): void {
    const { itemId, itemCount, needToken, needFragment, leftExchangeCount, totalTimeFree, doneTimeFree } = entry;
    this.itemCnt = itemCount;
    void BackpackManager.setSpriteFrameForItemId(this, itemId, this.iconSp);
    this.iconNameLab.string = `${BackpackManager.getPropNameForId(itemId)}x${shownCount({ id: itemId, count: itemCount })}`;

    // A count of 0 blocks the button. A negative one leaves it usable and hides the line with the
    // count, so it works as no limit.
    this.exchangeBtn.interactable = leftExchangeCount !== 0;
    this.leftExchangeNode.active = leftExchangeCount >= 0;
    this.leftExchangeRich.string =
      colored('#ffffff', '剩余') + colored('#ffff00', leftExchangeCount) + colored('#ffffff', '次');

    // While free exchanges remain, their count takes the place of the token price: 1 done of 2
    // shows 1/2, and 2 of 2 shows the price. The fragment price below stays either way.
    const isFree = doneTimeFree < totalTimeFree;
    this.topFrameNode.active = isFree || needToken > 0;
    this.topFrameRich.string = isFree
      ? yellow('限免(') + colored('#00ffff', `${doneTimeFree}/${totalTimeFree}`) + yellow(')')
      : yellow(needToken);

    this.botFrameNode.active = needFragment > 0;
    this.botFrameRich.string = yellow(needFragment);
  }

  onClickExchangeBtnEvent(): void {
    void GameUtil.onDealBtnStatus(this.exchangeBtn);
    events.emit(ConstantVals.FRAGMENTEXCHANGEEVENT, { index: this.index, cnt: this.itemCnt });
  }
}

/**
 * Adds the event to the engine's table, which gives emitters and listeners the same payload type.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    FRAGMENTEXCHANGEEVENT: [{ index: number; cnt: number }];
  }
}
