/*
 * Draws one list of a draft as a collapsible: a radio item for None, a heading row, and a checkbox
 * for each condition. `type` selects the texts as well as the list, so one component serves
 * allergies and health conditions. Every press passes the draft returned by `chooseNone` or
 * `toggleCondition` to `onChange`, and the marks are worked out again from the draft that the
 * owner passes back.
 */
import { Fragment } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { AnimatedCollapsible, CheckBox, H4, HorizontalRule, RadioButton, RadioMenuItem } from "../../../ui";
import { getListTexts } from "./getListTexts";
import {
  type ConditionListType,
  chooseNone,
  getConditions,
  hasConditions,
  isNoneSelected,
  type ProfileDraft,
  toggleCondition,
} from "./profileDraft";

interface ConditionChecklistStyle {
  conditionHeader: TextStyle;
  conditionHeaderRow: ViewStyle;
  conditionName: TextStyle;
  content: ViewStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
}

/**
 * `flexShrink` on the heading lets a long text wrap instead of pushing the radio button out of the
 * row.
 */
const defaultStyle: StyleFunction<ConditionChecklistStyle> = ({ colorSchema }) => ({
  conditionHeader: { flexShrink: 1, marginRight: 10 },
  conditionHeaderRow: {
    alignItems: "center",
    flexDirection: "row",
    justifyContent: "space-between",
    marginBottom: 8,
    marginTop: 20,
  },
  conditionName: { fontSize: 16 },
  content: { marginLeft: 15 },
  rootContainer: { paddingVertical: 8 },
  title: { fontFamily: colorSchema.typeFace, fontSize: 18, textDecorationLine: "none" },
});

interface Props {
  draft: ProfileDraft;
  /**
   * Gets the whole draft, not just the list of this `type`, so the owner can put it in place of
   * the one it holds.
   */
  onChange: (draft: ProfileDraft) => void;
  type: ConditionListType;
}

/** One list of the medical profile as a collapsible section: None, or a tick for each condition. */
export class ConditionChecklist extends StyledComponent<Props, ConditionChecklistStyle> {
  name = "ConditionChecklist";
  defaultStyle = defaultStyle;

  render() {
    const { draft, onChange, type } = this.props;
    const { noun, title } = getListTexts(this.labels, type);
    // `conditionHeader` is a text with a place for the list's noun. The style of the same name is
    // a different thing and is read through `style`.
    const { conditionHeader, none } = this.labels.pharmacy.medicalConditionsList.listContent;
    const { style } = this;
    // The radio button beside the heading has no press handler: it reflects `hasConditions` and
    // changes through the checkboxes or None. The first condition gets no rule above it, so the
    // rules stand only between conditions.
    return (
      <View style={style.rootContainer}>
        <AnimatedCollapsible
          areChildrenPressable={false}
          isSelfPressable={false}
          style={{ collapsibleContentContainer: style.content, title: style.title }}
          title={title}
        >
          <RadioMenuItem
            accessibilityLabel={`${noun}, ${none}`}
            isSelected={isNoneSelected(draft, type)}
            label={none}
            onPress={() => onChange(chooseNone(draft, type))}
          />
          <View style={style.conditionHeaderRow}>
            <H4 isBold style={{ h4: style.conditionHeader }}>
              {formatText(conditionHeader, noun)}
            </H4>
            <RadioButton accessibilityLabel={undefined} selected={hasConditions(draft.profile, type)} />
          </View>
          {getConditions(draft.profile, type).map((condition, index) => (
            <Fragment key={condition.code}>
              {index > 0 && <HorizontalRule />}
              <CheckBox
                isChecked={Boolean(condition.answer)}
                label={condition.name ?? ""}
                onPress={() => onChange(toggleCondition(draft, type, condition))}
                style={{ checkboxTextLabel: style.conditionName }}
              />
            </Fragment>
          ))}
        </AnimatedCollapsible>
      </View>
    );
  }
}
