/*
 * Lays a wavy ribbon across the foot of a letter and ties a swinging bow on it, near the right end
 * for odd ranks and near the left for even ones.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

void ribbonAndBow(Figure& figure, const Foot& foot) {
    const double y = foot.y - 8;
    Line line;
    // Steps of 1.57 are a quarter of a wave, so the nine points make two full waves; the rank
    // shifts where they begin.
    for (int i = 0; i <= 8; i++)
        line.push_back({lerp(foot.left - 1, foot.right + 1, i / 8.), y + 5 * std::sin(i * 1.57 + foot.rank)});
    ribbon(figure, line, 8, blushPink);
    const double x = foot.rank % 2 ? foot.right - 12 : foot.left + 12;
    bow(figure, {x, y - 3}, 16, 0xff5aa4, swing(foot.phase, 3));
}

}  // namespace art::slot_lissoma
