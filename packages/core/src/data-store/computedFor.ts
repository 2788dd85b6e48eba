import { _isComputingDerivation, computed, onBecomeUnobserved, type IComputedValue } from 'mobx';

type Argument = string | undefined;

/** A value worked out from arguments and stores, and kept for each set of arguments while somebody observes it. */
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
