import type { ComponentType } from 'react';
import type { Navigation } from '@/navigation/routes';
import type { WidgetRecord, WidgetType } from '../widgetConfiguration';
import { Assurance } from './Assurance';
import { ComptesExternes } from './ComptesExternes';
import { CurrentAccountsWidget } from './CurrentAccountsWidget';
import { Prets } from './Prets';
import { Epargne, Investir } from './SavingsWidgets';

export type WidgetProps = { config: WidgetRecord; navigation: Navigation };

/** Holds the place of a widget that is still to come. */
const ToCome = () => null;

const widgets: Record<WidgetType, ComponentType<WidgetProps>> = {
  COMPTE_A_VUE: CurrentAccountsWidget,
  COMPTE_EPARGNE: Epargne,
  INVESTIR: Investir,
  PRET: Prets,
  ASSURANCE: Assurance,
  PARRAINAGE: ToCome,
  PELAGIO: ToCome,
  GESTION_CONSEIL: ToCome,
  GESTION_DELEGUEE: ToCome,
  PATRIMOINE: ToCome,
  WERO: ToCome,
  BOURSE: ToCome,
  JOVIX: ToCome,
  COMPTES_EXTERNES: ComptesExternes,
  CASHBACK: ToCome,
  CARBO: ToCome,
};

export const makeWidget = (type: WidgetType): ComponentType<WidgetProps> => {
  if (!(type in widgets)) {
    throw new Error('Widget not exist.');
  }
  return widgets[type];
};
