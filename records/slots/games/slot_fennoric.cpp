// Frogs at a ball in the marsh.
#include "records/slots/nineLines.h"

namespace slots {

extern const SlotSpec slot_fennoricScreen = copyWith(nineOnStrips("slot_fennoric"), [](SlotSpec& s) {
    s.versions = {"3001002", "3001002", "3001003", "5001002"};
    s.symbols = twoClipsOfThirteen;
    s.payback = {.payoutPercent = 122};
    s.lines.left = 112;
    s.lines.right = 855;
    s.lines.y = {330, 250, 420, 168, 175, 210, 325, 160, 330};
    s.lines.boxSize = {70, 40};
    s.lines.boxX = {43, 851};
    s.lines.boxY = 155;
    s.reel.at = {125, 150};
    // The pitch leaves 13 between two reels, exactly the width of the upright bars that are added
    // to the scene below. Change the reel's place, pitch or cell only together with those bars.
    s.reel.pitch = {146, 130};
    s.reel.cell = {133, 130};
    s.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_fennoric_scatterTrigger"},
                   {.fact = Fact::won, .symbols = {wild}, .sound = "slot_fennoric_wildWin"},
                   {.sound = "slot_fennoric_win"}};
    // The cues are appended, so those from `nineOnStrips` remain. The spinning sound is started as
    // music for paid and free games alike, and landing or a failed draw stops it.
    s.cues.insert(s.cues.end(), {musicOf(Event::spin, "slot_fennoric_spinning", Stop::everything),
                                 musicOf(Event::freeSpin, "slot_fennoric_spinning", Stop::everything),
                                 {Event::landed, "", Stop::music},
                                 {Event::drawFailed, "", Stop::music},
                                 {Event::freeOver, "", Stop::everything}});
    s.free.award = 10;
    s.free.multiplier = 3;

    // This assignment discards the inherited scene, so the additions below must come after it.
    s.scene = {{Role::back, {"fennoric_Bg", 960, 570}}, {Role::freeBack, {"fennoric_freeBg", 960, 570}}, {Role::reels}, {Role::frames},
               {Role::picture, {"long_bar", 730, 13}, {112, 137}}, {Role::picture, {"long_bar", 730, 13}, {112, 540}}};
    // Six bars enclose five reels. Bar 1 covers 258 to 271, and the second reel starts at 125 +
    // 146 = 271. From 137 to 553 they span both long bars and the three rows of 130 between them.
    for (int bar = 0; bar < 6; ++bar) s.scene.push_back({Role::picture, {"bar", 13, 416}, {112. + 146 * bar, 137}});
    const auto button = [](Name key, int width) { return Art{key, width, 70, "-active"}; };
    s.scene.insert(s.scene.end(),
                   {{Role::logo, {"slot_fennoric_logo", 560, 76}, {200, 72}}, {Role::boxes}, {Role::lines},
                    {Role::lineCount, {"icon_line-bets", 100, 70}, {10, 555}}, {Role::betMinus, button("icon_Minus", 61), {120, 555}},
                    {Role::bet, {"icon_lines", 117, 70}, {181, 555}}, {Role::betPlus, button("icon_Plus", 61), {303, 555}},
                    {Role::win, {"icon_Result", 210, 70}, {369, 555}}, {Role::automatic, button("icon_Auto", 150), {589, 555}},
                    {Role::spin, button("icon_SPIN", 200), {749, 555}}});
    s.bar = barOfNine({5, 24, 90, 38}, {5, 24, 107, 38}, {50, 2, 150, 33}, {50, 21, 150, 50}, 35);
    // This button has the width of the automatic one, and the stop button that of the spin button,
    // so each pair can share a place.
    s.gambleButton = button("icon_Gamble", 150);
    s.stopButton = button("icon_STOP", 200);
});

}  // namespace slots
