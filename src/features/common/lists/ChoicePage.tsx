/*
 * Shows a tree of choices and edits a draft selection, which Apply hands to `onApply`. Presses on
 * entries and on Reset all go through `select`, which replaces the draft and marks it as touched;
 * that mark enables Apply. Rendering walks the tree: `renderEntries` passes leaves to `renderLeaf`
 * and groups to `renderCategory`, which calls `renderEntries` again for an open group. Open
 * categories are tracked apart from the draft, so folding one loses no choice.
 */
import { Fragment, type ReactNode } from "react";
import { Pressable, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { removeFromArray } from "../../../app/shared/lists";
import { FinePrint, FormButtons, H4, H5, HorizontalRule, RadioMenuItem } from "../../../ui";
import { IconNames } from "../../../ui/theme";
import { FormPage } from "../forms/FormPage";
import { SwitchRow } from "../forms/SwitchRow";
import { ChoicePageStyle, type ChoicePageStyleSchema } from "./ChoicePage.style";
import { allEntriesOf, type Choice, entriesOf, selectedAmong, selectOnly, toggleChoice, valuesOf } from "./choices";

interface Props {
  /** What Reset selects, and what an empty selection starts from. Without it Reset changes nothing. */
  defaultValues?: string[];
  /** Treats every group as single-choice. */
  isAlwaysSingle?: boolean;
  onApply: (selection: string[]) => void;
  /** Read once, when the page mounts. */
  selectedValues?: string[];
  title: string;
  tree?: Choice;
}

interface State {
  /**
   * Holds category values, so two categories with the same value would open and close together.
   * Several can be open at once.
   */
  expandedCategories: string[];
  /**
   * Stays true once set, even if the member returns to the selection they started with.
   */
  isTouched: boolean;
  selection: string[];
}

function getInitialSelection({ defaultValues = [], selectedValues = [], tree }: Props) {
  // Values that the tree does not offer as leaves are dropped, as the member could not see or
  // unselect them. The defaults step in only for an empty `selectedValues`: if it holds nothing
  // but unknown values, the draft starts empty.
  const offered = valuesOf(allEntriesOf(tree).filter(({ children }) => !children));
  return selectedValues.length ? selectedValues.filter((value) => offered.includes(value)) : defaultValues;
}

/** A filter tree or a sort tree as a page. The choice stays here until the member applies it. */
export class ChoicePage extends StyledComponent<Props, ChoicePageStyleSchema, State> {
  name = "MedicaidFilters";
  defaultStyle = ChoicePageStyle;
  state: State = { expandedCategories: [], isTouched: false, selection: getInitialSelection(this.props) };

  /**
   * Takes a function rather than a new array, so that quick presses build on the latest draft and
   * not on the one last rendered.
   */
  private select(change: (selection: string[]) => string[]) {
    this.setState(({ selection }) => ({ isTouched: true, selection: change(selection) }));
  }

  private onPressCategory({ value }: Choice) {
    this.setState(({ expandedCategories: open }) => ({
      expandedCategories: open.includes(value) ? removeFromArray(open, value) : [...open, value],
    }));
  }

  /**
   * Counts as a touch too, so the defaults can be applied straight after a reset.
   */
  private onPressReset = () => this.select((selection) => this.props.defaultValues ?? selection);

  private onPressApply = () => this.props.onApply(this.state.selection);

  private renderLeaf(entry: Choice, group: Choice) {
    const isSelected = this.state.selection.includes(entry.value);
    // The flag sits on the `children` of the group, so one tree can mix radio groups with groups
    // of switches.
    if (this.props.isAlwaysSingle || group.children?.isSingle) {
      const onPress = () => this.select((selection) => selectOnly(selection, entry, group));
      return <RadioMenuItem isSelected={isSelected} label={entry.label} onPress={onPress} showHorizontalRule={false} />;
    }
    const onToggle = () => this.select((selection) => toggleChoice(selection, entry, group));
    return <SwitchRow label={entry.label} onToggle={onToggle} value={isSelected} />;
  }

  private renderCategory(category: Choice) {
    const { labels, state, style } = this;
    const isOpen = state.expandedCategories.includes(category.value);
    // The line under the category uses an entry's `headerLabel` where it has one. With nothing
    // chosen the join gives "", which is why the prompt below follows `||`: `??` would keep the
    // empty text.
    const chosen = selectedAmong(entriesOf(category), state.selection).map((entry) => entry.headerLabel ?? entry.label);
    const icon = isOpen ? IconNames.FILTER_CATEGORY_EXPANDED : IconNames.FILTER_CATEGORY_COLLAPSED;
    return (
      <>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => this.onPressCategory(category)}
          style={[style.category, isOpen && style.expandedCategory]}
        >
          <View style={style.categoryTexts}>
            <H4 accessibilityRole="text" style={{ h4: style.categoryLabel }}>
              {category.label}
            </H4>
            <FinePrint style={{ finePrint: style.categoryFineText }}>
              {chosen.join(", ") || labels.filters.makeASelection}
            </FinePrint>
          </View>
          {this.getIcon(icon, { style: style.categoryIcon })}
        </Pressable>
        {isOpen && <View style={style.expandedCategoryItem}>{this.renderEntries(category)}</View>}
      </>
    );
  }

  /**
   * Values serve as keys and must therefore differ within a group. The rule is drawn before every
   * entry but the first, so none stands above the list.
   */
  private renderEntries(group: Choice): ReactNode {
    return entriesOf(group).map((entry, index) => (
      <Fragment key={entry.value}>
        {index > 0 && <HorizontalRule />}
        {entry.children ? this.renderCategory(entry) : this.renderLeaf(entry, group)}
      </Fragment>
    ));
  }

  render() {
    const { title, tree } = this.props;
    const { apply, reset } = this.labels.pharmacy.prescriptions.buttons;
    return (
      <FormPage>
        <H5 style={{ h5: this.style.title }}>{title}</H5>
        {tree && this.renderEntries(tree)}
        <HorizontalRule />
        <FormButtons
          isPrimaryDisabled={!this.state.isTouched}
          onPrimaryButtonOnPress={this.onPressApply}
          onSecondaryButtonOnPress={this.onPressReset}
          primaryButtonTitle={apply}
          secondaryButtonTitle={reset}
        />
      </FormPage>
    );
  }
}
