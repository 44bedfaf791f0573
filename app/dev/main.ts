import { openPage } from '../openPage';
import { showMenu } from './menu';
import { loadShelves, showSubject } from './subjects';

/** `show` names the subject, `login` enters the hall first, `bare` leaves the menu out. */
const query = new URLSearchParams(location.search);

void openPage(async () => {
  const subject = query.get('show');
  if (!query.has('bare')) showMenu(await loadShelves(), subject);
  if (subject) await showSubject(subject, query.has('login'));
});
