import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { baptiste } from './baptiste';
import { camille } from './camille';
import { eleonore } from './eleonore';
import { ines } from './ines';
import { joseph } from './joseph';
import { karim } from './karim';
import { odile } from './odile';

/** Each is made to show something; see their files. */
export const seedCustomers = (today: Day): Customer[] =>
  [camille, baptiste, eleonore, karim, ines, joseph, odile].map((customer) => customer(today));
