/*
 * Shows tiles with icons, texts, badges and buttons, mostly in pairs that contrast a full set of
 * props with a sparse one. The section holds no state, and its handlers do nothing, so closing a
 * notification leaves it on the page. The variants of InputIconTile follow the exported
 * `iconPosition` list, so a position added there gets its own example.
 */
import { ScrollView } from 'react-native';
import {
  ActionTile,
  Icon,
  InputIconTile,
  MiniTile,
  NotificationTile,
  NotificationWithBadge,
  Paragraph,
  RegularTile,
  ShadowWrapper,
  Tile,
  Title,
  Wrapper,
  iconPosition,
} from '../../src';
import { Example } from '../Example';

const press = () => undefined;

/**
 * ActionTile takes a component rather than an element. Keeping it at module level gives it one
 * identity; a component created during render would be mounted anew each time.
 */
const InsuranceIcon = () => <Icon name="ico_insurance" size={32} />;

/**
 * The notifications have a heading built by hand instead of an Example, whose horizontal margin
 * would also inset the scrolling row. The third notification has no handlers, which shows the tile
 * without an action. In the ShadowWrapper example both tiles turn off their own shadow, and
 * `isLastItem={false}` on the upper one and `isFirstItem={false}` on the lower one mark the edges
 * where they meet.
 */
export const ContentTilesSection = () => (
  <Wrapper marginVertical>
    <Example name="ActionTile">
      <ActionTile
        Icon={InsuranceIcon}
        titleText="Nos solutions"
        subTitleText="Pour vous protéger au quotidien"
        onPress={press}
      />
    </Example>
    <Wrapper marginHorizontal>
      <Paragraph kind="captionSmall">NotificationTile</Paragraph>
    </Wrapper>
    <ScrollView horizontal>
      <NotificationTile
        closable
        onPress={press}
        onPressClose={press}
        footer={<Paragraph kind="captionSmall">12/03/2026</Paragraph>}
      >
        <Icon name="picto_info" size={32} style={{ marginRight: 8 }} />
        <Title kind="section" accessibilityRole="text" style={{ flex: 1 }}>
          Votre relevé de compte du mois de mars est disponible
        </Title>
      </NotificationTile>
      <NotificationTile kind="small" noPadding closable onPress={press} onPressClose={press}>
        <Wrapper marginHorizontal={8}>
          <Icon name="ico_insurance" size={48} />
        </Wrapper>
      </NotificationTile>
      <NotificationTile>
        <Paragraph>Sans action</Paragraph>
      </NotificationTile>
    </ScrollView>
    <Example name="NotificationWithBadge">
      <NotificationWithBadge
        icon="ico_contact_active"
        count={3}
        label="Messages de votre conseiller"
        onPress={press}
      />
      <NotificationWithBadge
        icon="ico_contact_active"
        label="Sans ombre ni message"
        isShadowVisible={false}
        onPress={press}
      />
    </Example>
    <Example name="RegularTile">
      <RegularTile
        title="Consulter mon code secret"
        iconRight={{ source: 'ico_chevron_right' }}
        onPress={press}
      />
      <RegularTile
        title="Carte Premier"
        description="Plafond de paiement atteint à 80 % : vous pouvez l'augmenter pour la durée de votre voyage."
        iconLeft={{ source: 'ico_cartes_active' }}
        buttonLabel="Augmenter"
        onPressButton={press}
      />
    </Example>
    {iconPosition.map((position) => (
      <Example key={position} name={`InputIconTile ${position}`}>
        <InputIconTile
          inputValue="12/03/2026"
          iconPosition={position}
          iconSource="ico_budget"
          accessibilityLabel="Sélectionner la date de fin"
          onPress={press}
        />
      </Example>
    ))}
    <Example name="MiniTile">
      <Wrapper style={{ alignItems: 'flex-start', gap: 16 }}>
        <MiniTile label="Loyer" icon="ico_close" onPress={press} />
        <MiniTile onPress={press} />
      </Wrapper>
    </Example>
    <Example name="ShadowWrapper">
      <ShadowWrapper>
        <Tile isShadowVisible={false} isLastItem={false}>
          <Paragraph>Un groupe</Paragraph>
        </Tile>
        <Tile isShadowVisible={false} isFirstItem={false}>
          <Paragraph>de tuiles</Paragraph>
        </Tile>
      </ShadowWrapper>
    </Example>
  </Wrapper>
);
