/*
 * Lines the foot of a letter with a bronze strip and a row of enamel waves that fit its width
 * exactly.
 */
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

void waveBorder(Figure& figure, const Foot& foot) {
    const double width = foot.right - foot.left, y = foot.y - 3;
    // Rounds to whole waves near 19 long, but at least four: a width of 150 gives 8 waves of
    // 18.75.
    const int waves = std::max(4, int(std::lround(width / 19)));
    const double length = width / waves;
    figure.add(matter::cast(metal::oldBronze), plate(foot.left - 3, y - 1, width + 6, 6.4, 3));
    for (int i = 0; i < waves; i++) {
        // The last factor is 0 at rest, so all waves are then 16 high. In motion each wave is 1 /
        // waves ahead of its left neighbour, and the swell travels along the row.
        const double rise = 16 + 4 * pulse(foot.phase + double(i) / waves) * (foot.phase > 0 && foot.phase < 1);
        Shape wave = moved(waveScroll(length, rise), {foot.left + i * length, y});
        figure.add(matter::enamel, wave,
                   down(y - rise, y, {{0, white}, {.35, 0x8ff0ff}, {1, mix(azure, deepSea, .3)}}));
    }
}

}  // namespace art::slot_gelvanor
