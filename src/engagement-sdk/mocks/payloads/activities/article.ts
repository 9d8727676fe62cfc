/*
 * Builds one fixed article, with its text in two forms and one picture in many sizes. The list of
 * tagged blocks is the single source of the words: asText and asHtml each turn a block's text into
 * one form, and the article joins the results, so both forms hold the same blocks in the same
 * order. The picture comes from two small tables, shapes and widths, which mapValues crosses to
 * give a crop for every pair and a preview for every shape. All of it is worked out once, when the
 * module loads, and whoever imports the article shares that one object.
 */
import { signedImage } from "./signedImage";

/** A "~" is a non-breaking space. */
const blocks: [tag: "p" | "h2", text: string][] = [
  [
    "p",
    'Ask people why they never exercise, and most will answer "I have no time" or "I am too tired." Those are valid reasons. Working, raising children and running errands can fill every waking hour, and visiting a gym may seem like another chore. Fortunately, your body does not care where you move or what clothing you are wearing.',
  ],
  [
    "p",
    'Walking is the simplest place to begin. It costs nothing, requires no lessons, and treats your joints gently. Regular walking can lower blood pressure, steady blood sugar, strengthen bones, brighten your mood and improve your sleep. You do not have to be "in shape" to collect these benefits. People who move the least usually gain the most from a small change. Spending time outdoors also helps many people feel calmer and think more clearly.',
  ],
  [
    "p",
    'A sensible target for most adults is 150~minutes of activity every week. That may sound enormous, but it comes to about 20~minutes daily, and shorter walks count toward the total. If you have heart trouble, diabetes or arthritis, ask your doctor "What is a safe start for me?" Then use the following suggestions to turn good intentions into a habit.',
  ],
  ["h2", "Start smaller than you think you <em>should</em>"],
  [
    "p",
    'Ambitious plans are exciting to make and difficult to keep. Instead of "I will walk an hour every morning," try "I will walk around the block after lunch." Choose something so manageable that you could finish it on your worst day. Whenever it has felt comfortable for a week, add another 5~minutes. Building gradually gives your muscles, joints and lungs time to adjust, and it provides a string of encouraging victories. If you use a cane, a walker or a wheelchair, the same principle applies: do slightly more than you managed yesterday.',
  ],
  ["h2", "Tie your walk to something that you already do each day"],
  [
    "p",
    'A new habit sticks best when it leans against an established one. Complete the sentence "After I do this, I will walk" with something that happens daily, such as dropping the children at school or washing the dinner dishes. Leave your sneakers beside the door, where you will notice them. You can also hide a walk inside an errand. Leave the bus one stop earlier, park farther from the supermarket entrance, or wander the hallway while you are "on hold" with an office. Even 10~minutes gathered this way will make a difference. Repeating the same routine for several weeks means you no longer need reminders.',
  ],
  ["h2", "Find the right pace for you"],
  [
    "p",
    'You do not need special equipment to measure how hard you are working. Use the "talk test" instead. At a brisk pace you can hold a conversation, but you cannot sing. If you can only manage a few words, slow down. Begin and finish each outing with 3~minutes of relaxed strolling, keeping your shoulders loose. Supportive shoes and clean, dry socks protect your feet against blisters. Forget the familiar saying "no pain, no gain." Mild soreness the following morning is normal, but sharp pain is a signal to rest. If you experience chest pressure, faintness or sudden trouble breathing, stop immediately and call 911.',
  ],
  ["h2", "Have a plan for bad weather and busy days"],
  [
    "p",
    'Sooner or later the weather will become rainy, freezing or dangerously hot. Decide beforehand what your "plan B" will be. Shopping malls, libraries and community centers are dry, level and brightly lit, and many welcome walkers before business hours. At home you can march during television commercials or dance through three favorite songs. In summer, head outside before 10~a.m. and carry drinking water. After sunset, wear something reflective and stay on familiar streets. On the days when you think "I just cannot," promise yourself five minutes. You will often keep going.',
  ],
  ["h2", "Bring someone along and keep count"],
  [
    "p",
    'Skipping a walk becomes harder when somebody is waiting. Send a quick "Walk at six?" to a neighbor, or telephone a relative and stroll together from different towns. Record every outing on a calendar, or let your phone count your steps, so that your progress becomes visible. When you miss a day, avoid telling yourself "I blew it." Say "I will go tomorrow," and mean it. After 6~weeks or so, many people discover that "I have to walk" has quietly turned into "I get to walk," and that is when the habit belongs to you.',
  ],
];

