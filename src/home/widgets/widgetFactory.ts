/*
 * Maps each type of widget to the component that draws it. `makeWidget` returns the component
 * itself, not an element, so the caller still has to draw it with the props in `WidgetProps`.
 */
import type { ComponentType } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { CarboWidget } from '../carbo/CarboWidget';
import { CashbackWidget } from '../cashback/CashbackWidget';
import { Bourse, GestionConseil, GestionDeleguee, Jovix, Patrimoine } from '../promotions/offers';
import { WeroWidget } from '../wero/WeroWidget';
import type { WidgetRecord, WidgetType } from '../widgetConfiguration';
import { Assurance } from './Assurance';
import { ComptesExternes } from './ComptesExternes';
import { CurrentAccountsWidget } from './CurrentAccountsWidget';
import { Parrainage } from './Parrainage';
import { PelagioWidget } from './PelagioWidget';
import { Prets } from './Prets';
import { Epargne, Investir } from './SavingsWidgets';

export type WidgetProps = { config: WidgetRecord; navigation: Navigation };

/**
 * The `Record` type makes the compiler demand an entry for every `WidgetType`, so a new type can't
 * be added without its component.
 */
const widgets: Record<WidgetType, ComponentType<WidgetProps>> = {
  COMPTE_A_VUE: CurrentAccountsWidget,
  COMPTE_EPARGNE: Epargne,
  INVESTIR: Investir,
  PRET: Prets,
  ASSURANCE: Assurance,
  PARRAINAGE: Parrainage,
  PELAGIO: PelagioWidget,
  GESTION_CONSEIL: GestionConseil,
  GESTION_DELEGUEE: GestionDeleguee,
  PATRIMOINE: Patrimoine,
  WERO: WeroWidget,
  BOURSE: Bourse,
  JOVIX: Jovix,
  COMPTES_EXTERNES: ComptesExternes,
  CASHBACK: CashbackWidget,
  CARBO: CarboWidget,
};

export const makeWidget = (type: WidgetType): ComponentType<WidgetProps> => {
  // Types aren't checked at run time, so an unknown name could still arrive here. It fails at
  // once, rather than as an undefined component when React draws it.
  if (!(type in widgets)) {
    throw new Error('Widget not exist.');
  }
  return widgets[type];
};
