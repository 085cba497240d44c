// A town of chocolate makers. Free games have a multiplier, which stands on their bar and on won cakes and beans.
#include "records/slots/MultiplierBadge.h"
#include "records/slots/twentyFiveLines.h"

namespace slots {

// The lambda changes the template's spec step by step, so a line can rely on what the lines above
// it have set.
extern const SlotSpec slot_nistrellScreen = copyWith(
    smallCellSlot("slot_nistrell", "bg_main", "bg_freegame", {Role::lines, Role::frames, Role::logo}), [](SlotSpec& game) {
    game.versions = {"3001001", "3001001", "3001002", "5001001"};
    game.symbols = withLetters({{"S1", "S1", "S1_", 10_fps, stays}, {"W1", "W1", "W1_", 10_fps, stays},
                                blinking("A", "A"), blinking("B", "B"), blinking("C", "C"), blinking("D", "D"), blinking("E", "E")},
                               "FGHIJK", {"F", "G", "H", "I", "J", "K"});
    game.payback = {.payoutPercent = 124};
    game.lines.left = 145;
    game.lines.right = 813;
    // These are 25 heights, one for each line, so the order counts: a value put in or left out
    // would shift the pictures of the lines after it.
    game.lines.y = {365, 244, 481, 191, 299, 299, 394, 220, 420, 281, 307, 420, 278, 397, 191, 220, 356, 299, 393, 355, 249, 281, 278, 300, 357};
    // The first entry names its members because it also sets a font size. The other two give role,
    // area, plate and plate position in the same order and keep the default size.
    game.meters = {{.role = Role::grand, .at = {400, 83, 220, 48}, .plate = {"bar_random", 310, 52},
                    .plateAt = {325, 81}, .fontSize = 39},
                   {Role::major, {716, 87, 150, 40}, {"bar_major", 230, 46}, {645, 84}},
                   {Role::minor, {156, 87, 150, 40}, {"bar_minor", 230, 46}, {85, 84}}};
    // Narrow entries stand before wide ones. Two scatters in a free game fit both the first entry
    // and the second, and differ only in that the first is limited to free games. The entry
    // without a condition fits any win and therefore stands last.
    game.winSounds = {{.fact = Fact::scatters, .least = 2, .sound = named(game, "scatterWin2"), .times = forever, .heard = Heard::inFree},
                      {.fact = Fact::scatters, .least = 2, .sound = named(game, "scatterWin"), .times = forever},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin"), .times = forever},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    // Comes after the list of win sounds is assigned. Called earlier, its changes to that list
    // would be overwritten.
    letSoundsEnd(game);
    replaceCues(game, {{Event::freeOver, "", Stop::everything}});
    game.free.sweeps = true;
    game.total.frame.height = 340;
    game.total.button = {};
    game.total.seconds = 2;
    game.guide.pages = 2;
    game.guide.backward.key = "btn_prev";
    game.guide.forward.key = "btn_forw";
    // The order of this list matters: collect and payJackpot stand before openFree, and fillTotal
    // closes the round.
    game.steps = {Step::awards, Step::wins, Step::firstPass, Step::collect, Step::payJackpot, Step::openFree, Step::fillTotal};
    // The badge is named nowhere else in this spec, so it has to be listed as a further asset. The
    // lambda fills an empty AssetList, of which only the plain list is kept.
    game.moreAssets = copyWith(AssetList{}, [](AssetList& assets) { assets.add(multiplierBadge); }).list;
});

}  // namespace slots
