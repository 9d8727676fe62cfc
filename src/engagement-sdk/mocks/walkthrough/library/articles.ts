/*
 * Holds the sample health articles in English and Spanish and shapes them into library items. A
 * caller passes a translate function, and the inner helper uses it to pick one wording for each
 * article, then derives the HTML body, the plain text and the search text from that same wording.
 * Nothing here keeps state: ids come from fixed serial numbers, so they are equal in both
 * languages and on each call. That lets saved marks and thumbs, which content.ts stores by id,
 * outlast a change of language.
 */
import type { Translate } from "../../payloads/localized";
import type { DrawingName } from "../pictures/drawings";
import type { CategoryId, LibraryItem } from "./LibraryItem";

/** The subtitle, an opening paragraph, a heading with its tips, and a closing paragraph that may hold markup. */
type Wording = [title: string, subtitle: string, opening: string, heading: string, tips: string[], closing: string];

/**
 * Gives the articles of one language, so it has to be called once for each. The result is an
 * object with named keys rather than an array, which lets other code pick a certain article by a
 * name that the type checker knows. The keys are for code only; requests find an item by its id.
 * The helper sits inside to share t, so each entry needs to pass only its serial, category,
 * picture and two wordings.
 */
export function articles(t: Translate) {
  function article(
    serial: number,
    categoryId: CategoryId,
    picture: DrawingName,
    english: Wording,
    spanish: Wording,
  ): LibraryItem {
    // Picks the whole wording at once, so an article cannot mix languages. The parts are told
    // apart by position, and four of the six are plain strings next to each other or nearly so:
    // the type checker notices a missing part, but not a title and subtitle that have changed
    // places. It also does not compare the two wordings, so a tip added in English has to be added
    // in Spanish by hand.
    const [title, subtitle, opening, heading, tips, closing] = t(english, spanish);
    // Joined with an empty separator, because an array put straight into a template string would
    // show commas between the list items. The tips keep their order. An article without tips would
    // still get an empty list element under its heading.
    const list = `<ul>${tips.map((tip) => `<li>${tip}</li>`).join("")}</ul>`;
    // The body runs from the opening paragraph through the heading and the tips to the closing
    // paragraph. Title and subtitle are not in it, since they travel as fields of their own, and a
    // screen that shows all three does not repeat them. The wording goes in as it is written,
    // which is what lets the strong tags in a closing paragraph work. For the same reason, an
    // ampersand or an angle bracket meant as plain text would be read as markup.
    const textWithHtml = `<p>${opening}</p><h2>${heading}</h2>${list}<p>${closing}</p>`;
    // The same wording in the same order without markup, one part to a line: three tips make six
    // lines. The pattern takes as little as it can between the brackets. So the closing of the
    // walking article keeps its key word and reads "If you feel chest pain or faint, stop and call
    // 911." A greedy pattern would run from the first opening bracket to the last closing one and
    // remove the word "stop" along with the tags. The global flag is needed too, or the closing
    // tag would stay.
    const text = [opening, heading, ...tips, closing].join("\n").replace(/<.+?>/g, "");
    // Serial 1 becomes CL0040101 and serial 16 becomes CL0040116. The two fields called text serve
    // different ends: the one in details is part of the article's own answer, while the outer one
    // puts the subtitle in front so that a search also finds words that occur only there. Since
    // item in content.ts copies details into its answer but not the outer text, a field that a
    // screen needs belongs in details.
    return {
      id: `CL00${40100 + serial}`,
      contentType: "article",
      categoryId,
      picture,
      title,
      details: { subtitle, text, textWithHtml },
      text: `${subtitle} ${text}`,
    };
  }

  // Serials run from 1 to 16 without gaps, so a new article takes 17. A number must not be used
  // twice: a lookup by id returns the first match, and the second article could not be opened.
  // Changing a number gives the article a new id, which cuts it off from any mark stored under the
  // old one. Each article has three tips in both languages, and the phone numbers 211, 911 and 988
  // appear in both wordings, so an edit to one calls for the same edit to the other. Only the
  // closing paragraphs of walking and medicines hold markup.
  return {
    plate: article(
      1,
      "HEALTHY_EATING",
      "cooking",
      [
        "Fill Half Your Plate With Color",
        "One simple rule for healthy meals, with nothing to count.",
        "Vegetables and fruit fill you up and protect your heart. Fresh, frozen and canned all count.",
        "Build your plate",
        [
          "Half: vegetables and fruit.",
          "A quarter: beans, eggs, fish or chicken.",
          "A quarter: rice, tortillas, bread or potatoes.",
        ],
        "Start with one meal a day. The rest will follow.",
      ],
      [
        "Llene de color la mitad del plato",
        "Una regla sencilla para comer sano, sin contar nada.",
        "Las verduras y las frutas llenan y cuidan el corazón. Sirven frescas, congeladas o en lata.",
        "Arme su plato",
        [
          "La mitad: verduras y frutas.",
          "Un cuarto: frijoles, huevo, pescado o pollo.",
          "Un cuarto: arroz, tortillas, pan o papas.",
        ],
        "Empiece con una comida al día. Lo demás llegará solo.",
      ],
    ),
    drinks: article(
      2,
      "HEALTHY_EATING",
      "water",
      [
        "Rethink Your Drink",
        "A can of soda holds about ten teaspoons of sugar.",
        "Sweet drinks add a lot of sugar without filling you up. Water is the healthy choice, and it is almost free.",
        "Make the switch",
        [
          "Add lime, mint or cucumber to a jug of water.",
          "Mix juice half and half with water.",
          "Take a bottle along when you go out.",
        ],
        "If you have heart or kidney disease, ask your doctor how much to drink.",
      ],
      [
        "Piense en lo que bebe",
        "Una lata de refresco tiene unas diez cucharaditas de azúcar.",
        "Las bebidas dulces aportan mucha azúcar y no llenan. El agua es la opción más sana y casi no cuesta.",
        "Haga el cambio",
        [
          "Ponga limón, menta o pepino en una jarra de agua.",
          "Mezcle el jugo con agua, mitad y mitad.",
          "Lleve una botella cuando salga.",
        ],
        "Si tiene una enfermedad del corazón o del riñón, pregunte a su médico cuánto debe beber.",
      ],
    ),
    budget: article(
      3,
      "HEALTHY_EATING",
      "groceries",
      [
        "Eat Well on a Small Budget",
        "Healthy food does not have to cost more.",
        "Beans, oats, eggs, cabbage and carrots are among the cheapest foods in the store, and among the best for you.",
        "Before and while you shop",
        [
          "Plan three dinners and write a list.",
          "Compare the price per ounce on the shelf tag.",
          "Buy frozen vegetables, which will not spoil.",
        ],
        "If food runs short, call 211 to find a pantry near you.",
      ],
      [
        "Coma bien con poco dinero",
        "La comida sana no tiene que costar más.",
        "Los frijoles, la avena, los huevos, el repollo y las zanahorias son de lo más barato de la tienda y de lo mejor para su salud.",
        "Antes y durante la compra",
        [
          "Planee tres cenas y haga una lista.",
          "Compare el precio por onza en el estante.",
          "Compre verduras congeladas, que no se echan a perder.",
        ],
        "Si le falta comida, llame al 211 para encontrar una despensa cercana.",
      ],
    ),
    salt: article(
      4,
      "HEALTHY_EATING",
      "soup",
      [
        "More Flavor, Less Salt",
        "Your blood pressure will thank you.",
        "Most of the salt that we eat comes from packaged and restaurant food. Cooking at home puts you in charge.",
        "Season it your way",
        [
          "Use garlic, chili, herbs or a squeeze of lime.",
          "Rinse canned beans and vegetables.",
          "Taste before you reach for the shaker.",
        ],
        "After a few weeks you will hardly miss the salt.",
      ],
      [
        "Más sabor, menos sal",
        "Su presión arterial se lo agradecerá.",
        "Casi toda la sal que comemos viene de alimentos empacados y de restaurantes. Al cocinar en casa, usted decide.",
        "Sazone a su gusto",
        [
          "Use ajo, chile, hierbas o un poco de limón.",
          "Enjuague los frijoles y las verduras de lata.",
          "Pruebe antes de tomar el salero.",
        ],
        "En pocas semanas casi no extrañará la sal.",
      ],
    ),
    walking: article(
      5,
      "EXERCISE",
      "walking",
      [
        "Ten Minutes Is a Real Walk",
        "Short walks add up to a healthy week.",
        "Walking lowers blood pressure and blood sugar, and it lifts your mood. Aim for 150 minutes a week, in pieces of any size.",
        "Fit it in",
        ["Walk after a meal.", "Get off the bus one stop early.", "Stroll while you talk on the phone."],
        "If you feel chest pain or faint, <strong>stop</strong> and call 911.",
      ],
      [
        "Diez minutos sí cuentan",
        "Las caminatas cortas suman una semana saludable.",
        "Caminar baja la presión y el azúcar en la sangre, y mejora el ánimo. Trate de sumar 150 minutos por semana, en ratos de cualquier duración.",
        "Hágale un lugar",
        ["Camine después de comer.", "Bájese del autobús una parada antes.", "Camine mientras habla por teléfono."],
        "Si siente dolor de pecho o se va a desmayar, <strong>deténgase</strong> y llame al 911.",
      ],
    ),
    strength: article(
      6,
      "EXERCISE",
      "strength",
      [
        "Get Stronger Without a Gym",
        "A chair, a wall and two cans are all you need.",
        "Strong muscles make stairs and groceries easier and help prevent falls. Exercise them twice a week.",
        "Do each one ten times",
        [
          "Stand up from a chair and sit down slowly.",
          "Do push-ups against a wall.",
          "Lift two cans up to your shoulders.",
        ],
        "Breathe out as you push or lift, and rest a day in between.",
      ],
      [
        "Gane fuerza sin gimnasio",
        "Solo necesita una silla, una pared y dos latas.",
        "Con músculos fuertes es más fácil subir escaleras y cargar las compras, y hay menos caídas. Haga ejercicio de fuerza dos veces por semana.",
        "Repita cada uno diez veces",
        [
          "Levántese de una silla y siéntese despacio.",
          "Haga flexiones contra la pared.",
          "Suba dos latas hasta los hombros.",
        ],
        "Exhale al empujar o levantar, y descanse un día entre sesiones.",
      ],
    ),
    stress: article(
      7,
      "MIND_BODY",
      "calm",
      [
        "Three Quick Ways to Calm Down",
        "Each takes a minute and works anywhere.",
        "Stress speeds up your heart and tightens your muscles. You can tell your body that it is safe to let go.",
        "Try one now",
        [
          "Breathe in for four counts and out for six.",
          "Name five things that you can see.",
          "Squeeze your fists, then let them go loose.",
        ],
        "If worry or sadness lasts two weeks, talk to your doctor. In a crisis, call or text 988.",
      ],
      [
        "Tres formas rápidas de calmarse",
        "Toman un minuto y sirven en cualquier lugar.",
        "El estrés acelera el corazón y tensa los músculos. Usted puede decirle a su cuerpo que ya puede relajarse.",
        "Pruebe una ahora",
        [
          "Inhale contando hasta cuatro y exhale hasta seis.",
          "Nombre cinco cosas que pueda ver.",
          "Apriete los puños y luego suéltelos.",
        ],
        "Si la preocupación o la tristeza dura dos semanas, hable con su médico. En una crisis, llame o escriba al 988.",
      ],
    ),
    worries: article(
      8,
      "MIND_BODY",
      "journal",
      [
        "Put Your Worries on Paper",
        "Writing gives a busy mind a rest.",
        "Worries grow when they go round in your head. On paper they look smaller, and the stress is easier to handle.",
        "Take five minutes",
        ["Write down all that is on your mind.", "Circle what you can change.", "Choose one small step for tomorrow."],
        "End with one thing that went well today.",
      ],
      [
        "Ponga sus preocupaciones por escrito",
        "Escribir le da un descanso a la mente.",
        "Las preocupaciones crecen cuando dan vueltas en la cabeza. En papel se ven más pequeñas y el estrés se maneja mejor.",
        "Tómese cinco minutos",
        ["Escriba todo lo que le inquieta.", "Marque lo que puede cambiar.", "Elija un pequeño paso para mañana."],
        "Termine con algo que haya salido bien hoy.",
      ],
    ),
    bedtime: article(
      9,
      "SLEEP",
      "sleep",
      [
        "A Bedtime Routine That Works",
        "Good sleep starts an hour before bed.",
        "Your body likes to know what comes next. The same quiet steps each night tell it that it is time to sleep.",
        "Wind down",
        ["Dim the lights and put the phone away.", "Wash up, stretch or read.", "Get up at the same time every day."],
        "If you snore loudly or are always tired, tell your doctor.",
      ],
      [
        "Una rutina para dormir que sí funciona",
        "El buen sueño empieza una hora antes de acostarse.",
        "Al cuerpo le gusta saber qué sigue. Los mismos pasos tranquilos cada noche le avisan que es hora de dormir.",
        "Baje el ritmo",
        [
          "Atenúe las luces y guarde el teléfono.",
          "Lávese, estírese o lea.",
          "Levántese a la misma hora todos los días.",
        ],
        "Si ronca fuerte o siempre tiene cansancio, dígaselo a su médico.",
      ],
    ),
    awake: article(
      10,
      "SLEEP",
      "night",
      [
        "Awake at Three in the Morning?",
        "What to do when sleep will not come back.",
        "Everyone wakes at night now and then. Trying hard to sleep only keeps you up longer.",
        "Take the pressure off",
        [
          "Turn the clock away.",
          "After about 20 minutes, get up and sit in dim light.",
          "Go back to bed when you feel sleepy.",
        ],
        "Ask your pharmacist before you take a sleep aid.",
      ],
      [
        "¿Se despierta a las tres de la mañana?",
        "Qué hacer cuando el sueño no regresa.",
        "A todos nos pasa de vez en cuando. Esforzarse por dormir solo alarga el desvelo.",
        "Quítese la presión",
        [
          "Voltee el reloj.",
          "Tras unos 20 minutos, levántese y siéntese con poca luz.",
          "Vuelva a la cama cuando tenga sueño.",
        ],
        "Consulte a su farmacéutico antes de tomar algo para dormir.",
      ],
    ),
    familyMeals: article(
      11,
      "FAMILY_HEALTH",
      "family",
      [
        "Why Family Meals Matter",
        "Children who eat with you learn healthy habits.",
        "It need not be dinner, and it need not be fancy. What counts is sitting down together.",
        "Keep it easy",
        ["Turn off the screens.", "Let children help cook.", "Offer new foods without pushing."],
        "A child may need ten tries to like a new food.",
      ],
      [
        "Por qué importa comer en familia",
        "Los niños que comen con usted aprenden hábitos saludables.",
        "No tiene que ser la cena ni algo especial. Lo que cuenta es sentarse juntos.",
        "Hágalo fácil",
        ["Apaguen las pantallas.", "Deje que los niños ayuden a cocinar.", "Ofrezca alimentos nuevos sin presionar."],
        "Un niño puede necesitar diez intentos para aceptar un alimento.",
      ],
    ),
    sickDays: article(
      12,
      "FAMILY_HEALTH",
      "home",
      [
        "When Someone at Home Is Sick",
        "Keep colds, flu and COVID-19 from going around.",
        "Most people get better at home with rest and plenty to drink. A few habits keep the others healthy.",
        "Slow the spread",
        [
          "Wash hands often with soap.",
          "Open a window for fresh air.",
          "Stay home until the fever has been gone for a full day.",
        ],
        "Call the doctor right away if a baby under three months has a fever. For trouble breathing, call 911.",
      ],
      [
        "Cuando alguien se enferma en casa",
        "Evite que el resfriado, la gripe o el COVID-19 se contagien.",
        "La mayoría mejora en casa con descanso y mucho líquido. Unos hábitos cuidan la salud de los demás.",
        "Frene el contagio",
        [
          "Lávense las manos seguido con jabón.",
          "Abra una ventana para ventilar.",
          "Quédese en casa hasta pasar un día entero sin fiebre.",
        ],
        "Llame al médico de inmediato si un bebé de menos de tres meses tiene fiebre. Si hay dificultad para respirar, llame al 911.",
      ],
    ),
    childCheckups: article(
      13,
      "FAMILY_HEALTH",
      "nurse",
      [
        "Checkups Help Children Grow",
        "Healthy children need to see the doctor, too.",
        "At a well-child visit the doctor checks growth, hearing, sight and learning. Your plan covers these visits.",
        "Bring along",
        ["Your child's shot record.", "Forms for school or sports.", "Your questions about sleep, food or behavior."],
        "Need a ride? Call the number on your ID card.",
      ],
      [
        "Los chequeos ayudan a crecer",
        "Los niños sanos también deben ir al médico.",
        "En el chequeo, el médico revisa el crecimiento, el oído, la vista y el aprendizaje. Su plan de salud cubre estas consultas.",
        "Lleve con usted",
        [
          "La cartilla de vacunas.",
          "Los formularios de la escuela o de deportes.",
          "Sus preguntas sobre sueño, comida o conducta.",
        ],
        "¿Necesita transporte? Llame al número de su tarjeta de identificación.",
      ],
    ),
    medicines: article(
      14,
      "OTHER",
      "medicines",
      [
        "Never Miss a Dose",
        "Medicines work best when you take them on time.",
        "Forgetting is common. A fixed place and a fixed time make it easier to stay healthy.",
        "Make it a habit",
        ["Fill a weekly pill box.", "Set an alarm on your phone.", "Order refills a week early."],
        "Do <strong>not</strong> stop a medicine without asking your doctor or pharmacist.",
      ],
      [
        "No olvide ninguna dosis",
        "Los medicamentos funcionan mejor si se toman a tiempo.",
        "Es común olvidarlos. Un lugar y una hora fijos facilitan cuidar su salud.",
        "Hágalo un hábito",
        ["Llene un pastillero semanal.", "Ponga una alarma en su teléfono.", "Pida sus resurtidos una semana antes."],
        "<strong>No</strong> deje un medicamento sin consultar a su médico o farmacéutico.",
      ],
    ),
    vaccines: article(
      15,
      "OTHER",
      "vaccine",
      [
        "Stay Up to Date on Vaccines",
        "Adults need shots, too.",
        "Vaccines lower your risk of getting very sick from flu, COVID-19 and other diseases. Many pharmacies give them without an appointment.",
        "Ask about",
        ["A flu shot each fall.", "A tetanus booster every ten years.", "Other shots for your age and health."],
        "A sore arm for a day or two is normal.",
      ],
      [
        "Mantenga sus vacunas al día",
        "Los adultos también necesitan vacunas.",
        "Las vacunas reducen el riesgo de enfermarse de gravedad por gripe, COVID-19 y otras enfermedades. Muchas farmacias las ponen sin cita.",
        "Pregunte por",
        [
          "La vacuna contra la gripe cada otoño.",
          "Un refuerzo contra el tétanos cada diez años.",
          "Otras vacunas según su edad y su salud.",
        ],
        "Es normal que el brazo duela uno o dos días.",
      ],
    ),
    visit: article(
      16,
      "OTHER",
      "checkup",
      [
        "Get More From a Doctor's Visit",
        "A little planning makes 15 minutes count.",
        "You know your health best. Your doctor can help more when you say what matters to you.",
        "Before you go",
        [
          "Write down your top three questions.",
          "List all the medicines that you take.",
          "Ask for an interpreter if you want one. It is free.",
        ],
        "Before you leave, repeat the plan in your own words.",
      ],
      [
        "Aproveche su consulta médica",
        "Con un poco de preparación, 15 minutos rinden más.",
        "Nadie conoce su salud mejor que usted. Su médico puede ayudarle más si le dice qué le importa.",
        "Antes de ir",
        [
          "Anote sus tres preguntas principales.",
          "Haga una lista de todos sus medicamentos.",
          "Pida un intérprete si lo desea. Es gratis.",
        ],
        "Antes de salir, repita el plan con sus propias palabras.",
      ],
    ),
  };
}
