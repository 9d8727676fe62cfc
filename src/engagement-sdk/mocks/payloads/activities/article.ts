import { signedImage } from "./signedImage";

/** A "~" is a non-breaking space. */
const blocks: [tag: "p" | "h2", text: string][] = [
  [
    "p",
    'Ask ten people why they do not exercise, and most will say "I have no time" or "I am too tired." Those are good reasons. Work, children and errands can fill a day from end to end, and a trip to the gym may seem like one more chore. Yet your body does not care where you move or what you wear while you do it.',
  ],
  [
    "p",
    'Walking is the simplest place to begin. It costs nothing, it needs no lessons, and it is easy on the joints. A regular walk can lower blood pressure, steady blood sugar, lift your mood and help you sleep. You do not have to be "in shape" to get these benefits. People who move the least have the most to gain from a small change.',
  ],
  [
    "p",
    'A good goal for most adults is 150~minutes of activity a week. That may sound like a lot, but it comes to about 20~minutes a day, and short walks add up. If you have heart trouble, diabetes or joint pain, ask your doctor "What is a safe start for me?" Then use the five ideas below to turn a wish into a habit.',
  ],
  ["h2", "Start smaller than you think you <em>should</em>"],
  [
    "p",
    'Big plans are fun to make and hard to keep. Instead of "I will walk an hour every day," try "I will walk to the corner and back after lunch." Pick a goal so small that you could meet it on your worst day. When it has felt easy for a week, add 5~minutes. Going slowly gives your feet, knees and lungs time to catch up, and it gives you a string of wins to build on. If you use a cane, a walker or a wheelchair, the same rule holds: do a little more than you do now, and do it often.',
  ],
  ["h2", "Tie your walk to something that you already do each day"],
  [
    "p",
    'A new habit sticks best when it leans on an old one. Finish the sentence "After I do this, I will walk" with something that happens daily, such as dropping the children at school or washing the dinner dishes. Leave your shoes by the door, where you will see them. You can also hide a walk inside an errand. Get off the bus one stop early, park at the far end of the lot, or pace the hall while you are "on hold" with an office. Even 10~minutes gained this way will count toward your week.',
  ],
  ["h2", "Find the right pace for you"],
  [
    "p",
    'You do not need a watch to know how hard you are working. Use the "talk test" instead. At a brisk pace you can talk, but you cannot sing. If you can only get out a few words, slow down. Begin and end each walk with 3~minutes of easy strolling, keep your head up, and let your arms swing. Forget the old saying "no pain, no gain." Mild soreness on the next day is normal, but sharp pain is a sign to rest. If you feel chest pain, faintness or sudden trouble breathing, stop and call 911.',
  ],
  ["h2", "Have a plan for bad weather and busy days"],
  [
    "p",
    'Sooner or later it will rain, snow or get too hot. Decide now what your "plan B" will be. Malls, large stores and community centers are dry, level and well lit, and many open early for walkers. At home you can march in place during a show or dance to three songs. In summer, go out before 10~a.m. and take water along. After dark, wear something bright and stay on streets that you know. On the days when you think "I just cannot," promise yourself five minutes. You will often keep going.',
  ],
  ["h2", "Bring someone along and keep count"],
  [
    "p",
    'It is harder to skip a walk when a friend is waiting. Send a quick "Walk at six?" to a neighbor, or call a relative and stroll together from two different towns. Mark each walk on a calendar, or let your phone count your steps, so that you can see how far you have come. When you miss a day, do not tell yourself "I blew it." Say "I will go tomorrow," and mean it. After 6~weeks or so, many people find that "I have to walk" has quietly turned into "I get to walk," and that is when the habit is yours.',
  ],
];

const asText = (text: string) => text.replace(/<\/?em>/g, "").replace(/~/g, " ");
const asHtml = (text: string) => text.replace(/"/g, "&quot;").replace(/~/g, "&nbsp;");

const IMAGE_ID = "1140860067";

const shapes = {
  classic: { aspectRatio: "ThreeToTwo", heightPerWidth: 2 / 3 },
  square: { aspectRatio: "OneToOne", heightPerWidth: 1 },
  standard: { aspectRatio: "FourToThree", heightPerWidth: 3 / 4 },
  wide: { aspectRatio: "SixteenToNine", heightPerWidth: 9 / 16 },
};
const widths = { large: 1200, medium: 600, small: 256, thumbnail: 64 };

const mapValues = <T, U>(record: Record<string, T>, map: (value: T, key: string) => U) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value, key)]));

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
