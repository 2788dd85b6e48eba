/*
 * Lets the customer pick an end date and shows at once what it means for the schedule. The picked
 * date lives in local state, from which the last payment and the number of payments are computed
 * again on each render. Validation returns the picked date itself, not the computed last payment.
 */
import { Paragraph, Wrapper } from '@zq/components';
import { useEffect, useState } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Periodicity } from '../rules/periodicity';
import { computeEvents, computeNextDate, displayTransferDate, today } from '../rules/schedule';
import { DateStep } from './DateStep';
import { EndDateTitle } from './EndDateTitle';

type Props = {
  minDate: Date;
  selectedEndDate: Date;
  periodicity: Periodicity | null;
  startDate: Date | null;
  onValidate: (date: Date) => void;
  isLoading?: boolean;
};

/** Form for the end of a permanent transfer. It shows the last payment and the number of payments. */
export const EndDateSuccess = ({ selectedEndDate, periodicity, startDate, ...step }: Props) => {
  // `useState` reads its argument on the first render alone, so the effect below has to copy a
  // later change of `selectedEndDate`.
  const [date, setDate] = useState(selectedEndDate);
  const time = selectedEndDate.getTime();
  // Depends on the time in milliseconds because two Date objects for the same moment aren't equal.
  // With the object as dependency, a parent that builds a new Date on each render would keep
  // undoing the customer's choice.
  useEffect(() => setDate(new Date(time)), [time]);

  // Without a start date the schedule is counted from today, so both computed values still have a
  // starting point.
  const start = startDate ?? today();
  const lastDate = computeNextDate(date, start, periodicity) ?? today();

  return (
    <DateStep
      {...step}
      title={<EndDateTitle />}
      accessibilityLabel="Sélectionner la date de fin"
      date={date}
      onChange={setDate}
      onTrackClick={() => trackClickHere('VupriPermanentTransferEndDateOpenCalendar')}
    >
      <Wrapper kind="regular" marginHorizontal>
        <Paragraph kind="semi">
          {`Selon la periodicité choisie, votre dernier virement interviendra à l'échéance suivante: ${displayTransferDate(lastDate, periodicity)}`}
        </Paragraph>
      </Wrapper>
      <Wrapper marginHorizontal>
        <Paragraph kind="semi">{`Nombre de virements: ${computeEvents(date, start, periodicity)}`}</Paragraph>
      </Wrapper>
    </DateStep>
  );
};
