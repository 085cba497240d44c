/*
 * Collects the named sounds of a card table in `own` and hands them to addMultiplayer together
 * with the world `in`. An entry is a name and a function that makes the clip when called, so the
 * list itself holds no audio. The lambdas call and rush build such functions from tones or from
 * bands of noise and pass them to the lambda add, which puts doudizhu_ before the name. The last
 * statement moves own away, so further sounds have to go in before it.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Noise.h"
#include "media/sound/kit/Master.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_doudizhu_multiplayer {

// Plays are announced by tones instead of a voice. A single card has one tone, a pair two equal ones, and three of a
// kind three. The higher the cards' value, the higher the tones.
void add(Packs& packs) {
    // Static, so that the functions in own can read it without a capture, even after add has
    // returned. A length in the tunes holds until the next one is given: F#5:.5 A5 F#5 E5 D5:1 A4
    // lasts 4 * .5 + 2 * 1 = 4 beats, a full bar.
    static const World in{"harvest village", 62, {0, 2, 4, 7, 9}, clarinet, koto, pizzicato, woodBlock, 74, .14, "X.x.x.xx", lounge, "D | Bm7 | Gadd9 | A",
    {"F#5:.5 A5 F#5 E5 D5:1 A4 | B4:.5 D5 F#5 D5 B4:2 | B5:.5 A5 G5 D5 G5:1 B5 | A5:1 E5 C#5 E5",
     "D5:.5 D5 F#5 A5 D6:1 A5 | F#5:.5 F#5 D5 F#5 B5:2 | G5:.5 B5 D6 B5 A5:1 G5 | E5:.5 C#5 E5 A5 E5:2"}};
    SoundList own;
    const auto add = [&](const std::string& name, std::function<Clip()> make) { own.emplace_back("doudizhu_" + name, std::move(make)); };
    const auto call = [&](const std::string& name, std::vector<int> degrees, double gap = .09) {
        add(name, [=] { return phrase(in, in.runs, degrees, gap, -22); });
    };
    const auto rush = [&](const std::string& name, std::vector<Band> bands, double seconds) {
        add(name, [=] { return effect(noiseOf(bands, seconds, 3), -20, seconds); });
    };
    add("bgm_alarm", [] { return hurriedTune(in, 0); });
    add("deal_card", chipsMoved);
    add("select_card", cardFlips);
    add("takeout_card_6", cardSlides);
    add("takeout_card_over6", stackPushed);
    // `cards` starts at 1 again for each value and grows with the kind, so the order of the three
    // kinds matters. Value 3 gives degree -3 once, twice and three times; the values 1 to 15 span
    // the degrees -5 to 9.
    for (int value = 1; value <= 15; ++value)
        for (std::size_t cards = 1; const std::string kind : {"single_", "double_", "three_"})
            call(kind + std::to_string(value), std::vector<int>(cards++, value - 6));
    for (int number = 1; number <= 3; ++number) {
        call("point_" + std::to_string(number), {0, 2 * number + 1}, .14);
        call("pass_" + std::to_string(number), {number, -2}, .14);
        call("hold_" + std::to_string(number), {number, number + 2, number + 4});
    }
    call("point_0", {0, -2}, .14);
    call("alarm_1", {8, 5, 8, 5, 8, 5}, .12);
    call("alarm_2", {7, 5, 7, 5}, .14);
    call("single_line", {0, 1, 2, 3, 4, 5}, .06);
    call("double_line", {0, 0, 2, 2, 3, 3}, .07);
    call("three_take_one_single", {3, 3, 3, 0});
    call("three_take_one_pair", {3, 3, 3, 0, 0});
    call("four_take_two_single", {5, 5, 5, 5, 2, 0});
    call("four_take_two_pair", {5, 5, 5, 5, 2, 2, 0, 0}, .07);
    call("bomb", {5, 5, 5, 5}, .05);
    rush("airplane", {{220, -14, .5, .9, 1}, {900, -24, .5, .7, 2}}, 1.3);
    rush("spaceship", {{140, -12, .5, 1, 1.5}, {2400, -24, .6, .7, 2}}, 1.4);
    rush("missile", {{1800, -18, .3, .9, 1}, {4800, -24, .5, .6, 1}}, 1.2);
    rush("takeout_card_bomb", {{80, -4, .004, 1, 1.5}, {500, -16, .003, .6, 2}, {2600, -26, .002, .25, 2}}, 1.1);
    addMultiplayer(packs, "casino_doudizhu_multiplayer", in, std::move(own));
}

}  // namespace sound::casino_doudizhu_multiplayer
