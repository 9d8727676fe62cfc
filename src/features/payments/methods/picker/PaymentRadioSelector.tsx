import { Text, View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { getMaskedBankName, getMaskedName } from "../../../../app/shared/masks";
import { formatExpirationDate } from "../../../../app/shared/paymentMethods";
import type { PaymentMethod } from "../../../../types";
import { RadioButton, RadioButtonSelector } from "../../../../ui";
import { Icon } from "../../../../ui/icons/Icon";
import { IconNames } from "../../../../ui/theme";
import { isCardExpired } from "../../../common/orderCards/paymentCardRules";
import { getAccountTypeName, getExpiryText, getLastDigits, isCard } from "../methodTexts";

interface Props {
  hasRadioButtons: boolean;
  isSelected: boolean;
  /** A specialty method is never marked as the default, and its bank accounts can be edited. */
  isSpecialty: boolean;
  item: PaymentMethod;
  onActionPress: (item: PaymentMethod) => void;
  onRadioPress: (item: PaymentMethod) => void;
}

const cardStyle = { rootContainer: { borderRadius: 10, minHeight: 110 } };

/** One method of the picker, as a card with a radio button and an edit action. */
export class PaymentRadioSelector extends BaseComponent<Props> {
  private getTexts() {
    const { item } = this.props;
    const { accountName = "", companyName } = item;
    const { bankAccount, creditCard } = this.labels.pharmacy.paymentRadioSelector;
    if (isCard(item)) {
      return {
        details: [getExpiryText(this.labels, item, formatExpirationDate(item.expirationDate, true))],
        editLabel: formatText(creditCard.creditCardActionAccessibilityLabel, companyName, getLastDigits(item)),
        name: getMaskedName(accountName),
      };
    }
    return {
      details: [companyName, getAccountTypeName(this.labels, item)].filter(Boolean),
      editLabel: formatText(bankAccount.bankAccountActionAccessiblityLabel, companyName, getLastDigits(item)),
      name: getMaskedBankName(accountName),
    };
  }

  render() {
    const { hasRadioButtons, isSelected, isSpecialty, item, onActionPress, onRadioPress } = this.props;
    const { defaultPayment, edit } = this.labels.pharmacy.paymentRadioSelector;
    const { details, editLabel, name } = this.getTexts();
    const tag = item.isDefaultMethod && !isSpecialty ? defaultPayment : "";
    const isExpired = isCardExpired(item);
    return (
      <RadioButtonSelector accessibilityLabel={editLabel} isSelected={isSelected} style={cardStyle}>
        {({ CardAction, MainContent, style, SubContent }) => (
          <>
            <MainContent>
              {hasRadioButtons && (
                <RadioButton
                  accessibilityLabel={[name, ...details, tag].filter(Boolean).join(". ")}
                  isDisabled={isExpired}
                  onPress={() => onRadioPress(item)}
                  selected={isSelected}
                />
              )}
              <View
                accessible
                style={hasRadioButtons ? style.hasRadioButtontextContainer : style.hasNoRadioButtonTextContainer}
              >
                <Text style={style.text}>{name}</Text>
                <Text style={[style.text, isExpired && style.expiredText]}>{details.join("\n")}</Text>
                {tag ? <Text style={style.defaultText}>{tag}</Text> : null}
              </View>
            </MainContent>
            {(isCard(item) || isSpecialty) && (
              <SubContent onActionPress={() => onActionPress(item)}>
                <CardAction actionText={edit} />
                <Icon name={IconNames.LIST_ITEM_NAVIGATE_ICON} style={{ rootItem: style.iconStyle }} />
              </SubContent>
            )}
          </>
        )}
      </RadioButtonSelector>
    );
  }
}
