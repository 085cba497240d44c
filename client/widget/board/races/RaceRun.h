// Calculates how six racers run on a scrolling track, tick by tick, and draws nothing. Their speeds are random. At the
// fourth change of legs, the two racers that the server has placed start to pass the others. A racer's x is that of its
// breast.
#pragma once

#include "records/boards/RaceSpec.h"

#include <array>
#include <optional>

namespace boards {

class RaceRun {
public:
    static constexpr double trackSpeed = 24.5, edge = 900;
    static constexpr double finishAt = 3238;  // where the finish line appears

    using Hints = std::array<int, 3>;  // the racer who presses ahead in each of the first legs; 0: nobody

    struct Racer {
        double x = 100, speed = 0;  // the place on the screen, and its change each tick
        bool fallen = false, golden = false;
    };
    struct Guest {  // the joker, or the winged racer of a jackpot
        double x, speed;
    };
    struct Beat {
        bool announced = false;  // the player can see now that this isn't a normal race
        bool rush = false, scene = false, guestLeft = false, lastLeg = false, over = false;
    };

    RaceRun(Name kind, const Placing&, const Hints&);

    Beat tick();
    double finishLine() const { return finishAt - sinceLastLeg; }

    std::array<Racer, track::racers> racers;
    std::optional<Guest> guest;
    std::array<double, 2> grounds{0, track::ground.width}, farRails{0, track::rail.width}, nearRails = farRails;
    double scrolled = 0, sinceLastLeg = 0;

private:
    enum class Phase { start, running, end };

    void moveRacers();
    void moveGuest(Beat&);
    void scroll(Beat&);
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
