#include "client/widget/slot/games/slot_quillomar2_sharks.h"

#include "client/widget/slot/parts.h"
#include "records/slots/games/slot_quillomar2.h"

namespace quillomar2 = slots::quillomar2;

slot_quillomar2_sharks::slot_quillomar2_sharks() {
    touchable(false);
    show(quillomar2::sharkShakes, Depth::low);
    for (Clip* shark : pair) {
        const double here = shark->x(), out = here < playArea.width / 2 ? -shark->width() : shark->width();
        shark->x(here + 2 * out);
        scope().clock().tween(*shark, quillomar2::sharksCome, {{Property::x, here}});
    }
}

void slot_quillomar2_sharks::show(const ClipArt& clip, Depth depth) {
    clear();
    pair.clear();
    for (const auto& [x, low, high, mirrored] : quillomar2::sharks) {
        Clip& shark = putCentred(*this, clip, {x, depth == Depth::low ? low : high});
        if (mirrored) shark.scaleX(-1);
        pair.push_back(&shark);
    }
}

void slot_quillomar2_sharks::rise() {
    show(quillomar2::sharkSwims, Depth::low);
    for (std::size_t i = 0; i < pair.size(); ++i)
        scope().clock().tween(*pair[i], quillomar2::sharksRise, {{Property::y, quillomar2::sharks[i].high}},
                              {.ease = linear});
    scope().clock().after(quillomar2::sharksRise, [this] { show(quillomar2::sharkShakes, Depth::high); });
}

void slot_quillomar2_sharks::cross(Done turned) {
    show(quillomar2::sharkMoves, Depth::high);
    pair[0]->complete.connect(scope(), scope().once([this, turned = std::move(turned)] {
        const double away = playArea.width + 2 * quillomar2::sharkMoves.size.width;
        for (Clip* shark : pair)
            scope().clock().tween(*shark, quillomar2::sharksCross, {{Property::x, shark->x() + away * shark->scaleX()}},
                                  {.ease = linear});
        turned();
    }));
}
