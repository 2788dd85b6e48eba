import { Paragraph, Title, Wrapper } from '@zq/components';
import { useState } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { DateStep } from './DateStep';

type Props = {
  minDate?: Date;
  maxDate?: Date;
  selectedStartDate: Date;
  /** When the transfer is really made, if that is not on the day that was asked for. */
  dateToDisplay?: string;
  onValidate: (date: Date) => void;
  isLoading?: boolean;
};

/** From when on a permanent transfer is made. */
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
