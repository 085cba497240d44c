// The singer Undravel and her company on a large stage. Golden plaques may cover the three middle reels. In free games,
// which are played behind a painted curtain, they may cover any reels.
#include "records/slots/games/slot_undravelplus.h"

#include "records/slots/selector.h"

namespace slots {

namespace undravelplus {

// Defines the plaques that cover reels, the award and the screen of this game. The screen starts
// as a copy of what cellSlot returns, and its lambda replaces single fields or whole groups such
// as cues, steps and scene. At its end the lambda collects the further assets from the constants
// in the header and from award, which therefore has to be defined before the screen. The columns
// of wildReels stay empty here because they differ from spin to spin.
const WildReelsSpec wildReels{.columns = {}, .entrance = WildReelsSpec::rowByRow, .cell = {"icon_jingpai_", 130, 131}, .rate = 12, .back = {"fgbox", 130, 131}, .rests = true};

// Every firework is 190 by 190 and differs only in clip, rate and place. Those that leave out the
// last argument get false for once.
static AwardSpec::Light firework(Name clip, double rate, Spot middle, bool once = false) { return {{clip, Media::Game, rate, {190, 190}}, middle, once}; }

// The symbol is centred on the panel: 370 + 220 / 2 = 480, which is also the x of middle. Moving
// the panel means moving symbol, amount and lights as well, since each has its own coordinates.
const AwardSpec award{.signAfter = 3.5,
                      .lights = {firework("spark1_", 6, {380, 150}, true), firework("green_", 6, {640, 130}, true), firework("red_", 8, {110, 400}),
                                 firework("blue_", 7, {160, 170}), firework("gold_", 6, {850, 230})},
                      .pictures = {{"", "win"}},
                      .size = {674, 460},
                      .middle = {480, 346},
                      .symbol = {370, 182, 220, 197},
                      .amount = {.at = {400, 414, 380, 78}, .size = {85}, .side = Side::Centre, .font = "remainingNum"}};

}  // namespace undravelplus

extern const SlotSpec slot_undravelplusScreen = copyWith(cellSlot("slot_undravelplus"), [](SlotSpec& game) {
    game.versions = {"5001003"};
    game.symbols = {{"S1", "icon_jiuguan", "icon_jiuguan_", 13_fps}, {"W1", "icon_jingpai", "icon_jingpai_", 12_fps},
                    {"A", "icon_undravel", "icon_undravel_", 15_fps}, {"B", "icon_pyrrow", "icon_pyrrow_", 15_fps},
                    {"C", "icon_hobrenn", "icon_hobrenn_", 11_fps}, {"D", "icon_taskel", "icon_taskel_", 12_fps},
                    {"E", "icon_jiutan", "icon_jiutan_", 12_fps}, {"F", "icon_shoes", "icon_shoes_", 18_fps},
                    {"G", "icon_sanzi", "icon_sanzi_", 16_fps}, {"H", "icon_hairpin", "icon_hairpin_", 12_fps}};
    game.payback = {.payoutPercent = 67, .added = 10};
    game.lines.left = 141;
    game.lines.right = 819;
    game.lines.wide = true;
    game.lines.y = {352, 213, 494, 170, 265, 254, 395, 310, 236};
    game.lines.box = "no#_";
    game.lines.boxSize = {36, 40};
    // The boxes meet the ends of the lines: 105 + 36 = 141 is lines.left, and 819 is lines.right.
    // Change these values together.
    game.lines.boxX = {105, 819};
    // The boxes stand in three groups of three, so one pitch can't describe them: tops are 42
    // apart within a group and 57 between groups, as from 238 to 295.
    game.lines.boxTops = {{154, 196, 238, 295, 337, 379, 436, 478, 520}, {154, 196, 238, 295, 337, 379, 436, 478, 520}};
    game.lines.frames.won = 1;
    game.lines.frames.unplayed = 0;
    // Shapes are counted from 0, hence 7 and 8. The list that cellSlot supplies must have at least
    // nine entries.
    std::swap(game.lines.shapes[7], game.lines.shapes[8]);  // in this game lines 8 and 9 have each other's shape
    game.reel.at = {160, 168};
    game.reel.pitch = {130, 131};
    game.reel.cell = {130, 131};
    game.winFrame = {.line = "frame_", .lineRate = 5, .plate = {"norbox", 130, 131}, .freePlate = {"fgbox", 130, 131}};

    // A win with the wild also fits the second entry, which has no condition, so the narrower
    // entry stands first.
    game.winSounds = {{.fact = Fact::row, .symbols = {wild}, .sound = undravelplus::wildWinSound}, {.sound = undravelplus::otherWinSound}};
    // Sounds that repeat forever need a cue that ends them. The spinning sound ends at landed or,
    // if no result comes, at drawFailed; the money loop ends at counted. The sound keys begin with
    // slot_udplus, not with the id of the game.
    game.cues = {commonClick(Event::click),
                 {Event::spin, "slot_udplus_spinning", Stop::effects, forever},
                 {Event::landed, "", Stop::effects},
                 {Event::drawFailed, "", Stop::effects},
                 {Event::lineLit, "slot_udplus_winLine"},
                 {Event::count, "slot_udplus_moneyLoop", Stop::nothing, forever},
                 {Event::counted, "", Stop::effects},
                 musicOf(Event::intro, "slot_udplus_freegameBgmusic", Stop::effects),
                 musicOf(Event::freeMusic, "slot_udplus_freegameBgmusic", Stop::everything),
                 {Event::freeOver, "", Stop::music}};
    // The order of this list matters: awards come before the wins, and the intro comes before the
    // free games open.
    game.steps = {Step::awards, Step::beforeWins, Step::bonus, Step::firstPass, Step::wins, Step::intro, Step::openFree, Step::fillTotal};

    // The two captions of the free bar share colour, side and font, so only place and size are
    // passed.
    const auto figures = [](Area at, int size) { return Caption{.at = at, .size = {size}, .colour = 0xffd75e, .side = Side::Centre, .font = "remainingNum"}; };
    game.free = {.award = 8, .bar = {.picture = {"spin_left", 333, 80}, .games = figures({190, 4, 90, 35}, 35), .win = figures({157, 40, 156, 35}, 35),
                                     .comesFrom = 70, .leavesTo = -67}, .moreAtOnce = false};
    game.total = totalOnly("remainingNum", "total_win");
    // totalOnly fills the whole of total, so these two settings must follow it or they would be
    // overwritten.
    game.total.seconds = 2;
    game.total.pops = true;
    game.guide = cellGuide("slot_undravelplus_gameGuide#");

    // There are no buttons for the number of lines, only its readout. The bar is tightly packed:
    // bet starts at 197 and is 104 wide, so it ends at 301, where betPlus begins. A wider picture
    // means moving its neighbours.
    game.scene = {{Role::back, {"slot_undravelplus_bg", 960, 570}}, {Role::freeBack, {"curtain_color", 960, 570}}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes},
                  {Role::logo, undravelplus::sign, {110, 82}},
                  {Role::lineCount, {"bar_lines", 94, 66}, {26, 569}}, {Role::betMinus, {"btn_minus", 64, 66, "_active"}, {132, 570}}, {Role::bet, {"bar_linebet", 104, 67}, {197, 570}},
                  {Role::betPlus, {"btn_add", 64, 66, "_active"}, {301, 570}}, {Role::win, {"bar_score", 267, 80}, {369, 561}},
                  {Role::automatic, {"btn_auto", 134, 66, "_active"}, {637, 570}}, {Role::spin, {"btn_spin", 154, 66, "_active"}, {783, 570}}};
    // The size equals that of the spin button, so the two can take the same place.
    game.stopButton = {"btn_stop", 154, 66, "_active"};
    // Total and win are both aligned right in areas that end at 82 + 135 = 217, which keeps their
    // last digits in one column.
    game.bar = {.lines = barDigits({7, 24, 78, 40}, 30), .bet = barDigits({10, 23, 78, 40}, 30),
                .total = barDigits({82, 10, 135, 35}, 25, Side::Right), .win = barDigits({82, 30, 135, 50}, 30, Side::Right, 0xffea00)};

    // Gathers what the fields above don't name: clips, curtains, title and sounds that appear only
    // in the header.
    AssetList more;
    for (const ClipArt& clip : {undravelplus::signLights, undravelplus::flower, undravelplus::columnFrame}) more.add(Asset::clip, clip.prefix, clip.size);
    // Both clips of a dance have the size of the dancer, while the light behind has its own. A new
    // entry in dances is picked up here without further change.
    for (const undravelplus::Dance& dance : undravelplus::dances) {
        for (const Name clip : {dance.idle, dance.feature}) more.add(Asset::clip, clip, undravelplus::dancer);
        more.add(Asset::clip, dance.light.prefix, dance.light.size);
    }
    for (const Art& curtain : undravelplus::curtains) more.add(curtain);
    more.add(undravelplus::title);
    for (const Name sound : {undravelplus::openSound, undravelplus::flowerSound, undravelplus::plaqueSound, undravelplus::triggerSound, undravelplus::moreGamesSound, undravelplus::awardMusic,
                             undravelplus::awardWinSound, undravelplus::congratulation}) more.add(Asset::sound, sound);
    for (const Asset& asset : assetsOf(undravelplus::award)) more.add(asset.kind, asset.key, asset.size);
    // This replaces the list instead of adding to it, so everything must have been collected in
    // more by now.
    game.moreAssets = more.list;
});

}  // namespace slots
