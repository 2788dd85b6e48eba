import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { dialogLook } from '../system-alert/dialogLook';
import { skipSecondClick } from '../system-alert/skipSecondClick';
import { daysOf } from './days';
import type { DatePickerProps } from './types';

/**
 * Dialog with the browser's own date field. It belongs to the body of the page. Inside a screen that gets
 * hidden, it would be invisible and still block all others.
 */
export const DatePicker = (props: DatePickerProps) =>
  props.isVisible
    ? // A new key resets the dialog if its dates change.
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
    // If the typed day is invalid, this shows why.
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
      {/* The field uses the browser's language, in which 03/05 can mean March or May. */}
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
