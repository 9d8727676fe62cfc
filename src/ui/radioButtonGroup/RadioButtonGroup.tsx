import { NavigableComponent } from "../../app/base/NavigableComponent";
import { type RadioButtonGroupStyleSchema, RadioButtonGroupView, type ViewProps } from "./RadioButtonGroupView";

/** A list of options, one of them active. Its owner keeps the choice. */
export class RadioButtonGroup extends NavigableComponent<ViewProps, object, RadioButtonGroupStyleSchema> {
  render() {
    return <RadioButtonGroupView {...this.props} />;
  }
}
