/** Height of the tab bar above an account's operations. */
export const TOP_TABBAR_OPERATIONS = 48;
