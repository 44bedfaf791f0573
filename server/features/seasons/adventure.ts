/*
 * Gathers hero cards for each player and trades them for awards. Catching certain fish at sea adds
 * a picked card to the player's counts, and a page is complete when those counts cover its needs.
 * A claim and the leftover mail both go through `tell`, which takes the cards and names the awards
 * but leaves the paying to its caller. The camp and page requests just read the counts.
 */
import { type Award, score } from '@game/common/data/props';
import { CARD_FISH, SeasonFunction, SEASONS } from '@game/common/data/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { beansOf, brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers, partForCards } from '../../families/leftovers';
import { seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * Card ids run from 1 to 22 and are the keys used in a story's `needs`.
 */
const CARDS = Array.from({ length: 22 }, (_, index) => index + 1);

interface Story {
  id: number;
  /** The hero cards that the page takes, and how many of each. */
  needs: Record<number, number>;
  awards: readonly Award[];
  desc: string;
}

const story = (id: number, needs: Story['needs'], desc: string, ...awards: Award[]): Story => ({
  id,
  needs,
  awards,
  desc,
});

/** The stories by camp: Cao Wei, Sun Wu and Shu Han. */
const CAMPS: readonly (readonly Story[])[] = [
  [
    story(
      1,
      { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 },
      '张辽、乐进、于禁、张郃、徐晃，五员良将齐聚帐前。',
      silverMissiles(1),
      score(10_000),
    ),
    story(2, { 6: 1, 3: 1 }, '前方有大片梅林！将士们口舌生津，加快了脚步。', score(6000), locks(2)),
    story(3, { 6: 1, 17: 1 }, '青梅煮酒，曹操与刘备共论天下英雄。', score(6000), diamonds(10)),
    story(4, { 7: 1, 8: 1 }, '七步之内，曹植吟成一首，曹丕默然。', score(6000), lamps(1)),
    story(5, { 9: 2 }, '大象上船，刻下水痕，小曹冲称出了它的重量。', brassMissiles(1), score(2000)),
  ],
  [
    story(8, { 11: 1, 12: 1, 18: 1 }, '东风已至，火船齐发，江面一片通红。', score(10_000), brassMissiles(1)),
    story(9, { 11: 1, 12: 1 }, '周瑜打黄盖，一个愿打，一个愿挨。', score(6000), freezes(2)),
    story(10, { 13: 2 }, '陆逊以逸待劳，一把火烧尽七百里连营。', score(6000), locks(2)),
    story(11, { 16: 1, 15: 1 }, '士别三日，鲁肃对吕蒙刮目相看。', score(6000), diamonds(10)),
    story(12, { 16: 1, 13: 1, 14: 1 }, '将士身着白衣扮作商人，悄悄渡过长江。', score(10_000), brassMissiles(1)),
  ],
  [
    story(15, { 17: 1, 19: 1, 20: 1 }, '桃花树下，刘备、关羽、张飞结为兄弟。', score(10_000), brassMissiles(1)),
    story(16, { 17: 1, 19: 1, 20: 1, 22: 1 }, '虎牢关前，三兄弟合战吕布。', silverMissiles(1), score(5000)),
    story(17, { 18: 1, 10: 1 }, '城门大开，琴声悠扬，司马懿退兵而去。', score(6000), diamonds(10)),
    story(18, { 18: 1, 15: 1 }, '大雾满江，草船满载十万支箭而归。', score(6000), lamps(1)),
    story(19, { 17: 2, 18: 1 }, '三次登门，刘备终于见到了卧龙先生。', score(10_000), brassMissiles(1)),
    story(20, { 19: 2 }, '关羽护送嫂嫂，千里走单骑。', score(6000), locks(2)),
    story(21, { 21: 2 }, '赵云怀抱幼主，在乱军中七进七出。', score(6000), freezes(2)),
  ],
];

/**
 * The sort is stable, so pages whose awards are worth the same number of beans keep the order of
 * the camps.
 */
const BEST_FIRST = CAMPS.flat().toSorted((a, b) => beansOf(b.awards) - beansOf(a.awards));

/** The adventure runs in the seasons that have no merit war. */
const RUNS_IN = SEASONS.filter(({ openFunction }) => !openFunction.includes(SeasonFunction.MERIT_WAR));

/** The three-kingdoms adventure: fish leave hero cards, and each page of a story takes some for its awards. */
export const adventure = feature('adventure', owner => {
  const kit = seasonKit(owner, ...RUNS_IN.map(({ id }) => id));
  const cardsOf = kit.state((): Record<number, number> => ({}));

  // Object keys come back as strings, hence the conversion. A player with one card 9 gets `{ id:
  // 9, count: 2, myCount: 1 }` for story 5, and a card he has not met counts as 0.
  const needsOf = (player: Player, { needs }: Story) =>
    Object.entries(needs).map(([id, count]) => ({ id: Number(id), count, myCount: cardsOf(player)[Number(id)] ?? 0 }));
  // Judges each page by itself and reserves nothing. With one each of cards 3, 6 and 17, stories 2
  // and 3 are both complete, but telling either takes card 6 and leaves the other short.
  const isComplete = (player: Player, page: Story) =>
    needsOf(player, page).every(({ count, myCount }) => myCount >= count);
  const hasDue = (player: Player, camp: readonly Story[]) => camp.some(page => isComplete(player, page));

  function storyOf(id: number): Story {
    // Looked up by id and not by position, because the ids have gaps: 5 is followed by 8, and 12
    // by 15.
    const page = CAMPS.flat().find(it => it.id === id);
    if (!page) throw new Refusal(Refusal.INVALID);
    return page;
  }

  // A negative count takes cards away, and nothing here stops at zero. `tell` relies on its
  // callers having found the page complete first.
  function give(player: Player, card: number, count = 1): void {
    cardsOf(player)[card] = (cardsOf(player)[card] ?? 0) + count;
  }

  /** Tells a page, which takes its cards, and returns its awards. */
  function tell(player: Player, page: Story): readonly Award[] {
    for (const { id, count } of needsOf(player, page)) give(player, id, -count);
    return page.awards;
  }

  /** Tells all pages that can be told. The best come first, since several may want the same card. */
  function tellAll(player: Player): Award[] {
    const page = BEST_FIRST.find(it => isComplete(player, it));
    // The cards are taken before the recursive call looks again, so each round sees what is left.
    // A page can come up more than once if there are cards for it. The recursion ends because
    // every page takes at least one card.
    return page ? [...tell(player, page), ...tellAll(player)] : [];
  }

  const sellCards = (player: Player) =>
    BEST_FIRST.flatMap(({ needs, awards }) => partForCards(awards, needs, cardsOf(player)));
  // The order of the two parts counts: whole pages are told first, and `sellCards` then looks at
  // the cards that remain.
  mailLeftovers(kit, kit.occasion, player => [...tellAll(player), ...sellCards(player)]);
  kit.dot('adventure', player => hasDue(player, CAMPS.flat()));

  kit.when('caught', (seat, { fish }) => {
    if (!kit.isAtSea(seat)) return;
    // One catch may hold several fish. Each card fish gets a pick and a push of its own, tied to
    // its id.
    for (const { fish: caught } of fish.filter(it => CARD_FISH.includes(it.fish.species.kind))) {
      const id = kit.world.dice.pick(CARDS);
      give(seat.player, id);
      const drop = { fishId: caught.id, cards: [{ id, count: 1 }] };
      seat.push(CmdCode.SEASON_QIYU_AWARD_CARD, buildProto.SeasonQiYuFishDieResp, drop);
    }
  });

  const camp = { request: buildProto.SeasonQiYuMainPageReq, reply: buildProto.SeasonQiYuMainPageResp };
  kit.onPlayer(CmdCode.SEASON_QIYU_MAIN_PAGE, camp, ({ player, request, reply }) => {
    // Camps are numbered from 1 in the request, so 0 or 4 finds no list and is refused.
    const stories = CAMPS[request.campId - 1];
    if (!stories) throw new Refusal(Refusal.INVALID);
    reply({
      rp: CAMPS.map(it => Number(hasDue(player, it))),
      tags: stories.map(page => ({ id: page.id, rp: Number(isComplete(player, page)) })),
    });
  });

  const page = { request: buildProto.SeasonQiYuPageReq, reply: buildProto.SeasonQiYuCampPageResp };
  kit.onPlayer(CmdCode.SEASON_QIYU_CAMP_PAGE, page, ({ player, request, reply }) => {
    const { id, awards, desc, ...rest } = storyOf(request.pageId);
    reply({ openPage: id, awardShow: awards, desc, needCards: needsOf(player, { id, awards, desc, ...rest }) });
  });

  const claim = { request: buildProto.SeasonQiYuPageReq, reply: buildProto.SeasonQiYuAwardResp };
  kit.onPlayer(CmdCode.SEASON_QIYU_AWARD, claim, ({ player, request, reply }) => {
    const page = storyOf(request.pageId);
    // The cards are the sole limit on claims: no page is marked as told, so it can be claimed
    // again once its cards have been gathered anew.
    if (!isComplete(player, page)) throw new Refusal('英雄卡未集齐');
    const awards = tell(player, page);
    player.wallet.give(...awards);
    reply({ awards });
  });

  kit.scenario('adventure', {
    ...VETERAN,
    about: 'With some hero cards',
    season: RUNS_IN[0].id,
    // These cards complete stories 1, 2 and 3. Telling story 1 takes card 3, after which story 2
    // is short again.
    arrange: player => [1, 2, 3, 4, 5, 6, 17].forEach(card => give(player, card)),
  });
  kit.cue('get every hero card', player => CARDS.forEach(card => give(player, card)));
});
