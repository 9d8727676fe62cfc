/*
 * Fetches the texts shown around the health news in the member's language. Most getters fill a
 * field with the first good answer and return that field from then on; the videos leave this to a
 * `ContentDocumentService`. A field is set only after its request has succeeded, so a failed one
 * is tried again at the next call, and calls made before the first answer each send their own
 * request.
 */
import type { Client } from "../../api/createClient";
import type { RequestOptions } from "../../api/EngagementFetch";
import { expectPart } from "../../api/errors";
import { HealthNewsContentApi } from "../../api/tables/healthNewsApi";
import {
  asSharedVideoContent,
  type CategoriesContent,
  type ExploreContent,
  type HealthNewsDashboardContent,
  type SharedVideoContent,
  type WhatsNewLabels,
} from "../../model/healthNews/content";
import { pick } from "../../utils/answers";
import { ContentDocumentService } from "../ContentDocumentService";
import { contentClient, type ServiceContext } from "../ServiceContext";
import { listReader } from "../transforming";

const list = listReader("HealthNewsContentTransformer");

/** The texts around the news. All but those of the saved list are kept. */
export class HealthNewsContentService {
  private readonly api: Client<typeof HealthNewsContentApi>;
  private readonly videos: ContentDocumentService<SharedVideoContent>;
  private categories?: CategoriesContent;
  private dashboard?: HealthNewsDashboardContent;
  private explore?: ExploreContent;
  private whatsNew?: WhatsNewLabels;

  constructor(private readonly context: ServiceContext) {
    this.api = contentClient(HealthNewsContentApi, context);
    this.videos = new ContentDocumentService(context, "ENGAGE_SHARED_VIDEO_CONTENT", asSharedVideoContent);
  }

  async getCategories(options?: RequestOptions) {
    this.categories ??= await this.api.getCategories({ language: this.context.language }, options);
    return this.categories;
  }

  async getDashboard(options?: RequestOptions) {
    this.dashboard ??= await this.api.getDashboard({ language: this.context.language }, options);
    return this.dashboard;
  }

  async getExplore(options?: RequestOptions) {
    // The conversion runs before the result is kept, so the picture addresses are built once and
    // not at each call.
    this.explore ??= this.toExplore(await this.api.getExplore({ language: this.context.language }, options));
    return this.explore;
  }

  getSavedList(options?: RequestOptions) {
    return this.api.getSavedList({ language: this.context.language }, options);
  }

  async getWhatsNew(options?: RequestOptions): Promise<WhatsNewLabels> {
    if (!this.whatsNew) {
      const { MHN_FORYOU } = await this.api.getWhatsNew({ language: this.context.language }, options);
      const { labels } = expectPart(MHN_FORYOU, "MHN_FORYOU");
      // The server spells the key `discription`; its text is offered as `description` and also
      // stays under the old key. Without labels the result is still an object, so it counts as
      // kept and isn't asked for again.
      this.whatsNew = { ...labels, description: labels?.discription };
    }
    return this.whatsNew;
  }

  getVideos(key?: string, options?: RequestOptions) {
    return this.videos.getContent(key, options);
  }

  /**
   * Reduces the answer to the fields in use, level by level. Each entry's picture is named after
   * its id: `exploreId` E1 asks for `sme_md_lg_E1.png`. The names given to `list` tell in a
   * warning which list was absent.
   */
  private toExplore({ MHN_EXPLORE }: Partial<ExploreContent>): ExploreContent {
    return {
      MHN_EXPLORE: list(MHN_EXPLORE, "dCSExploreCategories", this.context).map(({ title, Explore }) => ({
        title,
        Explore: list(Explore, "dCSEntities", this.context).map((entry) => ({
          ...pick(entry, "title", "description", "exploreId"),
          imagePath: this.context.pictures.getImage(`sme_md_lg_${entry.exploreId}.png`),
        })),
      })),
    };
  }
}
