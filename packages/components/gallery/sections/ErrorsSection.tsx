/*
 * Shows error and information boxes, first with their default texts or look and then with props
 * that change them. Nothing here fails or loads: the components are rendered directly with fixed
 * texts.
 */
import { FunctionalCommonError, InfoBox, InfoBoxHorizontal, RemoteCommonError, Wrapper } from '../../src';
import { Example } from '../Example';

/**
 * Has no effect, so a press on an error's button leaves the error in place.
 */
const press = () => undefined;

/**
 * The first RemoteCommonError passes only a handler and so relies on the component's own texts;
 * the second replaces message, button label and button kind.
 */
export const ErrorsSection = () => (
  <Wrapper marginVertical>
    <Example name="RemoteCommonError">
      <RemoteCommonError onPress={press} />
    </Example>
    <Example name="RemoteCommonError, textes de l'écran">
      <RemoteCommonError
        message="Le chargement de la jauge a échoué"
        buttonLabel="J'ai compris"
        buttonKind="dark-outline"
        onPress={press}
      />
    </Example>
    <Example name="FunctionalCommonError">
      <FunctionalCommonError onPress={press} />
    </Example>
    <Example name="InfoBox">
      <Wrapper kind="small">
        <InfoBox>Les opérations par carte du jour apparaissent le lendemain.</InfoBox>
      </Wrapper>
      <Wrapper kind="small">
        <InfoBox isSmallDevice>Les opérations par carte du jour apparaissent le lendemain.</InfoBox>
      </Wrapper>
      <InfoBox withIcon={false}>Les opérations par carte du jour apparaissent le lendemain.</InfoBox>
    </Example>
    <Example name="InfoBoxHorizontal">
      <Wrapper kind="small">
        <InfoBoxHorizontal>Votre demande est en cours de traitement.</InfoBoxHorizontal>
      </Wrapper>
      <InfoBoxHorizontal kind="error">
        Votre demande a été refusée : le bénéficiaire n'est pas encore enregistré.
      </InfoBoxHorizontal>
    </Example>
  </Wrapper>
);
