import { journey } from '../browser/journey';

journey('a newcomer is in the hall after two touches, and comes back without one', async game => {
  await game.tap('check_box');
  await game.tap('快速开始');
  await game.waitFor('Hall/Canvas');

  await game.reload();
  await game.waitFor('秒后自动登录');
  await game.waitFor('Hall/Canvas');
});
