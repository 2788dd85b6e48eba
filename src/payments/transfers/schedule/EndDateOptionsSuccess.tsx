/*
 * Offers two answers about the end of a permanent transfer and runs the caller's handler for the
 * chosen one, so creation and update can share the same list.
 */
import { UntilDate } from '../rules/texts';
import { ChoiceList, type Choice } from './ChoiceList';
import { EndDateTitle } from './EndDateTitle';

type Props = { onPressUntilFurtherNotice: () => void; onChooseEndDate: () => void };

/**
 * `satisfies` checks that each `handler` names a real prop, while `as const` keeps the exact names
 * that `handlers[handler]()` needs.
 */
const options = [
  { id: 'UntilFurtherNotice', label: UntilDate.UNTIL_FURTHER_NOTICE, handler: 'onPressUntilFurtherNotice' },
  { id: 'EndDate', label: UntilDate.END_DATE, handler: 'onChooseEndDate' },
] as const satisfies (Choice & { handler: keyof Props })[];

/** Asks whether a permanent transfer has an end date. */
export const EndDateOptionsSuccess = (handlers: Props) => (
  <ChoiceList title={<EndDateTitle />} choices={options} onSelect={({ handler }) => handlers[handler]()} />
);
