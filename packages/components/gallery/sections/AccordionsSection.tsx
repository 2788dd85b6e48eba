/*
 * Shows both accordion components twice, first open and then closed. Both states come from mapping
 * over `[true, false]`, and the closed one gets the longer title.
 */
import { Accordion, AnimatedAccordion, BulletParagraph, Paragraph, Wrapper } from '../../src';
import { Example } from '../Example';

/**
 * Each text is also its React key, so the entries must differ.
 */
const services = ['Mes documents', 'Mes contrats', 'Mes alertes'];

/**
 * `isOpen` is a fixed value from the array and no handler is passed, so this section keeps no
 * state itself. Only index 0, the open AnimatedAccordion, gets `noTitleBorder`.
 */
export const AccordionsSection = () => (
  <Wrapper marginVertical>
    <Example name="AnimatedAccordion">
      {[true, false].map((isOpen, index) => (
        <AnimatedAccordion
          key={index}
          isOpen={isOpen}
          noTitleBorder={index === 0}
          title={isOpen ? 'Documents et contrats' : 'Assurances et protection de toute la famille'}
        >
          <Wrapper marginHorizontal kind="regular">
            {services.map((service) => (
              <BulletParagraph key={service} kind="medium">
                {service}
              </BulletParagraph>
            ))}
          </Wrapper>
        </AnimatedAccordion>
      ))}
    </Example>
    <Example name="Accordion">
      {[true, false].map((isOpen) => (
        <Accordion
          key={String(isOpen)}
          isOpen={isOpen}
          hasSeparator
          title={isOpen ? "Détail de l'offre" : 'Conditions et tarifs des retraits hors de la zone euro'}
        >
          <Wrapper marginVertical>
            <Paragraph>La première année de cotisation est offerte.</Paragraph>
          </Wrapper>
        </Accordion>
      ))}
    </Example>
  </Wrapper>
);
