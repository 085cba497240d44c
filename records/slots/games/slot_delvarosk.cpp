// A small trawler against a large squid. A net comes down before and after the free games, whose wins are paid
// threefold.
#include "records/slots/games/slot_delvarosk.h"

#include "records/slots/twentyFiveLines.h"

namespace slots {

// The function changes a copy of the common slot, so whatever it does not set stays as
// `largeCellSlot` made it.
extern const SlotSpec slot_delvaroskScreen = copyWith(
    largeCellSlot("slot_delvarosk", 161, {"slot_delvarosk_bg", "slot_delvarosk_freeGame_bg", "logo",
                                          {"btn_Down", "btn_Up", "bgLines", "bgBet", "betnWin_bg", "btn_Auto", "btn_Spin"}, "btn_Stop"}), [](SlotSpec& game) {
    game.versions = {"3001001", "3001001", "3001003", "5001001"};
    game.symbols = {{"S1", "icon-captain", "captain_", 10_fps, stays}, {"W1", "icon-squid", "squid_", 10_fps, stays},
                    blinking("A", "icon-ship"), blinking("B", "icon-tower"), blinking("C", "icon-crab"), blinking("D", "icon-fish"),
                    blinking("E", "icon-compass"), blinking("F", "icon-rope"), blinking("G", "icon-boots"), blinking("H", "icon-tubes"),
                    blinking("I", "icon-pierce"), blinking("J", "icon-worm")};
    game.payback = {.payoutPercent = 90};
    setDigitSizes(game, 25, 35);
    // The last entry has no condition, so it must stay behind the special ones.
    game.winSounds = {{.fact = Fact::scatters, .least = 2, .sound = named(game, "captain")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "squid")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    replaceCues(game, {spinOf(Event::spin, named(game, "startSpin"), named(game, "spinning"))});
    // The sign for this factor is a fixed picture, `prizesTripledTxt`, so another factor needs
    // another picture too.
    game.free.multiplier = 3;
    game.free.counter = {.games = captionAt({510, 150}, {"freeGameRemainingTxt", 260, 54}, "delvarosk_freespinNum2"),
                         .multiplier = captionAt({480, 150}, {"prizesTripledTxt", 340, 54}),
                         .won = captionAt({510, 150}, {"freeGameWonTxt", 260, 54}, "delvarosk_freespinNum2")};
    // The total stands in the picture of the full net, with places counted inside it: 350 is the
    // middle of its width of 700. The amount at 210 lies between the titles at 140 and 280.
    game.total = totalIn(delvarosk::fullNet, {350, 210}, delvarosk::gamesInNet.font);
    game.total.seconds = 2;
    game.total.middle = {480, 289};
    game.total.pops = false;
    game.total.veil = 0;
    game.total.titles = {{{"freeGameCompleteTxt", 540, 70}, {350, 50}}, {{"youWonTxt", 400, 44}, {350, 140}}, {{"congratulationTxt", 520, 50}, {350, 280}}};
    // The intro comes after the wins are shown and before the free games open. This game has no
    // `Step::bonus`.
    game.steps = {Step::awards, Step::beforeWins, Step::wins, Step::intro, Step::openFree, Step::firstPass,
                  Step::collect, Step::payJackpot, Step::fillTotal};
    // The clips take the size of `netPlace`, as they have none of their own. `fullNet` is not
    // added here, since it goes in with the total above. The assignment at the end replaces the
    // common slot's list and does not add to it.
    AssetList assets;
    for (const ClipArt& net : {delvarosk::netFalls, delvarosk::netRises}) assets.add(Asset::clip, net.prefix, {delvarosk::netPlace.width, delvarosk::netPlace.height});
    assets.add(delvarosk::netTitle);
    game.moreAssets = assets.list;
});

}  // namespace slots
