/*
 * Lists the widgets that aren't on the home page, each as a row that isn't enabled and whose icon
 * passes that widget to the caller. If none is left, the component returns `false`, which React
 * renders as nothing, so the heading disappears too.
 */
import { TitleWithLine, WidgetRow, Wrapper } from '@zq/components';
import type { WidgetConfig } from '../widgetConfiguration';

type Props = { data: readonly WidgetConfig[]; onPressAddWidget: (widget: WidgetConfig) => void };

/** List of the widgets that the customer can still add to the home page. */
export const WidgetFooter = ({ data, onPressAddWidget }: Props) =>
  data.length > 0 && (
    <Wrapper marginHorizontal>
      <Wrapper kind="small">
        <TitleWithLine kind="secondary" accessibilityLabel="Pluss de Widgètes">
          Plus de Widgets
        </TitleWithLine>
      </Wrapper>
      {data.map((widget) => (
        <Wrapper key={widget.type} kind="small">
          <WidgetRow label={widget.label} enabled={false} onPressIcon={() => onPressAddWidget(widget)} />
        </Wrapper>
      ))}
    </Wrapper>
  );
