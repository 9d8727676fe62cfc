/*
 * Shows a news article inside the common item page: subtitle, publisher, the HTML text and a link
 * to more of its category. useItemVisit supplies the article and the parameters of the route, and
 * ItemPage shows the load status until the article is there. The children are built even before
 * that, so each of them copes with a missing article.
 */
import { BodyCopy, BodyLink, IconNames } from "../../../../components";
import { sprintf } from "../../../content";
import { useContent, useNavigate, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useViewModel } from "../../../core/useViewModel";
import { textOf } from "../../../utils/answers";
import { Html } from "../../common/html/Html";
import { Byline } from "./Byline";
import { ItemPage } from "./ItemPage";
import { useItemVisit } from "./useItemVisit";

export function HealthNewsArticleScreen() {
  const navigate = useNavigate();
  const [viewModel] = useViewModel("healthNewsArticle");
  const visit = useItemVisit(viewModel);
  const { categoryText, item: article, params } = visit;
  const { more } = useContent().healthNews.details;
  const styles = useStyles().healthNews.article;

  // The landing page gets the author from this page's own parameters, but the category from the
  // loaded article.
  const openCategory = () =>
    navigate(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, {
      params: { author: params.author, categoryId: article?.categoryId, categoryName: categoryText },
    });

  // The link to the category needs a category text and is left out when the article was opened
  // from an action plan.
  return (
    <ItemPage image={article && { uri: article.imagePath }} kind="article" visit={visit}>
      {article?.subtitle ? <BodyCopy style={styles.articleSubtitle}>{article.subtitle}</BodyCopy> : null}
      <Byline brand={article?.brand} />
      {/* Paragraphs grow as far as the subtitle above them. */}
      <Html html={textOf(article?.textWithHtml)} maxFontSizeMultiplier={1.2} />
      {categoryText && !params.fromActionPlan ? (
        <BodyLink iconName={IconNames.CIRCLED_RIGHT} onPress={openCategory}>
          {sprintf(more, categoryText)}
        </BodyLink>
      ) : null}
    </ItemPage>
  );
}
