import { Title } from '@zq/components';
import { LIST_PERIODICITY } from '../rules/periodicity';
import { ChoiceList } from './ChoiceList';

export type PeriodicityChoice = (typeof LIST_PERIODICITY)[number];

/** List from which the customer chooses the rhythm of a permanent transfer. */
export const PeriodicitySuccess = ({ onSelect }: { onSelect: (choice: PeriodicityChoice) => void }) => (
  <ChoiceList
    title={<Title accessibilityLabel="À quel rythme">{'À quel \nrythme ?'}</Title>}
    choices={LIST_PERIODICITY}
    onSelect={onSelect}
  />
);
