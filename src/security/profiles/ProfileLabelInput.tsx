import { FormInput, type FieldKind } from '@zq/components';
import { getProfileLabelForAppType, useProfiles, type Profile } from '@zq/multi-profile';
import { useEffect, useState } from 'react';
import { profileWord } from './texts';

const MAXIMUM_LENGTH = 30;

type Props = {
  /** Profile to rename. Without one, the field is for a new profile. */
  profile?: Profile;
  /** Runs when the name changes. If the field is empty or holds only blanks, it gets the default name. */
  onLabelChange: (label: string, isDefault?: boolean) => void;
  onFocus?: () => void;
  onBlur?: () => void;
};

/** Field for the name of a profile. */
export const ProfileLabelInput = ({ profile, onLabelChange, onFocus, onBlur }: Props) => {
  const profiles = useProfiles();
  const [text, setText] = useState(profile?.label ?? '');
  const [kind, setKind] = useState<FieldKind>('empty');
  const defaultLabel = profile?.label ?? getDefaultLabel(profiles);

  // The default name changes when the other profiles have loaded. A name that the customer has typed stays.
  useEffect(() => {
    if (text.trim() === '') {
      onLabelChange(defaultLabel, true);
    }
  }, [text, defaultLabel, onLabelChange]);

  return (
    <FormInput
      label={`Libellé de l'${profileWord()}`}
      kind={kind}
      value={text}
      placeholder={defaultLabel}
      maxLength={MAXIMUM_LENGTH}
      autoFocus={Boolean(profile)}
      onChangeText={(typed) => {
        setText(typed);
        onLabelChange(typed);
      }}
      onFocus={() => {
        setKind('focused');
        onFocus?.();
      }}
      onBlur={onBlur}
    />
  );
};

export const getDefaultLabel = (profiles: readonly Profile[] | 'loading'): string => {
  const word = getProfileLabelForAppType();
  if (profiles === 'loading') {
    return `${word} par défaut`;
  }
  const toLabel = (rank: number) => `${word}  ${rank}`;
  let rank = Math.max(profiles.length, 1) + 1;
  while (profiles.some(({ label }) => label === toLabel(rank))) {
    rank++;
  }
  return toLabel(rank);
};
