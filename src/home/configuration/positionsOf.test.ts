/*
 * Checks that labels are reported as slugs without accents or capitals, that a sixth widget is
 * left out and that gaps are filled.
 */
import { positionsOf } from './WidgetsConfigurationCloseButton';

test('reports the first five widgets, and "aucun" for missing ones', () => {
  expect(positionsOf(['Mes comptes bancaires', 'Épargner', 'Wero', 'Carbo', 'Bourse', 'JOVIX'])).toEqual({
    widgetPosition1: 'mes-comptes-bancaires',
    widgetPosition2: 'epargner',
    widgetPosition3: 'wero',
    widgetPosition4: 'carbo',
    widgetPosition5: 'bourse',
  });
  expect(positionsOf(['Wero']).widgetPosition5).toBe('aucun');
});
