import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { baptiste } from './baptiste';
import { camille } from './camille';
import { eleonore } from './eleonore';
import { ines } from './ines';
import { joseph } from './joseph';
import { karim } from './karim';
import { odile } from './odile';

/** Creates all customers of the sandbox. Each file says what its customer is for. */
export const seedCustomers = (today: Day): Customer[] =>
  [camille, baptiste, eleonore, karim, ines, joseph, odile].map((customer) => customer(today));
