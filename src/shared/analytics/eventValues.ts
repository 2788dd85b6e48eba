import type { EventValues } from '@zq/analytics';
import type { RouteName } from '@/shared/navigation/routes';
import type { clickEvents } from './clickEvents';
import type { ClickKey, ScreenKey } from './keys';
import type { screenEvents } from './screenEvents';

type PlaceholdersIn<Text> = Text extends `${string}$${infer Name}$${infer Rest}`
  ? Name | PlaceholdersIn<Rest>
  : never;

/**
 * Names of the values that the event of a key needs. Without them, the event would be dropped. A key that is
 * only known at run time needs none.
 */
type Needed<Table, Key> = Key extends keyof Table ? PlaceholdersOf<Table[Key]> : never;
type PlaceholdersOf<Row> = { [Field in keyof Row]: PlaceholdersIn<Row[Field]> }[keyof Row];

type ValuesFor<Names extends string> = EventValues & { readonly [Name in Names]: string };

/** Arguments of `trackScreen` after the screen key. */
export type ScreenValues<Key> = [Needed<typeof screenEvents, Key>] extends [never]
  ? [values?: EventValues]
  : [values: ValuesFor<Needed<typeof screenEvents, Key>>];

/** Arguments of `trackClick` after the click key: the name of the screen, and the values. */
export type ClickValues<Key> = [ClickKey] extends [Key]
  ? [screen?: string, values?: EventValues]
  : [Needed<typeof clickEvents, Key>] extends [never]
    ? [screen?: string, values?: EventValues]
    : [screen: string | undefined, values: ValuesFor<Needed<typeof clickEvents, Key>>];

/** Accepts only existing names if they are written in the code. A name that comes as data can be any text. */
type Known<Key, Names> = string extends Key ? Key : Key & Names;
export type KnownClick<Key> = Known<Key, ClickKey | keyof typeof clickEvents>;
export type KnownScreen<Key> = Known<Key, ScreenKey | RouteName | keyof typeof screenEvents>;
