/*
 * Exhibits of the input controls, with labels in the gallery's language. Controls that need a
 * value sit inside a Holder, which passes the current value and a setter to its child function, so
 * a press or an edit goes to the setter and returns as a new prop. Controls in one exhibit share
 * one value, which shows them in step. SelectList and Slider get no state from here.
 */
import { View } from "react-native";
import {
  CheckBox,
  DateField,
  IconNames,
  RadioButton,
  SelectList,
  Selector,
  Slider,
  SpecialToggle,
  Switch,
  SwitchWithLabel,
  TextField,
  ToggleableIcon,
} from "../../../../components";
import type { Exhibits } from "../../../Exhibit";
import { calendarSign, Holder, nothing, say, walk } from "./samples";

/**
 * A function and not a constant, so that say picks the language at each render instead of once
 * when the module loads. The labels also serve as React keys below, so they must differ within a
 * language.
 */
const periods = () => [say("Week", "Semana"), say("Month", "Mes"), say("Year", "Año")];

export const controls: Exhibits = {
  // The value starts empty, and setValue receives the text from onChangeText directly, so nothing
  // is filtered or trimmed on the way.
  TextField: () => (
    <Holder initial="">
      {(value, setValue) => (
        <TextField
          doValidation
          errorLabel={say("Enter the name of your doctor.", "Escriba el nombre de su médico.")}
          isValidationRequired
          onChangeText={setValue}
          placeholder={say("First and last name", "Nombre y apellido")}
          title={say("Doctor", "Médico")}
          value={value}
        />
      )}
    </Holder>
  ),
  // maxDate is a fixed day written year first, while the placeholder asks for month first; the two
  // formats are not interchangeable here. The value is whatever onSelectDate hands over, stored
  // unchanged.
  DateField: () => (
    <Holder initial="">
      {(value, setValue) => (
        <DateField
          datePickerButton={say("Select", "Seleccionar")}
          datePickerHeader={say("Date of visit", "Fecha de la visita")}
          icon={calendarSign}
          maxDate="2024-03-20"
          onSelectDate={setValue}
          placeholder={say("MM/DD/YYYY", "MM/DD/AAAA")}
          title={say("Date of visit", "Fecha de la visita")}
          value={value}
        />
      )}
    </Holder>
  ),
  "CheckBox, ToggleableIcon, Switch, SwitchWithLabel": () => (
    <Holder<boolean> initial>
      {(isOn, set) => {
        // Flips the value of the current render and serves the check box, the first icon, the
        // first switch and the labelled switch. That first switch shows !isOn, so with the initial
        // true it starts off while the others start on, and one press reverses them all. The
        // reward icon and the disabled switches take no part.
        const onPress = () => set(!isOn);
        return (
          <>
            <CheckBox isChecked={isOn} label={walk.title} onPress={onPress} />
            <View style={{ alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 10 }}>
              <ToggleableIcon
                accessibilityLabel={say("Like", "Me gusta")}
                icon={IconNames.THUMB_UP}
                onPress={onPress}
                selected={isOn}
              />
              <ToggleableIcon accessibilityLabel={say("Reward", "Recompensa")} icon={IconNames.RIBBON} isReward />
              <Switch accessibilityLabel={walk.category} onPress={onPress} value={!isOn} />
              <Switch disabled value />
              <Switch disabled />
            </View>
            <SwitchWithLabel label={say("Steps", "Pasos")} onPress={onPress} value={isOn} />
          </>
        );
      }}
    </Holder>
  ),
  "Selector, RadioButton, SpecialToggle": () => (
    <Holder initial={1}>
      {(chosen, choose) => (
        <View style={{ gap: 10 }}>
          <Selector onTabPress={choose} selectedIndex={chosen} values={periods()} />
          <View>
            {periods().map((label, index) => (
              <RadioButton key={label} label={label} onPress={() => choose(index)} selected={index === chosen} />
            ))}
          </View>
          <View>
            {periods().map((label, index) => (
              <SpecialToggle content={label} key={label} onPress={() => choose(index)} selected={index === chosen} />
            ))}
          </View>
        </View>
      )}
    </Holder>
  ),
  // Each item's value is its position: Week is 0, Month 1, Year 2. The choice goes to nothing, so
  // this exhibit keeps no record of it.
  SelectList: () => (
    <SelectList
      fieldLabel={say("Period", "Período")}
      items={periods().map((label, value) => ({ label, value }))}
      onSelectItem={nothing}
      placeholder={say("Choose one", "Elija una opción")}
    />
  ),
  // The value is fixed at 3 on a scale of 0 to 10, with no change handler.
  Slider: () => <Slider maximumValue={10} minimumValue={0} value={3} />,
};
