/*
 * Draws the shipping choice from its props alone: a title, an explanation, a radio group with one
 * row for each option, and the two form buttons. It holds no selection of its own, so a press
 * travels up through the callbacks and comes back as a new selectedOption.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { ShippingOption } from "../../../../types";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { ShippingOptionRow } from "./ShippingOptionRow";

interface Props {
  onPressCancel: () => void;
  onPressSave: () => void;
  onPressShippingOption: (option: ShippingOption) => void;
  /**
   * Has to be an element of shippingOptions itself, because the rows compare by reference. An
   * equal copy would enable the primary button but mark no row.
   */
  selectedOption?: ShippingOption;
  /**
   * Absent while loading, which shows the usual information text and no rows. Empty shows the text
   * for no options instead.
   */
  shippingOptions?: ShippingOption[];
}

const groupStyle = { marginTop: 10 };

export class MedicaidShippingOptionsView extends BaseComponent<Props> {
  render() {
    const { onPressCancel, onPressSave, onPressShippingOption, selectedOption, shippingOptions } = this.props;
    const { formButtons, header, noOptions } = this.labels.pharmacy.shippingOptions;
    return (
      <FormPage>
        <H1>{header.title}</H1>
        <BodyCopy>{shippingOptions?.length === 0 ? noOptions : header.info}</BodyCopy>
        <View accessibilityLabel={this.labels.radioButton.group} role="radiogroup" style={groupStyle}>
          {shippingOptions?.map((option) => (
            <ShippingOptionRow
              isSelected={option === selectedOption}
              key={`${option.shippingType} ${option.cost}`}
              onPress={onPressShippingOption}
              option={option}
            />
          ))}
        </View>
        <FormButtons
          isPrimaryDisabled={!selectedOption}
          onPrimaryButtonOnPress={onPressSave}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={formButtons.primary}
          secondaryButtonTitle={formButtons.secondary}
        />
      </FormPage>
    );
  }
}
