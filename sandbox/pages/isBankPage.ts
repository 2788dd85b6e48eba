import sections from './sections.json';

/**
 * First parts of the addresses that belong to the bank's sites. Other addresses are places in the
 * application.
 */
const SECTIONS = new Set(sections);

export const isBankPage = (path: string): boolean => SECTIONS.has(path.split('/')[1]) || /\.\w+$/.test(path);
