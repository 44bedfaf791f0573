import { host } from '@game/engine';
import { nativeShell } from '../../NativeShell';

type Call = [method: string, ...args: string[]];

export const isAndroid = () => host.device.os === 'android';

/** Calls the Android activity or the iOS controller; the two mostly name their methods alike. Nothing in a browser. */
export function callShell(android: Call, ios: Call = android): string | boolean | undefined {
  return isAndroid()
    ? nativeShell()?.callStatic('AppActivity', ...android)
    : nativeShell()?.callStatic('AppController', ...ios);
}

export function askShell(android: Call, ios?: Call): string {
  return String(callShell(android, ios) ?? '');
}

/** Installs a global function for the shell to call, once. */
function shellAnswer(name: string): Promise<string | undefined> {
  return new Promise(resolve => {
    host.globals[name] = (answer?: string) => {
      delete host.globals[name];
      resolve(answer);
    };
  });
}

export const setLoginCallback = () => shellAnswer('loginCallback');
export const setTakePhotoCallback = () => shellAnswer('takePhotoCallback');
export const setWxLoginCallback = () => shellAnswer('weLoginCallbackChat');
