/*
 * Draws the provider page: the name, the address and phone number as two rows of one shape, and a
 * link for changing the provider. `render` calls `renderProvider` only when there is a provider,
 * and that builds its rows with `renderDetail`. Without a provider the main heading says so, and
 * the link for changing stays. Presses on the address and on the change link go out through the
 * props.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { formatTenDigitNumber, trimZipCode } from "../../../app/shared/inputFilters";
import type { Address } from "../../../types";
import { H1, H4, H5, HorizontalRule, MenuItem, PeloraScrollView, PhoneLink, TextLink } from "../../../ui";
import { Icon } from "../../../ui/icons/Icon";
import { IconNames } from "../../../ui/theme/IconNames";
import { defaultStyle, type PCPInfoStyleSchema } from "./PCPInfo.style";

/**
 * `phoneNumber` holds ten digits without the country code, which is added where the link is built.
 */
interface Provider {
  address: Address;
  name: string;
  phoneExtension?: string;
  phoneNumber: string;
}

interface Props {
  onPressAddress: (address: Address) => void;
  onPressChangePCP: () => void;
  /** Absent unless all of it is known. */
  provider?: Provider;
}

export class PCPInfoView extends StyledComponent<Props, PCPInfoStyleSchema> {
  name = "PCPInfo";
  defaultStyle = defaultStyle;

  /**
   * `link` arrives as a finished element, so this method settles only the layout that both rows
   * share.
   */
  private renderDetail(icon: IconNames, heading: string, link: ReactNode) {
    const { detail, detailIcon, detailTexts } = this.style;
    return (
      <View style={detail}>
        <Icon name={icon} style={{ rootItem: detailIcon }} />
        <View style={detailTexts}>
          <H5>{heading}</H5>
          {link}
        </View>
      </View>
    );
  }

  /**
   * The defaults keep the word "undefined" out of the text when a part of the address is absent,
   * while `onPressAddress` still gets the address as it came.
   */
  private renderProvider({ address, phoneExtension, phoneNumber }: Provider) {
    const { addressInfo, phoneInfo } = this.labels.profile.pcpInfo;
    const { city = "", state = "", streetAddress1 = "", zipCode = "" } = address;
    // With zip code "500101234" the address ends in "IA 50010". The extension is only shown, not
    // dialled: 5155550142 with extension 12 reads "(515) 555-0142 x 12" and dials 15155550142.
    return (
      <>
        {this.renderDetail(
          IconNames.PCP_MAP_MARKER_ICON,
          addressInfo.header,
          <TextLink accessibilityRole="link" isUnderlined onPress={() => this.props.onPressAddress(address)}>
            {`${streetAddress1}\n${city}, ${state} ${trimZipCode(zipCode)}`}
          </TextLink>,
        )}
        {this.renderDetail(
          IconNames.PHONE_ICON,
          phoneInfo.header,
          <PhoneLink isUnderlined phoneNumber={`1${phoneNumber}`}>
            {formatTenDigitNumber(phoneNumber, phoneExtension)}
          </PhoneLink>,
        )}
      </>
    );
  }

  render() {
    const { onPressChangePCP, provider } = this.props;
    const { changeLink, contentContainer, headerLabel } = this.style;
    const { changePcp, header } = this.labels.profile.pcpInfo;
    // The text for an unavailable provider replaces a missing name but not an empty one, so the
    // caller has to turn incomplete data into undefined first.
    return (
      <PeloraScrollView>
        <View style={contentContainer}>
          <H4 accessibilityRole="text" style={{ h4: headerLabel }}>
            {header.title}
          </H4>
          <H1>{provider?.name ?? header.pcpUnavailable}</H1>
          {provider && this.renderProvider(provider)}
        </View>
        <HorizontalRule />
        <MenuItem
          iconRight={IconNames.EXTERNAL_LINK}
          isExternal
          onPress={onPressChangePCP}
          style={{ rootContainer: changeLink }}
          title={changePcp}
        />
        <HorizontalRule />
      </PeloraScrollView>
    );
  }
}
