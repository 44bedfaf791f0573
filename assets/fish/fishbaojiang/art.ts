import { lettering, under } from '@game/assets/art';

const nameOf = (text: string) => lettering(text, 46, { tone: 'gold' });

/** The fish whose catch gets a banner. */
export default under('/fish/fishbaojiang/', {
  fish23_kill: nameOf('美人鱼'),
  fish71_kill: nameOf('海盗船'),
  fish89_kill: nameOf('大奖鱼'),
});
