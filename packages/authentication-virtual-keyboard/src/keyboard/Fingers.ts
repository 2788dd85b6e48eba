import { Platform, type GestureResponderEvent, type View } from 'react-native';
import { KEY_WIDTH, getCornerOfKey, getKeyAt } from './geometry';

type Touch = GestureResponderEvent['nativeEvent'];

/** Finger as it landed. */
type Finger = {
  touch: Touch;
  /** Component under the finger. A place that React Native hasn't drawn has none. */
  target: GestureResponderEvent['target'] | null;
  isTyped: boolean;
};

/**
 * Types the keys of customers who press the next key before they lift the finger from the last one. React
 * Native follows one pressed control at a time, so it would lose a digit or type the first one again.
 *
 * A single finger is left to its key. When another finger lands, the keypad takes over. It types a key when
 * the finger lifts or when the next one lands, so the digits come in the order in which the fingers land.
 */
export class Fingers {
  private readonly down = new Map<number, Finger>();
  private areSeveral = false;
  /** Finger that landed alone. It is kept until all fingers have lifted. */
  private first?: Finger;

  constructor(
    private readonly grid: { readonly current: View | null },
    private readonly type: (key: number) => void,
  ) {}

  /** Types the key that a single finger has pressed. */
  readonly press = (key: number): void => {
    // On an iPhone, a press ends as soon as any finger lifts. This finger can still be down, and the next one
    // would type its key again.
    this.down.clear();
    this.type(key);
  };

  readonly handlers = {
    // The first two handlers aren't called for a finger that `PressGuard` or a moving page has stopped.
    onStartShouldSetResponderCapture: (event: GestureResponderEvent): boolean => {
      this.areSeveral = event.nativeEvent.touches.length > 1;
      if (!this.areSeveral) {
        this.down.clear();
        this.first = this.land(event);
      }
      return this.areSeveral;
    },
    onResponderStart: (event: GestureResponderEvent): void => void this.land(event),

    // `onResponderEnd` misses the fingers that lift later, and is called for a cancelled touch as well.
    onTouchEnd: (event: GestureResponderEvent): void => {
      if (this.areSeveral) {
        Array.from(event.nativeEvent.changedTouches).forEach(this.finish);
      }
      this.lift(event);
    },
    onTouchCancel: (event: GestureResponderEvent): void => this.lift(event),
  };

  private land({ nativeEvent, target }: GestureResponderEvent): Finger | undefined {
    // An iPhone reports two fingers that land together twice, once for each key.
    const touch = nativeEvent.changedTouches.find((changed) => !this.down.has(getId(changed)));
    if (!touch) {
      return undefined;
    }
    nativeEvent.touches.forEach(this.finish);
    const finger = { touch, target, isTyped: false };
    // Leaves out a finger beside the keypad. Nothing tells when it lifts, and the next finger with its number
    // would be taken for it.
    if (!this.areSeveral || this.findKeyAround(target) !== undefined) {
      this.down.set(getId(touch), finger);
    }
    return finger;
  }

  /** Types the key of a finger, unless the finger has slid away. */
  private readonly finish = (touch: Touch): void => {
    const finger = this.down.get(getId(touch));
    if (finger && !finger.isTyped) {
      finger.isTyped = true;
      const { pageX, pageY } = finger.touch;
      const key = this.findKey(finger);
      if (key !== undefined && Math.hypot(touch.pageX - pageX, touch.pageY - pageY) < KEY_WIDTH / 2) {
        this.type(key);
      }
    }
  };

  private lift({ nativeEvent }: GestureResponderEvent): void {
    Array.from(nativeEvent.changedTouches).forEach((touch) => this.down.delete(getId(touch)));
    if (nativeEvent.touches.length === 0) {
      this.first = undefined;
    }
  }

  private findKey({ touch, target }: Finger): number | undefined {
    if (Platform.OS !== 'android') {
      return this.findKeyAround(target);
    }
    // Android reports all fingers to the key under the first one, so only their places tell them apart.
    const { first } = this;
    const firstKey = first && this.findKeyAround(first.target);
    if (!first || firstKey === undefined) {
      return undefined;
    }
    const corner = getCornerOfKey(firstKey);
    return getKeyAt(
      corner.x + first.touch.locationX + touch.pageX - first.touch.pageX,
      corner.y + first.touch.locationY + touch.pageY - first.touch.pageY,
    );
  }

  private findKeyAround(target: Finger['target']): number | undefined {
    const keys = Array.from(this.grid.current?.children ?? []);
    const key = target ? keys.findIndex((part) => part.contains(target)) : -1;
    return key < 0 ? undefined : key;
  }
}

/** Safari gives fingers long numbers. In a browser, React Native shortens them, but not in each event. */
const getId = ({ identifier }: Touch): number => Number(identifier) % 20;
