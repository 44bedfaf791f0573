import { settings } from '@game/client/settings';
import { openPage } from '../openPage';
import { showMenu } from './menu';
import { loadShelves, showSubject } from './subjects';

/** `show` names the subject, `login` logs in first, `bare` leaves the menu out, `host` plays a login type's host. */
const query = new URLSearchParams(location.search);

if (query.has('host')) Object.assign(settings, { standInHost: true, standInLoginType: Number(query.get('host')) || 8 });

void openPage(async () => {
  const subject = query.get('show');
  if (!query.has('bare')) showMenu(await loadShelves(), subject);
  if (subject) await showSubject(subject, query.has('login'));
});
