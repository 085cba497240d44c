// A race of home-made carts. Three flags open a stage with tool boxes: one contains free games, and a second one may
// contain money.
#include "records/slots/games/slot_zorvandel.h"

namespace slots {

// The stage begins as a default RevealSpec and the function fills in what differs. It has to be
// defined above slot_zorvandelScreen, which reads it for its assets: objects of one source file
// are set up in the order of their definitions.
const RevealSpec zorvandel::bonusGame = copyWith(RevealSpec{}, [](RevealSpec& stage) {
    stage.back = {"slot_zorvandel_bonusgame_bg", 960, 570};
    // The first place spells out the type Spot and the other four take theirs from it, so
    // whichever place comes first must name it.
    for (const auto [x, y] : {Spot{26, 381}, {226, 458}, {384, 332}, {617, 317}, {785, 453}})
        stage.covers.push_back({.at = {x, y, 191, 116}, .look = "btn_toolbox", .prizeAt = {-14.5, -59.5}});
    // The multiples are copied from betsByRank as a range, in the order of rank, so a change to
    // that table reaches this prize without an edit here.
    stage.prizes = {{.kind = winsGames, .values = {5, 5, 8, 8, 10, 12, 15}, .picture = {"freegame_#", 124, 91}, .sound = zorvandel::pickSound},
                    {.kind = zorvandel::winsBets, .values = {std::begin(zorvandel::betsByRank), std::end(zorvandel::betsByRank)},
                     .picture = {"bet_#", 124, 91}, .sound = zorvandel::pickSound}};
    // The area is centred on its origin: -62 + 124 / 2 = 0 and -30 + 60 / 2 = 0. A new width or
    // height needs a new offset of minus one half.
    stage.number = barDigits({-62, -30, 124, 60}, 48);
    stage.result.after = 0;
});

// The record starts as the one from chainedSlot, and later assignments replace its parts. Without
// `extern`, a const object in a namespace would have internal linkage, and other source files
// could not refer to it.
extern const SlotSpec slot_zorvandelScreen = copyWith(chainedSlot("slot_zorvandel", 5), [](SlotSpec& s) {
    s.versions = {""};
    s.grid.window = WindowFormat::displayedCodes;
    s.symbols = {{"S1", "S1", "flag_green_", 12_fps, stays}, {"W1", "W1", "sub_", 12_fps, stays}};
    // The order sets the payouts. plainSymbols skips S1 and W1 and keeps A to K as they stand
    // here, and pays lets the amount fall from the first to the last.
    for (const Name code : {"A", "B", "C", "D", "E", "F", "G", "H", "I", "J", "K"}) s.symbols.push_back(blinking(code, code));
    // The percentage is applied before rounding. Five A give 1000 * 1.37 = 1370, which becomes
    // 1350 in units of 50; five K give 82.2, which becomes 80 in units of 5. Scatters return
    // earlier in pays and aren't scaled.
    s.payback = {.payoutPercent = 137, .added = 5};
    s.lines = {.count = 20, .picture = "line_#", .left = 108, .right = 852,
               .y = {378, 215, 500, 174, 304, 284, 417, 257, 418, 260, 300, 420, 261, 382, 218, 173, 392, 296, 340, 374},
               .box = "num#_", .boxSize = {60, 38}, .boxX = {52, 848}, .boxY = 162, .boxPitch = 41, .boxes = sidedBoxes, .shapes = sidedShapes};
    // Lines count from 1 and the list from 0, hence the subtraction. Both changes must come after
    // the assignment to s.lines, which puts sidedShapes in place.
    s.lines.shapes[5 - 1] = {3, 3, 3, 2, 2};  // the pictures of lines 5 and 18 begin below the top row
    s.lines.shapes[18 - 1] = {2, 2, 2, 3, 3};
    s.reel = {.at = {130, 166}, .pitch = {142, 132}, .cell = {132, 132}, .first = 0.2, .step = 0.5};
    s.show = {.period = 0.5, .firstBeats = 2, .beats = 2};

    // The loop that begins at Event::count is ended by its name at Event::counted, so both cues
    // must use the same constant.
    constexpr Name start = "slot_zorvandel_startSpin", spinning = "slot_zorvandel_spinning", money = "slot_zorvandel_moneyLoop";
    s.winSounds = {{.fact = Fact::games, .sound = "slot_zorvandel_scatter_win", .heard = Heard::withBonus},
                   {.fact = Fact::won, .symbols = {wild}, .sound = "slot_zorvandel_cup_win"},
                   {.fact = Fact::stakes, .least = 1, .sound = "slot_zorvandel_win"}};
    s.cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
              spinOf(Event::spin, start, spinning), spinOf(Event::freeSpin, start, spinning),
              {Event::landed, "", Stop::loops}, {Event::drawFailed, "", Stop::loops},
              {.event = Event::count, .sound = money, .times = forever}, {Event::counted, money, Stop::itself},
              jackpotFanfare, {Event::cashCounted, "", Stop::effects},
              musicOf(Event::bonus, "slot_zorvandel_bonusgame_bgm", Stop::effects),
              {Event::bonusOver, zorvandel::triggerSound, Stop::music},
              {Event::freeTotal, "slot_zorvandel_freegame_totalwin"}};

    s.free = {.bar = spinsLeftBar({64, 32, 110, 50}, {764, 32, 152, 50}, 0xffffff), .afterAnyBonus = true};
    s.total.frame = {"box_totalwin", 640, 500};
    s.total.middle = {480, 270};
    s.total.game = s.total.feature = {};
    // The amount and the button share the middle axis of the 640 wide frame: 100 + 440 / 2 = 320
    // and 240 + 160 / 2 = 320. A frame of another width needs both moved.
    s.total.total = barDigits({100, 270, 440, 96}, 70, Side::Centre, 0xffea00);
    s.total.button = chainedButton("btn_collect", 160, 60);
    s.total.buttonAt = {240, 392};
    s.counts.collect = Collect::always;
    s.controls.spinInPause = false;
    s.pause = 0;
    s.guide = {.page = "slot_zorvandel_guide#", .pages = 4};

    const Art minus = chainedButton("btn_minus", 60, 60), plus = chainedButton("btn_add", 60, 60);
    // The bar's elements stand side by side without overlapping. The line buttons run from 8 to
    // 218, the bet buttons from 224 to 434, the win field from 441 to 625, and the last button
    // ends at 794 + 160 = 954, within the 960 of the background.
    s.scene = {{Role::back, {"slot_zorvandel_bg", 960, 570}}, {Role::freeBack, {"slot_zorvandel_freegame_bg", 960, 570}},
               {Role::grand}, {Role::major}, {Role::minor}, {Role::reels}, {Role::frames}, {Role::boxes}, {Role::lines},
               {Role::lineMinus, minus, {8, 578}}, {Role::lineCount, {"box_lines", 90, 60}, {68, 578}}, {Role::linePlus, plus, {158, 578}},
               {Role::betMinus, minus, {224, 578}}, {Role::bet, {"box_bet", 90, 60}, {284, 578}}, {Role::betPlus, plus, {374, 578}},
               {Role::win, {"box_score", 184, 60}, {441, 578}},
               {Role::automatic, chainedButton("btn_auto", 160, 60), {628, 578}},
               {Role::spin, chainedButton("btn_spin", 160, 60), {794, 578}}};
    s.meters = {{.role = Role::grand, .at = {347, 94, 266, 50}, .fontSize = 30},
                {.role = Role::major, .at = {658, 110, 160, 45}, .fontSize = 26},
                {.role = Role::minor, .at = {142, 110, 160, 45}, .fontSize = 26}};
    // Total and win lie in the same picture and both end at 65 + 110 = 175, so their right edges
    // line up inside its width of 184.
    s.bar = {.lines = barDigits({5, 19, 80, 38}, 30), .bet = barDigits({5, 19, 80, 38}, 30),
             .total = barDigits({65, 1, 110, 28}, 24, Side::Right), .win = barDigits({65, 20, 110, 38}, 30, Side::Right, 0xffea00)};
    s.stopButton = chainedButton("btn_stop", 160, 60);

    // The opened box and the prompt aren't mentioned in bonusGame, so assetsOf can't find them
    // there and they are added by hand.
    AssetList more{assetsOf(zorvandel::bonusGame)};
    more.add(zorvandel::openedBox);
    more.add(Asset::clip, zorvandel::prompt.prefix, zorvandel::prompt.size);
    s.moreAssets = more.list;
});

}  // namespace slots
