// A small space tug that pulls comets. The tug is a wild that appears only in free games, and multiplies the wins of
// its lines.
#include "records/slots/games/slot_talmerosk.h"

#include "records/slots/bottomBar.h"
#include "records/slots/usual.h"

namespace slots {

extern const SlotSpec slot_talmeroskScreen = copyWith(bottomBarSlot("slot_talmerosk"), [](SlotSpec& game) {
    game.versions = {"5001003"};
    game.symbols = twoClipsAndFive("scatter/scatter_", "substitute/sub_");
    // Puts the tug behind the scatter and the ordinary wild, ahead of the remaining symbols. The
    // list must already be filled with at least two symbols, so this cannot move above the
    // assignment.
    game.symbols.insert(game.symbols.begin() + 2, {talmerosk::tug, "W2", "ship/ship_", 10, stays});
    game.payback = {.payoutPercent = 126};
    game.reel.at = {132, 170};
    // Sets the distance of the rows and the height of a cell together, so the cells of a reel keep
    // touching.
    game.reel.pitch.y = game.reel.cell.height = 127;
    game.lines.y = {377, 213, 500, 172, 286, 285, 412, 254, 413, 262, 294, 412, 254, 375, 213, 171, 347, 284, 336, 347};
    // The tug has its own sound, restricted to free games because it appears nowhere else. The
    // entry without a condition stays last.
    game.winSounds = {{.fact = Fact::games, .sound = named(game, "scatterTrigger"), .also = named(game, "scatterWin")},
                      {.fact = Fact::won, .symbols = {scatter}, .sound = named(game, "scatterWin")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin1")},
                      {.fact = Fact::won, .symbols = {talmerosk::tug}, .sound = named(game, "wildWin2"),
                       .heard = Heard::inFree},
                      {.sound = named(game, "smallWin")}};
    // Only the first meter gets a new place. The other two places are read from the old list
    // before the assignment replaces it, so that list must hold three meters.
    game.meters = metersAt({345, 94, 270, 50}, game.meters[1].at, game.meters[2].at);
    game.payLineY = 156;
    furnish(game, {.freeBack = "freebg", .logo = {"title", 300, 42}, .logoTop = 134, .barTop = 578});
    // Loads one badge for each factor, with the number put in place of the # in the key: X2 to X5.
    // A factor added in the header is included by itself but needs its picture.
    for (const int times : talmerosk::tugMultipliers)
        game.moreAssets.push_back({Asset::picture, numbered(talmerosk::tugBadge.key, times), {talmerosk::tugBadge.width, talmerosk::tugBadge.height}});
});

}  // namespace slots
