// Presents for the singer Undravel in a garden, with nine lines. Besides free games there are two bonus games: in one
// the player opens some of seven boxes, in the other the player chooses a gift.
#include "records/slots/games/slot_ostrevik.h"

#include "records/slots/selector.h"
#include "records/slots/usual.h"

namespace slots {

namespace ostrevik {

constexpr Name font = "remainingNum";

constexpr Caption figures(Area at, int size, Name face = "chineseFont") { return {.at = at, .size = {size}, .side = Side::Centre, .font = face}; }

// Gives the symbols of this slot one common rate and one common way of showing, so that the table
// of symbols only has to name code, picture and clip.
constexpr Symbol symbol(Name code, Name picture, Name clip) { return {code, picture, clip, 10_fps, stays}; }

// A bonus stage in which only covers that the player has picked show their amounts, in the middle of the cover.
RevealSpec stage(Name back, std::vector<Cover> covers, Hint tip, Opening opening, std::vector<int> times) {
    // Both bonus games are built here and differ only in the arguments, so a change to the panel,
    // the rate or the figures reaches both. The number's area runs from -70 to 70 and from -60 to
    // 60, which puts its centre on the middle of the cover.
    return {.back = {back, 960, 570},
            .covers = std::move(covers),
            .coverRate = 8,
            .hints = {tip},
            .opening = opening,
            .prizes = {{.kind = winsMoney, .values = std::move(times), .result = figures({125, 240, 700, 120}, 60, font)}},
            .number = figures({-70, -60, 140, 120}, 50, "bonusTxt"),  // as wide as the plate of the smallest box
            .result = {.panel = {"bgResult", 620, 300}, .middle = {480, 250}}};
}

std::vector<Cue> cues(const SlotSpec& game) {
    const Name start = named(game, "spinbtn"), turning = named(game, "wheelspin"), freeMusic = named(game, "freespinbg");
    // Some events have two entries because a cue carries one sound. At the bonus, one stops the
    // effects and the other deals with the main theme. At freeMusic, the main theme comes first
    // with Stop::itself, then the theme of the free games. Keep such pairs together when changing
    // either.
    return {{Event::click, named(game, "betSelect")}, {Event::lineUp, named(game, "lineSelect")},
            spinOf(Event::spin, start, turning),
            {Event::landed, "", Stop::effects},
            {Event::drawFailed, "", Stop::effects},
            commonCount(Stop::nothing),
            countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects},
            jackpotFanfare,
            {Event::intro, named(game, "freegametxtsound"), Stop::effects, forever},
            {Event::bonus, "", Stop::effects},
            musicOf(Event::bonus, music, Stop::itself),
            musicOf(Event::bonusOver, music, Stop::music),
            musicOf(Event::freeMusic, music, Stop::itself),
            musicOf(Event::freeMusic, freeMusic),
            spinOf(Event::freeSpin, start, turning),
            musicOf(Event::totalCounted, music),
            musicOf(Event::freeOver, freeMusic, Stop::itself)};
}

std::vector<Asset> assets() {
    AssetList own;
    // The braces copy both bonuses, but `stage` is a reference, so the copies still lead to the
    // same two stage objects.
    for (const Bonus& bonus : {pickBox, sendGift}) {
        for (const auto& [kind, key, size] : assetsOf(bonus.stage)) own.add(kind, key, size);
        own.add(Asset::sound, bonus.music);
    }
    // The spec of the screen does not mention these clips, so they have to be listed here to be
    // among its assets.
    for (const ClipArt& clip : {freeTitle.clip, pickBox.title.clip, sendGift.title.clip, boxShine, lantern, butterfly})
        own.add(Asset::clip, clip.prefix, clip.size);
    own.add(Asset::sound, lineWin);
    return own.list;
}

}  // namespace ostrevik

// `pickBox` in the header refers to this object before it is initialised. It must therefore be
// defined above the screen, whose initialiser reads the stage through assets(). There are seven
// covers and seven values, and `boxShineAt` in the header holds seven spots as well, so a change
// in the number of boxes concerns all three lists.
const RevealSpec ostrevik::pickBoxGame = ostrevik::stage(
    "pickbox_bg",
    {{{51, 45, 148, 120}, "closedBox1", "box1_"}, {{227, 4, 168, 210}, "closedBox2", "box2_"}, {{436, 5, 200, 210}, "closedBox3", "box3_"},
     {{668, 16, 254, 208}, "closedBox4", "box4_"}, {{31, 285, 260, 266}, "closedBox5", "box5_"}, {{327, 286, 284, 296}, "closedBox6", "box6_"},
     {{632, 309, 300, 276}, "closedBox7", "box7_"}},
    {{"clickonBox", 540, 80}, {210, 196}}, {.rate = 10, .sound = "slot_ostrevik_openbox"}, {1, 1, 2, 2, 3, 5, 8});

// Five values stand against three covers, so the values do not belong to particular gifts. The
// covers' x values 220, 480 and 740 lie evenly about 480, the middle of the background. Like the
// stage above, this has to be defined before the screen.
const RevealSpec ostrevik::sendGiftGame = ostrevik::stage(
    "sendgift_bg", coversAt({210, 190}, {{220, 440}, {480, 455}, {740, 440}}, 3), {{"chooseGift", 640, 80}, {160, 4}},
    {.clip = "bonus_burst_", .rate = 16, .size = {380, 380}, .sound = "slot_ostrevik_giftOpens"}, {5, 8, 10, 15, 25});

