import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { dialogLook } from '../system-alert/dialogLook';
import { skipSecondClick } from '../system-alert/skipSecondClick';
import { daysOf } from './days';
import type { DatePickerProps } from './types';

/**
 * The browser's field for a day, in a dialog of its own. It stands in the body of the page: with a screen that gets
 * hidden it would vanish, and still hold all the others.
 */
export const DatePicker = (props: DatePickerProps) =>
  props.isVisible
    ? // Other days are another question.
      createPortal(<DateDialog key={JSON.stringify(daysOf(props))} {...props} />, document.body)
    : null;

const DateDialog = (props: DatePickerProps) => {
  const dialog = useRef<HTMLDialogElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const { value, minimumDate, maximumDate } = daysOf(props);
  const [chosen, setChosen] = useState<Date | null>(value);
  useEffect(() => dialog.current?.showModal(), []);

  const confirm = () => {
    const day = field.current;
    // Says by itself what is wrong with a day that was typed.
    if (day?.reportValidity()) {
      props.onConfirm(new Date(day.value));
    }
  };

  return (
    <dialog
      ref={dialog}
      aria-label="Choisir une date"
      style={dialogLook.dialog}
      onClickCapture={skipSecondClick}
      onCancel={(event) => {
        event.preventDefault();
        props.onCancel();
      }}
    >
      {props.header}
      {/* The field itself speaks the browser's language: 03/05 may be a day in March or in May. */}
      <p aria-live="polite" style={dialogLook.title}>
        {chosen ? inWords.format(chosen).replace(' 1 ', ' 1er ') : 'Choisissez une date'}
      </p>
      <input
        ref={field}
        type="date"
        aria-label="Date"
        required
        defaultValue={toField(value)}
        onChange={(event) => setChosen(event.target.valueAsDate)}
        min={toField(minimumDate)}
        max={toField(maximumDate)}
        style={FIELD}
      />
      <button type="button" style={dialogLook.button} onClick={confirm}>
        Confirmer
      </button>
      <button type="button" style={dialogLook.cancel} onClick={props.onCancel}>
        Annuler
      </button>
    </dialog>
  );
};

const inWords = new Intl.DateTimeFormat('fr-FR', { dateStyle: 'full', timeZone: 'UTC' });

const toField = (day?: Date) => day?.toISOString().slice(0, 10);

const FIELD = { minHeight: 44, margin: '0 20px 20px', font: 'inherit' };
