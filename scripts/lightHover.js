/**
 * Replaces the hook that reacts to the mouse, because nothing in the application looks different under it.
 * The original renders each row of a list twice when the row scrolls past the pointer.
 */
export default () => {};
