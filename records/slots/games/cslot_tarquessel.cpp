// Young beasts in Tarquessel's yard, on nine cells. Eight lines run across, down and diagonally.
#include "records/slots/games/cslot_tarquessel.h"

#include "records/slots/selector.h"

namespace slots {

namespace tarquessel {

// Defined above the record, which reads it for its assets: objects in one file are initialised in
// the order of their definitions. Symbol and amount share the middle of the scene, since 310 + 340
// / 2 and 280 + 400 / 2 are both 480.
const AwardSpec award{.lights = {{{"effc_", Media::Game, 12_fps, {700, 440}}, {480, 320}}},
                      .pictures = {{"", "all_QP"}},
                      .size = {560, 484},  // large enough to cover all cells
                      .symbol = {310, 186, 340, 234},
                      .amount = {.at = {280, 436, 400, 68}, .size = {70}, .side = Side::Centre, .font = "cslot_tarquessel_moneyloop"}};

}  // namespace tarquessel

extern const SlotSpec cslot_tarquesselScreen = copyWith(cellSlot("cslot_tarquessel"), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.module = "cslot";
    // Replaces the whole grid of `cellSlot`, so `cells` has to be set again. The window now comes
    // row by row, and `lineCells` below numbers the cells in the same way.
    game.grid = {.columns = 3, .rows = 3, .window = WindowFormat::codesByRow, .sets = {}, .cells = true};
    game.symbols = {{"S1", "icon_scatter", "scatter_", 10_fps, flashes}, {"W1", "icon_wild", "wild_", 10_fps},
                    {"A", "icon_ferrobin", "ferrobin_", 10_fps}, {"B", "icon_lomacet", "lomacet_", 10_fps},
                    {"C", "icon_vasprolt", "vasprolt_", 10_fps}, {"D", "icon_gribelon", "gribelon_", 10_fps},
                    {"E", "icon_a", "a_", 10_fps}, {"F", "icon_k", "k_", 10_fps}, {"G", "icon_q", "q_", 10_fps},
                    {"H", "icon_j", "j_", 10_fps}, {"I", "icon_10", "10_", 10_fps}, {"J", "icon_9", "9_", 10_fps}};
    game.payback = {.payoutPercent = 265};
    game.lines = {.count = 8, .box = "no#_", .boxSize = {50, 34}, .boxX = {152, 274, 458, 642}, .boxes = {{4, 2, 1, 3, 5}, {6}, {7}, {8}},
                  .frames = {.won = 0, .between = 0, .beside = 1}, .boxTops = {{165, 212, 342, 472, 522}, {133}, {133}, {133}},
                  .lineCells = {{3, 4, 5}, {0, 1, 2}, {6, 7, 8}, {0, 4, 8}, {6, 4, 2}, {0, 3, 6}, {1, 4, 7}, {2, 5, 8}}};
    // Set field by field, so that `step` and `gain` of `cellSlot` stay. The cells reach from 209
    // to 209 + 2 * 184 + 174 = 751, with gaps of 10 in both directions.
    game.reel.at = {209, 167};
    game.reel.pitch = {184, 130};
    game.reel.cell = {174, 120};
    // Assigned as a whole, so `outlined` and `lit` return from the values of `cellSlot` to their
    // defaults. The plates have the size of a cell and must change with it.
    game.winFrame = {.line = "frame#_", .lineRate = 10, .plate = {"winBox", 174, 120}, .freePlate = {"winBox", 174, 120}};

    game.winSounds = {{.fact = Fact::row, .symbols = {scatter}, .sound = "scatter_end"}, {.sound = "cslot_tarquessel_win"}};
    // The cue for `landed` has no sound; it ends "spinning", which paid and free spins start
    // alike.
    game.cues = {commonClick(Event::click),
                 {Event::spin, "spinning", Stop::effects},
                 {Event::freeSpin, "spinning", Stop::effects},
                 {Event::landed, "", Stop::effects},
                 {Event::drawFailed, "spinning_end", Stop::effects},
                 {Event::lineLit, "show_line"},
                 {Event::scatterLit, "show_line"},
                 commonCount(Stop::nothing),
                 {Event::counted, "", Stop::effects},
                 {Event::freeTotal, "slot_zelminor_gold_bigWin", Stop::everything, forever}};

    game.free = {.award = 8, .bar = {.picture = {"spinleft", 960, 60}, .games = barDigits({80, 7, 120, 44}, 36, Side::Centre, 0xffffff),
                                     .win = barDigits({728, 7, 175, 44}, 36, Side::Centre, 0xffffff)}, .moreAtOnce = false, .keepsLogo = true};
    game.total = cellTotal("cslot_tarquessel_moneyloop", "totalwin", 310);
    game.guide = cellGuide("cslot_tarquessel_gameGuide#");

    game.scene = {{Role::back, {"BG_1", 960, 570}}, {Role::freeBack, {"BG_2", 960, 570}}, {Role::reels}, {Role::frames}, {Role::boxes}, {Role::logo, {"logo", 480, 54}, {240, 74}},
                  {Role::lineCount, {"lines", 118, 76}, {20, 561}}, {Role::betMinus, {"btn_minus", 66, 72, "_active"}, {150, 561}}, {Role::bet, {"line_bet", 120, 76}, {222, 561}},
                  {Role::betPlus, {"btn_add", 66, 72, "_active"}, {348, 561}}, {Role::win, {"score", 192, 72}, {420, 561}},
                  {Role::automatic, {"btn_auto", 150, 66, "_active"}, {625, 566}}, {Role::spin, {"btn_spin", 156, 66, "_active"}, {787, 566}}};
    game.stopButton = {"btn_stop", 156, 66, "_active"};
    game.controls.idleAfterPrize = true;
    // These areas are measured from the corner of their plate, not of the scene. Total and win
    // share the plate "score", one above the other: both end at 62 + 120 = 182 of its 192.
    game.bar = {.lines = barDigits({20, 29, 78, 40}, 30), .bet = barDigits({18, 29, 84, 40}, 30),
                .total = barDigits({62, 7, 120, 27}, 25, Side::Right), .win = barDigits({62, 36, 120, 30}, 27, Side::Right, 0xffea00)};

    // These assets are used by the host, the cheers and the award, which the record's other fields
    // do not name. Each cheer adds two sounds.
    AssetList more;
    for (const ClipArt& clip : {tarquessel::host, tarquessel::dragon}) more.add(Asset::clip, clip.prefix, clip.size);
    more.add(Asset::sound, tarquessel::dragonSound);
    more.add(Asset::sound, "cslot_tarquessel_bgm");
    for (const tarquessel::Cheer& cheer : tarquessel::cheers)
        for (const Name sound : {cheer.alert, cheer.voice}) more.add(Asset::sound, sound);
    for (const Asset& asset : assetsOf(tarquessel::award)) more.add(asset.kind, asset.key, asset.size);
    game.moreAssets = more.list;
});

}  // namespace slots
