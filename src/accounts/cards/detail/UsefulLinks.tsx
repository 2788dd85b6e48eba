/*
 * Lists the documents of a card as links, using the application and the card type to choose them.
 * The entries come complete from getUsefulLinks; here the invisible ones are dropped and a press
 * is passed to the caller. Labels serve as React keys, so they must differ within the list.
 */
import { LinkWithIcon, Title, Wrapper } from '@zq/components';
import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { getUsefulLinks, type UsefulLink } from '../documents';
import { LIENS_UTILES } from '../labels';
import type { Card } from '../model';

type Props = { card: Card; onPressUsefulLink: (link: UsefulLink) => void };

/** Links to documents about the card. They work even if the card is stopped. */
export const UsefulLinks = ({ card, onPressUsefulLink }: Props) => (
  <Wrapper marginHorizontal>
    <Wrapper kind="regular">
      <Title kind="semi">{LIENS_UTILES}</Title>
    </Wrapper>
    {getUsefulLinks({ app: getAppType(ZQDeviceInfo.APP_ID), id: card.typeCarte.id })
      .filter(({ isVisible }) => isVisible)
      .map((entry) => (
        <Wrapper key={entry.label} kind="regular">
          <LinkWithIcon
            kind="semiLink"
            iconSource={entry.iconSource}
            onPress={() => {
              // A visible entry may have no document for this card type. It is still listed, but
              // its press doesn't reach the caller.
              if (entry.link) {
                onPressUsefulLink(entry);
              }
            }}
          >
            {entry.label}
          </LinkWithIcon>
        </Wrapper>
      ))}
  </Wrapper>
);
