import { Platform, type GestureResponderEvent, type View } from 'react-native';
import { KEY_WIDTH, getCornerOfKey, getKeyAt } from './geometry';

type Touch = GestureResponderEvent['nativeEvent'];

/** Place where a finger landed, and the key there. The key is undefined once it is typed. */
type Finger = { pageX: number; pageY: number; key?: number };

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
  /** Upper left corner of the keypad on the page, as the first finger has shown it. */
  private corner?: { x: number; y: number };

  constructor(
    private readonly grid: { readonly current: View | null },
    private readonly type: (key: number) => void,
  ) {}

  /** Types the key that a single finger has pressed. */
  readonly press = (key: number): void => {
    // On an iPhone, the press ends when any finger lifts. If this one is still down when the next one lands,
    // its key must not be typed again.
    this.down.clear();
    this.type(key);
  };

  readonly handlers = {
    // A finger that `PressGuard` or a moving page has stopped reaches neither of the first two.
    onStartShouldSetResponderCapture: (event: GestureResponderEvent): boolean => {
      this.areSeveral = event.nativeEvent.touches.length > 1;
      if (!this.areSeveral) {
        this.down.clear();
        this.land(event);
        this.corner = this.findCorner(event);
      }
      return this.areSeveral;
    },
    onResponderStart: (event: GestureResponderEvent): void => this.land(event),

    // `onResponderEnd` misses the fingers that lift later, and is called for a cancelled touch as well.
    onTouchEnd: (event: GestureResponderEvent): void => {
      if (this.areSeveral) {
        Array.from(event.nativeEvent.changedTouches).forEach(this.finish);
      }
      this.lift(event);
    },
    onTouchCancel: (event: GestureResponderEvent): void => this.lift(event),
  };

  private land(event: GestureResponderEvent): void {
    const { touches, changedTouches } = event.nativeEvent;
    // An iPhone reports two fingers that land together twice, once for each key.
    const touch = changedTouches.find((changed) => !this.down.has(getId(changed)));
    if (touch) {
      touches.forEach(this.finish);
      const { pageX, pageY } = touch;
      this.down.set(getId(touch), { pageX, pageY, key: this.findKey(event, touch) });
    }
  }

  /** Types the key of a finger, unless the finger has slid away. */
  private readonly finish = (touch: Touch): void => {
    const finger = this.down.get(getId(touch));
    if (finger?.key !== undefined) {
      if (Math.hypot(touch.pageX - finger.pageX, touch.pageY - finger.pageY) < KEY_WIDTH / 2) {
        this.type(finger.key);
      }
      finger.key = undefined;
    }
  };

  private lift({ nativeEvent }: GestureResponderEvent): void {
    Array.from(nativeEvent.changedTouches).forEach((touch) => this.down.delete(getId(touch)));
    if (nativeEvent.touches.length === 0) {
      this.corner = undefined;
    }
  }

  private findKey(event: GestureResponderEvent, { pageX, pageY }: Touch): number | undefined {
    // Android reports all fingers to the key under the first one, so only their places tell them apart.
    return this.areSeveral && Platform.OS === 'android'
      ? this.corner && getKeyAt(pageX - this.corner.x, pageY - this.corner.y)
      : this.findTouchedKey(event);
  }

  private findTouchedKey({ target }: GestureResponderEvent): number | undefined {
    const keys = Array.from(this.grid.current?.children ?? []);
    const key = keys.findIndex((part) => part.contains(target));
    return key < 0 ? undefined : key;
  }

  private findCorner(event: GestureResponderEvent): typeof this.corner {
    const key = this.findTouchedKey(event);
    if (key === undefined) {
      return undefined;
    }
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    const { x, y } = getCornerOfKey(key);
    return { x: pageX - locationX - x, y: pageY - locationY - y };
  }
}

/** Safari gives fingers long numbers. In a browser, React Native shortens them, but not in each event. */
const getId = ({ identifier }: Touch): number => Number(identifier) % 20;
