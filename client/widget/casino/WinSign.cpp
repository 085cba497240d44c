/*
 * Builds a sign as wide as its sum needs, looks for a free place for it, and animates its coming
 * and going. The constructor has to measure the text first, since the plate, the light and the
 * search for a place all depend on its width. `build` starts the growing and the endless turning
 * of the light, and `leave` ends with the node disposing of itself.
 */
#include "client/widget/casino/WinSign.h"

#include "client/global.h"
#include "client/widget/casino/areas.h"
#include "client/widget/put.h"
#include "records/tables/prizeScenery.h"

#include <algorithm>
#include <cmath>

namespace tables {

namespace {

constexpr double growSeconds = 0.35, turnSeconds = 16, moveSeconds = 0.4, readSeconds = 1.2, leaveSeconds = 0.4;
constexpr Spot middle{480, 300};
constexpr double lightReach = 1.25;  // the size of the light, as a multiple of the sign's width

}  // namespace

Spot freePlace(Extent sign, const Area& room, const std::vector<Area>& taken) {
    constexpr double step = 10;
    const Spot centre{room.x + room.width / 2, room.y + room.height / 2};
    const double aside = (room.width - sign.width) / 2, above = (room.height - sign.height) / 2;
    Spot best = centre;
    double nearest = INFINITY;
    // Tries a grid around the centre that keeps the sign inside the room. With 43 to spare on each
    // side, x runs from -40 to 40 in tens, and so includes 0. If the sign is larger than the room,
    // the start lies beyond the end, no place is tried, and the centre is returned.
    for (double x = -std::floor(aside / step) * step; x <= aside; x += step)
        for (double y = -std::floor(above / step) * step; y <= above; y += step) {
            const double far = std::hypot(x, y);
            const Area place{centre.x + x - sign.width / 2, centre.y + y - sign.height / 2, sign.width, sign.height};
            const auto covers = [&place](const Area& other) { return overlap(place, other); };
            // Of equally near places the first one stays, which is the one further left, then the
            // upper one.
            if (far < nearest && std::ranges::none_of(taken, covers))
                nearest = far, best = {centre.x + x, centre.y + y};
        }
    return best;
}

WinSign::WinSign(Money won, const Area& room, const std::vector<Area>& taken) {
    constexpr double high = 112, beside = 34;
    touchable(false);
    light = &put(*this, prizeScenery.rays);
    sum = &make<Node>();
    const Caption caption{.at = {-300, -high / 2, 600, high},
                          .size = {92},
                          .colour = 0xffd83c,
                          .side = Side::Centre,
                          .font = "chineseFont",
                          .outlined = true};
    auto& text = put(*sum, caption, shownMoney(won));
    shrinkToBox(text);
    const Extent sign{text.textBounds().width + 2 * beside, high};
    put(*sum, verdictPlate, {-sign.width / 2, -high / 2, sign.width, high});
    // The plate was added after the text, because its width comes from the text, and would cover
    // it.
    text.raise();
    light->size(lightReach * sign.width, lightReach * sign.width);
    light->centrePivot();
    light->at(0, 0);
    const auto [x, y] = freePlace(sign, room, taken);
    at(x, y);
}

void WinSign::build() {
    Clock& clock = scope().clock();
    sum->scale(0.2);
    clock.tween(*sum, growSeconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    clock.tween(*light, turnSeconds, {{Tilt::rotation, Angle::turns(1)}}, {.ease = linear, .repeat = -1});
}

void WinSign::leave() {
    Clock& clock = scope().clock();
    clock.tween(*this, moveSeconds, {{Property::x, middle.x}, {Property::y, middle.y}});
    // Counts from the start of the move, so the sign rests in the middle for 0.8 seconds before it
    // fades.
    clock.after(readSeconds, [this, &clock] {
        clock.tween(*this, leaveSeconds, {{Property::alpha, 0}}, {.done = [this] { dispose(); }});
    });
}

}  // namespace tables
