// Calculates how six racers run on a scrolling track, tick by tick. It draws nothing. The race has several legs, and
// each racer gets a new random speed at the start of each leg. In the leg with the finish line, the two racers that the
// server has placed first and second pass the others. The x of a racer is that of its breast.
#pragma once

#include "records/boards/RaceSpec.h"

#include <array>
#include <optional>

namespace boards {

class RaceRun {
public:
    static constexpr double trackSpeed = 24.5, edge = 900;
    static constexpr double finishAt = 3238;  // the x of the finish line when its leg begins

    // For each of the first legs, the number of the racer that gets extra speed; 0: none.
    using Hints = std::array<int, 3>;

    struct Racer {
        double x = 100, speed = 0;  // the place on the screen, and how far it moves each tick
        bool fallen = false, golden = false;
    };
    struct Guest {  // the joker, or the winged racer of a jackpot
        double x, speed;
    };
    struct Events {
        bool announced = false;  // true in the tick in which a sound announces that this is a special race
        bool rush = false, scene = false, guestGone = false, finishLeg = false, over = false;
    };

    RaceRun(Name kind, const Placing&, const Hints&);

    Events tick();
    double finishLine() const { return finishAt - sinceFinishLeg; }

    std::array<Racer, track::racers> racers;
    std::optional<Guest> guest;
    std::array<double, 2> grounds{0, track::ground.width}, farRails{0, track::rail.width}, nearRails = farRails;
    double scrolled = 0, sinceFinishLeg = 0;

private:
    enum class Phase { start, running, end };

    void moveRacers();
    void moveGuest(Events&);
    void scroll(Events&);
    void halt(std::size_t ground);
    void addToSpeeds(double);
    void dealSpeeds();
    void dealLastSpeeds();
    void playScene();
    bool placed(const Racer&) const;
    Racer& racer(int number) { return racers[std::size_t(number - 1)]; }

    const std::string kind;
    const Placing placing;
    const Hints hints;
    Phase phase = Phase::start;
    int leg = 0, frame = 0;
};

}  // namespace boards
