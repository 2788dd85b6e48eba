import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform } from 'react-native';

// Tests usually replace these parts of React Native. Touches need the originals.
jest.unmock('react-native/Libraries/Components/View/View');
jest.unmock('react-native/Libraries/Components/View/ViewNativeComponent');
jest.unmock('react-native/Libraries/NativeComponent/NativeComponentRegistry');
jest.unmock('react-native/Libraries/ReactNative/RendererProxy');
jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => {
  const isInside = (node: Node, outer: Node): boolean =>
    outer.children.some((child) => child.tag === node.tag || isInside(node, child));
  const CONTAINED_BY = 16;
  return {
    __esModule: true,
    default: {
      linkRootNode: () => ({}),
      measure: () => {},
      getChildNodes: ({ children }: Node) => children.map(({ instance }) => instance),
      compareDocumentPosition: (node: Node, other: Node) => (isInside(other, node) ? CONTAINED_BY : 0),
    },
  };
});

type Node = { tag: number; instance: unknown; children: Node[] };
type Place = { x: number; y: number };
type Finger = Place & { identifier: number; target: Node; corner: Place };

const KEY = 60;
/** Upper left corners of the keys. */
const KEYS = Array.from({ length: 10 }, (_, key) => ({
  x: 45 + (key % 5) * KEY,
  y: 410 + Math.floor(key / 5) * KEY,
}));

/** Returns a place on a key: its middle, or so many points to the right of it. */
export const onKey = (key: number, right = 0): Place => ({
  x: KEYS[key].x + KEY / 2 + right,
  y: KEYS[key].y + KEY / 2,
});

/** Place beside everything that React Native has drawn. */
export const besideApplication: Place = { x: 10, y: 300 };

const ROOT = 1;
const DEFAULT_PRIORITY = 32;

const empty = (node: Node): Node => ({ ...node, children: [] });

/** Last drawing of React, with its function for touches. */
const phone = {
  drawn: [] as Node[],
  dispatch: (_instance: unknown, _event: string, _details: object) => {},
};

// React finds the functions that draw on a phone under this name.
Object.assign(globalThis, {
  nativeFabricUIManager: {
    createNode: (tag: number, _name: string, _root: number, _props: object, instance: unknown): Node => ({
      tag,
      instance,
      children: [],
    }),
    cloneNode: (node: Node) => node,
    cloneNodeWithNewProps: (node: Node) => node,
    cloneNodeWithNewChildren: empty,
    cloneNodeWithNewChildrenAndProps: empty,
    appendChild: (node: Node, child: Node) => {
      node.children.push(child);
      return node;
    },
    createChildSet: (): Node[] => [],
    appendChildToSet: (nodes: Node[], node: Node) => void nodes.push(node),
    completeRoot: (_root: number, nodes: Node[]) => {
      phone.drawn = nodes;
    },
    registerEventHandler: (dispatch: typeof phone.dispatch) => {
      phone.dispatch = dispatch;
    },
    setIsJSResponder: () => {},
    unstable_getCurrentEventPriority: () => DEFAULT_PRIORITY,
    unstable_DefaultEventPriority: DEFAULT_PRIORITY,
  },
});

/** Returns the renderer of phones. It looks for the functions above when it loads. */
const getRenderer = () =>
  require('react-native/Libraries/Renderer/shims/ReactFabric').default as {
    render: (content: ReactElement, root: number, done: null, isConcurrent: boolean) => void;
    stopSurface: (root: number) => void;
  };

afterEach(() => act(() => getRenderer().stopSurface(ROOT)));

/**
 * Screen of a phone that shows a keypad. It reports touches as Android or an iPhone does, and React Native's
 * own code passes them on.
 */
export class TouchScreen {
  private fingers: Finger[] = [];
  /** Place of the first finger within the control that it was on at its last move. */
  private firstInside = { x: 0, y: 0 };

  constructor(
    private readonly system: 'android' | 'ios',
    content: ReactElement,
  ) {
    jest.replaceProperty(Platform, 'OS', system);
    act(() => getRenderer().render(content, ROOT, null, true));
  }

  /** Puts fingers on these places at the same moment. Each gets the lowest free number. */
  land(...places: Place[]) {
    const landed = places.map((place) => {
      const target = this.find(place);
      const identifier = [0, 1, 2].find((number) =>
        this.fingers.every((other) => other.identifier !== number),
      )!;
      const finger = { ...place, identifier, target: target.node, corner: target.corner };
      this.fingers.push(finger);
      if (this.system === 'android') {
        if (this.fingers.length === 1) {
          this.firstInside = minus(place, target.corner);
        }
        finger.target = this.fingers[0].target;
        this.report('topTouchStart', [finger]);
      }
      return finger;
    });
    if (this.system === 'ios') {
      this.report('topTouchStart', landed);
    }
  }

  slide(identifier: number, place: Place) {
    const finger = this.fingers.find((other) => other.identifier === identifier)!;
    Object.assign(finger, place);
    this.firstInside = minus(this.fingers[0], this.find(this.fingers[0]).corner);
    this.report('topTouchMove', this.system === 'android' ? this.fingers : [finger]);
  }

  lift(...identifiers: number[]) {
    const lifted = this.fingers.filter(({ identifier }) => identifiers.includes(identifier));
    const groups = this.system === 'android' ? lifted.map((finger) => [finger]) : [lifted];
    groups.forEach((group) => this.report('topTouchEnd', group));
  }

  /** Ends all touches as an incoming call does. */
  interrupt() {
    this.report('topTouchCancel', this.fingers);
  }

  private report(event: string, changed: Finger[]) {
    const origin = minus(this.fingers[0], this.firstInside);
    const describe = ({ identifier, x, y, target, corner }: Finger) => {
      // Android counts all places from the same corner, even if another control is under the first finger now.
      const inside = minus({ x, y }, this.system === 'android' ? origin : corner);
      return { identifier, pageX: x, pageY: y, locationX: inside.x, locationY: inside.y, target: target.tag };
    };
    if (event === 'topTouchEnd' || event === 'topTouchCancel') {
      this.fingers = this.fingers.filter((finger) => !changed.includes(finger));
    }
    const changedTouches = changed.map(describe);
    const details = { ...changedTouches[0], changedTouches, touches: this.fingers.map(describe) };
    // Android reports each change once, and an iPhone reports them all to each control concerned.
    const targets = changed.map(({ target }) => target);
    for (const { instance } of this.system === 'android' ? targets : new Set(targets)) {
      act(() => phone.dispatch(instance, event, details));
    }
  }

  /** Returns the key at a place. There is nothing else on the screen. */
  private find(place: Place): { node: Node; corner: Place } {
    const key = KEYS.findIndex(({ x, y }) => {
      const inside = minus(place, { x, y });
      return Math.min(inside.x, inside.y) >= 0 && Math.max(inside.x, inside.y) < KEY;
    });
    return key < 0
      ? { node: NOTHING, corner: { x: 0, y: 0 } }
      : { node: findKeypad(phone.drawn)!.children[key], corner: KEYS[key] };
  }
}

const NOTHING: Node = { tag: ROOT, instance: null, children: [] };

const minus = (place: Place, corner: Place): Place => ({ x: place.x - corner.x, y: place.y - corner.y });

/** Returns the view that holds the ten keys. */
const findKeypad = (nodes: Node[]): Node | undefined =>
  nodes.find(({ children }) => children.length === KEYS.length) ??
  nodes.map(({ children }) => findKeypad(children)).find(Boolean);
