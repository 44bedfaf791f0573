import { journey } from '../browser/journey';

journey('a newcomer is in the hall after two touches, and comes back without one', async game => {
  await game.tap('check_box');
  await game.tap('快速开始');
  await game.waitFor('Hall/Canvas');

  await game.reload();
  await game.waitFor('秒后自动登录');
  await game.waitFor('Hall/Canvas');
});

journey(
  "a channel's player logs in and buys through the host",
  async game => {
    await game.tap('check_box');
    await game.tap('QQ登录');
    await game.waitFor('2,0000');
    await game.evaluate(({ services }) => services.GameUtil.Pay(6, '6万幸运豆', 'SC_60'));
    // The purse is shown in groups of four digits: 2,0000 and the 6万 (60,000) that were bought
    // make 8,0000.
    await game.waitFor('8,0000');
  },
  { settings: { standInHost: true, standInLoginType: 9 } },
);
