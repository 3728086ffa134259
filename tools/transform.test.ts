/*
 * Checks that the transform handles decorators and typed fields: both decorators run while `Mole`
 * is being defined, and the test reads their effects from one instance.
 */
import { expect, test } from 'vitest';

const seen: string[] = [];

function named(name: string) {
  return (target: { prototype: object }) => {
    Object.assign(target.prototype, { registered: name });
  };
}

function logged(_target: object, key: string, descriptor: PropertyDescriptor) {
  const method = descriptor.value;
  // No arrow function: `this` must be the instance whose fields `hit` adds.
  descriptor.value = function (...args: unknown[]) {
    seen.push(key);
    return method.apply(this, args);
  };
}

class Base {
  constructor(props: object) {
    Object.assign(this, props);
  }
}

@named('mole')
class Mole extends Base {
  declare declared: number;
  /**
   * If this became a real field, it would be reset to undefined after `super` had assigned 2, and
   * `hit` would give NaN, not 3.
   */
  annotated!: number;
  registered!: string;

  @logged
  hit() {
    return this.declared + this.annotated;
  }
}

test('decorators work, and an annotated field keeps what the base constructor gave it', () => {
  const mole = new Mole({ declared: 1, annotated: 2 });
  expect(mole.hit()).toBe(3);
  expect(mole.registered).toBe('mole');
  expect(seen).toEqual(['hit']);
});
