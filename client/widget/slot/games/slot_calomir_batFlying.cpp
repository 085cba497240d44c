#include "client/widget/slot/games/slot_calomir_batFlying.h"

#include "client/widget/put.h"
#include "engine/motion/Random.h"
#include "records/slots/games/slot_calomir.h"

#include <cmath>

namespace {

constexpr int batsOfFlock = 5;

// The places where the five bats start, relative to a point in their cell. The first line is for x, the others are for
// y.
constexpr double batX[] = {-20, 10, 15, -56, -75};
constexpr double batsSpread[] = {-10, 70, 25, 25, 50}, batsClose[] = {-10, 40, 25, 25, 40},
                 batsLow[] = {20, 40, 85, 85, 40};

struct BatFlight {
    const double* startY;  // the y of the five bats at the start; null: all start at the same point
    Area through;          // each bat flies through a random point of this area
    Spot end;              // where the leftmost bat arrives; the others arrive to its right
    double seconds = 1, apart = 5;
    Area before = {};  // if this isn't empty, each bat first flies through a random point of it
};

// The flight for each cell of the reels, row by row.
constexpr BatFlight batFlights[] = {
    {nullptr, {2, -105, 150, 80}, {295, -90}},
    {batsSpread, {-155, -120, 60, 30}, {160, -85}},
    {batsLow, {-260, -125, 100, 50}, {5, -85}, 1, 10},
    {batsLow, {-350, -115, 50, 50}, {-130, -85}},
    {nullptr, {-535, -105, 120, 50}, {-265, -90}, 1, 5, {-65, -55, 80, 50}},
    {nullptr, {-35, -215, 120, 80}, {295, -226}},
    {batsSpread, {-155, -245, 120, 80}, {160, -225}, 1.2},
    {batsSpread, {-255, -250, 155, 60}, {22, -224}},
    {batsLow, {-475, -255, 150, 60}, {-118, -224}},
    {nullptr, {-525, -245, 150, 60}, {-265, -227}, 1.1, 5, {-65, -145, 120, 150}},
    {nullptr, {-115, -375, 255, 60}, {295, -363}},
    {batsClose, {-230, -385, 170, 80}, {160, -360}, 0.8},
    {batsSpread, {-345, -380, 150, 60}, {22, -360}, 0.8},
    {batsClose, {-405, -385, 150, 50}, {-125, -360}, 0.8},
    {nullptr, {-585, -370, 150, 50}, {-260, -360}, 1.3, 5, {-65, -145, 120, 150}},
};

Point anywhereIn(const Area& area) { return {area.x + area.width * randomUnit(), area.y + area.height * randomUnit()}; }

// Returns a function that turns the bat in the direction of its flight.
Fn turnsAlongItsPath(Node& bat) {
    return [&bat, last = Point{bat.x(), bat.y()}]() mutable {
        const Point now{bat.x(), bat.y()};
        if (now.x != last.x || now.y != last.y)
            bat.rotation(Angle::radians(std::atan2(now.y - last.y, now.x - last.x)) + Angle::degrees(90));
        last = now;
    };
}

}  // namespace

slot_calomir_batFlying::slot_calomir_batFlying(slots::Cell from) {
    const BatFlight& flight = batFlights[from.column - 1 + 5 * (from.row - 1)];
    const auto [width, height] = slots::calomir::bat.size;
    Clock& clock = scope().clock();
    at(170 + 144 * (from.column - 1), 205 + 137 * (from.row - 1));
    touchable(false);
    for (int i = 0; i < batsOfFlock; ++i) {
        auto& bat = make<Node>();
        put(bat, slots::calomir::bat, {-width / 2, -height / 2, width, height}, clock);
        if (flight.startY) bat.at(batX[i], flight.startY[i]);

        const double delay = 0.1 * randomUnit();
        clock.tween(bat, flight.seconds, {{Property::scaleX, 0.2}, {Property::scaleY, 0.2}},
                    {.delay = delay, .ease = cubicInOut});
        const TweenOptions options{
            .delay = delay, .ease = cubicInOut, .update = turnsAlongItsPath(bat), .done = [this] { dispose(); }};
        const Point through = anywhereIn(flight.through), end{flight.end.x + flight.apart * i, flight.end.y};
        if (flight.before.width > 0)
            clock.tweenThrough(bat, flight.seconds, {anywhereIn(flight.before), through, end}, options);
        else
            clock.tweenThrough(bat, flight.seconds, {through, end}, options);
    }
}
