/*
 * Lists the entries of a registration as read-only rows of title and value, with a link to edit
 * them and buttons to send or cancel. Values are prepared for display on the way into renderRow:
 * the password is masked, the phone number formatted, the questions capitalised. The answers to
 * the questions are not shown.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { maskPasswordCharacters } from "../../../../app/shared/masks";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { capitalizeFirstLetter } from "../../../../app/shared/texts";
import type { RegistrationData } from "../../../../types";
import { BodyCopy, FormButtons, H1, H5, P, TextLink } from "../../../../ui";
import { FlexFill } from "../../../../ui/headers/FlexFill";
import { FormPage } from "../../../common/forms";

interface ReviewInformationStyle {
  link: TextStyle;
  paragraph: TextStyle;
  row: ViewStyle;
}

/**
 * The row's margin of 20 sets entries apart, while its gap of 4 keeps a title close to its value.
 * The empty entries add nothing by default.
 */
const defaultStyle: StyleFunction<ReviewInformationStyle> = () => ({
  link: {},
  paragraph: {},
  row: { gap: 4, marginTop: 20 },
});

interface Props {
  onPressCancel: () => void;
  onPressEditInformation: () => void;
  onPressSubmit: () => void;
  registrationData: RegistrationData;
}

export class ReviewInformationView extends StyledComponent<Props, ReviewInformationStyle> {
  name = "ReviewInformation";
  defaultStyle = defaultStyle;

  /**
   * An undefined or empty value drops the whole row, so no title stands without its entry.
   */
  private renderRow(title: string, value?: string) {
    if (!value) return null;
    return (
      <View style={this.style.row}>
        <H5>{title}</H5>
        <P style={{ paragraph: this.style.paragraph }}>{value}</P>
      </View>
    );
  }

  render() {
    const { buttonGroup, formLabels, subHeading, userGreeting } = this.labels.registration.reviewInformation;
    const { onPressCancel, onPressEditInformation, onPressSubmit, registrationData } = this.props;
    const { accountRecovery, emailAddress, password, questions, username } = registrationData;
    // The accountRecovery object has to exist even when it holds no number, or this line throws.
    const { phoneNumber, phoneType } = accountRecovery;
    // Without a number this still picks the voice title, but renderRow then drops the row. The
    // questions work alike: with only one stored, questions[1]?.question gives undefined instead
    // of throwing.
    const numberTitle = phoneType === "TEXT" ? formLabels.arnTextNumber : formLabels.arnVoiceNumber;
    return (
      <FormPage>
        <H1>{userGreeting}</H1>
        <BodyCopy>
          {subHeading.bodyCopy}
          <TextLink isUnderlined onPress={onPressEditInformation} style={{ textLink: this.style.link }}>
            {subHeading.editYourInformation}
          </TextLink>
        </BodyCopy>
        {this.renderRow(formLabels.username, username)}
        {this.renderRow(formLabels.password, maskPasswordCharacters(password))}
        {this.renderRow(formLabels.emailAddress, emailAddress)}
        {this.renderRow(numberTitle, phoneNumber && formatPhoneNumber(phoneNumber))}
        {this.renderRow(formLabels.question1, capitalizeFirstLetter(questions[0]?.question))}
        {this.renderRow(formLabels.question2, capitalizeFirstLetter(questions[1]?.question))}
        <FlexFill />
        <FormButtons {...buttonGroup} onPrimaryButtonOnPress={onPressSubmit} onSecondaryButtonOnPress={onPressCancel} />
      </FormPage>
    );
  }
}
