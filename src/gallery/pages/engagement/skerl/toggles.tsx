/*
 * Shows the toggles and selectors, mostly with live state in a Holder. Depending on the component,
 * the held value is an index, an item value, a user id or a list of flags parallel to the items.
 * Flag lists are updated through withFlag.
 */
import {
  Selector,
  SpecialToggle,
  SpecialToggleGroup,
  ToggleOption,
  ToggleOptionGroup,
  ToggleSwitch,
  UserToggle,
} from "../../../../skerl-components";
import type { Exhibits } from "../../../Exhibit";
import { Holder, nothing, say } from "../widgets/samples";
import { getTimesOfDay, Row } from "./samples";

/**
 * Copies the list with one position replaced, because React would skip the update if the held
 * array were changed in place. withFlag([true, false, true], true, 1) gives [true, true, true]; an
 * index outside the list gives an unchanged copy.
 */
const withFlag = (flags: boolean[], flag: boolean, at: number) =>
  flags.map((old, index) => (index === at ? flag : old));

/**
 * The ids must be unique, since selection goes by userId. The family entry has id 0 and no birth
 * date or last name.
 */
const getUsers = () => [
  { firstName: say("Family", "Familia"), isFamily: true, userId: 0 },
  { dateOfBirth: "04/12/1984", firstName: "Marisol", lastName: "Williams", userId: 1 },
  { dateOfBirth: "09/30/2012", firstName: "Tomás", lastName: "Ruiz", userId: 2 },
  { dateOfBirth: "01/07/2016", firstName: "Lucía", lastName: "Ruiz", userId: 3 },
];

export const toggles: Exhibits = {
  // The first Selector holds a single index, 0 for the morning. The second holds one flag per
  // item, so [true, false, true] selects morning and evening; the list must stay as long as
  // getTimesOfDay.
  Selector: () => (
    <>
      <Holder initial={0}>
        {(index, set) => <Selector items={getTimesOfDay()} onIndexChange={set} selectedIndex={index} type="radio" />}
      </Holder>
      <Holder initial={[true, false, true]}>
        {(flags, set) => (
          <Selector
            items={getTimesOfDay().map(({ label }, index) => ({ label, selected: flags[index] }))}
            onValueChange={(flag, index) => set(withFlag(flags, flag, index))}
          />
        )}
      </Holder>
    </>
  ),
  // A bare initial means true. The type argument keeps the held type at boolean, so that set also
  // accepts false.
  SpecialToggle: () => (
    <>
      <Holder<boolean> initial>
        {(selected, set) => (
          <SpecialToggle
            label={say("Leave a message", "Dejar un mensaje")}
            onPress={() => set(!selected)}
            selected={selected}
            withShadow
          />
        )}
      </Holder>
      <SpecialToggle disabled label={say("Video call", "Videollamada")} />
    </>
  ),
  SpecialToggleGroup: () => (
    <Holder initial="morning">
      {(value, set) => <SpecialToggleGroup items={getTimesOfDay()} onValueChange={set} value={value} />}
    </Holder>
  ),
  "ToggleOption, ToggleSwitch": () => (
    <>
      <ToggleOption label={say("Reminders", "Recordatorios")} labelPosition="right" onValueChange={nothing} value />
      <Row>
        <ToggleSwitch accessibilityLabel={say("Texts", "Mensajes")} disabled onValueChange={nothing} value />
        <ToggleSwitch accessibilityLabel={say("Calls", "Llamadas")} disabled onValueChange={nothing} value={false} />
      </Row>
    </>
  ),
  // Same flag list as in Selector, but this component reads the state from value where Selector
  // reads selected.
  ToggleOptionGroup: () => (
    <Holder initial={[true, false, false]}>
      {(flags, set) => (
        <ToggleOptionGroup
          headerText={say("When may we call?", "¿Cuándo podemos llamar?")}
          items={getTimesOfDay().map(({ label }, index) => ({ label, value: flags[index] }))}
          onValueChange={(flag, index) => set(withFlag(flags, flag, index))}
        />
      )}
    </Holder>
  ),
  // Keeps just the id of the chosen user, because getUsers builds new objects on each render and
  // comparing those would fail. The initial 1 picks the second entry.
  UserToggle: () => (
    <Holder initial={1}>
      {(id, set) => (
        <UserToggle
          drawerTitle={say("Choose a member", "Elija un miembro")}
          headerText={say("Viewing", "Datos de")}
          onMoreIconPress={nothing}
          onUserChange={({ userId }) => set(userId)}
          selectedUserId={id}
          userList={getUsers()}
        />
      )}
    </Holder>
  ),
};
