/*
 * Builds two pieces of a slot's screen that many records share: the scene with the control bar
 * added, and the sign that counts free games.
 */
#include "records/slots/usual.h"

namespace slots {

std::vector<Element> withBar(std::vector<Element> scene, const BarKeys& keys, int height) {
    const auto add = [&](Role role, Name key, int width) { scene.push_back({role, {key, width, height}}); };
    // With fixed lines, both buttons beside the count are left out, so seven elements follow the
    // scene instead of nine.
    if (!keys.fixedLines) add(Role::lineMinus, keys.minus, 51);
    add(Role::lineCount, keys.lines, 103);
    if (!keys.fixedLines) add(Role::linePlus, keys.plus, 50);
    add(Role::betMinus, keys.minus, 51);
    add(Role::bet, keys.bet, 103);
    add(Role::betPlus, keys.plus, 50);
    add(Role::win, keys.win, 190);
    add(Role::automatic, keys.automatic, 143);
    add(Role::spin, keys.spin, 182);
    return scene;
}

FreeCounterSpec::Sign counterSign(Name caption, Name font) {
    return {{caption, 320, 64}, {320, 76}, {.at = {540, 84, 76, 46}, .size = {44}, .side = Side::Centre, .font = font}};
}

}  // namespace slots
