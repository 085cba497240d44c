// Calculates the position of a scroller, tick by tick: while a finger drags it, while it glides on, and while it moves
// to a page, to a given place, or back from beyond an edge.
#pragma once

#include <optional>

class ScrollMotion {
public:
    struct Limits {
        double reach = 0;  // the largest position
        double window = 0;
        double page = 0;
        bool elastic = true;        // can be dragged beyond its edges
        bool stopsAtPages = false;  // comes to rest only on whole pages
        bool operator==(const Limits&) const = default;
    };

    // At rest, the position is limited to the new reach. During a motion, it may lie beyond.
    void limits(const Limits&);
    const Limits& limits() const { return limits_; }

    double shownPosition() const { return at; }  // the position to show, which can lie beyond the edges
    double position() const;                     // limited to 0 to `reach`
    int pages() const;
    int page() const { return nearest(position()); }
    int nextPage() const { return nearest(goal.value_or(position())); }
    double placeOf(int page) const;

    void jumpTo(double position);  // jumps to a position, and rests there
    void moveTo(double to, int ticks);
    bool hold();  // a finger touches the scroller; returns true if that has stopped a glide
    void drag(double by);
    void release(double speed);  // the finger is lifted; `speed` in units a tick
    bool step();                 // calculates the next tick; false when the motion has ended
    bool moving() const { return mode == gliding || goal; }

private:
    double clamped(double) const;
    int nearest(double position) const;
    void springTo(double);
    double pageFor(double speed) const;

    enum { resting, held, gliding, movingTo, springing } mode = resting;
    Limits limits_;
    double at = 0, speed = 0;
    // Where `moveTo` or `springTo` leads; a finger that only rests on the scroller delays this motion.
    std::optional<double> goal;
    int ticksLeft = 0;  // until `moveTo` has reached its goal
    int startPage = 0;
};
