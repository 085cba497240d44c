// How six racers run a scrolling track, a tick at a time and without a picture. Their speeds are chance, until at the
// fourth change of legs the two that the server has placed set out to pass the rest. A racer's x is that of its breast.
#pragma once

#include "records/boards/RaceSpec.h"

#include <array>
#include <optional>

namespace boards {

class RaceRun {
public:
    static constexpr double trackSpeed = 24.5, edge = 900;
    static constexpr double finishAt = 3238;  // where the finish line appears

    using Hints = std::array<int, 3>;  // who presses ahead in each of the first legs; 0: nobody

    struct Racer {
        double x = 100, speed = 0;  // on the screen, and how far it moves there each tick
        bool fallen = false, golden = false;
    };
    struct Guest {  // the joker, or the winged one of a jackpot
        double x, speed;
    };
    struct Beat {
        bool announced = false;  // it shows now that this race isn't a normal one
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
