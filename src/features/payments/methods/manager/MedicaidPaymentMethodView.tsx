/*
 * Draws the list of payment methods: a header, then a section for cards and one for bank accounts,
 * each with a link to add another. It holds no data and changes none. Lists, errors and the
 * success banner come in as props, and each press goes out through a handler. The refs kept here
 * serve only to tell a handler which link was pressed.
 */
import { createRef, type ReactNode, type Ref } from "react";
import { ScrollView, type Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { findSameMethod, getBankAccounts, getCreditCards, getMethodKey } from "../../../../app/shared/paymentMethods";
import type { Focusable } from "../../../../platform/accessibility";
import type { PaymentMethod } from "../../../../types";
import { AddTextLink, BodyCopy, H1, ScreenLevelSuccess, TextLink } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages/MenuSectionHeader";
import { LoadFailure } from "../../../common/LoadFailure";
import type { MethodChange } from "../wallets";
import { PaymentMethodRow } from "./PaymentMethodRow";

interface Style extends Record<"addLink" | "footer" | "header" | "rootContainer" | "section", ViewStyle> {
  changesLink: TextStyle;
}

/**
 * The side padding sits on the header, the sections' content and the footer, not on the root, so
 * that the banner and the section headers can use the full width.
 */
const defaultStyle: StyleFunction<Style> = ({ colorSchema: { pages } }) => {
  const { paddingHorizontal } = pages.layout;
  return {
    addLink: { flexGrow: 0, marginBottom: 14, marginTop: 14 },
    changesLink: { alignSelf: "flex-start", marginTop: 4 },
    footer: { paddingBottom: 30, paddingHorizontal },
    header: { paddingBottom: 14, paddingHorizontal, paddingTop: 30 },
    rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
    section: { paddingHorizontal },
  };
};

export interface ListProps {
  /**
   * Stands below both sections, and like them appears only once a list has arrived.
   */
  footer?: ReactNode;
  /** Gives each row a radio button. */
  onSelect?: (method: PaymentMethod) => void;
  /**
   * Needn't be the same object as the one in the list: `findSameMethod` looks up its counterpart.
   */
  selectedMethod?: PaymentMethod;
  subtitle: string;
  title: string;
}

export interface Success {
  change: MethodChange;
  /** Makes each banner a new one, which a screen reader announces even when its text is the same. */
  count: number;
}

/** Each handler gets the control that was pressed, to return the screen reader to it. */
interface Props extends ListProps {
  /**
   * Can be true while `paymentMethods` is set, when a later load fails; the notice and the older
   * list then show together.
   */
  hasLoadFailed: boolean;
  onDismissSuccess: () => void;
  onPressAddBankAccount: (opener: Focusable) => void;
  onPressAddCreditCard: (opener: Focusable) => void;
  onPressEditCreditCard: (card: PaymentMethod, opener: Focusable) => void;
  onPressNeedToMakeChanges: (opener: Focusable) => void;
  onPressRetry: () => void;
  /** Undefined until a list has arrived. */
  paymentMethods?: PaymentMethod[];
  /**
   * Owned by the parent, which scrolls to the top after a method is added.
   */
  scrollRef: Ref<ScrollView>;
  success?: Success;
}

/**
 * Two filters keep the given order within each group and leave the list itself unchanged: with B
 * as the default, [A, B, C] becomes [B, A, C].
 */
const defaultFirst = (methods: PaymentMethod[]) => [
  ...methods.filter(({ isDefaultMethod }) => isDefaultMethod),
  ...methods.filter(({ isDefaultMethod }) => !isDefaultMethod),
];

export class MedicaidPaymentMethodView extends StyledComponent<Props, Style> {
  name = "ChangePaymentMethod";
  defaultStyle = defaultStyle;
  /**
   * `bankAccount` and `creditCard` must match the `kind` of a section, which is used to look up
   * its ref.
   */
  private links = { bankAccount: createRef<Text>(), changes: createRef<Text>(), creditCard: createRef<Text>() };

  /**
   * Draws one section from the methods of its kind. `kind` also picks the header, the text of the
   * add link and its ref, and only cards get an edit button. An empty section shows `emptyText`
   * but keeps the add link.
   */
  private renderSection(
    kind: "bankAccount" | "creditCard",
    methods: PaymentMethod[],
    emptyText: string,
    onPressAdd: (opener: Focusable) => void,
  ) {
    const { onPressEditCreditCard, onSelect, paymentMethods, selectedMethod } = this.props;
    // Searches the whole list, not just this section. The rows are then compared by identity, so a
    // row is marked only if its object is the very one found; when the chosen method is of the
    // other kind, no row here is.
    const selected = findSameMethod(paymentMethods ?? [], selectedMethod);
    const { addPaymentMethod, changePaymentMethods } = this.labels.pharmacy;
    return (
      <>
        <MenuSectionHeader text={changePaymentMethods.paymentMethodsContainer[kind]} />
        <View style={this.style.section}>
          {defaultFirst(methods).map((method) => (
            <PaymentMethodRow
              isSelected={method === selected}
              key={getMethodKey(method, methods)}
              method={method}
              onPressEdit={kind === "creditCard" ? onPressEditCreditCard : undefined}
              onSelect={onSelect}
            />
          ))}
          {!methods.length && <BodyCopy>{emptyText}</BodyCopy>}
          <AddTextLink
            field={addPaymentMethod.paymentTypes[kind]}
            onPressAdd={() => onPressAdd(this.links[kind].current)}
            provideRef={this.links[kind]}
            style={{ rootContainer: this.style.addLink }}
          />
        </View>
      </>
    );
  }

  /**
   * Takes a list that has arrived, which may be empty: then both sections show their own text for
   * having no methods.
   */
  private renderMethods(paymentMethods: PaymentMethod[]) {
    const { footer, onPressAddBankAccount, onPressAddCreditCard } = this.props;
    const { noPaymentMethods } = this.labels.pharmacy.changePaymentMethods;
    return (
      <>
        {this.renderSection("creditCard", getCreditCards(paymentMethods), noPaymentMethods.card, onPressAddCreditCard)}
        {this.renderSection(
          "bankAccount",
          getBankAccounts(paymentMethods),
          noPaymentMethods.bank,
          onPressAddBankAccount,
        )}
        <View style={this.style.footer}>{footer}</View>
      </>
    );
  }

  /**
   * Until the first load ends, only the header stands here, and its link for changes can already
   * be used. The banner lies outside the scroll view, so it stays in sight wherever the list is
   * scrolled.
   */
  render() {
    const { hasLoadFailed, onDismissSuccess, onPressNeedToMakeChanges, onPressRetry, paymentMethods } = this.props;
    const { scrollRef, subtitle, success, title } = this.props;
    const { link, successAlert } = this.labels.pharmacy.changePaymentMethods;
    // The link's ref is read at the press, not during rendering, because it is still empty on the
    // first render.
    const { links, style } = this;
    return (
      <View style={style.rootContainer}>
        {success && (
          <ScreenLevelSuccess
            key={success.count}
            message={successAlert[success.change].message}
            onDismissAlert={onDismissSuccess}
            title={successAlert.title}
          />
        )}
        <ScrollView ref={scrollRef} showsVerticalScrollIndicator={false}>
          <View style={style.header}>
            <H1>{title}</H1>
            <BodyCopy>{subtitle}</BodyCopy>
            <TextLink
              isUnderlined
              onPress={() => onPressNeedToMakeChanges(links.changes.current)}
              provideRef={links.changes}
              style={{ textLink: style.changesLink }}
            >
              {link.label}
            </TextLink>
          </View>
          {/* Above an older list, too: what was just saved may be missing from it. */}
          {hasLoadFailed && <LoadFailure message={this.labels.loadFailure.payments} onPressRetry={onPressRetry} />}
          {paymentMethods && this.renderMethods(paymentMethods)}
        </ScrollView>
      </View>
    );
  }
}
