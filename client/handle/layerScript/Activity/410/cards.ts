import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { presentCards } from '@game/client/util/Components/turn/presentCards';
import { ask } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, buildProto, CmdCode, type WorldCup22Card } from '@game/common/proto';
import { Label, type Node } from '@game/engine';
import { isUniversal, PlayerCardUtils } from './Activity410data';

/** Loads several pictures of a node's children, by their paths. */
export function loadPictures(
  keeper: ResourceKeepComponent,
  node: Node,
  pictures: Readonly<Record<string, string>>,
): Promise<unknown> {
  const loads = Object.entries(pictures).map(([path, url]) =>
    PlayerCardUtils.setTargetByUrl({ url, target: node.get(path) }, keeper),
  );
  return Promise.all(loads);
}

/** Fills a small card: "box", "bg", "icon", "lv", "name" and "score/score". Without a card the place is empty. */
export function showSmallCard(keeper: ResourceKeepComponent, node: Node, card: WorldCup22Card | null): void {
  const isPlayer = card !== null && !isUniversal(card);
  for (const part of ['icon', 'bg', 'lv', 'name']) node.get(part).active = isPlayer;
  node.get('score').active = card !== null;
  node.get('score/score', Label).string = String(card?.cardScore ?? 0);
  if (!isPlayer) {
    const box = card ? PlayerCardUtils.UniverBoxIcon : PlayerCardUtils.NoneBoxIcon;
    void loadPictures(keeper, node, { box });
    return;
  }
  const { quality, position } = card;
  const { box, bg, quality: lv } = PlayerCardUtils.getCardInfoByQuality(quality);
  void loadPictures(keeper, node, {
    box,
    bg,
    lv,
    icon: PlayerCardUtils.getPlayerInfoByPosition(position).icon,
    name: PlayerCardUtils.getPlayerNameUrlByQualityAndPos(quality, position),
  });
}

/** Asks again for all that shows the cards of a position. */
export function askForCards(owner: WebsocketComponent, position: number): void {
  owner.sendLoginMsg(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerReq, { position });
  ask(CmdCode.WORLD_CUP22_TEAM_PAGE, CmdCode.WORLD_CUP22_PAGE);
}

/** Hands out what a turn has brought: first its cards, and then its props. */
export const dealCards = (cards: readonly WorldCup22Card[], awards?: readonly Award[]): void =>
  presentCards(ViewConstantVals.ACTIVITY_410_CARD, cards, awards);

/** For the course of every turn that may bring cards. After a lost answer no page tells which ones are new. */
export const dealing = <Reply>(cardsOf: (reply: Reply) => readonly WorldCup22Card[]) => ({
  present: (awards: readonly Award[], reply: Reply) => dealCards(cardsOf(reply), awards),
  onLost: () => briefTip('若已获得球员卡，可在“我的球队”中查看'),
});
