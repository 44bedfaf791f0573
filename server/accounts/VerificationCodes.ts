import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';

export const PHONE_NUMBER = /^1[3-9]\d{9}$/;

const VALID_MS = 5 * 60_000;
const RESEND_MS = 30_000;
const MOST_MISTAKES = 5;

export class WrongCode extends Refusal {
  constructor() {
    super('验证码错误');
  }
}

/** Codes sent by text message, which prove that a phone is the caller's. */
export class VerificationCodes {
  private readonly byPhone = new Map<string, { code: string; sentAt: number; mistakes: number }>();
  private readonly spent = new Map<string, string>();

  constructor(private readonly world: World) {}

  send(phone: string): void {
    const { clock, options } = this.world;
    if (!options.sendSms) throw new Refusal('短信服务暂不可用');
    if (clock.now() < (this.byPhone.get(phone)?.sentAt ?? -Infinity) + RESEND_MS)
      throw new Refusal('发送过于频繁，请稍后再试');
    // The world's dice may be seeded, so the code doesn't come from them.
    const code = String(crypto.getRandomValues(new Uint32Array(1))[0] % 1_000_000).padStart(6, '0');
    this.byPhone.set(phone, { code, sentAt: clock.now(), mistakes: 0 });
    options.sendSms(phone, code);
  }

  check(phone: string, code: string): void {
    const sent = this.byPhone.get(phone);
    if (!sent || sent.mistakes >= MOST_MISTAKES || this.world.clock.now() > sent.sentAt + VALID_MS) {
      throw new Refusal('验证码已失效，请重新获取');
    }
    if (code === sent.code) return;
    sent.mistakes++;
    throw new WrongCode();
  }

  /** Checks the code and uses it up. */
  redeem(phone: string, code: string): void {
    this.check(phone, code);
    this.byPhone.delete(phone);
    this.spent.set(phone, code);
  }

  /** Whether this code was the phone's last one and is used up. Then the caller repeats himself after a lost answer. */
  isSpent(phone: string, code: string): boolean {
    return this.spent.get(phone) === code;
  }
}
