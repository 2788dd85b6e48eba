import { InColumn, useListColumn } from '@zq/components';
import { View } from 'react-native';
import { ErrorPointageMultipleTile } from './ErrorPointageMultipleTile';
import { PointageValidationButtons } from './PointageValidationButtons';
import type { Pointing } from './usePointing';

/** Bars below a list in which operations can be ticked: the buttons, and a message if some ticks failed. */
export const PointingBars = ({ pointing }: { pointing: Pointing }) => (
  <>
    <View style={useListColumn().outside}>
      <PointageValidationButtons
        isVisible={pointing.isPointing}
        isLoading={pointing.isLoading}
        numberOperationsPointed={pointing.count}
        onValidate={pointing.validate}
        onCancel={pointing.cancel}
      />
    </View>
    <InColumn>
      <ErrorPointageMultipleTile
        isVisible={pointing.hasFailures}
        onClick={pointing.showFailures}
        onClose={pointing.dismissFailures}
      />
    </InColumn>
  </>
);
