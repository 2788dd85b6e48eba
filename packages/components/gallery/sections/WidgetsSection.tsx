/*
 * Shows `WidgetRow` with several combinations of its props: enabled or not, removable or not, with
 * a short or a long label. Only the row "Ma carte" follows `isActive`, which the link "Déplacer"
 * turns on and off.
 */
import { useState } from 'react';
import { Link, Wrapper, WidgetRow } from '../../src';
import { Example } from '../Example';

/**
 * Gives the rows an icon handler that changes nothing.
 */
const press = () => undefined;

export const WidgetsSection = () => {
  const [isActive, setIsActive] = useState(false);
  return (
    <Wrapper marginVertical>
      <Example name="WidgetRow sur la page d'accueil">
        <WidgetRow label="Mes comptes courants" enabled isDraggable />
        <WidgetRow label="Ma carte" enabled removable isDraggable isActive={isActive} onPressIcon={press} />
        <WidgetRow
          label="Mes dernières opérations et mes prochaines échéances"
          enabled
          removable
          isDraggable
          onPressIcon={press}
        />
        <Link onPress={() => setIsActive(!isActive)}>Déplacer</Link>
      </Example>
      <Example name="WidgetRow à ajouter">
        <WidgetRow label="Mon épargne" enabled={false} onPressIcon={press} />
      </Example>
    </Wrapper>
  );
};
