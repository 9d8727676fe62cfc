import { AbstractViewModel } from "../../core/AbstractViewModel";

/** The clinical cards that stand under "Manage My Health". */
export enum CardType {
  PDQ = "PDQ",
  CMR = "CMR",
  HRA = "HRA",
}

interface State {
  showHeader: Record<CardType, boolean>;
}

/** Each clinical card tells here whether it shows anything; the heading stands while one of them does. */
export class ManageMyHealthHeaderViewModel extends AbstractViewModel<State> {
  getInitialState() {
    return { showHeader: { PDQ: false, CMR: false, HRA: false } };
  }

  setHeaderVisibilityFor(cardType: CardType, visible: boolean) {
    this.setState({ showHeader: { ...this.state.showHeader, [cardType]: visible } });
  }
}
