// Two fingers that touch the screen at random. All they know of the screen is where it takes touches.
#pragma once

#include "operator/Random.h"
#include "tour/World.h"

#include <map>
#include <tuple>
#include <vector>

class RandomFingers {
public:
    RandomFingers(World& world, standin::Random& random) : world(world), random(random) {}

    enum class Header { tried, spared };  // whether to touch the header, which leads out of a game
    void fumble(Header = Header::tried);  // a random tap, hold or drag, with one finger or both
    Point choose();                       // returns a place where a tap may lead further in the game, but not out of it
    void tapAgain();                      // taps what the last `fumble` touched, or else another button
    void learn() { habit = trail; }       // remembers the latest touches, which have just started a round
    void playAgain(const std::function<bool()>& begun);  // repeats the remembered touches until a round has begun
    void shun();                                         // makes touches rare on what the last `fumble` touched
    void tryNext();  // looks for a way out: first taps the buttons that were tried least
    void forget() { tries.clear(); }

private:
    struct Target {
        Point at;
        int place = 0;  // its number among its siblings: two buttons may take turns in one spot
        // How many buttons are in sight. Only `tryNext` sets this, since the same button may lead elsewhere on another
        // page.
        int among = 0;

        auto key() const { return std::tuple(int(at.x), int(at.y), place, among); }
    };

    void look(Header = Header::tried);
    void collect(Node&, int place, Header);
    Point aim();
    Point anywhere();
    const Target& leastTried(int blur);
    void tap(Point);
    void carry(Point from, Point to);
    void drag(int fingers);
    void fillIn();
    void pressWithBoth();
    void wait(double mostSeconds);

    World& world;
    standin::Random& random;
    std::vector<Target> buttons, others;  // in sight now
    std::vector<Target> touched;
    std::vector<Point> trail, habit;  // the latest touches; those that `playAgain` repeats
    std::map<std::tuple<int, int, int, int>, int> tries;
};
