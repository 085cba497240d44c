#include "media/parts/Creatures.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void seahorse(Figure& figure, double phase) {
    const Colour violet = 0xb050ff, belly = 0xffd8a0;
    const double curl = 3 * swing(phase, 2);
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::skin, 7);
    const std::vector<Mass::Bead> trunk{{{76, 40, 0}, 15}, {{82, 60, 0}, 20}, {{80, 80, 0}, 18}, {{84, 100, 0}, 11}, {{80, 118, 0}, 8}, {{66 + curl, 122, 4}, 6.4}, {{58 + curl, 112, 8}, 5}, {{66 + curl, 106, 12}, 4}};
    std::vector<Vec> line;
    for (const auto& bead : trunk) line.push_back(bead.at);
    skin.chain(trunk, violet).ball({72, 68, 8}, {17, 20, 16}, violet);
    skin.dye({62, 70, 16}, {16, 28, 24}, belly, .2).pattern(ringed(line, 8, 40, 0x6018b0, .6));
    const Joint head({70, 30, 6}, {.turn = -.72, .nod = .06, .tilt = .04 * swing(phase)});
    Mass& face = sculpture.mass(finish::skin, 7).on(head);
    face.ball({0, 0, 0}, {20, 19, 21}, violet).limb({0, 7, 14}, 10, {0, 12, 44}, 6.4, violet).ball({0, 12, 46}, {8, 8, 4}, 0xff90d0).hollow({0, 12, 51}, {4, 4, 4}, 0x6a1040);
    Mass& spikes = sculpture.mass(finish::horn, 2);
    for (int i = 0; i < 5; i++) spikes.on(head).limb({0, -15, 8. - 8 * i}, 5, {0, -31. + 2 * i, 6. - 11 * i}, 1, 0xff70c8);
    for (int i = 0; i < 5; i++) {
        const double angle = -.75 + i * .34 + .12 * swing(phase, 4);
        spikes.on({}).blend(3).ball({98 + std::cos(angle) * 17, 70 + std::sin(angle) * 17, -4}, {17, 5, 3}, i % 2 ? 0x50f0e8 : 0x98ffe8, angle);
    }
    eyes(sculpture, face, head, {.at = {12, -4, 12}, .radius = 9.6, .iris = 0x10b8a0, .lid = 0x8830d8, .gaze = {.3, 0}, .open = .9 - 1.2 * moment(phase, .5, .25), .lower = .7, .size = .76});
    sculpture.put(figure);
    figure.outline({0x20083c, .95});
    for (int i = 0; i < 3; i++) bubble(figure, {19. + i % 2 * 7, 34 - i * 11 - 3 * pulse(phase)}, 2.6 + i);
}

}  // namespace art::slot_dormelin
