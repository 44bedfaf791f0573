import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { loadOtherArt } from '../loadArt';
import { openPage } from '../openPage';
import { registerContent } from '../registerContent';
import { showMenu } from './menu';
import { loadShelves, showSubject } from './subjects';

/**
 * `show` names the subject, `login` logs in first, `bare` leaves the menu out. `host` plays a login type's host, and
 * `age` is what that host knows of the player.
 */
const query = new URLSearchParams(location.search);

function playHost(): void {
  const { options } = StandInHost.install();
  options.loginType = Number(query.get('host')) || options.loginType;
  if (query.has('age')) options.realName = JSON.stringify({ age: Number(query.get('age')) });
}

void openPage(async (_display, fonts) => {
  registerContent();
  await fonts;
  await loadOtherArt();
  if (query.has('host')) playHost();
  const subject = query.get('show');
  if (!query.has('bare')) showMenu(await loadShelves(), 'show', subject);
  if (subject) await showSubject(subject, query.has('login'));
});
