/*
 * Shows a keypad for one of the three codes and hands what was typed to the shared store. A
 * validated entry goes to `takeEntry`, which moves to the next step, checks that the keypad is
 * still the same one and stores the codes. Failures travel the other way: a reaction on
 * `store.error` empties the store, returns to the first step and clears or renews the keypad.
 */
import {
  KeyboardError,
  VirtualKeyboardForm,
  type VirtualKeyboardFormHandle,
} from '@zq/authentication-virtual-keyboard';
import { PageScrollView, Wrapper, type StepProps } from '@zq/components';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useStores } from '@/shared/store/access';
import type { ChangeCodeSecStore } from './ChangeCodeSecStore';
import { trackEntry } from './trackEntry';

type StepKind = 'OLD_CODSEC' | 'NEW_CODSEC' | 'CONFIRM_CODSEC';

type CustomProgressStepProps = StepProps & {
  type: StepKind;
  /** Text that asks for the code. */
  children: ReactNode;
};

/**
 * Step with a keypad for one of the three codes. All are typed on the same keypad, because only then can they
 * be compared.
 */
export const CustomProgressStep = observer(
  ({ type, children, activeStep = 0, stepCount = 0, setActiveStep }: CustomProgressStepProps) => {
    const { changeCodeSecStore: store } = useStores();
    const form = useRef<VirtualKeyboardFormHandle>(null);

    // Starts with an empty store unless a change is still running, whose data must stay. The
    // returned disposer ends the reaction when the step unmounts.
    useEffect(() => {
      if (!store.isChanging) {
        store.reset();
      }
      return reaction(
        () => store.error,
        (error) => {
          if (error) {
            // Must be read before `store.reset()`, which may alter the field it depends on.
            const isKeypadUsed = store.newSecCode !== '';
            store.reset();
            setActiveStep?.(0);
            form.current?.[isKeypadUsed ? 'renew' : 'resetSecrectCode']();
          }
        },
      );
    }, [store, setActiveStep]);

    // Step 0 is not reported from here. Step 1 sends 'saisie-nouveau-code'.
    useEffect(() => {
      if (activeStep > 0) {
        trackEntry(activeStep);
      }
    }, [activeStep]);

    const takeEntry = (cryptogram: string, keyCodes: readonly string[]) => {
      // Comes before the checks, because an error raised below sends the customer back to step 0
      // and that later call has to win. With three steps, steps 0 and 1 move on and step 2 stays.
      if (activeStep < stepCount - 1) {
        setActiveStep?.(activeStep + 1);
      }
      form.current?.resetSecrectCode();
      // The first entry supplies the cryptogram, so only the two later ones can be compared with
      // it.
      if (type !== 'OLD_CODSEC' && cryptogram !== store.vcsCrypo) {
        store.setError(new KeyboardError());
        return;
      }
      entries[type](store, keyCodes.join(','), cryptogram);
      if (store.isChanging) {
        form.current?.renew();
      }
    };

    return (
      <PageScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {/* Only the text has margins. The keypad needs the whole width of the narrowest phones. */}
        <Wrapper kind="regular" marginHorizontal={32}>
          {children}
        </Wrapper>
        <VirtualKeyboardForm ref={form} onPressValidate={takeEntry} validateDisabled={store.isChanging} />
      </PageScrollView>
    );
  },
);

/**
 * Key codes arrive joined by commas, so the keys '3' and '7' become '3,7'. Only the old code also
 * saves the cryptogram.
 */
const entries: Record<StepKind, (store: ChangeCodeSecStore, codes: string, cryptogram: string) => void> = {
  OLD_CODSEC: (store, codes, cryptogram) => {
    store.setOldSecCode(codes);
    store.setVcsCrypo(cryptogram);
  },
  NEW_CODSEC: (store, codes) => store.setNewSecCode(codes),
  CONFIRM_CODSEC: (store, codes) => store.confirmNewSecCode(codes),
};

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'flex-end' } });
