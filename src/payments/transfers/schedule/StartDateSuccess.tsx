import { Paragraph, Title, Wrapper } from '@zq/components';
import { useState } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { DateStep } from './DateStep';

type Props = {
  minDate?: Date;
  maxDate?: Date;
  selectedStartDate: Date;
  /** Day of the payment, if it isn't the requested day because that is no working day. */
  dateToDisplay?: string;
  onValidate: (date: Date) => void;
  isLoading?: boolean;
};

/** Form for the first payment of a new permanent transfer, or for the next payment of an existing one. */
export const StartDateSuccess = ({ selectedStartDate, dateToDisplay, ...step }: Props) => {
  const [date, setDate] = useState(selectedStartDate);
  const [executionDay, setExecutionDay] = useState(dateToDisplay);

  return (
    <DateStep
      {...step}
      title={<Title accessibilityLabel="À partir de quelle date">{'À partir\nde quelle date ?'}</Title>}
      accessibilityLabel="Sélectionner la date de début"
      date={date}
      onChange={(chosen) => {
        setDate(chosen);
        setExecutionDay(undefined);
      }}
      onTrackClick={() => trackClickHere('VupriPermanentTransferStartDateOpenCalendar')}
    >
      {executionDay && (
        <Wrapper marginHorizontal>
          <Paragraph>
            {`il s'agit d'un jour non ouvré, votre virement s'exécutera le ${executionDay}.`}
          </Paragraph>
        </Wrapper>
      )}
    </DateStep>
  );
};
