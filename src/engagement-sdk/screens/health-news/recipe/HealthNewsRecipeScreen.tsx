/*
 * Shows one recipe: useItemVisit works on the view model, and its visit feeds both the page frame
 * and the body, which waits for the item.
 */
import { useViewModel } from "../../../core/useViewModel";
import { ItemPage } from "../item/ItemPage";
import { useItemVisit } from "../item/useItemVisit";
import { RecipeBody } from "./RecipeBody";

export function HealthNewsRecipeScreen() {
  const [viewModel] = useViewModel("healthNewsRecipe");
  const visit = useItemVisit(viewModel);
  const uri = visit.item?.images[0]?.uri;
  return (
    <ItemPage image={uri ? { uri } : undefined} kind="recipe" visit={visit}>
      {visit.item && <RecipeBody recipe={visit.item} />}
    </ItemPage>
  );
}
