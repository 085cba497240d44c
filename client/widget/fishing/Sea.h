// Moves and draws the fish and the shots from all cannons. Their places depend only on the table's time, which all
// players share. They aren't nodes, so that a crowded sea is drawn in a few calls.
#pragma once

#include "client/Fields.h"
#include "client/widget/fishing/FishClips.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"
#include "rules/fishing/Sea.h"

namespace multiplayer::fishing {

using Milliseconds = std::int64_t;

struct Shot {
    int seat, number, power;
    double angle;
    Milliseconds at;     // when the shot was fired, in the table's time
    bool spent = false;  // true: the shot has hit a fish, but the server's result hasn't come yet
    void read(const Fields&);
};

class Sea : public Node {
public:
    Sea();

    void viewFrom(int seat);  // shows the sea as seen from this seat, whose cannon stands at the lower left
    // These functions convert a place or an angle on the table into one on the screen. The second also converts back.
    Point asSeen(rules::fishing::Position) const;
    double asSeen(double angle) const;

    void syncTime(Milliseconds tableTime);
    Milliseconds now() const;

    void shoot(Shot);
    void removeShot(int seat, int number);
    void removeShots(int seat);
    int powerInFlight(int seat) const;
    int shotsInFlight(int seat) const;

    struct Fish {
        int id, kind, way;
        Milliseconds start;
        std::optional<rules::fishing::Pose> pose{};  // empty: the fish hasn't appeared yet
        double startled = 0;                         // how startled the fish is by a hit: 1 at once, then falling to 0
        void read(const Fields& fields) { fields("id", id)("kind", kind)("way", way)("start", start); }
    };
    void add(const Fish&);  // ignores a fish that is there already, or whose kind or way is unknown
    const std::vector<Fish>& fish() const { return all; }
    std::optional<Fish> haul(int id);  // removes a caught fish from `fish()`; the player still sees it leave the water

    Signal<const Shot&, const Fish&> struck;

protected:
    void draw(Canvas&) const override;

private:
    void advance();
    void drawFish(Canvas&, const Fish&, double hauled = 0) const;

    int seat = 1;
    std::optional<Milliseconds> timeOffset;  // the table's time minus the client's
    std::vector<Fish> all;                   // the largest come first, so that they are drawn beneath the others
    struct Hauled {
        Fish fish;
        Milliseconds since;
    };
    std::vector<Hauled> hauled;
    std::vector<Shot> shots;
    const FishClips clips;
    Texture bullets[rules::fishing::seats + 1];
    Timer moving;
};

}  // namespace multiplayer::fishing
