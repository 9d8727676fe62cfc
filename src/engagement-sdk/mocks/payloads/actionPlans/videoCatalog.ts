/**
 * Generates the video catalog from lists of titles, one list for each topic. The place of a title
 * gives it a serial number, and from that come the video id, the thumbnail name and, where no
 * fixed one is listed, the topic id. Inserting or removing a title therefore changes the ids of
 * the titles after it in the same topic.
 */
export interface CatalogVideo {
  /**
   * Tasks refer to a video by this id; CL0031269, for instance, is in the second task of Eat
   * Healthy. It must be unique, because videoComponent uses it as a key.
   */
  topicId: string;
  /** The video host's id. */
  id: string;
  title: string;
  thumbImg?: string;
}

/**
 * Adds the serial as a number, then appends 001 as text: 100 gives "6100000100001".
 */
export const videoHostId = (serial: number) => `${6100000000 + serial}001`;

/** The first three videos of a topic with `numbered` thumbnails have one; in the other topics all do. */
const topics: { thumbnails: "numbered" | "byVideoId"; firstTopicIds: string[]; titles: string[] }[] = [
  {
    thumbnails: "numbered",
    firstTopicIds: [],
    titles: [
      "Warm Up in Five Minutes",
      "Walking With Good Form",
      "Chair Squats",
      "Wall Push-Ups",
      "Stretch Your Back",
      "Stretch Your Legs",
      "Loosen Your Shoulders",
      "Balance on One Foot",
      "Step-Ups at Home",
      "A Gentle Core Workout",
      "Dancing for Beginners",
      "Exercise While Seated",
      "Lifting With Soup Cans",
      "Using a Stretch Band",
      "Lunges Made Easy",
      "How to Hold a Plank",
      "Glute Bridges",
      "Calf Raises",
      "From Walking to Jogging",
      "Riding a Bike Safely",
      "Moving in the Water",
      "Games That Get Kids Moving",
      "A Break From Your Desk",
      "Choosing Walking Shoes",
      "Exercise on Hot Days",
      "Cool Down After a Workout",
    ],
  },
  {
    thumbnails: "numbered",
    firstTopicIds: ["CL0031269", "CL0031268", "CL0031272"],
    titles: [
      "Build a Healthy Plate",
      "Read a Food Label",
      "Cook With Less Salt",
      "Shop on a Budget",
      "Five Ways With Beans",
      "Pack a Better Lunch",
      "Roast Any Vegetable",
      "Snacks That Fill You Up",
      "Flavor Your Water",
    ],
  },
  {
    thumbnails: "numbered",
    firstTopicIds: [],
    titles: [
      "Set a Goal You Can Reach",
      "Portions by Hand",
      "Why Breakfast Helps",
      "Hungry or Just Bored?",
      "Keep a Food Diary",
      "Eating Out",
      "Calories in Drinks",
      "Slow Down at Meals",
      "When the Scale Is Stuck",
      "Handle a Craving",
      "Plan a Week of Meals",
      "Get Through the Holidays",
      "Ask Your Family for Help",
      "Fiber Keeps You Full",
      "Back on Track After a Slip",
      "Keep the Weight Off",
    ],
  },
  {
    thumbnails: "byVideoId",
    firstTopicIds: ["CL0033638", "unknownreferenceID1"],
    titles: [
      "A Wake-Up Stretch",
      "Beat the Afternoon Slump",
      "Daylight and Energy",
      "Caffeine in Good Measure",
      "Drink Enough Water",
      "The Short Nap",
      "Foods That Keep You Going",
      "A Brisk Five-Minute Walk",
    ],
  },
  {
    thumbnails: "byVideoId",
    firstTopicIds: ["CL0033441", "CL0033519"],
    titles: [
      "Breathe From Your Belly",
      "Relax Muscle by Muscle",
      "One Mindful Minute",
      "Know Your Stress Signs",
      "Write Down Your Worries",
      "Yoga for Beginners",
      "Saying No Kindly",
      "A Walk Outdoors",
      "Three Good Things",
      "Calm in a Waiting Room",
      "Reach Out to a Friend",
    ],
  },
  {
    thumbnails: "byVideoId",
    firstTopicIds: [],
    titles: [
      "A Bedtime Routine",
      "Set Up Your Bedroom",
      "Screens and Sleep",
      "Stretch Before Bed",
      "When You Can't Fall Asleep",
      "Sleep and Shift Work",
      "Snoring and Your Health",
      "Help Children Sleep",
    ],
  },
];

/** The 78 videos that plans can offer: on exercise, food, weight, energy, stress and sleep. */
export const videoCatalog: CatalogVideo[] = topics.flatMap(({ thumbnails, firstTopicIds, titles }, topic) =>
  titles.map((title, index) => {
    // Topics count from 0, so the first starts at 100 and the second at 200. A topic has room for
    // 100 titles before its serials run into the next; the longest list has 26 and ends at 125.
    const serial = (topic + 1) * 100 + index;
    const id = videoHostId(serial);
    // The third food video, serial 202, gets 700000202.jpg; from the fourth on there is none.
    const numbered = index < 3 ? `${700000000 + serial}.jpg` : undefined;
    // Fixed topic ids apply by position, and titles beyond them fall back to the serial: the
    // fourth food video becomes CL0035203.
    return {
      topicId: firstTopicIds[index] ?? `CL0035${serial}`,
      id,
      title,
      thumbImg: thumbnails === "numbered" ? numbered : `${id}.jpg`,
    };
  }),
);
