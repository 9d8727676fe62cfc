/*
 * Supplies the sample health articles in both languages and wraps them in a publisher's page
 * markup. The articles come in two lists, those for the care plan's goals and those that only
 * other articles lead to. They refer to each other by id in data-articleid attributes, across the
 * two lists: "visit" links to "signs", which links on to "medicines". A lookup for such a link
 * therefore has to cover both lists.
 */
import { localized } from "../../payloads/localized";

/**
 * The raw parts of an article, before toHtml adds the header, the heading and the sidebar.
 */
interface Article {
  /**
   * HTML that toHtml inserts as it stands, directly after the h1 with the title. It should
   * therefore start at h2 or a paragraph, and close its own tags, or the sidebar that follows
   * would end up inside it.
   */
  body: string;
  /**
   * The same in both languages, since it is set outside t, and unique across both lists. Links in
   * the bodies repeat it as plain text that the compiler can't check, so renaming "signs" or
   * "medicines" means changing the links in the English and the Spanish text as well. It doesn't
   * appear in the output of toHtml.
   */
  id: string;
  /**
   * Also becomes the h1 of the page, so the body needn't repeat it.
   */
  title: string;
}

/** As the publisher sends it: with a page header and a sidebar that the app hides. */
export const toHtml = ({ body, title }: Article) =>
  `<div class="HwContentHeader">Health Library</div><div class="HwColumn"><h1>${title}</h1>${body}</div>
  <div class="HwColumn" id="HwColumnSidebar2"><h2>Videos</h2></div>`;

/** One for each goal of the care plan. */
export const goalArticles = localized<Article[]>((t) => [
  {
    id: "visit",
    title: t("Book your follow-up visit", "Pida su cita de seguimiento"),
    body: t(
      `<p>See your doctor within a week of coming home, even if you feel well. It is the best time to catch a problem early.</p>
      <h2>What to bring</h2>
      <ul><li>The papers that the hospital gave you</li><li>All of your medicines, or a list of them</li><li>Your questions, written down</li></ul>
      <h2>Until then</h2>
      <p>Know the <a data-articleid="signs">warning signs</a> that can't wait. No car? <a href="https://rides.example.org/">Ask for a free ride</a>.</p>`,
      `<p>Vea a su médico durante la primera semana en casa, aunque se sienta bien. Es el mejor momento para detectar un problema a tiempo.</p>
      <h2>Qué llevar</h2>
      <ul><li>Los papeles que le dieron en el hospital</li><li>Todos sus medicamentos, o una lista</li><li>Sus preguntas por escrito</li></ul>
      <h2>Mientras tanto</h2>
      <p>Conozca las <a data-articleid="signs">señales de alarma</a> que no pueden esperar. ¿No tiene auto? <a href="https://rides.example.org/">Pida transporte gratis</a>.</p>`,
    ),
  },
  {
    id: "medicines",
    title: t("Sort out your medicines", "Ponga en orden sus medicinas"),
    body: t(
      `<p>A hospital stay often changes what you take. Compare the list from the hospital with the bottles at home.</p>
      <h2>Three steps</h2>
      <ol><li>Fill new prescriptions today.</li><li>Put away what you were told to stop.</li><li>Ask your pharmacist about anything that is <strong>not</strong> on the list.</li></ol>`,
      `<p>Una estadía en el hospital suele cambiar lo que usted toma. Compare la lista del hospital con los frascos que tiene en casa.</p>
      <h2>Tres pasos</h2>
      <ol><li>Surta hoy las recetas nuevas.</li><li>Aparte lo que le dijeron que dejara de tomar.</li><li>Pregunte a su farmacéutico por todo lo que <strong>no</strong> esté en la lista.</li></ol>`,
    ),
  },
  {
    id: "falls",
    title: t("Make your home safe", "Haga su hogar más seguro"),
    body: t(
      `<p>You may be weaker than usual for a while. Clear the way from your bed to the bathroom, leave a light on at night, and keep a phone within reach.</p>`,
      `<p>Puede que tenga menos fuerza por un tiempo. Despeje el camino de la cama al baño, deje una luz encendida de noche y tenga un teléfono a mano.</p>`,
    ),
  },
]);

/** Reached only by a link in another article. */
export const linkedArticles = localized<Article[]>((t) => [
  {
    id: "signs",
    title: t("When to get help", "Cuándo pedir ayuda"),
    body: t(
      `<h2>Call 911</h2><ul><li>Chest pain or trouble breathing</li><li>Sudden weakness or confusion</li></ul>
      <h2>Call your doctor today</h2><ul><li>A fever, or pain that gets worse</li><li>Trouble with <a data-articleid="medicines">your medicines</a></li></ul>`,
      `<h2>Llame al 911</h2><ul><li>Dolor de pecho o dificultad para respirar</li><li>Debilidad o confusión repentinas</li></ul>
      <h2>Llame hoy a su médico</h2><ul><li>Fiebre, o un dolor que empeora</li><li>Problemas con <a data-articleid="medicines">sus medicamentos</a></li></ul>`,
    ),
  },
]);
