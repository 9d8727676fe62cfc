/*
 * Draws the admin panel as a scrolling list of labelled switches. It keeps no state: values come
 * in as props, and each change goes out through a callback, after which the parent renders it
 * again. The switches for sample data appear only in mock mode, whereas those for the mode itself
 * and for the second factor are there in both.
 */
import { View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import type { ServiceEndpoint } from "../../network/endpoints";
import { BodyCopy, HorizontalRule, PeloraScrollView } from "../../ui";
import { ToggleSwitch } from "../../ui/choices/ToggleSwitch";
import { type AdminPanelStyle, defaultStyle } from "./AdminPanel.style";

export interface ViewProps {
  is2fa: boolean;
  isMockAll: boolean;
  isMockMode: boolean;
  isRenewalDue: boolean;
  isSecondFactorAsked: boolean;
  onToggle2fa: () => void;
  onToggleAllServicesMocked: () => void;
  onToggleIsServiceMocked: (service: ServiceEndpoint) => void;
  onToggleMockMode: () => void;
  onToggleRenewalDue: () => void;
  onToggleSecondFactorAsked: () => void;
  /**
   * One pair for each request, with whether sample data answers it; the rows keep this order.
   */
  services: [ServiceEndpoint, boolean][];
}

/** In English whatever the app's language: members never see it. */
export class AdminPanelView extends StyledComponent<ViewProps, AdminPanelStyle> {
  name = "AdminPanelView";
  defaultStyle = defaultStyle;

  /**
   * The zero-width space after each underscore lets a long name wrap: "GET_ADDRESSES" is shown as
   * "get_addresses" and can break after "get_". "Mock Mode" and "2fa" contain small letters, so
   * they stay as they are. The switch keeps the unchanged label for accessibility, which is also
   * how the tests find it. The label serves as the row's key too, so two requests of the same name
   * would clash.
   */
  private renderSwitch(label: string, value: boolean, onChange: () => void) {
    const { label: bodyCopy, row } = this.style;
    // A request's name breaks at its underscores, and in capitals its words would be too wide for large text.
    const name = /^[A-Z0-9_]+$/.test(label) ? label.toLowerCase().replaceAll("_", "_\u200B") : label;
    return (
      <View key={label} style={row}>
        <BodyCopy style={{ bodyCopy }}>{name}</BodyCopy>
        <ToggleSwitch accessibilityLabel={label} onChangeValue={onChange} value={value} />
      </View>
    );
  }

  /**
   * Each request's switch gets a callback bound to its endpoint, since the parent needs the
   * endpoint itself, not its name, to look up the setting.
   */
  private renderServices() {
    const { isMockAll, isRenewalDue, isSecondFactorAsked, onToggleIsServiceMocked, services } = this.props;
    return (
      <>
        {this.renderSwitch("Ask for second factor", isSecondFactorAsked, this.props.onToggleSecondFactorAsked)}
        {this.renderSwitch("Renewal is due", isRenewalDue, this.props.onToggleRenewalDue)}
        <HorizontalRule />
        {this.renderSwitch("Mock All Services", isMockAll, this.props.onToggleAllServicesMocked)}
        <HorizontalRule />
        {services.map(([service, isMocked]) =>
          this.renderSwitch(service.name, isMocked, () => onToggleIsServiceMocked(service)),
        )}
        <HorizontalRule />
      </>
    );
  }

  render() {
    const { is2fa, isMockMode, onToggle2fa, onToggleMockMode } = this.props;
    const { content, rootContainer } = this.style;
    return (
      <PeloraScrollView contentContainerStyle={content} style={rootContainer}>
        {this.renderSwitch("Mock Mode", isMockMode, onToggleMockMode)}
        <HorizontalRule />
        {isMockMode && this.renderServices()}
        {this.renderSwitch("2fa", is2fa, onToggle2fa)}
        <HorizontalRule />
      </PeloraScrollView>
    );
  }
}
