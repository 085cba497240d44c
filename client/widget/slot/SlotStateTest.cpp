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
    {"AUTO doesn't work again in the spin in which it was switched off",
     {.phase = drawing, .autoSpent = true},
     "spin auto bets back"},
    {"while the reels land, SPIN is STOP", {.phase = landing}, "STOP AUTO bets back"},
    {"STOP also works in automatic play", {.mode = Mode::automatic, .phase = landing}, "STOP AUTO bets back"},
    {"STOP works only once in a spin", {.phase = landing, .stopSpent = true}, "spin AUTO bets back"},
    {"without a reply, SPIN repeats the request, and the player may leave",
     {.phase = idle, .unsure = true},
     "SPIN auto bets BACK"},
    {"without a reply to GAMBLE, GAMBLE repeats the request",
     {.phase = idle, .offered = true, .unsure = true},
     "spin GAMBLE bets BACK"},
    {"after a win the player may spin or double at once",
     {.phase = showingLines, .offered = true},
     "SPIN GAMBLE bets back"},
    {"in automatic play AUTO works while the won lines are shown",
     {.mode = Mode::automatic, .phase = showingLines},
     "SPIN AUTO bets back"},
    {"AUTO ends automatic play even while nothing else works",
     {.mode = Mode::automatic, .phase = busy, .autoSpent = true},
     "spin AUTO bets back"},
    {"in some games AUTO can't begin automatic play while the reels turn",
     {.phase = landing},
     "STOP auto bets back",
     {.autoWhileTurning = false}},
    {"but it can end it there",
     {.mode = Mode::automatic, .phase = drawing},
     "spin AUTO bets back",
     {.autoWhileTurning = false}},
    {"no control works during awards, counts and free games", {.phase = busy}, "spin auto bets back"},
    {"GAMBLE doesn't work then either", {.phase = busy, .offered = true}, "spin auto bets back"},
    {"the next automatic spin can be hurried or called off",
     {.mode = Mode::automatic, .phase = pausing},
     "SPIN AUTO bets back"},
    {"after GAMBLE the player waits for the reply, and may leave",
     {.phase = asking, .offered = true},
     "=SPIN =GAMBLE bets BACK"},
    {"beside the panel for doubling a win the player may only leave", {.phase = doubling}, "=SPIN auto bets BACK"},
    {"or not even that", {.phase = doubling, .backLocked = true}, "=SPIN auto bets back"},
    {"in some games SPIN doesn't work between automatic spins",
     {.mode = Mode::automatic, .phase = pausing, .previousPhase = busy},
     "spin AUTO bets back",
     {.spinInPause = false}},
    {"in these games SPIN does work there after a win",
     {.mode = Mode::automatic, .phase = pausing, .previousPhase = showingLines},
     "SPIN AUTO bets back",
     {.spinInPause = false}},
    {"some games ask what to do with a win",
     {.phase = choosing, .offered = true},
     "COLLECT GAMBLE bets back",
     slots::collectOrGamble},
    {"in these games both buttons wait for the reply",
     {.phase = asking, .offered = true, .backLocked = true},
     "=COLLECT =GAMBLE bets back",
     slots::collectOrGamble},
    {"in these games only AUTO works while the win is counted",
     {.phase = showingLines},
     "spin AUTO bets back",
     slots::collectOrGamble},
    {"in these games there is no STOP in automatic play",
     {.mode = Mode::automatic, .phase = landing},
     "spin AUTO bets back",
     slots::collectOrGamble},
    {"in these games STOP works if AUTO was switched off before the reply",
     {.phase = landing, .autoSpent = true},
     "STOP auto bets back",
     slots::collectOrGamble},
};

TEST(SlotState, DecidesWhichControlsWork) {
    for (const Case& c : cases) EXPECT_EQ(shown(c.state, c.rules), c.shown) << c.name;
}

}  // namespace
