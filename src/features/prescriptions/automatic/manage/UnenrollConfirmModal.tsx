/*
 * Asks the member to confirm leaving a service, with texts picked by the service and the drug's
 * name in the body. It saves nothing and doesn't close itself, but leaves both to the owner's
 * callbacks.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { BodyCopy, H2, Modal, TextLink } from "../../../../ui";
import { type AutoType, autoServices } from "../autoServices";

interface Props {
  drugName: string;
  onClose: () => void;
  /**
   * `onClose` isn't called along with this one, so the handler has to close the modal too.
   */
  onPressConfirm: () => void;
  type: AutoType;
}

/**
 * `as const` keeps "center" a literal type, since a plain string wouldn't fit `alignItems`.
 */
const links = { alignItems: "center", marginVertical: 20, rowGap: 28 } as const;

export class UnenrollConfirmModal extends BaseComponent<Props> {
  render() {
    const { drugName, onClose, onPressConfirm, type } = this.props;
    const texts = this.labels.pharmacy.manageAutoPrescriptionItem[autoServices[type].texts.confirmation];
    return (
      <Modal accessibilityLabel={texts.header} onClose={onClose}>
        <H2>{texts.header}</H2>
        <BodyCopy>{formatText(texts.body, drugName)}</BodyCopy>
        <View style={links}>
          <TextLink isUnderlined onPress={onPressConfirm}>
            {texts.confirmUnenroll}
          </TextLink>
          <TextLink isUnderlined onPress={onClose}>
            {texts.cancelUnenroll}
          </TextLink>
        </View>
      </Modal>
    );
  }
}
