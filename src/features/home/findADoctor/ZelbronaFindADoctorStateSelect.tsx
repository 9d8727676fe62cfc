/*
 * Offers a fixed list of states, in the order of the array, and sends the pressed one's code along
 * as the param by which the plan menu finds its links.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { LoginActions } from "../../../navigation/actions";
import { TitledMenu } from "../../common/TitledMenu";

/**
 * The literal types let the compiler check that each state has a label.
 */
const states = ["GA", "IA", "MD", "NJ", "TN", "TX", "WA"] as const;

export class ZelbronaFindADoctorStateSelect extends BaseComponent {
  render() {
    const { menuItems, subtitle, title } = this.labels.findADoctor.stateSelect;
    return (
      <TitledMenu
        hasFullLineDivider
        menuItems={states.map((state) => ({
          action: LoginActions.FIND_A_DOCTOR_STATE_PRESSED,
          param: { state },
          text: menuItems[state],
        }))}
        subtitle={subtitle}
        title={title}
      />
    );
  }
}
