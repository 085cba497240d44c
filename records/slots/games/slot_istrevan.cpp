// An old river kingdom. Three queens open a chamber with sealed jars, which contain money.
#include "records/slots/games/slot_istrevan.h"

#include "records/slots/bottomBar.h"
#include "records/slots/usual.h"

namespace slots {

// Gives the three figures of the total box one look, so that they differ only in place and size.
constexpr Caption istrevanFigures(Area at, int size) {
    return {.at = at, .size = {size}, .colour = bottomBarYellow, .side = Side::Centre, .font = "slot_istrevantxt"};
}

// Jars are 230 apart in both rows, and the lower row is shifted by half of that. The rows are at
// least 170 apart, the height of a jar, so none overlap. The values 2 and 3 are listed twice on
// purpose of the list's length: seven values for seven jars.
const RevealSpec istrevan::bonusGame = usualStage(
    "slot_istrevantxt", 3,
    copyWith(coversAt({180, 170}, {{250, 282}, {480, 282}, {710, 282}, {135, 452}, {365, 462}, {595, 462}, {825, 452}}, 3),
             [](auto& jars) {
                 // The prize rises from the jar's mouth.
                 for (Cover& jar : jars) jar.prizeAt = {0, -62}, jar.prizeScale = 0.8;
             }),
    {{winsMoney, {1, 2, 2, 3, 3, 5, 10}}});

extern const SlotSpec slot_istrevanScreen = copyWith(bottomBarSlot("slot_istrevan"), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = twoClipsAndFive("S1_", "W1_");
    game.payback = {.payoutPercent = 208, .added = 5};
    game.reel.at = {126, 171};
    game.reel.pitch.x = 143;
    game.lines = {.count = 25, .picture = "line#", .left = 114, .right = 842,
                  .box = "no#_", .boxSize = {52, 30}, .boxX = {64, 840}, .boxY = 167, .boxPitch = 31,
                  .boxes = {{24, 4, 12, 20, 14, 10, 1, 11, 15, 19, 13, 3, 5}, {6, 2, 25, 16, 23, 8, 1, 9, 22, 17, 18, 7, 21}},
                  .frames = game.lines.frames};
    // The game's own screen chooses the music.
    replaceCues(game, {{Event::spin, named(game, "startSpin"), Stop::everything}, {Event::spin, named(game, "spinning"), Stop::nothing, forever},
                       {Event::freeMusic}, {Event::freeTotal, named(game, "freegame_resultBoxAppear"), Stop::music}});
    game.total = {.frame = {"total-win", 796, 420}, .game = istrevanFigures({72, 90, 220, 80}, 50),
                  .feature = istrevanFigures({489, 90, 250, 80}, 50), .total = istrevanFigures({173, 260, 450, 100}, 80),
                  .seconds = 2, .middle = {480, 280}};
    twoPageGuide(game, "previous", "rtg", "forward", "2");
    game.guide.foot = 3;
    game.meters = metersAt({22, 117, 270, 47}, {796, 120, 154, 45}, {620, 120, 154, 45});
    // The first meter is the widest, 270 against 154, and takes larger figures. The meters must be
    // set before this, since front() needs a filled list.
    game.meters.front().fontSize = 37;
    plateMeters(game, {"jackpot", "major", "minor"}, {40, 43, 43});
    game.payLineY = 153;
    // The total is filled twice: once after the line wins are collected, and again after the bonus
    // and the free games, which can add to it. The collect step comes before the bonus, in
    // agreement with counts.collect below.
    game.steps = {Step::awards, Step::wins, Step::firstPass, Step::collect, Step::payJackpot, Step::fillTotal,
                  Step::bonus, Step::openFree, Step::fillTotal};
    game.counts.collect = Collect::beforeBonus;
    furnish(game, {.barTop = 572});
    game.moreAssets = assetsOf(istrevan::bonusGame);
    // Adds to the list assigned just above; in the other order the assignment would throw the
    // music away.
    for (const Name music : {istrevan::music, istrevan::freeMusic, istrevan::bonusMusic}) game.moreAssets.push_back({Asset::sound, std::string(music)});
});

}  // namespace slots
