/*
 * Draws two mirrored halves of a burning line, each a strip along the upper edge and one down the
 * side, with a spark at the burning end. `left`, the unburnt share from 1 to 0, is the only state
 * that `lay` draws from. `light` must set `whole` before `burn` can turn seconds into a share.
 */
#include "client/widget/casino/Fuse.h"

#include "client/widget/put.h"

#include <algorithm>

namespace tables {

namespace {

constexpr double thick = 5, sparkSize = 46;
constexpr std::uint32_t whiteHot = 0xffe9a8, red = 0xff3c28;

}  // namespace

Fuse::Fuse(const ClockSpec& spec) : frame(spec.fuse) {
    touchable(false);
    for (Half& half : halves) {
        half.above = &make<Quad>(0, thick, whiteHot);
        half.beside = &make<Quad>(thick, 0, whiteHot);
        half.spark = &put(*this, pictureOf(spec.spark), {0, 0, sparkSize, sparkSize});
        static_cast<Image*>(half.spark)->colour(0xffc860);
    }
    lay();
}

void Fuse::light(int seconds) {
    whole = std::max(1, seconds);
    // Ends a running `burn`, which would otherwise go on changing `left`.
    scope().motion().purge();
    left = 1;
    lay();
}

void Fuse::burn(int seconds, bool hurried) {
    for (const Half& half : halves)
        for (Quad* line : {half.above, half.beside}) line->colour(hurried ? red : whiteHot);
    scope().motion().tween(left, 1, double(seconds) / whole, {.ease = linear, .update = [this] { lay(); }});
}

void Fuse::lay() {
    // In a frame of 200 by 60 each half is 160 long. With a quarter left, 120 is burnt: the upper
    // 100, and 20 down the side.
    const double wide = frame.width / 2, burnt = (1 - left) * (wide + frame.height);
    for (const double side : {-1., 1.}) {
        const auto& [above, beside, spark] = halves[side > 0];
        const double edge = frame.x + wide + side * wide, from = std::min(burnt, wide),
                     down = std::max(0., burnt - wide);
        above->width(wide - from);
        above->at(side > 0 ? edge - above->width() : edge, frame.y);
        beside->height(frame.height - down);
        beside->at(side > 0 ? edge - thick : edge, frame.y + down);
        spark->at(edge - side * (wide - from) - sparkSize / 2, frame.y + down - sparkSize / 2);
        spark->visible(left > 0 && left < 1);
    }
    visible(left > 0);
}

}  // namespace tables
