import { Button, ButtonLabel, InputIconTile, Paragraph, Wrapper } from '@zq/components';
import { formatDateFr } from '@zq/core';
import { useState, type ReactNode } from 'react';
import { StepDatePicker } from '@/shared/presence/StepDatePicker';
import { StepPage } from '../components/StepPage';

type Props = {
  title: ReactNode;
  /** Label of the button that shows the date and opens the calendar. */
  accessibilityLabel: string;
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  onChange: (date: Date) => void;
  onValidate: (date: Date) => void;
  isLoading?: boolean;
  /** Runs when the customer opens the calendar. */
  onTrackClick: () => void;
  /** Shown below the date, for example to explain what follows from it. */
  children?: ReactNode;
};

/** Page for a step that asks for a date. */
export const DateStep = ({
  title,
  accessibilityLabel,
  date,
  minDate,
  maxDate,
  onChange,
  onValidate,
  isLoading,
  onTrackClick,
  children,
}: Props) => {
  const [isPickerVisible, setIsPickerVisible] = useState(false);

  const openPicker = () => {
    setIsPickerVisible(true);
    onTrackClick();
  };

  return (
    <StepPage
      title={title}
      button={
        <Button
          accessibilityLabel="Valider"
          loading={isLoading}
          loadingSize="large"
          onPress={() => onValidate(date)}
        >
          <ButtonLabel>Valider</ButtonLabel>
        </Button>
      }
    >
      <Wrapper kind="large">
        <InputIconTile
          inputValue={formatDateFr(date)}
          accessibilityLabel={accessibilityLabel}
          iconSource="ico_calendar"
          onPress={openPicker}
        />
      </Wrapper>
      {children}
      <StepDatePicker
        isVisible={isPickerVisible}
        date={date}
        minimumDate={minDate}
        maximumDate={maxDate}
        header={<DateTimePickerHeader />}
        onConfirm={(chosen) => {
          setIsPickerVisible(false);
          onChange(chosen);
        }}
        onCancel={() => setIsPickerVisible(false)}
      />
    </StepPage>
  );
};

const DateTimePickerHeader = () => (
  <Paragraph kind="medium" centered>
    Veuillez choisir une date
  </Paragraph>
);
