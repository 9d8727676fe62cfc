/*
 * Draws a loaded claim from top to bottom: status and kind, a pharmacy claim's drug, provider and
 * patient, the meaning of the status, billing and the number to call. `render` takes the first
 * service line and passes it to the parts that need it. The rest comes from two sources, the
 * list's `claim` and the loaded `details`, and each part decides which of them counts. Parts
 * without data leave out their line or themselves.
 */
import { ScrollView, Text, View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import type { Address, ClaimDetails, ClaimServiceLine, ClientMemberClaim, PersonInfo } from "../../../types";
import { FinePrint, H1, H2, H4, HorizontalRule, StripesFlatList } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages/MenuSectionHeader";
import { Line } from "../../common/Line";
import { formatDate, getFullName } from "../../common/prescriptions";
import { ClaimStatus } from "../ClaimStatus";
import { HaveQuestionsSection } from "../HaveQuestionsSection";
import { statusKeyOf } from "../statusKeyOf";
import { getBillingBlocks } from "./getBillingBlocks";
import { MedicaidClaimDetailsStyle, type MedicaidClaimDetailsStyleSchema } from "./MedicaidClaimDetails.style";
import { PharmacyContact } from "./PharmacyContact";

interface Props {
  /** As the list has it. Status and amounts are its own: several claims may share the number of one `details`. */
  claim: ClientMemberClaim;
  details: ClaimDetails;
  isPharmacy: boolean;
  onPressAddress: (address: Address) => void;
  patient?: PersonInfo;
}

/**
 * Keeps a label from standing alone: undefined and an empty string both give no line.
 */
const lineIfKnown = (label: string, value?: string) => (value ? <Line>{`${label} ${value}`}</Line> : null);

export class MedicaidClaimDetailsView extends StyledComponent<Props, MedicaidClaimDetailsStyleSchema> {
  name = "MedicaidClaimDetailsView";
  defaultStyle = MedicaidClaimDetailsStyle;

  private get texts() {
    return this.labels.claims.details;
  }

  /**
   * Each row falls back to the bare amount when its second half is missing. 60 pills for 30 days
   * read "60 for 30 days", without the days just "60"; 2 refills with an end date read "2 before
   * 05/01/2027".
   */
  private renderDrug({ drugSupplyDays, drugSupplyPills, numberofRefills, prescribedDrug, rxNumber }: ClaimServiceLine) {
    const { refills, refillsInfo, rx, supply, supplyInfo } = this.texts.drugInfo;
    const endDate = formatDate(this.props.details.claim.endDate);
    const rows = [
      { title: rx, value: rxNumber },
      {
        title: supply,
        value: drugSupplyDays ? formatText(supplyInfo, drugSupplyPills, drugSupplyDays) : drugSupplyPills,
      },
      {
        title: refills,
        value: numberofRefills && endDate ? formatText(refillsInfo, numberofRefills, endDate) : numberofRefills,
      },
    ].filter(({ value }) => value);
    // Without a drug name and rows the rule would enclose an empty block, so the whole part goes.
    if (!prescribedDrug && !rows.length) return null;
    return (
      <>
        <HorizontalRule />
        <View style={this.style.block}>
          {prescribedDrug ? <H1>{prescribedDrug}</H1> : null}
          <StripesFlatList
            data={rows}
            style={{ oddRow: { backgroundColor: null }, row: { paddingHorizontal: 0, paddingVertical: 3 } }}
          />
        </View>
      </>
    );
  }

  /**
   * A pharmacy claim prefers the pharmacy named on the service line and falls back to the list's;
   * a medical claim names the list's doctor. With neither, the heading is left out but network and
   * patient remain.
   */
  private renderProvider(line: ClaimServiceLine) {
    const { claim, details, isPharmacy, onPressAddress } = this.props;
    const { inNetwork, outOfNetwork } = this.texts.network;
    const name = isPharmacy ? line.pharmacyName || claim.pharmacy?.name : claim.doctorName;
    // On a pharmacy claim the drug above already has the `H1`, so the pharmacy comes one level
    // lower.
    const Heading = isPharmacy ? H2 : H1;
    return (
      <View style={this.style.block}>
        <FinePrint style={{ finePrint: this.style.network }}>
          {details.claim.isInNetwork ? inNetwork : outOfNetwork}
        </FinePrint>
        {name ? <Heading>{name}</Heading> : null}
        {isPharmacy && (
          <PharmacyContact
            address={line.pharmacyAddress?.address}
            onPressAddress={onPressAddress}
            phoneNumber={line.pharmacyPhoneNumber}
          />
        )}
        {this.renderPatient(line)}
      </View>
    );
  }

  /**
   * Date and number come from the details first, then from the list, so a sparse answer still
   * shows both. The prescriber is named for pharmacy claims.
   */
  private renderPatient({ prescribedBy }: ClaimServiceLine) {
    const { claim, details, isPharmacy, patient } = this.props;
    const texts = this.texts.providedTo;
    // Has to be an empty string when there is no date: the template below would print an undefined
    // one as text.
    const birthday = formatDate(patient?.dob);
    return (
      <View style={this.style.section}>
        <Line>
          <Text style={this.style.bold}>{`${getFullName(patient)}${birthday && ` (${birthday})`}`}</Text>
        </Line>
        {isPharmacy && lineIfKnown(texts.prescribedBy, prescribedBy)}
        {lineIfKnown(texts.on, formatDate(details.claim.fillDate || claim.fillDate))}
        {lineIfKnown(texts.claimNumber, details.claim.claimNumber || claim.claimNumber)}
      </View>
    );
  }

  private renderStatusQuestion() {
    // Reads the list's status, as the badge row does, so the question can't contradict the status
    // at the top. An unknown status has no description, and the block is left out.
    const key = statusKeyOf(this.props.claim.status);
    if (!key) return null;
    const { Description, question } = this.labels.claims.status;
    return (
      <View style={[this.style.block, this.style.nextBlock]}>
        <H4 isBold>{formatText(question, this.texts.status[key].toLowerCase())}</H4>
        <Line>{Description[key]}</Line>
      </View>
    );
  }

  /**
   * The amounts are the list's own, except for the deductible, which is taken from the details and
   * replaces one in `claim`, even when it is undefined.
   */
  private renderBilling() {
    const { claim, details, isPharmacy } = this.props;
    const { billingInfo } = this.texts;
    const { deductibleAmount } = details.claim;
    // `parts` may be missing, as for a denied claim, and then its rule goes too. The last of
    // `sums` is printed bold: with five rows that is index 4, "You pay".
    const [sums, parts] = getBillingBlocks(billingInfo, { ...claim, deductibleAmount }, isPharmacy);
    return (
      <>
        <MenuSectionHeader text={billingInfo.billing} />
        <View style={this.style.block}>
          <StripesFlatList additionalRowStyles={{ [sums.length - 1]: this.style.bold }} alternateStripes data={sums} />
          {parts && (
            <>
              <HorizontalRule />
              <StripesFlatList data={parts} />
            </>
          )}
        </View>
      </>
    );
  }

  render() {
    const { claim, details, isPharmacy } = this.props;
    const { badge } = this.labels.claims;
    // The default covers an empty list, so the parts below can read fields of `line` unchecked.
    // `serviceLines` itself has to be there.
    const [line = {}] = details.serviceLines;
    const { style } = this;
    return (
      <ScrollView>
        <View style={style.statusRow}>
          <ClaimStatus status={claim.status} />
          <View style={style.badge}>
            <Text style={style.badgeText}>{isPharmacy ? badge.pharmacy : badge.medical}</Text>
          </View>
        </View>
        {isPharmacy && this.renderDrug(line)}
        <HorizontalRule />
        {this.renderProvider(line)}
        {this.renderStatusQuestion()}
        {this.renderBilling()}
        <HaveQuestionsSection isPharmacy={isPharmacy} />
      </ScrollView>
    );
  }
}
