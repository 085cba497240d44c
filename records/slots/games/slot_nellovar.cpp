// Wheat fields before a storm. The windmill is the wild. In free games whirlwinds carry it to other reels.
#include "records/slots/games/slot_nellovar.h"

namespace slots {

// Objects in one source file are initialised in the order of their definitions, so these features
// have to stand above the screen, which is built from them.
const FiftySpec nellovar::features = copyWith(fiftyWilds("slot_nellovar"), [](FiftySpec& wilds) {
    wilds.paidSound = "slot_nellovar_wildAppear2";
    wilds.freeSound = "slot_nellovar_windBlow";
    wilds.pause = 3;
    wilds.barAfter = 1;
    // Column 3 has no flight: the home at x 450 lies between the 265 of column 2 and the 560 of
    // column 4. The outer columns 5 and 1 are farther off and take 3 seconds, the inner ones 2.
    wilds.twisters = {.clip = {"twister_", Media::Game, 12_fps, {150, 402}}, .home = {450, 158},
                      .flights = {{.column = 5, .seconds = 3, .x = 710}, {.column = 4, .seconds = 2, .x = 560},
                                  {.column = 1, .seconds = 3, .x = 118}, {.column = 2, .seconds = 2, .x = 265}},
                      .sound = "slot_nellovar_freeSpinwildAppear"};
});

// A const object at namespace scope is private to its source file unless it is declared `extern`.
extern const SlotSpec slot_nellovarScreen = copyWith(fiftyLineSlot("slot_nellovar", nellovar::features), [](SlotSpec& game) {
    game.versions = {"5001009", "5001009", "5001010", "5001009"};
    asTwisterGame(game);
    game.symbols = fiftySymbols(glimpsed);
    game.payback = {.payoutPercent = 85};
    // Has to follow the assignment of the symbols, because it replaces whatever picture names they
    // came with by their codes.
    for (Symbol& symbol : game.symbols) symbol.picture = symbol.code;
    game.reel.at = {129, 164};
    game.reel.lastScatterFrom = 1;
    game.lines.picture = "line_#";
    soundNamed(game, "scatterTrigger").sound = "slot_nellovar_scatterTriggered";
    soundNamed(game, "scatterWin").sound = "slot_nellovar_scatterWin2";
    soundWildWins(game, "wildAppear2", "windBlow");
    replaceCues(game, {{Event::spin, "slot_nellovar_startSpin", Stop::effects}, {Event::guideClosed},
                       musicOf(Event::freeMusic, "slot_nellovar_freeSpinbgMusic", Stop::effects)});
    // The old page name is read before the assignment replaces the whole guide. Members that are
    // not named here fall back to their defaults.
    game.guide = {.page = game.guide.page, .pages = 3, .back = {"Return", 160, 54}, .backward = {"Previous", 200, 54},
                  .forward = {"Forward", 200, 54}, .backInMiddle = true, .margin = 190, .foot = 4};
    setScene(game, {.freeBack = "nellovarBonusBg", .logo = {480, 70}, .lines = "line", .bet = "bet", .win = "score",
                    .logoWidth = 330});
    // Runs after setScene so that these keys are the ones that last. Each role in the list must
    // already be in the scene, since the result of the search is dereferenced at once. The first
    // pair is written out because the compiler takes the type of the list from it.
    for (const auto& [role, key] : {std::pair{Role::back, "nellovarBg"}, {Role::logo, "logo"}, {Role::betMinus, "Minus"},
                                    {Role::betPlus, "Plus"}, {Role::automatic, "Auto"}, {Role::spin, "Spin"}})
        std::ranges::find(game.scene, role, &Element::role)->art.key = key;
    game.stopButton.key = "Stop";
    game.meters = {meterOn(Role::minor, {28, 136}, {64, 90}), meterOn(Role::major, {662, 136}, {698, 90})};
});

}  // namespace slots
