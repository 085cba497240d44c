/*
 * Keeps one picture for each mood at the same place and shows one at a time. The moods move the
 * whole node by y, while hiding and returning change its alpha, so the two can run side by side.
 */
#include "client/widget/casino/OnlookerFigure.h"

#include "client/widget/put.h"

namespace tables {

namespace {

constexpr double fadeSeconds = 0.3;

}  // namespace

OnlookerFigure::OnlookerFigure(const Onlooker& who) {
    touchable(false);
    for (const auto mood : Onlooker::moods) {
        Placed picture = who.place;
        const std::string key = who.keyOf(mood);
        picture.picture.key = key;
        moods[mood] = &put(*this, picture);
    }
    show(Onlooker::calm);
}

void OnlookerFigure::showMood(Onlooker::Mood mood) {
    // A figure that is calm already goes on moving as before.
    if (mood != Onlooker::calm || !moods[mood]->visible()) show(mood);
    // Must follow `show`, which purges this node's tweens and would end the fade too.
    if (mood == Onlooker::calm) scope().clock().tween(*this, fadeSeconds, {{Property::alpha, 1}});
}

void OnlookerFigure::makeWay() { scope().clock().tween(*this, fadeSeconds, {{Property::alpha, 0}}); }

void OnlookerFigure::show(Onlooker::Mood mood) {
    constexpr double jump = 9, jumpSeconds = 0.16, breath = 1.6, breathSeconds = 1.5;
    for (int i = 0; i < 3; ++i) moods[i]->visible(i == mood);
    Clock& clock = scope().clock();
    clock.purgeTweens(*this);
    // A jump or breath that is cut off leaves the node displaced. The pictures hold their own
    // place, so 0 is the position of rest.
    y(0);
    if (mood == Onlooker::glad)
        clock.tween(*this, jumpSeconds, {{Property::y, -jump}}, {.ease = sineOut, .repeat = 5, .back = true});
    if (mood == Onlooker::calm)
        clock.tween(*this, breathSeconds, {{Property::y, breath}}, {.ease = sineInOut, .repeat = -1, .back = true});
}

}  // namespace tables
