/*
 * Pins down the lookups and record texts of `GodWarDataConfig`: office pictures by place, weapon
 * pictures by id, entrance looks by camp, and the wording and colours of fight records.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { converRichTextToStr } from '@game/client/util/pure/richText';
import { expect, it } from 'vitest';
import { GodWarDataConfig } from './GodWarData';

const { recordTipsConfig, getGodPosByIndex, getWeaponUrlByID, getSkinByCamp } = GodWarDataConfig;

// The places sit on both sides of each office's limit: 3 and 4, 10 and 11, 20 and 21. Places 0 and
// -1 fall through to the lowest office.
it.each([
  [
    1,
    [1, 2, 3, 4, 10, 11, 20, 21, 0, -1],
    'lord zhushen zhushen shangshen shangshen cishen cishen xiaoshen xiaoshen xiaoshen',
  ],
  [2, [1], 'king'],
])('gives camp %i the offices of its places', (camp, places, images) => {
  // `getGodPosByIndex` reads the camp from this global, and only for place 1, where the picture is
  // `lord` or `king`.
  GameUtil.userInfo.Camp = camp;
  expect(places.map(getGodPosByIndex)).toEqual(images.split(' ').map(image => `fish/GodWar/image/${image}`));
});

it('knows the pictures of the four arms and the looks of the two camps alone', () => {
  expect(getWeaponUrlByID(100949)).toEqual({ icon: 'fish/GodWar/image/hbzx', name: 'fish/GodWar/image/name_hbzx' });
  expect(getWeaponUrlByID(100952)).toEqual({ icon: '', name: '' });
  // Camps 0 and 1 share `min_bg2`, camp 2 has `min_bg1`, and the unknown camp 3 gets a look
  // without a background.
  expect([0, 1, 2, 3].map(camp => getSkinByCamp(camp).min.bg.slice(-1))).toEqual(['2', '2', '1', '']);
});

it('tells the fights from the reader’s side, and takes no name for markup', () => {
  const { Attack, Defense } = recordTipsConfig;
  const beans = { id: -1, count: 300 };
  // The reader is of camp 2, so the attacker's hall and name take the colour of camp 1.
  const lost = Defense.getLoseContent(2, '<b>雷神', beans);
  expect(lost).toContain('<color=#FFDE00>【英灵神殿】</c><color=#B8DAF2>阵营的</c><color=#FFDE00>&lt;b&gt;雷神</c>');
  expect(lost).toContain('<color=#24FF00>300</c>');
  expect([Attack.getWinContent(1, beans), Attack.getLoseContent(2)].map(converRichTextToStr)).toEqual([
    '消耗永恒之枪x1进攻【宙斯神宫】成功,获得300奖池幸运豆',
    '消耗神王权杖x1进攻【英灵神殿】被对方使用寒冰之匣拦截,未获得奖励',
  ]);
});
