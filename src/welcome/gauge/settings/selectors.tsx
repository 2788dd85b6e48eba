/*
 * Adapts accounts and cards to `ModalSelector`. Both selectors map the technical id to the key and
 * the displayed number to `numeroCompteFormate`, and pass the picked record back whole.
 */
import { getIconByPrestaType } from '@/accounts/prestationRules';
import type { GaugeAccount, GaugeCard } from '../records';
import { ModalSelector } from './ModalSelector';

/**
 * Despite their names, the `initial` values are read on each render as the current choice. The
 * parent must update them after `onChange`.
 */
type AccountsProps = {
  data: readonly GaugeAccount[];
  initialLabel: string;
  initialAccountNumber: string;
  onChange: (account: GaugeAccount) => void;
};

export const AccountsModalSelector = ({
  data,
  initialLabel,
  initialAccountNumber,
  onChange,
}: AccountsProps) => (
  <ModalSelector
    title="Votre compte favori"
    icon={getIconByPrestaType()}
    chosen={{ label: initialLabel, numeroCompteFormate: initialAccountNumber }}
    items={data}
    toChoice={({ idPrestationTech, libellePrestation, idPrestation }) => ({
      key: idPrestationTech,
      label: libellePrestation,
      numeroCompteFormate: idPrestation,
    })}
    onChange={onChange}
  />
);

/**
 * An empty `initialCardNumber` stands for no chosen card; the form then passes a prompt as the
 * label.
 */
type CardsProps = {
  data: readonly GaugeCard[];
  initialLabel: string;
  initialCardNumber: string;
  onChange: (card: GaugeCard) => void;
  disabled: boolean;
};

export const CardsModalSelector = ({
  data,
  initialLabel,
  initialCardNumber,
  onChange,
  disabled,
}: CardsProps) => (
  <ModalSelector
    title="Votre carte favorite"
    chosen={{ label: initialLabel, numeroCompteFormate: initialCardNumber }}
    items={data}
    toChoice={({ numeroCarteTech, libelleCarte, numeroCarte }) => ({
      key: numeroCarteTech,
      label: libelleCarte ?? '',
      numeroCompteFormate: numeroCarte,
    })}
    onChange={onChange}
    disabled={disabled}
    testID="CardsModalSelector"
  />
);