/**
 * Drops the emphasis tags, so that "you <em>should</em>" reads "you should". The pattern knows
 * only the bare em tag, in lower case and without attributes; any other markup put into a block
 * would show up as text.
 */
const asText = (text: string) => text.replace(/<\/?em>/g, "").replace(/~/g, " ");
/**
 * Keeps the em tags, since they are wanted as markup, and for that reason does not escape "<", ">"
 * or "&". A block must therefore hold no such character apart from those tags. "150~minutes"
 * becomes "150&nbsp;minutes", and straight quotes become &quot;.
 */
const asHtml = (text: string) => text.replace(/"/g, "&quot;").replace(/~/g, "&nbsp;");

/**
 * Goes into the image's id, the crop addresses and the preview addresses, so the three agree.
 */
const IMAGE_ID = "1140860067";

/**
 * The keys name the crops and previews and also become the first part of a preview's host name, so
 * they must stay valid there. aspectRatio is the name used in addresses; heightPerWidth is the
 * factor that turns a width into a height and has to match it.
 */
const shapes = {
  classic: { aspectRatio: "ThreeToTwo", heightPerWidth: 2 / 3 },
  square: { aspectRatio: "OneToOne", heightPerWidth: 1 },
  standard: { aspectRatio: "FourToThree", heightPerWidth: 3 / 4 },
  wide: { aspectRatio: "SixteenToNine", heightPerWidth: 9 / 16 },
};
/**
 * Widths in pixels. Each key becomes both the name of a crop and its size member.
 */
const widths = { large: 1200, medium: 600, small: 256, thumbnail: 64 };

/**
 * Makes a new object with the same keys in the same order and leaves the record alone. The
 * callback gets the key as its second argument, which is how a crop learns its size and a preview
 * its type. The result is typed by plain string keys, so the compiler will not notice a misspelled
 * shape or size.
 */
const mapValues = <T, U>(record: Record<string, T>, map: (value: T, key: string) => U) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value, key)]));

/**
 * The nested mapValues calls give 4 shapes times 4 widths, so 16 crops, reached as
 * imageCrops.wide.medium. Heights are rounded down to whole pixels: wide at 600 gives 337.5 and so
 * 337, classic at 256 gives 170. Previews are 300 wide throughout, which makes the wide one 168
 * high.
 */
const image = {
  id: IMAGE_ID,
  imageCrops: mapValues(shapes, ({ aspectRatio, heightPerWidth }) =>
    mapValues(widths, (width, size) => ({
      aspectRatio,
      height: Math.floor(width * heightPerWidth),
      width,
      size,
      uri: signedImage(aspectRatio, width, IMAGE_ID),
    })),
  ),
  previews: mapValues(shapes, ({ aspectRatio, heightPerWidth }, previewType) => ({
    aspectRatio,
    height: Math.floor(300 * heightPerWidth),
    previewType,
    uri: `https://${previewType}.previews.example.org/${IMAGE_ID}.jpg`,
    width: 300,
  })),
};

/**
 * In text the tags are dropped, so a heading is a line like any other, and the lines are parted by
 * a bare newline. In textWithHtml each block is wrapped in its own tag, and a blank stands before
 * each newline.
 */
export const article = {
  id: "CL0033625",
  title: "Make Walking Your Daily Lift",
  subtitle: "Five simple ideas can turn a short stroll into a habit that will stick.",
  byline: "Dana Okafor",
  text: blocks.map(([, text]) => asText(text)).join("\n"),
  textWithHtml: blocks.map(([tag, text]) => `<${tag}>${asHtml(text)}</${tag}>`).join(" \n"),
  contentProvider: "Goodwell",
  copyright: "© 2020 Goodwell Media. All rights reserved. Used under a contract.",
  images: [image],
  createdAt: "2019-11-26T16:04:44.287Z",
  updatedAt: "2020-03-17T19:45:10.918Z",
  brand: { name: "Health", logo: "https://assets.example.org/logos/health.png" },
  brandSlug: "health",
  contentType: "article",
};
