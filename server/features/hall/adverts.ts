import { feature } from '../../feature';

/** The client brings the pictures itself. */
const POSTERS = ['carnival', 'symbols', 'signIn'].map(name => ({ img: `fish/common3/res/poster-${name}` }));

/** The operators' posters, which greet a player after the login. On most days there are none. */
export const adverts = feature('adverts', ({ web, scenario }) => {
  let groups: (typeof POSTERS)[] = [];
  scenario('posters', {
    about: 'The adverts’ pages come up after the login',
    arrange: () => void (groups = [POSTERS]),
  });

  web('/index.php/Api/Gameadv/getGameAdvInfo_new.php', () => ({
    status: 'success',
    ispop: Number(groups.length > 0),
    url: groups,
  }));
});
