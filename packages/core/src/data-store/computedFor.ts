import { _isComputingDerivation, computed, onBecomeUnobserved, type IComputedValue } from 'mobx';

type Argument = string | undefined;

/**
 * Returns a function that computes a value from its arguments and from stores. Observers share the value for
 * the same arguments, and it is kept while one of them needs it. Other callers compute it each time.
 */
export const computedFor = <Arguments extends Argument[], Value>(
  compute: (...given: Arguments) => Value,
): ((...given: Arguments) => Value) => {
  const kept = new Map<string, IComputedValue<Value>>();
  return (...given) => {
    if (!_isComputingDerivation()) {
      return compute(...given);
    }
    const key = JSON.stringify(given);
    let value = kept.get(key);
    if (!value) {
      value = computed(() => compute(...given));
      kept.set(key, value);
      onBecomeUnobserved(value, () => kept.delete(key));
    }
    return value.get();
  };
};
