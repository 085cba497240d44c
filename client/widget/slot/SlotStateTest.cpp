#include "client/widget/slot/SlotState.h"

#include <gtest/gtest.h>

#include <string>

namespace {

using enum Phase;

// Returns what the player sees: enabled buttons in capitals, disabled ones in small letters, and "=" before a button
// that looks enabled but takes no touch.
std::string shown(const SlotState& state, const slots::ControlRules& rules) {
    const Controls c = controlsOf(state, rules);
    const auto button = [](ButtonState look, std::string on, std::string off) {
        return look == ButtonState::hidden ? ""
               : look == ButtonState::grey ? off + " "
                                           : (look == ButtonState::still ? "=" : "") + on + " ";
    };
    return button(c.spin, c.stop ? "STOP" : "SPIN", "spin") + button(c.collect, "COLLECT", "collect") +
           button(c.automatic, "AUTO", "auto") + button(c.gamble, "GAMBLE", "gamble") + (c.bets ? "BETS " : "bets ") +
           (c.back ? "BACK" : "back");
}

struct Case {
    const char* name;
    SlotState state;
    const char* shown;
    slots::ControlRules rules = {};
};

const Case cases[] = {
    {"everything works before a spin", {.phase = idle}, "SPIN AUTO BETS BACK"},
    {"GAMBLE takes AUTO's place", {.phase = idle, .offered = true}, "SPIN GAMBLE BETS BACK"},
    {"only AUTO works until the reply", {.phase = drawing}, "spin AUTO bets back"},
    {"not if it was just switched off", {.phase = drawing, .autoSpent = true}, "spin auto bets back"},
    {"then SPIN is STOP", {.phase = landing}, "STOP AUTO bets back"},
    {"in automatic play too", {.mode = Mode::automatic, .phase = landing}, "STOP AUTO bets back"},
    {"once", {.phase = landing, .stopSpent = true}, "spin AUTO bets back"},
    {"who got no reply may ask for it again, or leave", {.phase = idle, .unsure = true}, "SPIN auto bets BACK"},
    {"the same when he asked to double", {.phase = idle, .offered = true, .unsure = true}, "spin GAMBLE bets BACK"},
    {"who wins may spin or double at once", {.phase = showingLines, .offered = true}, "SPIN GAMBLE bets back"},
    {"automatic play goes on or stops", {.mode = Mode::automatic, .phase = showingLines}, "SPIN AUTO bets back"},
    {"in some games not during the first pass",
     {.mode = Mode::automatic, .phase = showingLines},
     "SPIN auto bets back",
     {.autoInPass = false}},
    {"nothing disturbs awards, counts and free games", {.phase = busy}, "spin auto bets back"},
    {"not even an offer", {.phase = busy, .offered = true}, "spin auto bets back"},
    {"the next automatic spin can be hurried or called off",
     {.mode = Mode::automatic, .phase = pausing},
     "SPIN AUTO bets back"},
    {"whoever asks to double waits for the answer", {.phase = asking, .offered = true}, "=SPIN =GAMBLE bets back"},
    {"and then looks at the panel alone", {.phase = doubling}, "=SPIN auto bets back"},
    {"who could leave before may still leave in some games",
     {.phase = doubling, .before = idle},
     "=SPIN auto bets BACK",
     {.backInDoubleUp = true}},
    {"but not who asked during the first pass",
     {.phase = doubling, .before = showingLines},
     "=SPIN auto bets back",
     {.backInDoubleUp = true}},
    {"some games keep SPIN off between automatic spins",
     {.mode = Mode::automatic, .phase = pausing, .before = busy},
     "spin AUTO bets back",
     {.spinInPause = false}},
    {"unless a win has brought it back",
     {.mode = Mode::automatic, .phase = pausing, .before = showingLines},
     "SPIN AUTO bets back",
     {.spinInPause = false}},
    {"some games ask what to do with a win",
     {.phase = choosing, .offered = true},
     "COLLECT GAMBLE bets back",
     slots::collectOrGamble},
    {"and take no second answer",
     {.phase = asking, .offered = true},
     "=COLLECT =GAMBLE bets back",
     slots::collectOrGamble},
    {"only AUTO works while they count it", {.phase = showingLines}, "spin AUTO bets back", slots::collectOrGamble},
    {"and in their automatic play",
     {.mode = Mode::automatic, .phase = landing},
     "spin AUTO bets back",
     slots::collectOrGamble},
    {"who left that before the reply may stop the reels",
     {.phase = landing, .autoSpent = true},
     "STOP auto bets back",
     slots::collectOrGamble},
};

TEST(SlotState, DecidesWhichControlsWork) {
    for (const Case& c : cases) EXPECT_EQ(shown(c.state, c.rules), c.shown) << c.name;
}

}  // namespace
