// The position of a scroller, tick by tick, without anything that is shown: dragged by a finger, gliding on, led to a
// place, or pulled to a page or back from beyond an edge.
#pragma once

#include <optional>

class ScrollMotion {
public:
    struct Room {
        double reach = 0;  // how far it can be scrolled
        double window = 0;
        double page = 0;
        bool elastic = true;  // can be pulled beyond its edges
        bool snaps = false;   // rests on whole pages only
        bool operator==(const Room&) const = default;
    };

    void room(const Room&);  // clamps the position, unless it is pulled beyond an edge just now
    const Room& room() const { return room_; }

    double shown() const { return at; }  // beyond the edges while it is pulled there
    double position() const;             // from 0 to the reach
    int pages() const;
    int page() const { return nearest(position()); }
    int nextPage() const { return nearest(goal.value_or(position())); }
    double placeOf(int page) const;

    void put(double position);  // at once, and rests there
    void lead(double to, int ticks);
    bool hold();  // a finger comes down on it; true: that has stopped a glide
    void drag(double by);
    void release(double speed);  // in units a tick
    bool step();                 // false: it rests
    bool moving() const { return mode == gliding || goal; }

private:
    double clamped(double) const;
    int nearest(double position) const;
    void pullTo(double);
    double pageFor(double speed) const;

    enum { resting, held, gliding, led, pulled } mode = resting;
    Room room_;
    double at = 0, speed = 0;
    std::optional<double> goal;  // where it is led or pulled to; a finger that only holds it delays that
    int ticksLeft = 0;           // of being led
    int startPage = 0;
};
