/*
 * Builds the records of slots with fifty lines, in steps that depend on each other. `fiftyWilds`
 * comes first, because `fiftyLineSlot` takes from its result the font for the bar of the free
 * games and the assets to load. If the game has twisters, `asTwisterGame` then adapts the model
 * and takes the double-up away. `setScene` follows, since it reads the place of the reels and,
 * through `placeBar`, whether a double-up needs its button.
 */
#include "records/slots/fiftyLines.h"

namespace slots {

namespace {

// The side of a square cell and also the vertical pitch, so the cells of a column touch, and a
// wild 3 * 132 = 396 high covers the column exactly.
constexpr int fiftyCell = 132;

// Lines 1 to 25 start at the left boxes, the others end at the right ones.
LineSpec fiftyLines() {
    return {.count = 50, .picture = "line#", .left = 110, .right = 842,
            .y = {363, 234, 491, 171, 284, 289, 379, 186, 421, 232, 395, 421, 203, 362, 250, 219, 296, 289, 361, 288, 234, 235, 234, 289, 290,
                  171, 284, 286, 187, 233, 203, 286, 286, 287, 362, 234, 362, 218, 286, 234, 418, 234, 420, 235, 422, 287, 361, 295, 283, 289},
            .box = "no#_", .boxSize = {50, 16}, .boxX = {63, 842}, .boxY = 167, .boxPitch = 16,
            .boxes = {{4, 8, 13, 16, 2, 15, 22, 21, 18, 24, 10, 6, 1, 7, 11, 25, 19, 20, 23, 14, 3, 17, 9, 12, 5},
                      {26, 29, 31, 38, 40, 42, 44, 49, 46, 36, 34, 33, 50, 32, 35, 37, 47, 48, 45, 43, 41, 39, 30, 28, 27}},
            .frames = {.won = 1, .between = 0},
            .shapes = {{2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
                       {2, 1, 1, 1, 2}, {2, 3, 3, 3, 2}, {1, 1, 2, 3, 3}, {3, 3, 2, 3, 3}, {2, 1, 2, 3, 2},
                       {2, 3, 2, 3, 2}, {3, 2, 2, 2, 3}, {1, 2, 2, 2, 1}, {3, 2, 3, 2, 3}, {1, 2, 1, 2, 1},
                       {1, 1, 2, 1, 1}, {3, 3, 2, 1, 1}, {2, 2, 1, 2, 2}, {2, 2, 3, 2, 2}, {3, 1, 1, 1, 3},
                       {1, 3, 3, 3, 1}, {1, 1, 3, 1, 1}, {3, 3, 1, 3, 3}, {2, 1, 2, 1, 2}, {2, 3, 2, 1, 2},
                       {3, 2, 1, 1, 1}, {1, 2, 3, 3, 3}, {1, 1, 1, 2, 3}, {3, 3, 3, 2, 1}, {1, 2, 2, 2, 3},
                       {3, 2, 2, 2, 1}, {1, 1, 2, 2, 2}, {2, 1, 2, 2, 2}, {2, 2, 2, 1, 2}, {3, 3, 2, 2, 2},
                       {2, 1, 3, 1, 2}, {2, 3, 2, 2, 2}, {2, 2, 1, 1, 1}, {2, 1, 1, 2, 3}, {2, 3, 3, 2, 1},
                       {2, 2, 3, 3, 3}, {1, 3, 1, 3, 1}, {3, 2, 3, 3, 3}, {1, 2, 1, 1, 1}, {2, 2, 2, 3, 3},
                       {2, 2, 2, 1, 1}, {2, 2, 2, 3, 2}, {3, 1, 3, 1, 3}, {3, 2, 1, 2, 1}, {2, 3, 1, 3, 2}}};
}

// Cues without a sound are there for what they stop. The sound of `count` repeats forever, for
// example, and the cue for `counted` ends it.
std::vector<Cue> fiftyCues(const SlotSpec& game) {
    return {{Event::click, named(game, "btn_click")},
            {Event::spin, named(game, "startSpin"), Stop::everything},
            {Event::landed, "", Stop::effects},
            {Event::drawFailed, "", Stop::effects},
            {Event::count, named(game, "moneyloop"), Stop::effects, forever},
            {Event::counted, "", Stop::effects},
            jackpotFanfare,
            musicOf(Event::freeMusic, named(game, "freeGameMusic"), Stop::effects),
            {Event::freeOver, "", Stop::everything},
            {Event::guideClosed, "", Stop::music},
            {Event::doubleUp, "", Stop::effects},
            musicOf(Event::doubleUpOpened, named(game, "gambleBgmusic")),
            {Event::guessWon, named(game, "gameWin")},
            {Event::guessLost, named(game, "gameLose")},
            {Event::take, "", Stop::music},
            {Event::doubleUpLost, "", Stop::music}};
}

// Collects what the features name outside the record's other fields. A picture or sound added to
// `FiftySpec` must be added here too, or it does not get into `moreAssets`.
std::vector<Asset> fiftyAssets(const FiftySpec& wilds) {
    AssetList assets;
    for (const WildReelsSpec* reels : {&wilds.paid, &wilds.free})
        for (const auto& [kind, key, size] : assetsOf(*reels)) assets.add(kind, key, size);
    for (const Name sound : {wilds.paidSound, wilds.freeSound, wilds.twisters.sound}) assets.add(Asset::sound, sound);
    assets.add(Asset::clip, wilds.twisters.clip.prefix, wilds.twisters.clip.size);
    assets.add(wilds.scatter.frame);
    // `then` is a bare name without a size, so the clip is taken to be as large as a cell.
    assets.add(Asset::clip, wilds.scatter.then, {fiftyCell, fiftyCell});
    addAssets(assets, wilds.end);
    return assets.list;
}

}  // namespace

WildReelsSpec tallWild(Name clip, double rate, Name opening, double openingRate) {
    return {.columns = {}, .cell = {clip, fiftyCell, 3 * fiftyCell}, .rate = rate, .opening = opening, .openingRate = openingRate};
}

FiftySpec fiftyWilds(Name id) {
    const SlotSpec game{.id = id};
    const Caption  multiplier{.at = {184, 103, 200, 170}, .size = {145}, .side = Side::Centre, .font = named(game, "Font")};
    const auto     apart = [](WildReelsSpec& reels) { reels.ahead = 0.4; };
    return {.paid = tallWild("tallWild_", 10_fps), .free = copyWith(tallWild("tallWild_", 12_fps), apart),
            .paidSound = named(game, "wildWin"), .freeSound = named(game, "wildWin"),
            .end = {.multiplier = multiplier, .sound = named(game, "winFeature")}};
}

SlotSpec fiftyLineSlot(Name id, const FiftySpec& wilds) {
    SlotSpec game{.id = id};
    game.lines = fiftyLines();
    // Columns 132 wide at a pitch of 143 leave gaps of 11. The reels end at 126 + 4 * 143 + 132 =
    // 830, short of the right boxes at 842.
    game.reel = {.at = {126, 171}, .pitch = {143, fiftyCell}, .cell = {fiftyCell, fiftyCell}, .scatterSound = named(game, "scatter"),
                 .landSound = named(game, "stopSpin"), .lastScatterFrom = 3, .resultAfter = 1};
    game.winFrame = {.outlined = false, .lit = false, .inPlainFree = false};
    game.show.firstBeats = 1;
    game.winSounds = {{.fact = Fact::games, .sound = named(game, "scatterTrigger"), .also = named(game, "scatterWin")},
                      {.fact = Fact::won, .symbols = {scatter}, .sound = named(game, "scatterWin"),
                       .heard = Heard::inPaidOrWithBonus},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin")},
                      {.sound = named(game, "smallWin")}};
    game.cues = fiftyCues(game);
    game.free = {.award = 10, .bar = {.picture = {"freeGameBar", 960, 90}, .comesFrom = -67, .leavesTo = -67}, .moreAtOnce = false};
    // Must follow the assignment to `game.free`, which replaces the whole bar and would erase
    // these numbers.
    writeFreeBar(game, wilds.end.multiplier.font, 40, {92, 25, 120, 55}, {723, 25, 175, 55});
    game.doubleUp = {.panel = hiLoLadder(), .background = {named(game, "gambleBg"), 960, 570}};
    game.guide = {.page = named(game, "gameGuide#"), .pages = 4, .back = {"btn_return", 162, 69}, .backward = {"btn_previous", 218, 69},
                  .forward = {"btn_forward", 218, 69}, .backInMiddle = true, .margin = 170, .foot = 1};
    game.payLineY = 145;
    game.steps = {Step::awards, Step::beforeWins, Step::wins, Step::firstPass, Step::collect, Step::payJackpot, Step::openFree, Step::fillTotal};
    game.controls.idleAfterPrize = false;
    // Reads `wilds` as passed in, so a game has to finish its changes to the features before it
    // calls this function.
    game.moreAssets = fiftyAssets(wilds);
    return game;
}

std::vector<Symbol> fiftySymbols(Showing pictures, const std::vector<Name>& names) {
    constexpr Name codes[] = {scatter, wild, "A", "B", "C", "D", "E"}, clips[] = {"S1_", "", "A_", "B_", "C_", "D_", "E_"};
    std::vector<Symbol> symbols;
    // `codes`, `clips` and `names` share the index. If `names` is not empty, it therefore needs
    // seven entries, the scatter's first and the wild's second; a shorter list would be read past
    // its end.
    for (std::size_t i = 0; i < std::size(codes); ++i) {
        // Scatter and wild keep their own kind whatever `pictures` is. With `glimpsed`, "A" gets
        // the clip "A_" at 30 frames a second, while the scatter keeps "S1_" at 10. With `blinks`,
        // "A" gets no clip.
        const Showing showing = codes[i] == scatter ? stays : codes[i] == wild ? blinks : pictures;
        // Clips of the kind `glimpsed` are fast, since they are visible only briefly.
        symbols.push_back({codes[i], names.empty() ? codes[i] : names[i], showing == blinks ? "" : clips[i], showing == glimpsed ? 30. : 10., showing});
    }
    return withLetters(std::move(symbols), "FGHIJK");
}

void setScene(SlotSpec& game, const FiftyScene& scene) {
    // The logo ends 2 below the upper edge of the reels: with reels at 171 and a logo at 81, it is
    // 171 + 2 - 81 = 92 high. The reels must have their final place by now.
    const int logoHeight = int(game.reel.at.y + 2 - scene.logo.y);
    // The seven elements of the bar, from `lineCount` to `spin`, must stay last and in this order,
    // because `placeBar` counts them from the end.
    game.scene = {{Role::back, {named(game, "bg"), 960, 570}}, {Role::freeBack, {scene.freeBack, 960, 570}},
                  {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor},
                  {Role::logo, {named(game, "logo"), scene.logoWidth, logoHeight}, {scene.logo.x - scene.logoWidth / 2, scene.logo.y}},
                  {Role::lineCount, {scene.lines}}, {Role::betMinus, {"btn_minus"}}, {Role::bet, {scene.bet}}, {Role::betPlus, {"btn_plus"}},
                  {Role::win, {scene.win}}, {Role::automatic, {"btn_auto"}}, {Role::spin, {"btn_spin"}}};
    placeBar(game, {{57, 568, 138, 72}, {206, 569, 54, 72}, {256, 570, 100, 70}, {352, 569, 54, 72}, {413, 568, 196, 72}, {613, 568, 146, 72}, {763, 568, 138, 72}},
             {.lines = {93, 596, 67, 40}, .bet = {267, 596, 75, 40}, .total = {473, 574, 120, 30},
              .win = {473, 590, 120, 50}});
}

void placeBar(SlotSpec& game, const std::vector<Area>& places, const Readouts& readouts) {
    // Seven places begin at the seventh element from the end. The scene needs at least as many
    // elements as there are places, or the iterator would start before its beginning.
    auto element = game.scene.end() - std::ssize(places);
    for (const Area& place : places) {
        element->art.width = int(place.width);
        element->art.height = int(place.height);
        element->at = {place.x, place.y};
        if (element->role == Role::automatic && game.doubleUp) game.gambleButton = {"btn_gamble", int(place.width), int(place.height)};
        if (element->role == Role::spin) game.stopButton = {"btn_stop", int(place.width), int(place.height)};
        ++element;
    }
    placeReadouts(game, readouts);
}

Meter meterOn(Role role, Spot foot, Spot amount, Name plate) {
    const bool grand = role == Role::grand, beside = !grand && amount.x - foot.x > 40;
    const Area at{amount.x, amount.y, grand ? 300. : 167., grand ? 50. : 45.};
    // Beside the name, the plate ends 4 past the amount; otherwise it has equal margins on both
    // sides, but ends at 958 at the latest. With the foot at x = 100 and a minor amount at 180, it
    // is 180 + 167 - 100 + 4 = 251 wide; with the amount at 120, 2 * 20 + 167 = 207.
    const double width = beside ? at.x + at.width - foot.x + 4 : std::min(2 * (at.x - foot.x) + at.width, 958 - foot.x);
    const double top = beside ? at.y - 2 : at.y - 20;
    if (plate.empty()) plate = grand ? "jackpot" : role == Role::major ? "major" : "minor";
    return {role, at, {plate, int(width), int(foot.y - top)}, {foot.x, top}};
}

void writeFreeBar(SlotSpec& game, Name font, int size, Area games, Area win, std::uint32_t colour) {
    game.free.bar.games = {.at = games, .size = {size}, .colour = colour, .side = Side::Centre, .font = font};
    game.free.bar.win = copyWith(game.free.bar.games, [&](Caption& caption) { caption.at = win; });
}

// To be called before `setScene`: this does not remove a gamble button that `placeBar` has already
// set.
void asTwisterGame(SlotSpec& game) {
    game.lines.left = 109;
    game.lines.right = 850;
    game.lines.y = {355, 223, 487, 157, 281, 280, 371, 174, 413, 223, 388, 418, 190, 356, 240, 207, 287, 280, 355, 281, 224, 225, 226, 280, 282,
                    158, 281, 283, 174, 225, 191, 278, 278, 280, 355, 224, 355, 208, 280, 224, 415, 224, 416, 224, 418, 279, 354, 248, 274, 279};
    game.lines.boxSize.width = 54;
    game.lines.boxX = {44, 864};
    game.lines.boxY = 155;
    // 25 boxes now take 25 * 16.5 = 412.5, from 155 to 567.5. They start higher than in the model
    // but end at almost the same height.
    game.lines.boxPitch = 16.5;
    game.payLineY = 135;
    game.free.moreAtOnce = true;
    game.doubleUp = {};
    // Compares the values of the enumerators, so the place of an event in `Event` decides whether
    // its cue is removed.
    std::erase_if(game.cues, [](const Cue& cue) { return cue.event >= Event::doubleUp; });
    replaceCues(game, {{Event::freeOver, "", Stop::music}});
    soundNamed(game, "scatterTrigger").also = {};
}

}  // namespace slots
