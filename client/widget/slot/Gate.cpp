#include "client/widget/slot/Gate.h"

#include <algorithm>

Gate::Gate(std::vector<Part> all) : parts(std::move(all)) {
    for (const Part& part : parts) pictures.push_back(&putArt(*this, part.art, part.shut));
    touchable(false);
}

void Gate::close(Done shut) {
    double last = 0;
    for (std::size_t i = 0; i < parts.size(); ++i) {
        const Part& part = parts[i];
        pictures[i]->at(part.open.x, part.open.y);
        scope().clock().tween(*pictures[i], part.seconds, {{Property::x, part.shut.x}, {Property::y, part.shut.y}},
                              {.delay = part.after, .ease = part.ease});
        last = std::max(last, part.after + part.seconds);
    }
    scope().clock().after(last, std::move(shut));
}

void Gate::open(double seconds, Done gone, Ease ease) {
    for (std::size_t i = 0; i < parts.size(); ++i)
        scope().clock().tween(*pictures[i], seconds, {{Property::x, parts[i].open.x}, {Property::y, parts[i].open.y}},
                              {.ease = ease});
    scope().clock().after(seconds, [this, gone = std::move(gone)] {
        dispose();
        gone();
    });
}
