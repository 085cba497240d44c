// A mountain pasture with bells.
#include "records/slots/nineLines.h"

namespace slots {

extern const SlotSpec slot_helvarineScreen = copyWith(nineOnStrips("slot_helvarine"), [](SlotSpec& s) {
    s.versions = {"3001003", "3001003", "3001004", "5001001"};
    s.symbols = twoClipsOfThirteen;
    s.payback = {.payoutPercent = 123};
    s.lines.left = 108;
    s.lines.right = 850;
    s.lines.y = {371, 285, 457, 198, 237, 243, 345, 247, 412};
    s.lines.boxSize = {76, 40};
    // The lines run from 108 to 850, well under the boxes, which cover 65 to 141 on the left and
    // start at 817 on the right.
    s.lines.boxX = {65, 817};
    s.lines.boxY = 183;
    s.reel.at = {159, 197};
    s.reel.pitch = {130, 122};
    s.reel.cell = {122, 122};
    // This assignment drops the shared game's whole list. Three scatters come before two, because
    // the rule for two also fits three and would hide the trigger sound if it stood first.
    s.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_helvarine_scatterTrigger",
                    .also = "slot_helvarine_scatterWin"},
                   {.fact = Fact::won, .symbols = {wild}, .sound = "slot_helvarine_wildWin"},
                   {.fact = Fact::scatters, .least = 2, .sound = "slot_helvarine_scatterWin"},
                   {.sound = "slot_helvarine_winline"}};
    // Inserting at the end keeps the shared game's cues, which an assignment would lose. The
    // spinning sound repeats forever, so both landed and drawFailed must stop it; without the
    // second it would go on after a failed draw. A free spin stops effects alone, which spares the
    // music until freeOver.
    s.cues.insert(s.cues.end(), {{Event::spin, "slot_helvarine_spinning", Stop::everything, forever},
                                 {Event::freeSpin, "slot_helvarine_spinning", Stop::effects, forever},
                                 {Event::landed, "", Stop::effects},
                                 {Event::drawFailed, "", Stop::effects},
                                 {Event::lineOver, "slot_helvarine_winline"},
                                 jackpotFanfare,
                                 {Event::freeOver, "", Stop::music}});
    // Runs after the insert and so works on the list with the new cues in it.
    replaceCues(s, {countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects}});
    s.free.award = 15;
    s.free.multiplier = 2;
    s.free.counter.retreatsTo.y = 170;
    // The line plate is a plain picture, and no lineMinus or linePlus stands in this scene, so the
    // bar has buttons for the bet but none for the number of lines.
    s.scene = {{Role::back, {"slot_helvarine_bg", 960, 570}}, {Role::freeBack, {"slot_helvarine_freeBg", 960, 570}}, {Role::reels},
               {Role::frames}, {Role::logo, {"slot_helvarine_logo", 200, 73}, {380, 135}}, {Role::lines}, {Role::boxes},
               {Role::grand}, {Role::major}, {Role::minor}, {Role::picture, {"bgLines", 96, 66}, {50, 572}},
               {Role::betMinus, {"btn_minus", 66, 66}, {155, 572}}, {Role::bet, {"bgBet", 96, 66}, {223, 572}},
               {Role::betPlus, {"btn_plus", 66, 66}, {320, 572}}, {Role::win, {"bgTotal", 186, 66}, {394, 572}},
               {Role::automatic, {"btn_auto", 156, 66}, {588, 572}}, {Role::spin, {"btn_play", 156, 66}, {752, 572}}};
    s.meters = {{Role::grand, {330, 95, 300, 50}},
                {Role::major, {647, 124, 166, 45}},
                {Role::minor, {145, 124, 166, 45}}};
    s.bar = barOfNine({}, {-6, 20, 107, 38}, {56, 1, 118, 33}, {56, 18, 118, 50}, 28);
    // As large as the automatic button, just as the stop button below is as large as the spin
    // button, so one can stand in for the other without a shift.
    s.gambleButton = {"btn_gamble", 156, 66};
    s.doubleUp.locksBack = true;
    s.stopButton = {"btn_stop", 156, 66};
    s.payLineY = 160;
    s.cash = true;
});

}  // namespace slots
