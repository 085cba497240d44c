// A pool before sunrise. White lotuses win free games, each with a multiplier. Pink lotuses lead to a stage with eight
// buds, of which the player opens four.
#include "records/slots/games/slot_bervasque.h"

#include "records/slots/selector.h"

namespace slots {

// Makes the covers of the bonus stage. They differ only in their place: size, clips and offset are
// shared, so a new bud needs just one more pair in the list.
static std::vector<Cover> lotusBuds() {
    std::vector<Cover> buds;
    // Only the first place names its type. The element type of the list is deduced from it, and
    // the bare pairs are converted to it.
    for (const auto [x, y] : {Spot{143, 228}, {320, 273}, {120, 350}, {300, 398}, {480, 360}, {680, 378}, {702, 270}, {495, 245}})
        buds.push_back({{x, y, 140, 86}, "bling_", "close_", {0, -11}});
    return buds;
}

// One maker for the figures of the bonus results and of the free game counters, so that they are
// all centred in their area in the same way.
constexpr Caption lotusFigures(Area at, int size, Name font) { return {.at = at, .size = {size}, .side = Side::Centre, .font = font}; }

// Has to stay above slot_bervasqueScreen, which reads it through lotusAssets while globals are
// initialised. Repeated prize values are part of the odds if entries are drawn evenly: of the
// seven entries for free games four are 5, so 5 would come four times in seven and 20 once.
// Removing duplicates would change that. The number of picks also decides which pick_# pictures
// lotusAssets lists.
const RevealSpec bervasque::bonusGame{
    .back = {"slot_bervasque_featureGameBG", 960, 570},
    .picks = 4,
    .covers = lotusBuds(),
    .coverRate = 6,
    .opening = {"explo_", 6_fps, {320, 239}, {0, 11.5}, "slot_bervasque_touchlotus"},
    .prizes = {{.kind = winsTimes, .values = {2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 5, 5, 5, 5, 5, 5, 5, 5, 10, 10, 10, 10, 20, 20, 50, 100},
                .picture = {"bet_#x", 132, 64}, .form = "", .result = lotusFigures({200, 140, 320, 75}, 55, "slot_bervasque_bonusNum")},
               {.kind = winsGames, .values = {5, 5, 5, 5, 10, 15, 20},
                .picture = {"txt_free#", 132, 64}, .form = "", .result = lotusFigures({172, 198, 160, 80}, 55, "slot_bervasque_bonusNum")}},
    .rest = {.coverAlpha = 0.5},
    .result = {.panel = {"board", 680, 380}, .sound = "slot_bervasque_bonusBoxReveal"}};

// Lists what the bonus stage and the gold frame need beyond the fields of the screen's record.
// Sizes and keys come from the constants in the header, so a changed picture is changed there
// only.
static std::vector<Asset> lotusAssets() {
    using namespace bervasque;
    AssetList assets{assetsOf(bervasque::bonusGame)};
    // picksLeft is left out here because its key holds a # that must first be replaced by a
    // number.
    for (const bervasque::Sign& sign : {upperBar, lowerBar, firstTitle, laterTitle, picksCaption}) assets.add(sign.art);
    // The upper limit is included, since the count runs from all picks left down to none: with
    // four picks this adds five pictures, for 4, 3, 2, 1 and 0.
    for (int left = 0; left <= bervasque::bonusGame.picks; ++left)
        assets.add({numbered(picksLeft.art.key, left), picksLeft.art.width, picksLeft.art.height});
    assets.add(Asset::clip, goldFrame.prefix, goldFrame.size);
    return assets.list;
}

extern const SlotSpec slot_bervasqueScreen = copyWith(hiddenLogoSlot("slot_bervasque"), [](SlotSpec& game) {
    game.versions = {"3001003", "3001003", "3001004", "5001001"};
    game.symbols = withLetters({{"S1", "icon_whiteLotus", "whiteLotus_", 10_fps, stays},
                                {"W1", "icon_bervasque", "bervasque_", 10_fps, stays}, blinking("A", "A"),
                                blinking("B", "B"), blinking("C", "C"), blinking("D", "D"), blinking("E", "E")},
                               "FGHIJK");
    game.payback = {.payoutPercent = 140};
    game.reel.at = {128, 151};
    // Only the distance across is changed; the distance down stays as hiddenLogoSlot set it.
    game.reel.pitch.x = 143;
    game.reel.slowedBy = {scatter, wild};
    game.winFrame.scatterInFree = false;
    // Replaces the whole record, so nothing of the base's lines survives. The y list and the
    // shapes have 25 entries each and must keep the length of count. A shape gives the row on each
    // reel, counted from the top: {1, 2, 3, 2, 1} falls from the top row to the bottom one and
    // rises again. The boxes touch the lines' ends: on the left 36 + 70 = 106, on the right both
    // start at 852.
    game.lines = {.count = 25, .picture = "line_#", .left = 106, .right = 852,
                  .y = {345, 218, 474, 154, 275, 273, 376, 186, 402, 250, 281, 402, 250, 378, 155, 185, 336, 274, 376, 338, 217, 251, 250, 273, 337},
                  .box = "no#_", .boxSize = {70, 30}, .boxX = {36, 852}, .boxY = 145, .boxPitch = 32, .boxes = halvedBoxes,
                  .frames = {.allAtEntry = false},
                  .shapes = {{2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
                             {2, 1, 1, 1, 2}, {2, 3, 3, 3, 2}, {1, 1, 2, 3, 3}, {3, 3, 2, 3, 3}, {2, 3, 2, 1, 2},
                             {2, 2, 3, 2, 2}, {3, 2, 2, 2, 3}, {1, 2, 2, 2, 1}, {3, 2, 3, 2, 3}, {1, 2, 1, 2, 1},
                             {1, 1, 2, 1, 1}, {2, 2, 2, 3, 3}, {2, 2, 1, 2, 2}, {2, 3, 2, 3, 2}, {2, 2, 3, 3, 3},
                             {1, 3, 3, 3, 1}, {3, 1, 1, 1, 3}, {1, 3, 1, 3, 1}, {2, 1, 2, 1, 2}, {3, 3, 2, 2, 2}}};
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_bervasque_scatterTrigger"},
                      {.fact = Fact::won, .symbols = {scatter}, .sound = "slot_bervasque_scatterWin"},
                      {.fact = Fact::won, .symbols = {wild}, .sound = "slot_bervasque_wildWin"},
                      {.sound = "slot_bervasque_freeSpinWin", .heard = Heard::inFree},
                      {.sound = "slot_bervasque_smallWin"}};
    replaceCues(game, {commonCount(Stop::effects), musicOf(Event::freeMusic, "slot_bervasque_freegameBgMusic"),
                       musicOf(Event::bonus, "slot_bervasque_bonusGameMusic"), {Event::bonusOver, "", Stop::music}});
    constexpr Name figures = "slot_bervasque_freeSpinNum";
    // Both titles stand at the same place and the two number areas overlap, so the counters would
    // cover each other if shown at once.
    game.free.counter = {{{"txt_remaining", 280, 144}, {340, 70}, lotusFigures({380, 19, 200, 150}, 58, figures)},
                         {{"txt_multiplier", 280, 96}, {340, 70}, lotusFigures({405, 19, 200, 150}, 58, figures)}};
    game.free.award = 8;
    // Repeats matter here too: in an even draw 2 comes three times in seven, and 5 once.
    game.free.multipliers = {1, 2, 2, 2, 3, 3, 5};
    // Scatters are not the only way to free games, as bonusGame also has prizes of the kind
    // winsGames.
    game.free.afterAnyBonus = true;
    game.guide.pages = 5;
    // The parts of the bar adjoin: the minus button ends at 3 + 50 = 53, where the line box
    // starts, and that box ends at 53 + 106 = 159, where the plus button starts. Widening one part
    // means moving those to its right.
    game.scene = {{Role::back, {"slot_bervasque_bg", 960, 570}}, {Role::freeBack, {"slot_bervasque_freegameBg", 960, 570}},
                  {Role::logo, {"slot_bervasque_logo", 220, 78}, {370, 75}}, {Role::reels}, {Role::boxes}, {Role::lines},
                  {Role::minor}, {Role::major}, {Role::frames},
                  {Role::lineCount, {"linesBox", 106, 74}, {53, 563}}, {Role::lineMinus, {"btn_minus", 50, 64}, {3, 568}},
                  {Role::linePlus, {"btn_plus", 50, 64}, {159, 568}}, {Role::bet, {"linebetsBox", 106, 74}, {263, 563}},
                  {Role::betMinus, {"btn_minus", 50, 64}, {213, 568}}, {Role::betPlus, {"btn_plus", 50, 64}, {369, 568}},
                  {Role::win, {"betwinBox", 186, 74}, {422, 563}}, {Role::automatic, {"btn_auto", 172, 74}, {611, 563}},
                  {Role::spin, {"btn_spin", 172, 74}, {786, 563}}};
    game.stopButton = {"btn_stop", 172, 74};
    // These are places on the screen, not offsets within the boxes, so they must move with the
    // boxes in the scene above. The bet figures, for example, start at 283, which is 20 inside the
    // box at 263.
    placeReadouts(game, {.lines = {72, 595, 65, 35}, .bet = {283, 595, 65, 35}, .total = {478, 569, 120, 33},
                         .win = {473, 590, 125, 45}, .selectedSize = 25, .totalSize = 23, .winSize = 28});
    game.bar.win.colour = 0xffe400;
    // Each sign lies 7 to the left of its figures' area and 24 above it: 730 - 7 = 723 and 70 - 7
    // = 63, with 98 - 24 = 74 for both.
    game.meters = {{Role::major, {730, 98, 166, 45}, {"major", 180, 76}, {723, 74}},
                   {Role::minor, {70, 98, 166, 45}, {"minor", 180, 76}, {63, 74}}};
    game.steps = gatheringSteps;
    game.moreAssets = lotusAssets();
});

}  // namespace slots
