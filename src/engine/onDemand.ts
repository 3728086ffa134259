import { isDead } from './listeners';

/** What costs time, and runs only while somebody needs it. Whoever dies needs it no more. */
export class OnDemand {
  private readonly users = new Set<object>();

  get isOn(): boolean {
    for (const user of this.users) if (isDead(user)) this.users.delete(user);
    return this.users.size > 0;
  }

  runFor(user: object): void {
    this.users.add(user);
  }

  stopFor(user: object): void {
    this.users.delete(user);
  }

  stop(): void {
    this.users.clear();
  }
}
