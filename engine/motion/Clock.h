// Runs tweens, delayed calls and clips. `purge` stops all of them on this clock, but none on other clocks.
#pragma once

#include "engine/geometry.h"
#include "engine/motion/Ease.h"
#include "engine/motion/Scope.h"

#include <initializer_list>
#include <variant>

class Node;
class Clip;

enum class Property { x, y, scaleX, scaleY, alpha, width, height, clipX, clipY, clipWidth, clipHeight };

enum class Tilt { rotation, skewX, skewY };

class To {
public:
    To(Property what, double value) : what(what), value(value) {}
    To(Tilt what, Angle to) : what(what), value(to.radians()) {}

private:
    friend class Clock;
    std::variant<Property, Tilt> what;
    double value;
};

struct TweenOptions {
    double delay = 0;
    Ease ease = quadOut;
    int repeat = 0;     // further passes; -1: no end
    bool back = false;  // every second pass runs backwards
    Fn update = {}, done = {};
};

class Clock {
    struct Item;
    struct CallItem;
    struct TweenItem;
    struct ClipItem;

public:
    class Call {  // a handle to a delayed call, which may be over already
    public:
        void cancel();
        bool pending() const;
        void runNow();  // does nothing if the call has run or was cancelled

    private:
        friend class Clock;
        std::weak_ptr<Item> item;
    };
    class Tween {
    public:
        void cancel();  // the property keeps its present value
        bool running() const;

    private:
        friend class Clock;
        std::weak_ptr<Item> item;
    };

    explicit Clock(Scope&, std::function<bool()> stands = {});  // stands still in each tick in which this is true
    ~Clock();
    Clock(const Clock&) = delete;
    Clock& operator=(const Clock&) = delete;

    // Calls the function every `seconds`, `times` times; 0: without end. Calls that are due in the same tick run in the
    // order in which they were added.
    Call after(double seconds, Fn, int times = 1);

    // After its delay, the tween starts from the property's value at that moment, and ends any other tween of this
    // property. A tween ends when its node is disposed.
    Tween tween(Node&, double seconds, std::initializer_list<To>, TweenOptions = {});
    // The same for a number, which must live as long as the scope.
    Tween tween(double& number, double seconds, double to, TweenOptions = {});
    // Moves the node on a smooth curve through these places. Each part between two places takes the same share of the
    // tween.
    Tween tweenThrough(Node&, double seconds, std::initializer_list<Point>, TweenOptions = {});

    void add(Clip&);  // adding it again has no effect
    void remove(Clip&);

    void purge();  // tweens and calls end without `done`; clips stop at their current frame
    void purgeCalls();
    void purgeTweens(const Node&);

private:
    Tween start(std::shared_ptr<TweenItem>);

    struct State;
    std::shared_ptr<State> state;
};
