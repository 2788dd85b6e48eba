/**
 * Nothing in the application looks different under a mouse. The kit listens all the same: it draws each row of a list
 * again, twice, that scrolls past the pointer.
 */
export default () => {};