// Only the id is set at the start, not a finished template, so whatever the lambda leaves out
// keeps the default of SlotSpec.
extern const SlotSpec slot_ostrevikScreen = copyWith(SlotSpec{.id = "slot_ostrevik"}, [](SlotSpec& game) {
    game.versions = {"3001001", "3001001", "3001003", "5001001"};
    using ostrevik::figures, ostrevik::symbol;
    // The codes B1, B2 and B3 must agree with `giftSymbol`, `fewBoxesSymbol` and `manyBoxesSymbol`
    // in the header.
    game.symbols = {symbol("S1", "ostrevik_hobrenn", "hobrenn_"), symbol("W1", "ostrevik_box", "gift_"),
                    symbol("B1", "ostrevik_undravel", "undravel_"), symbol("B2", "ostrevik_pearl", "pearl_"),
                    symbol("B3", "ostrevik_peipagirl", "peipagirl_"), symbol("J1", "ostrevik_bonus", "bow_"),
                    symbol("A", "ostrevik_peipa", "peipa_"), symbol("B", "ostrevik_scroll", "scroll_"),
                    symbol("C", "ostrevik_wheel", "wheel_"), symbol("D", "ostrevik_fan", "fan_"),
                    symbol("E", "ostrevik_window", "window_"), symbol("F", "ostrevik_comb", "comb_"),
                    symbol("G", "ostrevik_cup", "cup_"), symbol("H", "ostrevik_mirror", "mirror_")};
    game.payback = {.payoutPercent = 76};
    game.lines = {.count = 9, .picture = "line#", .left = 45, .right = 887, .y = {332, 245, 415, 176, 218, 210, 215, 215, 200},
                  .box = "number#_", .boxSize = {26, 24}, .boxX = {52}, .boxes = {{4, 6, 2, 8, 1, 9, 3, 7, 5}},
                  .frames = {.unplayed = LineBoxFrames::hidden, .unplayedInFree = LineBoxFrames::hidden, .allAtEntry = false},
                  .shapes = {{2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
                             {1, 1, 2, 3, 3}, {3, 3, 2, 1, 1}, {2, 1, 2, 3, 2}, {2, 3, 2, 1, 2}},
                  .boxTops = {{180, 213, 248, 302, 335, 368, 418, 453, 488}}};
    // The lowest five units of each cell's picture are a bar that separates the cell from the next one.
    game.reel = {.at = {75, 170}, .pitch = {166, 119}, .cell = {148, 119}, .slowedBy = {scatter}, .runIn = longGlide};
    // The plates have the size of a reel cell, 148 by 119, and must change with it.
    game.winFrame = {.line = "frame#_", .plate = {"wonPlate", 148, 119}, .freePlate = {"wonPlate", 148, 119}};
    game.show = {.firstBeats = 3, .lit = 0b1001};
    game.cues = ostrevik::cues(game);
    game.free = {.award = 10, .multiplier = 2,
                 .counter = {.games = {{"freeGameRemainingTxt", 306, 96}, {296, 70}, figures({490, 76, 100, 80}, 60, ostrevik::font)}},
                 .sweeps = false};
    game.total = totalOnly(ostrevik::font, "totalWin");
    game.guide = {.page = named(game, "gameGuide#"), .pages = 5};
    game.scene = {{Role::back, {"ostrevik_bg", 960, 570}}, {Role::freeBack, {"ostrevik_bg2", 960, 570}}, {Role::reels}, {Role::lines},
                  {Role::boxes}, {Role::logo, {"slot_ostrevikLogo", 316, 88}, {292, 84}}, {Role::grand}, {Role::major}, {Role::minor},
                  {Role::frames},
                  {Role::lineCount, {"line", 146, 32}, {6, 533}}, {Role::bet, {"linebet", 190, 32}, {156, 533}},
                  {Role::linePlus, {"btn_line", 110, 88}, {9, 552}}, {Role::betPlus, {"btn_minus", 110, 88}, {124, 552}},
                  {Role::betMax, {"btn_plus", 110, 88}, {238, 552}}, {Role::win, {"wins", 276, 100}, {356, 536}},
                  {Role::automatic, {"btn_auto", 120, 92}, {638, 544}}, {Role::spin, {"btn_spin", 196, 160}, {762, 480}}};
    // Has the size of the spin button, 196 by 160, and no position of its own.
    game.stopButton = {"btn_stop", 196, 160};
    game.meters = metersAt({26, 101, 256, 45}, {618, 101, 152, 45}, {796, 101, 152, 45});
    // Applies to the meter made from the first area, the widest with 256, and must follow the
    // assignment that creates the list.
    game.meters.front().fontSize = 35;
    // These areas count from the corner of their box in the scene, not from the screen's: the
    // figures for the lines end at 74 + 64 = 138 in a box 146 wide, and those for the win end at
    // 46 + 50 = 96 in one 100 high.
    game.bar = {.lines = barDigits({74, 0, 64, 32}, 26), .bet = barDigits({96, 0, 86, 32}, 26),
                .total = barDigits({76, 6, 192, 46}, 26), .win = barDigits({76, 46, 192, 50}, 28, Side::Centre, 0xffea00)};
    game.payLineY = 140;
    // fillTotal stands on both sides of the bonus, so the total is brought up to date before the
    // stage opens and again after it. Free games open only after that.
    game.steps = {Step::awards, Step::wins, Step::firstPass, Step::collect, Step::payJackpot, Step::fillTotal,
                  Step::bonus, Step::fillTotal, Step::openFree, Step::intro};
    // Agrees with the steps above, where collect comes before the bonus. The two settings have to
    // be changed together.
    game.counts.collect = Collect::beforeBonus;
    game.moreAssets = ostrevik::assets();
});

}  // namespace slots
