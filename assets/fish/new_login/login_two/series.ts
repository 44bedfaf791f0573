/*
 * Registers the login prefabs in groups, where each group shares one module of forms.
 */
import { prefabSeries } from '@game/assets/prefabSeries';

/**
 * Turns a short name into the path under which the prefab is known.
 */
const pathOf = (name: string) => `fish/new_login/login_two/${name}`;

/**
 * The imports stand inside functions, so a module of forms is loaded only when one of them is
 * called. Thanks to "as const" the names stay literal types, and one without an entry in its
 * module fails to compile.
 */
export default {
  ...prefabSeries(
    ['login', 'dontRegLogin', 'new-login-wx', 'kl-login', 'fastLogin'] as const,
    pathOf,
    async name => (await import('../parts/accountForm')).accountForms[name],
  ),
  ...prefabSeries(
    ['regPhone', 'getBackAccount', 'resetPswd'] as const,
    pathOf,
    async name => (await import('../parts/phoneForms')).phoneForms[name],
  ),
  ...prefabSeries(
    ['accountList', 'wxAccountList', 'dontRegAccountList'] as const,
    pathOf,
    async name => (await import('../parts/accountList')).accountLists[name],
  ),
  ...prefabSeries(
    ['yybLogin', 'bdLogin', 'vivoLogin', 'samsungLogin', 'wxAndFastLogin', 'loginCustomLayer'] as const,
    pathOf,
    async name => (await import('../parts/channelViews')).channelViews[name],
  ),
};
