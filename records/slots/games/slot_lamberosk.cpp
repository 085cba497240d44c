// A valley of dinosaurs. When free games are won, the player touches the won eggs, which contain the number of games.
// In free games the dinosaur Lamberosk eats other dinosaurs, whose cells turn wild.
#include "records/slots/games/slot_lamberosk.h"

#include "records/slots/twentyFiveLines.h"

namespace slots::lamberosk {

// Both areas are relative to the cell. `abovePrey` reaches 12 beyond either side and 70 above, and
// since -70 + 190 = 120 its foot is level with that of the cell.
constexpr Area wholeCell{0, 0, 120, 120}, abovePrey{-12, -70, 144, 190};
// The roar reaches 22 beyond either side, and -72 + 192 = 120 keeps it on the same foot.
constexpr CellClip roaring{"wild_", 12_fps, {-22, -72, 164, 192}};

const ReelPickSpec eggPick{.symbol = scatter, .hint = {"pick_me", 120, 120}, .sound = "slot_lamberosk_eggBreak", .after = 2};

const CellClips wildWins{roaring}, eggBreaks{{"ebreak_", 7_fps, wholeCell, CellClip::stays}};

// The key is the number of games in the egg. The first clip of each list goes, and the loop is
// left. Only 2, 5 and 10 have clips, so another number needs an entry here.
const std::map<int, CellClips> hatched{{2, {{"2free_", 8_fps, wholeCell, CellClip::goes}, {"2freeLoop_", 7_fps, wholeCell}}},
                                       {5, {{"5free_", 8_fps, wholeCell, CellClip::goes}, {"5freeLoop_", 7_fps, wholeCell}}},
                                       {10, {{"10free_", 8_fps, wholeCell, CellClip::goes}, {"10freeLoop_", 7_fps, wholeCell}}}};

// The key is the code of the eaten symbol. The clip of the prey goes, and what is left is
// `roaring`, the same clip as in `wildWins`.
const std::map<Name, CellClips> eaten{{"A", {{"d1_", 12_fps, abovePrey, CellClip::goes}, roaring}},
                                      {"B", {{"d2_", 12_fps, abovePrey, CellClip::goes}, roaring}},
                                      {"C", {{"d3", 12_fps, abovePrey, CellClip::goes}, roaring}}};

// `wildWins` has no line here, because its one clip, `roaring`, is also in every list of `eaten`.
// Further entries in the two maps are included without a change to the loops.
static std::vector<Asset> ownAssets() {
    AssetList assets{assetsOf(eggPick, {})};
    addAssets(assets, eggBreaks);
    for (const auto& [games, clips] : hatched) addAssets(assets, clips);
    for (const auto& [code, clips] : eaten) addAssets(assets, clips);
    for (const Name sound : {eatSound, hatchedCountSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace slots::lamberosk

namespace slots {

extern const SlotSpec slot_lamberoskScreen = copyWith(
    smallCellSlot("slot_lamberosk", "slot_lamberosk_bg_main", "slot_lamberosk_bg_freespin", {Role::lines, Role::logo, Role::frames}), [](SlotSpec& game) {
    game.versions = {"5001009"};
    game.symbols = withLetters({{"S1", "icon_scatter", "egg_", 8_fps, stays},
                                {.code = "W1", .picture = "icon_wild", .showing = stays},
                                blinking("A", "icon_stego"), blinking("B", "icon_tricera"), blinking("C", "icon_Ankylo"),
                                blinking("D", "icon_volcano"), blinking("E", "icon_plant")},
                               "FGHIJK");
    game.payback = {.payoutPercent = 82};
    game.lines.box = "no_#_";
    game.lines.left = 146;
    game.lines.right = 815;
    // These are 25 heights, one for each line in order.
    game.lines.y = {367, 251, 483, 194, 307, 302, 396, 219, 419, 283, 308, 420, 280, 398, 193, 222, 360, 303, 395, 361, 252, 283, 280, 302, 359};
    game.lines.shapes[4] = {3, 2, 2, 2, 2};  // the picture of line 5 begins below the top row
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = named(game, "scatterTrigger"),
                       .also = named(game, "scatterTriggerFX")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = lamberosk::roarSound,
                       .also = named(game, "wildAppear")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    // The name is kept in a variable because the cue at the end of the free games must name the
    // very sound that the cue for `freeMusic` plays.
    const Name music = named(game, "freeGamebgMusic");
    replaceCues(game, {spinOf(Event::spin, named(game, "startSpin"), named(game, "spinning")),
                       commonCount(Stop::nothing),
                       musicOf(Event::freeMusic, music),
                       {.event = Event::freeOver, .sound = music, .stop = Stop::itself, .music = true}});
    // No fixed number is awarded here, since the eggs hold the number of games.
    game.free.award = 0;
    game.free.moreAtOnce = false;
    // The order counts: `beforeWins` precedes `wins`, `bonus` precedes `openFree`, and the total
    // is filled last.
    game.steps = {Step::awards, Step::beforeWins, Step::wins, Step::firstPass, Step::collect, Step::payJackpot,
                  Step::bonus, Step::openFree, Step::fillTotal};
    game.moreAssets = lamberosk::ownAssets();
});

}  // namespace slots
